/*
 * Feeds small hand-made answers to the record readers and to TicketPlacementResult, without a
 * server. Most fields are left out on purpose, so the tests also show that the readers cope with
 * sparse answers.
 */
import { expect, test } from "vitest";
import { CheckLiveTicketResponse } from "./check-live-ticket-response";
import { CheckTicketResponse } from "./check-ticket-response";
import { TicketPlacementResult } from "./ticket-placement-result";
import { CodeTemplateTicketAcceptedResult, CodeTemplateTicketRejectedResult } from "./verdicts";

// A list of one gives no tickets, and a, b, c gives a and b: the closing element is dropped
// whatever it holds.
test("the last element of a verdict is never read", () => {
  const accepted = (...types: string[]) =>
    CodeTemplateTicketAcceptedResult.fromJson({ list: types.map((type) => ({ data: { type } })) }).tickets.map(
      ({ type }) => type,
    );
  expect([accepted("a"), accepted("a", "b", "c")]).toEqual([[], ["a", "b"]]);

  // Two rules show that the first message wins. The second list element is dropped as the last
  // one, so two errors remain, and the empty one gives "".
  const error = { data: { riskManagement: { rules: [{ message: "first" }, { message: "second" }] } } };
  const { errors } = CodeTemplateTicketRejectedResult.fromJson({
    list: [{ errors: [error, {}] }, { errors: [error] }],
  });
  expect(errors.map(({ firstErrorMessage }) => firstErrorMessage)).toEqual(["first", ""]);
});

test("a prematch result groups bets by event, takes each once and names a custom bet; it needs no hash or unit", () => {
  const bet = (id: number, event: number, name: string) => ({ id, event: { id: event }, marketOutcome: { name } });
  // Bet 1 comes twice and counts once. Event 9 is seen before event 7, and the map keeps that
  // order.
  const answer = CheckTicketResponse.fromJson({
    ticketBets: [bet(1, 9, "1"), bet(2, 7, "CUSTOM BET 4"), bet(3, 9, "X"), bet(1, 9, "1")],
  });
  const { bets } = TicketPlacementResult.fromPreMatchCheckTicket(answer);
  expect(answer.serial).toBe("");
  expect([...bets].map(([event, own]) => [event, own.map(({ outcomeName }) => outcomeName)])).toEqual([
    [9, ["1", "X"]],
    [7, ["Bet Builder"]],
  ]);
});

test("a live result starts with the lowest gain, and loses no bet to a match id that is no number", () => {
  // The groups come as 5 and then 2.5, yet the result puts 2.5 first; the combinations add up to 1
  // + 2 = 3.
  const result = TicketPlacementResult.fromLiveTicket(
    CheckLiveTicketResponse.fromJson({
      type: "2",
      bets: [{ matchId: "5", ticketBetBank: 1 }, { matchId: "a" }, { matchId: "b" }],
      ticketCombinationGroups: [
        { parlays: 2, events: 2, minGain: 5, numberOfCombinations: 1 },
        { parlays: 1, events: 2, minGain: 2.5, numberOfCombinations: 2 },
      ],
    }),
  );
  expect(result).toMatchObject({
    winningAmountMin: 2.5,
    numberOfCombinations: 3,
    systems: [{ selectedSystem: 1, banker: 1 }, { selectedSystem: 2 }],
  });
  // Flattened, so the check counts bets and does not depend on the keys under which "a" and "b"
  // are grouped.
  expect([...result.bets.values()].flat().map(({ banker }) => banker)).toEqual([true, false, false]);
});
