import { type Json, parseJsonToInt, parseJsonToRecords, parseJsonToString } from "#/core";
import { flags, integers, texts } from "../../fields";

const counts = [
  "corners1",
  "corners2",
  "redCards1",
  "redCards2",
  "yellowCards1",
  "yellowCards2",
  "yellowRedCards1",
  "yellowRedCards2",
  "redCardsTotal1",
  "redCardsTotal2",
] as const;

const readStatus = (json: Json) => ({
  ...texts(json, "idMatch", "status", "score", "setScores", "gameScore", "periodRemainingTime"),
  ...integers(json, ...counts, "server"),
  ...flags(json, "active", "isExpedite", "tieBreak"),
  betStatus: parseJsonToString(json, "betstatus"),
  matchTime: parseJsonToInt(json, "matchtime"),
  matchTimeExtended: parseJsonToString(json, "matchtimeExtended"),
  setScoreDetails: parseJsonToRecords(json, "setScoreDetails", (set) => texts(set, "period", "score")),
  statusDetails: texts(json.statusDetails, "status", "translation"),
  pointsDetails: texts(json.pointsDetails, "name", "points"),
});
/** The running score and clock of a match. */
export type LiveMatchCurrentStatus = Readonly<ReturnType<typeof readStatus>>;
export const LiveMatchCurrentStatus = {
  fromJson: readStatus,
  initial: readStatus(Object.fromEntries([...counts, "matchtime"].map((key) => [key, 0]))),
};

const readCard = (json: Json) => ({
  ...texts(json, "idCard", "cardTeam", "cardType", "idPlayer"),
  matchTime: parseJsonToInt(json, "matchtime"),
});
export type LiveMatchCard = Readonly<ReturnType<typeof readCard>>;
export const LiveMatchCard = { fromJson: readCard };

const readScore = (json: Json) => ({
  ...texts(json, "idMatch", "id", "scoringTeam", "type"),
  ...integers(json, "scoreHome", "scoreAway", "time"),
});
export type LiveMatchScore = ReturnType<typeof readScore>;
export const LiveMatchScore = { fromJson: readScore };

const readExtraInfo = (json: unknown) => ({
  ...texts(json, "streaming", "surface"),
  rts: parseJsonToString(json, "RTS"),
  coverageSource: parseJsonToString(json, "coverage_source"),
  extendedLiveMarketsOffered: parseJsonToString(json, "extended_live_markets_offered"),
  autoTraded: parseJsonToString(json, "auto_traded"),
  neutralGround: parseJsonToString(json, "neutral_ground"),
  periodLength: parseJsonToString(json, "PeriodLength"),
  regularNumberOfPeriods: parseJsonToString(json, "regular_number_of_periods"),
  numberOfSets: parseJsonToString(json, "NumberOfSets"),
  bestOfLegs: parseJsonToString(json, "best_of_legs"),
  drawPossible: parseJsonToString(json, "draw_possible"),
  setLimit: parseJsonToString(json, "SetLimit"),
  superTiebreak: parseJsonToString(json, "super_tiebreak"),
});
export type LiveMatchExtraInfo = Readonly<ReturnType<typeof readExtraInfo>>;
export const LiveMatchExtraInfo = { fromJson: readExtraInfo };
