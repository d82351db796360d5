import { type Json, parseJsonToBool, parseJsonToDouble, parseJsonToInt, parseJsonToString } from "#/core";

const types = {
  totalWager: "TotalWager",
  totalLost: "TotalLost",
  maxSingleBet: "MaxSingleBet",
  deposit: "Deposit",
  unknown: "Unknown",
};
const statuses = { active: "active", pending: "pending", canceled: "canceled", expired: "expired", unknown: "unknown" };
const times = {
  hour: "Hour",
  day: "Day",
  week: "Week",
  month: "Month",
  gameSession: "GameSession",
  unknown: "Unknown",
};

type PlayerLimitType = keyof typeof types;
export type PlayerLimitStatus = keyof typeof statuses;
export type PlayerLimitTime = keyof typeof times;

export interface PlayerLimit {
  /** -1 stands for "no such limit". */
  readonly id: number;
  readonly limitType: PlayerLimitType;
  readonly limitStatus: PlayerLimitStatus;
  readonly time: PlayerLimitTime;
  /** In lei. */
  readonly amountValue: number;
  /** What is left of it in the current period. A limit that is used up has 0 here, and so has `notFound`. */
  readonly amountLeft: number;
  readonly locked: boolean;
  readonly reason: string;
}

function memberAt<Member extends string>(json: Json, key: string, wireValues: Record<Member, string>) {
  const text = parseJsonToString(json, key).toLowerCase();
  return (Object.keys(wireValues) as Member[]).find((member) => wireValues[member].toLowerCase() === text) ?? "unknown";
}

/** The platform writes "unlimited" as a huge number. */
function amountAt(json: Json, key: string) {
  const amount = parseJsonToDouble(json, key);
  return amount > 1e10 ? 0 : amount;
}

const fromJson = (json: Json): PlayerLimit => ({
  id: parseJsonToInt(json, "id"),
  limitType: memberAt(json, "limitType", types),
  limitStatus: memberAt(json, "limitStatus", statuses),
  time: memberAt(json, "time", times),
  amountValue: amountAt(json, "amountValue"),
  amountLeft: amountAt(json, "amountLeft"),
  locked: parseJsonToBool(json, "locked"),
  reason: parseJsonToString(json, "reason"),
});

export const PlayerLimit = {
  fromJson,
  initial: fromJson({ id: 0 }),
  notFound: fromJson({}),
  toJsonNewLimit: ({ amountValue, limitType, time, reason }: PlayerLimit) => ({
    limit: { amountValue, limitType: types[limitType], time: times[time], reason },
  }),
};
