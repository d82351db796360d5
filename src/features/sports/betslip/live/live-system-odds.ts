import type { LiveTicketBet } from "#/features/sports/tickets";
import type { BetCombination } from "../slip/slip-values";

export const isBanker = (bet: LiveTicketBet) => bet.ticketBetBank === 1;

const product = (odds: readonly number[]) => odds.reduce((all, odd) => all * odd, 1);
const oddsOf = (bets: readonly LiveTicketBet[]) => bets.map((bet) => bet.mboOddValue);

/** At index k, the sum of the products of all k-subsets. Thirty odds have 155 million subsets: none is listed. */
function subsetSums(odds: readonly number[]) {
  const sums = [1, ...odds.map(() => 0)];
  for (const odd of odds) for (let size = odds.length; size > 0; size--) sums[size]! += sums[size - 1]! * odd;
  return sums;
}

export const totalOddOf = (bets: readonly LiveTicketBet[]) => product(oddsOf(bets));

/** One option for each size, from 1 to the number of bets that are no bankers. */
export function systemOptionsOf(bets: readonly LiveTicketBet[]): BetCombination[] {
  const others = bets.filter((bet) => !isBanker(bet));
  const [, ...counts] = subsetSums(others.map(() => 1));
  return counts.map((possibleCombinations, at) => ({
    numberOfBets: others.length,
    numberOfWins: at + 1,
    possibleCombinations,
  }));
}

/** The stake is shared evenly among the combinations of all chosen sizes. */
export function systemWinsOf(bets: readonly LiveTicketBet[], chosen: readonly BetCombination[], stake: number) {
  const numberOfCombinations = chosen.reduce((sum, option) => sum + option.possibleCombinations, 0);
  if (!numberOfCombinations) return { numberOfCombinations, most: 0, least: 0 };
  const others = oddsOf(bets.filter((bet) => !isBanker(bet)));
  const [sums, rising] = [subsetSums(others), others.toSorted((a, b) => a - b)];
  const share = (totalOddOf(bets.filter(isBanker)) * stake) / numberOfCombinations;
  return {
    numberOfCombinations,
    most: chosen.reduce((sum, { numberOfWins }) => sum + (sums[numberOfWins] ?? 0), 0) * share,
    least: Math.min(...chosen.map(({ numberOfWins }) => product(rising.slice(0, numberOfWins)))) * share,
  };
}
