import { expect, test } from "vitest";
import { TicketBet } from "#/features/sports/tickets";
import { hasChanceBonus, plusBetRules } from "./slip-rules";
import { markWays, taxOf, ticketToPlace, ticketToPrice } from "./ticket-requests";
import { TicketState } from "./ticket-state";

const bet = (fields: Partial<TicketBet> = {}): TicketBet => ({ ...TicketBet.initial, sportId: 4, odd: 1.5, ...fields });
const slipOf = (events: TicketBet[][], fields?: Partial<TicketState>): TicketState => ({
  ...TicketState.initial,
  ticketBets: new Map(events.map((bets, at) => [String(at), bets])),
  ...fields,
});

test.each<[Record<number, number[]>, number, boolean, number]>([
  [{ 10: [11] }, 4, false, 3],
  [{ 10: [12], 11: [10] }, 4, false, 3],
  [{ 11: [10] }, 4, true, 2],
  [{}, 4, true, 2],
  [{ 10: [11] }, 5, true, 2],
])("markets 10 and 11 under table %j in sport %i: ways %s, %i legs", (table, sportId, ways, legs) => {
  const combinable = new Map(Object.entries(table).map(([id, others]) => [Number(id), new Set(others)]));
  const slip = slipOf([[bet({ marketId: 10, sportId }), bet({ marketId: 11, sportId })], [bet()]]);
  const [unit] = ticketToPlace({ ...slip, ticketBets: markWays(slip.ticketBets, combinable) }).ticketUnits;
  expect(unit).toMatchObject({ selectedSystems: [legs], ticketUnitBets: [{ ways }, { ways }, { ways: false }] });
});

test("an event of ways counts once among the bankers, as it does among the legs", () => {
  const banker = bet({ isWays: true, isFix: true });
  const slip = slipOf([[banker, banker, banker], [bet()], [bet()]], { actualTicketMode: "system" });
  expect(ticketToPrice(slip, true).ticketUnits).toMatchObject([{ selectedSystems: [2] }]);
});

test.each([
  [10, 0.48, 9.52],
  [50, 2.38, 47.62],
  [30_000, 1428.57, 28_571.43],
])("an agency stake of %d has tax %d, is priced at %d and placed whole", (paymentValue, tax, priced) => {
  const slip = slipOf([[bet()]], { actualBetMode: "agency", paymentValue });
  const values = [taxOf(slip), ticketToPrice(slip, false).payment.value, ticketToPlace(slip).payment.value];
  expect(values).toEqual([tax, priced, paymentValue]);
});

test.each<[string[], number[], string[]]>([
  [["1 (+4)"], [1.2, 1.2, 1.2, 1.2], []],
  [["1 (+4)"], [1.2, 1.2, 1.2, 1.05], ["smallBetsForPlus4", "insufficientPlus4Bets"]],
  [["1 (+4)", "2 (+4)"], [1.05], ["plus4AlreadyAdded"]],
  [["1 (+5)"], [1.2, 1.2, 1.2, 1.2], ["insufficientPlus5Bets"]],
])("%j beside %j breaks %j", (names, odds, broken) => {
  const bets = [...names.map((betOutcomeName) => bet({ betOutcomeName })), ...odds.map((odd) => bet({ odd }))];
  expect(plusBetRules(bets).flatMap(([rule, isViolated]) => (isViolated ? [rule] : []))).toEqual(broken);
});

test("the chance bonus wants eleven events with one available bet of 1.30 or more each", () => {
  const ten = Array.from({ length: 10 }, () => [bet()]);
  expect(hasChanceBonus(slipOf([...ten, [bet({ odd: 1.3 })]]))).toBe(true);
  const others = [
    slipOf(ten),
    slipOf([...ten, [bet({ odd: 1.29 })]]),
    slipOf([...ten, [bet(), bet()]]),
    slipOf([...ten, [bet()]], { actualTicketMode: "system" }),
    slipOf([...ten, [bet({ eventId: 7 })]], { startedBets: new Set([7]) }),
  ];
  expect(others.filter(hasChanceBonus)).toEqual([]);
});
