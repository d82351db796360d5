import {
  isJson,
  type Json,
  parseJsonToDateTime,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToMap,
  parseJsonToRecords,
} from "#/core";

export interface BonusScheduling {
  readonly fromDate: Date;
  readonly toDate: Date;
}

export const BonusScheduling = {
  of(bonus: Json): BonusScheduling {
    const json = parseJsonToMap(bonus, "bonusScheduling");
    return { fromDate: parseJsonToDateTime(json, "fromDate"), toDate: parseJsonToDateTime(json, "toDate") };
  },
};

/** What a deposit must be like to earn a bonus. */
export interface AwardCondition {
  readonly paymentMethodIds: readonly number[];
  /** In lei; 0 for none. */
  readonly minDeposit: number;
}

export const AwardCondition = {
  /** Only a bonus's first condition counts. */
  of: (bonus: Json): AwardCondition | undefined =>
    parseJsonToRecords(bonus.bonusAwarding, "awardConditionFulfilment", (json) => ({
      paymentMethodIds: parseJsonToIntList(json, "paymentMethodIDs"),
      minDeposit: Math.max(0, parseJsonToRecords(json, "amount", (amount) => parseJsonToInt(amount, "min"))[0] ?? 0),
    }))[0],
};

/** Settings that the operator writes as JSON into a description; empty when they are no JSON object. */
export function embeddedSettings(text: string): Json {
  try {
    const settings: unknown = JSON.parse(text);
    return isJson(settings) ? settings : {};
  } catch {
    return {};
  }
}
