// What the studios' pages post to their parent. All of it is an outsider's word: any other shape means nothing.
import { isJson } from "#/core";
import type { GameProvider } from "../catalogue/game-provider";

/**
 * Walks down one key at a time and gives undefined as soon as a step is not an object, so callers
 * can name a deep path without checks.
 */
const at = (value: unknown, ...path: string[]) =>
  path.reduce((inner, key) => (isJson(inner) ? inner[key] : undefined), value);

/**
 * Text that is not JSON, and values that are not text, both give undefined instead of throwing.
 */
function decoded(text: unknown): unknown {
  try {
    return typeof text === "string" ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export const isFullProgress = (data: unknown) => at(data, "name") === "loadProgress" && at(data, "data") === 100;

export const isLoadCompleted = (data: unknown) =>
  at(data, "name") === "loadCompleted" || at(data, "event") === "CompleteIntegration";

/**
 * The second studio's message is compared as raw text, so other spacing or key order would not
 * match.
 */
export const isExit = (studio: GameProvider | undefined, data: unknown) =>
  (studio === "amusnet" && at(data, "command") === "com.egt-bg.exit") ||
  (studio === "greenTube" && data === '{"event":{"name":"gameClosing"}}');

/**
 * Exactly 500 still counts as low; -1 is never reported as a balance.
 */
const lowInBani = (bani: unknown) => (typeof bani === "number" && bani <= 500 && bani !== -1 ? bani : undefined);

/** The balance in bani, if this message reports one that is low. */
export function lowBalanceOf(studio: GameProvider | undefined, data: unknown) {
  if (studio === "pragmatic" && at(data, "name") === "post_updateBalance")
    return lowInBani(at(data, "params", "total", "amount"));
  // The details are JSON text inside the message object, so they need a decoding of their own.
  if (studio === "isoftbet" && at(data, "event") === "WAGER_END")
    return lowInBani(at(decoded(at(data, "eventDetails")), "balanceMoney"));
  if (studio === "greenTube") {
    const state = at(decoded(data), "state");
    return at(state, "name") === "BeforeSpin" ? lowInBani(at(state, "balance")) : undefined;
  }
  // This amount is in lei: 4.99 becomes 499 bani. For other studios the value is false and fails
  // the number check.
  const lei = studio === "evolution" && at(data, "value", "availableBalances", "combined", "amount");
  return typeof lei === "number" && lei < 5 ? Math.trunc(lei * 100) : undefined;
}
