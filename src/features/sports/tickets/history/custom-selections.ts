import { parseJsonToString } from "#/core";
import { BetOutcome, CheckLiveTicketBet, StatusInfo } from "../placement/check-live-ticket-response";
import { decimals, flags, integers, many, one, type Read, recordOf, texts, under } from "../wire/record-of";
import { SelectionResolution } from "./statuses";

export const PrematchBetBuilderTicketHistoryCustomSelection = recordOf({
  ...integers("marketId", "ticketBetId", "eventMarketOutcomeId"),
  ...texts("marketName", "marketOutcomeName", "eventMarketSpecialValue", "eventMarketCompetitor"),
  ...decimals("odd"),
  resolutionStatus: (json, key) => SelectionResolution.fromText(parseJsonToString(json, key)),
});
export type PrematchBetBuilderTicketHistoryCustomSelection = Read<
  typeof PrematchBetBuilderTicketHistoryCustomSelection
>;

export const LiveBetBuilderTicketHistoryCustomSelection = recordOf({
  ...integers("matchId"),
  ...texts("specialValue", "idSport", "idTournament", "idCategory", "tournamentPrefix", "matchName"),
  ...texts("matchDisplayName", "matchDisplayId", "ticketBetBank", "ticketBetWay", "ticketType"),
  ...decimals("matchDateTime", "matchDateTimeUTC", "oddValue"),
  status: under("statusInfo.value", (json, key) => SelectionResolution.fromText(parseJsonToString(json, key).trim())),
  statusInfo: one(StatusInfo),
  ...flags("isStarted"),
  teams: many(recordOf(texts("idTeam", "teamType", "teamShortName", "teamDisplayName"))),
  bet: one(CheckLiveTicketBet),
  betOutcome: one(BetOutcome),
});
export type LiveBetBuilderTicketHistoryCustomSelection = Read<typeof LiveBetBuilderTicketHistoryCustomSelection>;
