import { delay } from "#/core";

/** For what the player can do without, such as a check that the platform makes too: a lost answer must not hold him up. */
export const waitBriefly = <Answer>(call: Promise<Answer>) => Promise.race([call, delay(10_000)]);
