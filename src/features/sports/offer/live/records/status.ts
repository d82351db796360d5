import {
  boolFields,
  intFields,
  type Json,
  parseJsonToInt,
  parseJsonToRecords,
  parseJsonToString,
  textFields,
} from "#/core";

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
  ...textFields(json, "idMatch", "status", "score", "setScores", "gameScore", "periodRemainingTime"),
  ...intFields(json, ...counts, "server"),
  ...boolFields(json, "active", "isExpedite", "tieBreak"),
  betStatus: parseJsonToString(json, "betstatus"),
  matchTime: parseJsonToInt(json, "matchtime"),
  matchTimeExtended: parseJsonToString(json, "matchtimeExtended"),
  setScoreDetails: parseJsonToRecords(json, "setScoreDetails", (set) => textFields(set, "period", "score")),
  statusDetails: textFields(json.statusDetails, "status", "translation"),
  pointsDetails: textFields(json.pointsDetails, "name", "points"),
});
/** The running score and clock of a match. */
export type LiveMatchCurrentStatus = Readonly<ReturnType<typeof readStatus>>;
export const LiveMatchCurrentStatus = {
  fromJson: readStatus,
  initial: readStatus(Object.fromEntries([...counts, "matchtime"].map((key) => [key, 0]))),
};

const readCard = (json: Json) => ({
  ...textFields(json, "idCard", "cardTeam", "cardType", "idPlayer"),
  matchTime: parseJsonToInt(json, "matchtime"),
});
export type LiveMatchCard = Readonly<ReturnType<typeof readCard>>;
export const LiveMatchCard = { fromJson: readCard };

const readScore = (json: Json) => ({
  ...textFields(json, "idMatch", "id", "scoringTeam", "type"),
  ...intFields(json, "scoreHome", "scoreAway", "time"),
});
export type LiveMatchScore = ReturnType<typeof readScore>;
export const LiveMatchScore = { fromJson: readScore };

const readExtraInfo = (json: unknown) => ({
  ...textFields(json, "streaming", "surface"),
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
