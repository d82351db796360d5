/*
 * Checks three rules of the ticket details without rendering anything: which amounts a ticket
 * lists and in what order, which competitor comes first, and which tickets can be played again.
 * Tickets and bets are mostly built through fromJson, so its defaults and its reading of
 * upper-case statuses take part in the results.
 */
import { expect, test } from "vitest";
import { Bet, TicketHistoryItem } from "#/features/sports/tickets";
import { canRecreate } from "../play-again/recreate-ticket";
import { amountRows } from "./amount-rows";
import { competitorsOf } from "./bet-event";

/**
 * Shared by all the cases below, whose own fields are spread later and win over these.
 */
const amounts = { stake: 10, oddMax: 3.5, minWinnings: 2, maxWinnings: 35 };
/**
 * The combinations of the units add up, so this system has 3 + 1 = 4.
 */
const system = { type: "System", units: [{ numberOfCombinations: 3 }, { numberOfCombinations: 1 }] };

test.each([
  ["a combination", { status: "OPEN", units: [{ numberOfCombinations: 1 }] }, ["3.50", "10.00 LEI"]],
  ["ways", { status: "OPEN", units: [{ numberOfCombinations: 2 }] }, [2, "3.50", "10.00 LEI"]],
  ["an open system", { ...system, status: "OPEN" }, ["10.00 LEI"]],
  ["a prepared system", { ...system, status: "PREPARED" }, [4, "10.00 LEI"]],
  ["a won system", { ...system, status: "WON" }, [4, "2.00 LEI", "35.00 LEI", "10.00 LEI"]],
  ["a loss with the chance bonus", { status: "LOST", paidOutBonus: 5 }, ["3.50", "10.00 LEI", "5.00 LEI"]],
])("the amounts of %s", (_, json, values) => {
  // Labels are dropped, so changed texts do not break the cases, but the order of the rows counts.
  expect(amountRows(TicketHistoryItem.fromJson({ ...amounts, ...json })).map(([, value]) => value)).toEqual(values);
});

// An equal order is kept, a reversed one is turned round, and an empty list falls back to
// splitting the name.
test.each([[["A", "B"]], [["B", "A"]], [[]]])("the competitors %j follow the event's name", (teams) => {
  const eventCompetitors = teams.map((teamName) => ({ teamName }));
  expect(competitorsOf(Bet.fromJson({ eventName: "A - B", eventCompetitors }))).toEqual(["A", "B"]);
});

// A built bet rules out a live ticket but not an open prematch one.
test.each([
  ["prematch", "open", true, true],
  ["prematch", "won", false, false],
  ["prepared", "prepared", false, true],
  ["live", "open", false, true],
  ["live", "open", true, false],
] as const)("playing again: %s, %s, built bet %s", (ticketHistoryItemType, status, customBet, expected) => {
  const bets = [Bet.fromJson({ customBet })];
  expect(canRecreate({ ...TicketHistoryItem.initial, ticketHistoryItemType, status, bets })).toBe(expected);
});
