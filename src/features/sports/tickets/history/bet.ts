import {
  type Json,
  parseJsonToBool,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToString,
} from "#/core";
import { LiveSpecialValueDisplayRules, OfferClock } from "#/features/sports/offer";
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
import {
  LiveBetBuilderTicketHistoryCustomSelection,
  PrematchBetBuilderTicketHistoryCustomSelection,
} from "./custom-selections";
import { TicketHistoryItemStatus } from "./statuses";

export const statusField = (json: unknown, key: string) =>
  TicketHistoryItemStatus.fromText(parseJsonToString(json, key));

export const EventCompetitor = recordOf({ ...integers("id", "teamId", "type"), ...texts("teamName") });

const liveCompetitor = recordOf({
  id: under("idTeam", parseJsonToInt),
  teamId: () => -1,
  type: under("teamType", parseJsonToInt),
  teamName: under("teamDisplayName", parseJsonToString),
});

/** `ft` and `ht` are the full-time and half-time scores, such as "2:1". */
const Results = recordOf({
  ...texts("ft", "ht"),
  residuaries: under("residuary", many(recordOf(texts("name", "shortName", "value")))),
});

function liveResults(json: unknown, key: string) {
  const scores = parseJsonToList(json, key).map((entry) => parseJsonToString(entry, "matchResultValue"));
  return Results.fromJson({ ht: scores[0], ft: scores.at(-1) });
}

const specialValue = { ...texts("specialValue"), specialValueDisplayRules: one(LiveSpecialValueDisplayRules) };
const prematchCustomSelections = under("selections", many(PrematchBetBuilderTicketHistoryCustomSelection));

const gatewayBet = recordOf({
  ...integers("ticketBetId", "banker", "ways", "eventMarketOutcomeId", "eventId", "eventMarketId"),
  ...integers("marketId", "marketOutcomeId", "eventDisplayId", "sportId"),
  ...decimals("odd", "resolutionOdd"),
  ...texts("eventName", "marketName", "marketOutcomeName", "iconCode"),
  ...dates("startAt"),
  ...flags("customBet"),
  ...rawLists("eventMarketCompetitors", "specialValues"),
  ...specialValue,
  resolutionStatus: statusField,
  combineResolutionStatus: statusField,
  eventCompetitors: many(EventCompetitor),
  results: one(Results),
  prematchCustomSelections,
});

const liveBet = recordOf({
  odd: under("oddValue", parseJsonToDouble),
  resolutionStatus: under("statusInfo.value", statusField),
  banker: under("ticketBetBank", parseJsonToInt),
  eventId: under("matchId", parseJsonToInt),
  eventName: under("matchName", parseJsonToString),
  startAt: under("matchDateTimeUTC", parseJsonToDateTime),
  marketName: under("bet.betDisplayName", parseJsonToString),
  marketOutcomeName: under("betOutcome.betOutcomeShortName", parseJsonToString),
  customBet: (json) => parseJsonToString(json, "type").toUpperCase() === "CUSTOM_BET",
  sportId: under("idSport", parseJsonToInt),
  ...specialValue,
  eventCompetitors: under("teams", many(liveCompetitor)),
  results: liveResults,
  liveCustomSelections: under("selections", many(LiveBetBuilderTicketHistoryCustomSelection)),
  idMatchBet: under("bet.idMatchBet", parseJsonToString),
  idMatchBetOutcome: under("betOutcome.idMatchBetOutcome", parseJsonToString),
  idBet: under("bet.idBet", parseJsonToString),
});

const preparedBet = recordOf({
  ...decimals("odd"),
  resolutionStatus: () => "prepared" as const,
  banker: (json, key) => Number(parseJsonToBool(json, key)),
  ...integers("eventMarketOutcomeId", "eventMarketId"),
  eventId: under("event.id", parseJsonToInt),
  eventName: under("event.name", parseJsonToString),
  startAt: under("event.startsAt", parseJsonToDateTime),
  eventDisplayId: under("event.displayId", parseJsonToInt),
  ...texts("marketName"),
  marketOutcomeName: under("marketOutcome.name", parseJsonToString),
  ...specialValue,
  eventCompetitors: many(EventCompetitor),
  prematchCustomSelections,
  // Nothing else marks a built bet here.
  customBet: (json) => parseJsonToList(json, "selections").length > 0,
});

/** One selection of a ticket in the history. `banker` is 1 for a banker; the three `id…` texts are those of live bets. */
export type Bet = Read<typeof gatewayBet> &
  Pick<Read<typeof liveBet>, "liveCustomSelections" | "idMatchBet" | "idMatchBetOutcome" | "idBet">;

const fromJson = (json: Json): Bet => ({
  ...gatewayBet.fromJson(json),
  liveCustomSelections: [],
  idMatchBet: "",
  idMatchBetOutcome: "",
  idBet: "",
});

const initial = fromJson({ banker: 0, ways: 0 });

export const Bet = {
  fromJson,
  fromLiveJson: (json: Json): Bet => ({ ...initial, ...liveBet.fromJson(json) }),
  fromPreparedJson: (json: Json): Bet => ({ ...initial, ...preparedBet.fromJson(json) }),
  isStarted: (bet: Bet) => OfferClock.instance.now >= bet.startAt.getTime(),
};
