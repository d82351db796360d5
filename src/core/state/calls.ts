import type { Signal } from "@preact/signals";

/** Drops the answer or failure of a call that a newer one, or another login, has overtaken. */
export function latestWins(login?: () => unknown) {
  let last = 0;
  return async <T>(call: Promise<T>, use: (answer: T) => void) => {
    const [turn, askedBy] = [++last, login?.()];
    await Promise.allSettled([call]);
    if (turn === last && login?.() === askedBy) use(await call);
  };
}

/** Callers share the request that is under way for their login. */
export function oneInFlight<T>(ask: () => Promise<T>, login?: () => unknown) {
  const flights = new Map<unknown, Promise<T>>();
  return () => {
    const key = login?.();
    const flight = flights.get(key) ?? ask().finally(() => flights.delete(key));
    flights.set(key, flight);
    return flight;
  };
}

/** Does nothing while earlier work still runs. The flag holds for as long as it does. */
export async function runAlone<T>(isRunning: Signal<boolean>, work: () => Promise<T>) {
  if (isRunning.peek()) return undefined;
  isRunning.value = true;
  try {
    return await work();
  } finally {
    isRunning.value = false;
  }
}

export const delay = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** For a call whose failure has been shown already. */
export const succeeds = (call: Promise<unknown>) =>
  call.then(
    () => true,
    () => false,
  );
