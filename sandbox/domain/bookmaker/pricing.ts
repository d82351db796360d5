import { type Bet, type Leg, roundMoney, type Slip, type Unit } from "./ticket";

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const product = (values: number[]) => values.reduce((total, value) => total * value, 1);

export const bankersOf = (legs: Leg[]) => legs.filter((leg) => leg.isBanker);
export const othersOf = (legs: Leg[]) => legs.filter((leg) => !leg.isBanker);

/** The sum, over all combinations of the unit, of the product of what each leg is worth. */
function overCombinations({ legs, size }: Unit, worth: (leg: Leg) => number) {
  // The coefficient of x^size in (1 + ax)(1 + bx)…, so that no combination is ever listed.
  let coefficients = [1];
  for (const value of othersOf(legs).map(worth)) {
    coefficients = [...coefficients, 0].map((own, power, all) => own + value * (all[power - 1] ?? 0));
  }
  return product(bankersOf(legs).map(worth)) * (coefficients[size] ?? 0);
}

export const combinationsOf = (unit: Unit) => overCombinations(unit, (leg) => leg.bets.length);

/** What one leu on each combination returns, when each bet returns `worth` for a leu. */
export const unitReturn = (unit: Unit, worth: (bet: Bet) => number) =>
  overCombinations(unit, (leg) => sum(leg.bets.map(worth)));

/** Of the ways in one market only as many can win as the market has winners. A custom bet stands by itself. */
function bestOf({ bets }: Leg) {
  const byFallingOdd = bets.toSorted((a, b) => b.odd - a.odd);
  const marketOf = (bet: Bet) => (bet.isCustom ? undefined : bet.picks[0]!.market);
  const winning = byFallingOdd.filter((bet, at) => {
    const market = marketOf(bet);
    const better = byFallingOdd.slice(0, at).filter((other) => marketOf(other) === market);
    return !market || better.length < (market.type.winners ?? 1);
  });
  return sum(winning.map((bet) => bet.odd));
}

function lowestOdd({ legs, size }: Unit) {
  const lowest = (some: Leg[]) => some.map((leg) => Math.min(...leg.bets.map((bet) => bet.odd)));
  return product([
    ...lowest(bankersOf(legs)),
    ...lowest(othersOf(legs))
      .sort((a, b) => a - b)
      .slice(0, size),
  ]);
}

export const stakeOf = (slip: Slip) => roundMoney(slip.payment - slip.tax);

export function stakePerCombination(slip: Slip) {
  const combinations = sum(slip.units.map(combinationsOf));
  return combinations && stakeOf(slip) / combinations;
}

export const slipReturn = (slip: Slip, worth: (bet: Bet) => number) =>
  stakePerCombination(slip) * sum(slip.units.map((unit) => unitReturn(unit, worth)));

/** The figures of the whole slip, or of some of its units. The wins are without the bonus. */
export function priceOf(slip: Slip, units = slip.units) {
  const each = stakePerCombination(slip);
  const numberOfCombinations = sum(units.map(combinationsOf));
  const oddMin = units.length && Math.min(...units.map(lowestOdd));
  const oddMax = sum(units.map((unit) => overCombinations(unit, bestOf)));
  return {
    numberOfCombinations,
    stakeAmount: roundMoney(each * numberOfCombinations),
    oddMin: roundMoney(oddMin),
    oddMax: roundMoney(oddMax),
    winningAmountMin: roundMoney(each * oddMin),
    winningAmountMax: roundMoney(each * oddMax),
  };
}

export const minimumOddForBonus = 1.25;

const bonusSteps = [
  [4, 3],
  [5, 5],
  [6, 7],
  [8, 10],
  [10, 15],
  [15, 25],
  [20, 40],
  [25, 50],
  [26, 60],
].map(([bets = 0, percent = 0]) => ({ bets, percent }));

/** A prematch combination without ways wins more, the more of its bets have a high enough odd. */
export function accumulatorBonus({ product: kindOfOffer, kind, units }: Slip, bets: Bet[]) {
  const isAccumulator = kindOfOffer === "prematch" && kind === "Combo" && sum(units.map(combinationsOf)) === 1;
  const validBets = isAccumulator ? bets.filter((bet) => bet.odd >= minimumOddForBonus).length : 0;
  return {
    validBets,
    percent: bonusSteps.findLast((step) => step.bets <= validBets)?.percent ?? 0,
    nextSteps: isAccumulator ? bonusSteps.filter((step) => step.bets > validBets) : [],
  };
}

/** The bonus if every bet wins. */
export function possibleBonus(slip: Slip) {
  const { percent } = accumulatorBonus(slip, slip.bets);
  return { percent, amount: roundMoney((priceOf(slip).winningAmountMax * percent) / 100) };
}

/** A shop keeps 5 % on top of what is played. */
export const shopTaxOn = (payment: number) => roundMoney(payment - payment / 1.05);
