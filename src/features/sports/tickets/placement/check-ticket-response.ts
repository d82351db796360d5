/*
 * Describes a prematch ticket, as the check by request id returns it, through nested record
 * readers. Bets, units and hashes are read as lists, the amounts come from a set of fields shared
 * with the calculation, and the types follow from the readers. The serial is derived: its reader
 * goes back to the raw ticketHashes, because a reader sees the JSON and not the fields already
 * read.
 */
import { parseJsonToBool, parseJsonToDateTime, parseJsonToIntList, parseJsonToMap, parseJsonToString } from "#/core";
import { IndependentBets, ticketAmounts } from "../calculation/calculate-ticket-result";
import { decimals, flags, integers, many, one, rawLists, type Read, recordOf, texts, under } from "../wire/record-of";

/**
 * The order of the hashes matters, since the first one becomes the serial: with hashes A and B the
 * serial is A.
 */
export const CheckTicketHash = recordOf(texts("type", "hash"));
export type CheckTicketHash = Read<typeof CheckTicketHash>;

/**
 * Also used for the bets of a re-offer, so a change here affects both answers.
 */
export const CheckTicketTournament = recordOf({ ...integers("id"), ...texts("name", "shortName", "prefix") });

/**
 * One stake with its systems. selectedSystems holds the sizes, such as 1 and 2, and ticketUnitBets
 * links back to the bets by betId, which is where a banker is marked.
 */
export const CheckTicketTicketUnit = recordOf({
  ...integers("id", "numberOfCombinations"),
  ...decimals("paymentAmount", "stakeAmount", "stakePerCombination"),
  ...decimals("oddMin", "oddMax", "winningAmountMin", "winningAmountMax"),
  selectedSystems: parseJsonToIntList,
  independentBets: one(IndependentBets),
  ticketUnitBets: many(recordOf({ ...integers("betId"), ...flags("banker", "ways") })),
});

/**
 * The event id is a number, unlike the live matchId. Market and outcome ids are text here but
 * integers in a re-offer, so ids from the two answers need converting before they are compared.
 */
const CheckTicketTicketBet = recordOf({
  ...integers("id", "eventMarketId", "eventMarketOutcomeId"),
  ...decimals("odd", "resolutionOdd"),
  ...texts("displayId"),
  combineResolutionStatus: one(recordOf(texts("id", "name"))),
  market: one(recordOf({ ...texts("id", "name"), ...flags("isSpecial", "isCompetitor") })),
  marketOutcome: one(
    recordOf({ ...texts("id", "name", "betSlipName"), shortCut: under("shortcut", parseJsonToString) }),
  ),
  event: one(recordOf({ ...integers("id", "startsAt"), ...texts("name", "displayId") })),
  eventCompetitors: many(recordOf({ ...integers("id", "teamId", "type"), ...texts("teamName") })),
  tournament: one(CheckTicketTournament),
  category: one(recordOf({ ...integers("id"), ...texts("name", "shortName") })),
  sport: one(recordOf({ ...integers("id"), ...texts("name", "shortName", "iconCode") })),
  ...rawLists("specialValues", "eventResults", "eventMarketCompetitors"),
});

/** A prematch ticket as the check by request id gives it. `status.value` is REJECTED, OPEN or PENDING, in any case. */
export const CheckTicketResponse = recordOf({
  ...texts("id", "product", "createdAt", "type", "paymentMethodId", "requestUuid"),
  createdMS: under("createdAtMs", parseJsonToDateTime),
  status: one(recordOf(texts("id", "value"))),
  deliveryPlatform: under("deliveryPlatformId", parseJsonToString),
  ...ticketAmounts,
  ...decimals("displayPayoutAmount", "maxPossiblePayout"),
  ...flags("cancellable", "paidOutStatus"),
  ...texts("paidOutDatetime"),
  paidOutDatetimeMS: parseJsonToDateTime,
  ...decimals("paidOutOdd", "paidOutWinningAmount", "paidOutTaxAmount", "paidOutAmount"),
  cashedOut: under("cashouted", parseJsonToBool),
  ticketBets: many(CheckTicketTicketBet),
  ticketUnits: many(CheckTicketTicketUnit),
  ticketHashes: many(CheckTicketHash),
  /** The first hash, which the player sees; "" when there is none. */
  serial: (json) => many(CheckTicketHash)(json, "ticketHashes")[0]?.hash ?? "",
  ...rawLists("ticketAppliedBonuses"),
  pin: parseJsonToMap,
});
/**
 * Shares its name with the reader above; the feature's index exports only this type, so parsing
 * stays inside the feature.
 */
export type CheckTicketResponse = Read<typeof CheckTicketResponse>;
