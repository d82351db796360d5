/*
 * Describes the live platform's ticket as nested record readers, from which the TypeScript types
 * are derived. Small readers for market, outcome and status are combined into bets, and these into
 * the ticket, so one fromJson call reads the whole tree. A field's key is also its wire name,
 * unless under names another one. The same reader serves the ticket check, the code lookup and the
 * live feed, so a change here reaches all three.
 */
import { parseJsonToBool, parseJsonToDouble, parseJsonToMap, parseJsonToString } from "#/core";
import {
  dates,
  decimals,
  flags,
  integers,
  many,
  one,
  rawLists,
  type Read,
  recordOf,
  texts,
  under,
} from "../wire/record-of";

export const StatusInfo = recordOf(texts("value", "name"));

export const BetOutcome = recordOf(
  texts("idBetOutcome", "idMatchBetOutcome", "betOutcomeShortName", "betOutcomeDisplayName", "providerBetOutcomeId"),
);

/** The market of a live selection. */
export const CheckLiveTicketBet = recordOf({
  ...texts("idBet", "idMatchBet", "betDisplayName", "betShortName"),
  ...integers("providerBetId"),
  ...flags("betGroupingEnabled"),
});

/**
 * Used twice: inside each bet as its selections, and below as the exported reader with a display
 * helper.
 */
const selection = recordOf({ bet: one(CheckLiveTicketBet), betOutcome: one(BetOutcome) });

/** One part of a live custom bet. */
export type LiveBetBuilderTicketResponseSelection = Read<typeof selection>;
export const LiveBetBuilderTicketResponseSelection = {
  ...selection,
  // Gives one indented line for each part, for example "  • Total goals: Over 2.5".
  toStringUI: ({ bet, betOutcome }: LiveBetBuilderTicketResponseSelection) =>
    `  • ${bet.betDisplayName}: ${betOutcome.betOutcomeDisplayName}`,
};

/**
 * matchId is text and need not be a number, so code that groups bets by match has to allow for
 * that. ticketBetBank is text too, although the platform may send 1.
 */
const CheckLiveTicketTicketBet = recordOf({
  ...decimals("oddValue", "resolutionOddValue"),
  ...integers("matchDisplayId"),
  ...texts("specialValue", "matchId", "idSport", "idTournament", "idCategory", "tournamentPrefix"),
  ...texts("matchName", "matchDisplayName", "ticketType", "ticketBetBank", "ticketBetWay", "status"),
  ...texts("systemType", "taxAuthorityId"),
  ...dates("matchDateTime", "matchDateTimeUTC"),
  statusInfo: parseJsonToMap,
  ...flags("isStarted"),
  ...rawLists("results"),
  teams: many(recordOf({ ...integers("idTeam", "teamType"), ...texts("teamDisplayName", "teamShortName") })),
  bet: one(CheckLiveTicketBet),
  betOutcome: one(BetOutcome),
  selections: many(selection),
});

/**
 * Here parlays is the size of the system and events the number of bets it draws from: 2 of 3 gives
 * 3 combinations.
 */
const CheckLiveTicketTicketCombinationGroup = recordOf({
  ...integers("parlays", "events", "numberOfCombinations", "resolutionStatus", "displayType"),
  ...decimals("amount", "handlingCostAmount", "realAmount", "amountPerCombination", "minGain", "maxGain"),
  ...rawLists("ticketCombinationHits", "combinations"),
});

/**
 * Renaming a plain field changes what is read from the wire. Fields with under can be renamed
 * freely, as long as the quoted name stays: payIn is read from "payin", ticketBets from "bets".
 */
const response = recordOf({
  ...texts("id", "product", "productName", "type", "requestUuid", "code", "message"),
  status: one(StatusInfo),
  ...flags("cancellable", "paidOutTaxAuthorityAmountValid"),
  cashedOut: under("cashouted", parseJsonToBool),
  ...texts("paymentId", "deviceUuid", "playerUuid", "ticketPin", "idCompany"),
  betShopUuid: under("betshopUuid", parseJsonToString),
  responseTicketDisplayStatusTranslationKey: under("ticket_display_status_translation_key", parseJsonToString),
  responseTranslationKey: under("translation", parseJsonToString),
  ...texts("action", "rules", "actionStatus", "totalOddOriginal"),
  payIn: under("payin", parseJsonToDouble),
  payInTax: under("payinTax", parseJsonToDouble),
  ...decimals("bet", "totalOdd", "maxPossibleWin", "maxPossiblePayout", "displayPayout", "payout", "winnings"),
  ...decimals("payoutTax", "maxPossiblePayoutTax", "paidOutTaxBaseAmount"),
  ...rawLists("details"),
  ticketCombinationGroups: many(CheckLiveTicketTicketCombinationGroup),
  ticketBonus: one(recordOf(decimals("percentage", "amount"))),
  ticketType: one(recordOf({ ...integers("id"), ...texts("title") })),
  ...dates("ticketDateTime", "ticketDateTimeUTC", "ticketPaidOutDateTime"),
  ticketBets: under("bets", many(CheckLiveTicketTicketBet)),
});

/** A live ticket, from a check or from the live feed. `id` is its serial; `type` is "2" for a system. */
export type CheckLiveTicketResponse = Read<typeof response>;
/**
 * One shared object, which the check returns when it could not be made. Callers can recognise it
 * by identity, so it must be neither copied nor changed.
 */
export const CheckLiveTicketResponse = { ...response, initial: response.fromJson({ ticketType: { id: 0 } }) };
