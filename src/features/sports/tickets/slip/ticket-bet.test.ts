import { expect, test } from "vitest";
import { Event, MetaSport } from "#/features/sports/offer";
import { PreMatchCustomBet } from "../bet-builder/custom-bets";
import { TicketBet } from "./ticket-bet";

const row = { outcomeId: 5, marketId: 1, outcomeName: "X", marketName: "Final", odd: 3.1 };
const builderMarket = { id: 77, isCustomBet: true, outcomes: [{ id: 78 }] };
const customBet = (markets: object[]) =>
  TicketBet.fromCustomBet({
    ...PreMatchCustomBet.initial,
    selections: [row],
    odd: 2.79,
    event: Event.fromJson({ id: 9, startsAt: "2030-06-01T21:45:00" }),
    sport: { ...MetaSport.initial, id: 4, markets } as MetaSport,
  });

test("an ordinary bet is sent with six keys; a custom bet adds its selections", () => {
  expect(TicketBet.toMap({ ...TicketBet.initial, odd: 2, isFix: true })).toEqual({
    eventMarketOutcomeId: 0,
    eventId: 0,
    eventMarketId: 0,
    marketId: 0,
    odd: 2,
    specialValue: [],
  });
  expect(TicketBet.toMap(customBet([{ id: 1 }, builderMarket])!)).toEqual({
    eventMarketOutcomeId: -1,
    eventId: 9,
    eventMarketId: 0,
    marketId: 77,
    odd: 2.79,
    specialValue: [],
    marketOutcomeId: 78,
    type: "CUSTOM_BET",
    selections: [{ eventMarketOutcomeId: 5, odd: 3.1 }],
  });
});

test("a sport without a custom-bet market gives no bet", () => {
  expect([customBet([]), customBet([{ ...builderMarket, outcomes: [] }])]).toEqual([undefined, undefined]);
});

test("a stored bet comes back whole, or not at all", () => {
  const bet = { ...customBet([builderMarket])!, isWays: true };
  const stored = JSON.parse(JSON.stringify(TicketBet.toMapState(bet))) as Record<string, unknown>;
  expect(stored.startAt).toBe("2030-06-01T21:45:00.000");
  expect(TicketBet.fromJson(stored)).toEqual(bet);
  for (const damage of [{ competitors: [1] }, { selections: [null] }]) {
    expect(() => TicketBet.fromJson({ ...stored, ...damage })).toThrow(TypeError);
  }
});
