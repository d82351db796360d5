/*
 * Checks the prices, the bonus and the settlement of slips against sums that can be done by hand.
 * The helpers build bets, legs and slips from bare odds and results, with no world or offer behind
 * them. Tables of cases then go through `priceOf`, `slipResult` and `winningsOf`.
 */
import { expect, test } from "vitest";
import type { Fixture, Market, Outcome } from "../offer";
import { possibleBonus, priceOf } from "./pricing";
import { slipResult, winningsOf } from "./settlement";
import { betOn, type Leg, type Slip } from "./ticket";

/** A bet in a market of its own, whose result is "won", "lost", "void" or still open. */
function bet(odd: number, result = "open", market = { type: {} } as Market) {
  const fixture = { result: result === "open" ? undefined : { final: [0, 0] } } as unknown as Fixture;
  // The score is ignored: the wanted result is fixed beforehand, and undefined stands for void.
  const outcome = { odd, wins: () => (result === "void" ? undefined : result === "won") } as unknown as Outcome;
  return betOn({ fixture, market, outcome });
}
const leg = (odd: number, result?: string): Leg => ({ bets: [bet(odd, result)], isBanker: false });
const banker = (odd: number, result?: string): Leg => ({ ...leg(odd, result), isBanker: true });

const slip = (legs: Leg[], sizes?: number[], payment = 10): Slip => ({
  product: "prematch",
  kind: sizes ? "System" : "Combo",
  bets: legs.flatMap(({ bets }) => bets),
  units: (sizes ?? [legs.length]).map((size) => ({ legs, size })),
  payment,
  tax: 0,
});

/**
 * The bets share one market object, unlike those of `leg`. `winners` says how many of them can win
 * together.
 */
function ways(odds: number[], winners?: number): Leg {
  const market = { type: { winners } } as Market;
  return { bets: odds.map((odd) => bet(odd, "open", market)), isBanker: false };
}
const withBanker = [leg(2), leg(3), leg(4), banker(1.5)];

// The columns are combinations, least and highest winnings. With the banker, 10 lei over 3
// combinations pay at least 2 × 3 × 1.5 × 10 / 3 = 30, and (6 + 8 + 12) × 1.5 × 10 / 3 = 130 if
// all win. In the double chance each way has 10 lei: 12 at least, and 15 + 20 = 35 at most.
test.each([
  ["a combination", slip([leg(2), leg(3)]), 1, 60, 60],
  ["a system with a banker", slip(withBanker, [2]), 3, 30, 130],
  ["two sizes share the stake", slip(withBanker, [2, 3]), 4, 22.5, 187.5],
  ["ways, of which one can win", slip([ways([2, 4]), leg(3)]), 2, 30, 60],
  ["a double chance, of which two can win", slip([ways([1.2, 1.5, 2], 2)], undefined, 30), 3, 12, 35],
  [
    "15 out of 30",
    slip(
      Array.from({ length: 30 }, () => leg(2)),
      [15],
      1000,
    ),
    155_117_520,
    0.21,
    32_768_000,
  ],
])("prices %s", (_, ticket, numberOfCombinations, winningAmountMin, winningAmountMax) => {
  expect(priceOf(ticket)).toMatchObject({ numberOfCombinations, winningAmountMin, winningAmountMax });
});

// The odds multiply to 10, so 10 lei win 100, and 3 percent of that is 3. At 1.24 the fourth bet
// no longer counts, and a system gets nothing even when its one size covers all the bets.
test("the bonus counts the bets of a combination from 1.25 up", () => {
  const legs = [leg(2), leg(2), leg(2), leg(1.25)];
  expect(possibleBonus(slip(legs))).toEqual({ percent: 3, amount: 3 });
  expect(possibleBonus(slip(legs.with(3, leg(1.24)))).percent).toBe(0);
  expect(possibleBonus(slip(legs, [4])).percent).toBe(0);
});

// In the fourth case 9 lei make three combinations of 3 lei, and only 2 × 3 has won: 18.
test.each([
  ["waits for its last bet", slip([leg(2, "won"), leg(3)]), "open", undefined],
  ["is lost with its first lost bet", slip([leg(2, "lost"), leg(3)]), "lost", 0],
  ["counts a void bet as 1", slip([leg(2, "won"), leg(3, "void")]), "won", 20],
  ["pays the combinations that won", slip([leg(2, "won"), leg(3, "won"), leg(4, "lost")], [2], 9), "won", 18],
  ["falls with its banker", slip([leg(2, "won"), leg(3), banker(4, "lost")], [1]), "lost", 0],
  ["adds the bonus", slip([2, 2, 2, 1.25].map((odd) => leg(odd, "won"))), "won", 103],
])("a ticket %s", (_, ticket, result, paid) => {
  expect(slipResult(ticket)).toBe(result);
  if (paid !== undefined) expect(winningsOf(ticket).total).toBe(paid);
});
