import { delay } from "#/core";

/** For what only spares the player a refusal, as the platform checks it too: a lost answer must not hold him up. */
export const waitBriefly = (check: Promise<unknown>) => Promise.race([check, delay(10_000)]);
