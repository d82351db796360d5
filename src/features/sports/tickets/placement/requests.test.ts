// The sandbox reads only what it needs of a body. These hold every key, in the order in which the platform gets it.
import { expect, test } from "vitest";
import { settings } from "#/config";
import { CashOutPreMatchRequestParams, PrematchCashoutCalculationResponse } from "../cashout/cashout-records";
import { ticketOf } from "../punter.fixture";
import { LiveTicketBet } from "../slip/live-ticket";
import { TicketBet } from "../slip/ticket-bet";
import { RoutingKeyManager } from "../wire/routing-key-manager";
import {
  CreateAgencyTicketRequestParams,
  CreateLiveTicketRequestParams,
  CreatePreMatchTicketRequestParams,
  CreateTicketMetaData,
  ReOfferTicketRequestParams,
} from "./requests";

/**
 * Compares text and not objects, so the order of the keys counts and a null differs from an absent
 * key. The indentation puts each key on its own line, which makes a difference easy to find.
 */
const expectSent = (body: object, wanted: object) =>
  expect(JSON.stringify(body, null, 1)).toBe(JSON.stringify(wanted, null, 1));

/**
 * Replaces the generated ids with fixed ones; it has to be spread last to win over them.
 */
const ids = { requestUuid: "request", playerUuid: "player" };
/**
 * The metadata that online prematch and live tickets share; they differ just in these three
 * arguments.
 */
const sentMetadata = (product: string, cpvUuid: string, productInstanceUuid: string) => ({
  product,
  deliveryPlatform: "Web",
  cpvUuid,
  paymentMethod: "VirtualMoney",
  requestUuid: "request",
  sources: [
    { type: "player", uuid: "player" },
    { type: "productInstance", uuid: productInstanceUuid },
  ],
});

test("a prematch ticket goes out online, for an agency and as an accepted re-offer", () => {
  const metadata = { ...CreateTicketMetaData.forPrematch(), ...ids };
  const row = { outcomeId: 5, marketId: 1, outcomeName: "X", marketName: "Final", odd: 3.1 };
  const plain = { eventMarketOutcomeId: 1, eventId: 2, eventMarketId: 3, marketId: 4, odd: 1.5 };
  // A custom bet has no outcome of its own, so it carries -1 here and is described by
  // marketOutcomeId and its selections.
  const custom = { eventMarketOutcomeId: -1, eventId: 9, eventMarketId: 0, marketId: 77, odd: 2.79 };
  const ticket = ticketOf([
    { ...TicketBet.initial, ...plain, marketOutcomeId: 6, marketName: "Final" },
    { ...TicketBet.initial, ...custom, marketOutcomeId: 78, isCustomBet: true, selections: [row] },
  ]);
  const { payment, type, ticketUnits } = ticket;
  // The routing key is read from the instance that the requests use, so the expected value matches
  // whatever it holds.
  const [language, routingKey] = [{ default: "ro" }, { value: RoutingKeyManager.instance.value }];
  // A selection shrinks to its id and odd: the row's outcomeId 5 goes out as eventMarketOutcomeId,
  // and the names stay behind.
  const selections = [{ eventMarketOutcomeId: 5, odd: 3.1 }];
  const online = sentMetadata("SportsbookSM", settings.prematchCpvUuid, settings.prematchProductInstanceUuid);

  // Only the custom bet sends its marketOutcomeId; the 6 of the plain one is dropped, as is its
  // market name.
  const ticketBets = [
    { ...plain, specialValue: [] },
    { ...custom, specialValue: [], marketOutcomeId: 78, type: "CUSTOM_BET", selections },
  ];
  expectSent(CreatePreMatchTicketRequestParams.toMap({ metadata, ticket }), {
    metadata: online,
    ticket: { payment, language, type, ticketBets, ticketUnits, ticketAppliedBonus: {}, routingKey },
  });

  // For an agency a bet is cut down to outcome and odd, without event or market ids, and the
  // metadata below names neither player nor payment method.
  const agencyBets = [
    { eventMarketOutcomeId: 1, odd: 1.5 },
    { eventMarketOutcomeId: -1, odd: 2.79, type: "CUSTOM_BET", marketOutcomeId: 78, selections },
  ];
  expectSent(CreateAgencyTicketRequestParams.toMap({ metadata, ticket }), {
    metadata: { deliveryPlatform: "Web", requestUuid: "request" },
    ticket: { language, routingKey, payment, type, ticketBets: agencyBets, ticketUnits },
  });

  // An accepted re-offer sends no bets or stake, since the platform knows them by the offer's id.
  expectSent(ReOfferTicketRequestParams.toMap({ metadata, ticket: { reOfferedTicketId: 123 } }), {
    metadata: online,
    ticket: { reOfferedTicketId: 123, language, routingKey },
  });
});

test("a live system goes out with its sizes and without its match ids", () => {
  const labels = { idMatchBetOutcome: "7/1/2", match: "A - B", matchDate: "2030-06-01T21:45:00.000" };
  const bet = { ...labels, mboOddValue: 1.85, outcome: "Final", pick: "X", stake: 12, ticketBetBank: 1 };
  const ticket = {
    payin: 12,
    ticketType: 2,
    bets: [{ ...LiveTicketBet.initial, ...bet, matchId: "7" }],
    ticketCombinationGroups: [{ events: 4, parlays: 2 }],
  };
  // The match id "7" is gone. A group without an amount sends null explicitly, and ticketBetWay,
  // type and selections come from the initial bet.
  expectSent(CreateLiveTicketRequestParams.toMap({ metadata: { ...CreateTicketMetaData.forLive(), ...ids }, ticket }), {
    metadata: sentMetadata("LiveBetting", settings.liveApiCpv, settings.liveProductInstanceUuid),
    ticket: {
      payin: 12,
      ticketCombinationGroups: [{ events: 4, parlays: 2, amount: null }],
      ticketComment: "",
      ticketOddsOptions: 1,
      ticketType: 2,
      bets: [{ ...bet, ticketBetWay: 0, type: "", selections: [] }],
    },
  });
});

test("a prematch cash-out asks for the amount after tax, or more, under a new request id each time", () => {
  const sent = { ticketHash: "X6ABCDEFG", cashoutAmountBeforeTax: 12.5, cashoutAmountAfterTax: 11.25 };
  // Parses and builds afresh on each call, which is what gives the two requests different ids.
  const request = () => CashOutPreMatchRequestParams.fromOffer(PrematchCashoutCalculationResponse.fromJson(sent));
  const [first, second] = [request(), request()];
  expect(second.metadata.requestUuid).not.toBe(first.metadata.requestUuid);
  // The requested amount is 11.25, after tax, and not 12.5. A higher amount is accepted, a lower
  // one is not. Unlike a ticket's metadata, this one lists its keys in another order and names no
  // product instance as a source.
  expectSent(second, {
    acceptAnyAmountChange: false,
    acceptHigherAmountChange: true,
    requestedAmount: 11.25,
    tax: [],
    metadata: {
      cpvUuid: settings.prematchCpvUuid,
      deliveryPlatform: "Web",
      paymentMethod: "VirtualMoney",
      product: "SportsbookSM",
      requestUuid: second.metadata.requestUuid,
      sources: [{ type: "player", uuid: "" }],
    },
    ticket: { id: "X6ABCDEFG" },
  });
});
