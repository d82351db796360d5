import { delay } from "#/core";

/** The platform may hear of a payment, or end a request that we have lost, a moment after the player. */
const pauses = [0, 2000, 4000];

/** Asks until something is found. Undefined when there is nothing; throws if the platform cannot tell. */
export async function askAgain<T>(ask: () => Promise<T | undefined>) {
  for (const [at, pause] of pauses.entries()) {
    await delay(pause);
    const isLast = at === pauses.length - 1;
    const found = await ask().catch((failure: unknown) => {
      if (isLast) throw failure;
    });
    if (found !== undefined) return found;
  }
  return undefined;
}
