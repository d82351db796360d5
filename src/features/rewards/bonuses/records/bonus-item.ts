import {
  type Json,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToString,
  parseJsonToStringList,
} from "#/core";
import { BonusScheduling, embeddedSettings } from "./bonus-terms";
import {
  aggregatedStatusOf,
  type ICoreAggregatedBonusStatus,
  type PromotionStatus,
  promotionStatusOf,
} from "./statuses";

/** One of the platform's promotions, with the player's standing in it. */
export interface BonusItem {
  readonly promotionId: number;
  readonly promotionName: string;
  readonly promotionFriendlyName: string;
  /** The visible text, then perhaps "@" and settings. */
  readonly description: string;
  readonly optinCode: string;
  readonly icoreAggregatedBonusStatus: ICoreAggregatedBonusStatus;
  readonly promotionStatus: PromotionStatus;
  readonly bonusCategoryId: number;
  readonly couponEventId: number;
  /** Of the deposit, in lei; 0 for none. */
  readonly minAmount: number;
  readonly maxAmount: number;
  /** The names of the payment instruments that it is limited to; empty for any. */
  readonly paymentProviderList: readonly string[];
  readonly promotionEndDate: Date;
  readonly bonusScheduling: BonusScheduling;
}

const categories = { freebie: 8, deposit: 9 };

function settingsIn(description: string) {
  const settings = embeddedSettings(description.split("@")[1] ?? "");
  return Array.isArray(settings.gameId) && settings.gameId.length === 0 ? {} : settings;
}

function fromJson(json: Json): BonusItem {
  const description = parseJsonToString(json, "description");
  const settings = settingsIn(description);
  return {
    promotionId: parseJsonToInt(json, "promotionId"),
    promotionName: parseJsonToString(json, "promotionName"),
    promotionFriendlyName: parseJsonToString(json, "promotionFriendlyName"),
    description,
    optinCode: parseJsonToString(json, "optInCode"),
    icoreAggregatedBonusStatus: aggregatedStatusOf(parseJsonToString(json, "iCoreAggregatedBonusStatus")),
    promotionStatus: promotionStatusOf(parseJsonToString(json, "promotionStatus")),
    bonusCategoryId: parseJsonToInt(json, "bonusCategory"),
    couponEventId: parseJsonToInt(json, "couponEventId"),
    minAmount: parseJsonToDouble(settings, "minAmount"),
    maxAmount: parseJsonToDouble(settings, "maxAmount"),
    paymentProviderList: parseJsonToStringList(settings, "paymentProviderList"),
    promotionEndDate: parseJsonToDateTime(json, "promotionEndDate"),
    bonusScheduling: BonusScheduling.of(json),
  };
}

const standsAt = (item: BonusItem, bonus: ICoreAggregatedBonusStatus, player: PromotionStatus) =>
  item.icoreAggregatedBonusStatus === bonus && item.promotionStatus === player;
const isUntouched = (item: BonusItem) => standsAt(item, "Other", "NotYetOptedin");
const isOpen = (item: BonusItem) => isUntouched(item) || standsAt(item, "Available", "OptedOut");
const isForDeposits = (item: BonusItem) => item.bonusCategoryId === categories.deposit;

export const BonusItem = {
  fromJson,
  initial: fromJson({}),

  isAvailableForDeposit: (item: BonusItem) => isForDeposits(item) && isOpen(item),

  /** A deposit promotion that the player may join or has joined. */
  isAvailableToUser: (item: BonusItem) =>
    isForDeposits(item) &&
    (isOpen(item) || standsAt(item, "Available", "OptedIn") || standsAt(item, "Active", "OptedIn")),

  isClaimableFreebie: (item: BonusItem) =>
    item.bonusCategoryId === categories.freebie && item.optinCode !== "" && isUntouched(item),

  /** Whether the promotions page may show it: it is still to be joined, or waits for its deposit. */
  isAdvertised: (item: BonusItem) =>
    item.bonusCategoryId !== categories.freebie &&
    item.optinCode !== "" &&
    (isOpen(item) || (isForDeposits(item) && standsAt(item, "Available", "OptedIn"))),
};
