// What each studio's games post to the page that frames them.
import type { Studio } from "../../domain/casino/studios";

interface Dialect {
  /**
   * Posted once each, in this order, when the game opens.
   */
  loaded?: unknown[];
  /**
   * Called with the balance when the page is built and after each round; the result is the message
   * itself.
   */
  balance?: (bani: number) => unknown;
  /** Without one, the game leaves by going to the app's address. */
  exit?: unknown;
}

/**
 * Shapes differ on purpose: some studios post objects, others JSON text, and evolution counts in
 * lei where the others use bani.
 */
const dialects: Partial<Record<Studio["key"], Dialect>> = {
  amusnet: {
    loaded: [{ command: "com.egt-bg.launchGame" }, { name: "loadCompleted" }],
    exit: { command: "com.egt-bg.exit" },
  },
  egtDigital: { loaded: [{ event: "CompleteIntegration" }] },
  pragmatic: { balance: (amount) => ({ name: "post_updateBalance", params: { total: { amount } } }) },
  greenTube: {
    balance: (balance) => JSON.stringify({ state: { name: "BeforeSpin", balance } }),
    exit: JSON.stringify({ event: { name: "gameClosing" } }),
  },
  evolution: { balance: (bani) => ({ value: { availableBalances: { combined: { amount: bani / 100 } } } }) },
  isoftbet: { balance: (balanceMoney) => ({ event: "WAGER_END", eventDetails: JSON.stringify({ balanceMoney }) }) },
};

export const fullProgress = { name: "loadProgress", data: 100 };

/**
 * A studio's own loaded list replaces the common one instead of adding to it; a studio without an
 * entry keeps the common one.
 */
export const dialectOf = ({ key }: Studio): Dialect => ({ loaded: [{ name: "loadCompleted" }], ...dialects[key] });
