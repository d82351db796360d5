import { expect, test } from "vitest";
import { LiveTicketBet } from "#/features/sports/tickets";
import { systemOptionsOf, systemWinsOf } from "./live-system-odds";

const betsAt = (odds: number[], ticketBetBank: number) =>
  odds.map((mboOddValue) => ({ ...LiveTicketBet.initial, mboOddValue, ticketBetBank }));

test.each<[number[], number[], number[], number, number, number]>([
  [[4, 2, 3], [1.5], [2], 3, 130, 30],
  [[4, 2, 3], [1.5], [2, 3], 4, 187.5, 22.5],
  [[2, 2, 2], [], [1], 3, 20, 6.67],
  [[], [2, 3], [1], 0, 0, 0],
  [Array<number>(30).fill(2), [], [15], 155_117_520, 327_680, 0],
])("odds %j with bankers %j in sizes %j at a stake of 10", (odds, bankers, sizes, count, most, least) => {
  const bets = [...betsAt(bankers, 1), ...betsAt(odds, 0)];
  const chosen = systemOptionsOf(bets).filter((option) => sizes.includes(option.numberOfWins));
  expect(systemWinsOf(bets, chosen, 10)).toEqual({
    numberOfCombinations: count,
    most: expect.closeTo(most) as number,
    least: expect.closeTo(least) as number,
  });
});
