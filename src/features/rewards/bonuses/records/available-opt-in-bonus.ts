import { type Json, parseJsonToInt, parseJsonToRecords, parseJsonToString } from "#/core";
import type { BonusHistoryItem } from "./bonus-history";
import { AwardCondition, BonusScheduling } from "./bonus-terms";

/** A bonus that was set aside for the player, who has to opt into it. */
export interface AvailableOptInBonus {
  readonly bonusId: number;
  readonly playerBonusId: number;
  readonly bonusFriendlyName: string;
  readonly title: string;
  readonly description: string;
  readonly awardCondition: AwardCondition | undefined;
  /** 1 Monday to 7 Sunday; empty for every day. */
  readonly days: readonly number[];
  /** In minutes since midnight, both included. */
  readonly hours: { readonly from: number; readonly to: number } | undefined;
}

const wholeNumber = (text: string) => parseJsonToInt({ text }, "text", 0);

/** "18:00-22:00" */
function readHours(content: string): AvailableOptInBonus["hours"] {
  const times = content.split("-").map((time) => time.split(":").map(wholeNumber));
  if (times.length !== 2 || times.some((time) => time.length !== 2)) return undefined;
  const [from = 0, to = 0] = times.map(([hour = 0, minute = 0]) => hour * 60 + minute);
  return { from, to };
}

function fromJson(json: Json): AvailableOptInBonus {
  const custom = parseJsonToRecords(json, "bonusCustomContentList", (entry) => entry);
  const contents = (type: string) =>
    custom
      .filter((entry) => parseJsonToString(entry, "type").toLowerCase() === type)
      .map((entry) => parseJsonToString(entry, "content"));
  return {
    bonusId: parseJsonToInt(json, "bonusId"),
    playerBonusId: parseJsonToInt(json, "playerBonusId"),
    bonusFriendlyName: parseJsonToString(json, "bonusFriendlyName"),
    title: contents("title").at(-1) ?? "",
    description: contents("description").at(-1) ?? "",
    awardCondition: AwardCondition.of(json),
    days: contents("day").at(-1)?.split(",").map(wholeNumber) ?? [],
    hours: contents("hours").map(readHours).findLast(Boolean),
  };
}

export const AvailableOptInBonus = {
  fromJson,

  /** The bonuses of an answer whose window holds the device's time. */
  listFromJson(json: Json) {
    const now = new Date();
    return parseJsonToRecords(json, "playerOptInBonuses", (bonus) => {
      const { fromDate, toDate } = BonusScheduling.of(bonus);
      return fromDate <= now && now < toDate ? [fromJson(bonus)] : [];
    }).flat();
  },

  fromBonusHistory: ({ id, playerBonusId, bonusFriendlyName, awardCondition }: BonusHistoryItem) => ({
    ...fromJson({}),
    bonusId: id,
    playerBonusId,
    bonusFriendlyName,
    awardCondition,
  }),
};
