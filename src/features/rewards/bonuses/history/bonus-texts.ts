// What a bonus's card says.
import { LumoraLocale } from "#/texts";
import type { BonusHistoryItem } from "../records/bonus-history";
import { type BonusType, closedStatuses, runningStatuses } from "../records/statuses";

export const isRunning = ({ status }: BonusHistoryItem) => runningStatuses.includes(status);

/** Days begun. 0 once the date has passed, and for free spins, which show no countdown. */
function expiresInDays({ expirationDate, bonusType }: BonusHistoryItem) {
  const seconds = Math.trunc((expirationDate.getTime() - Date.now()) / 1000);
  return bonusType === "external" ? 0 : Math.max(0, Math.ceil(seconds / 86_400));
}

export function bonusStatusLabel(bonus: BonusHistoryItem) {
  const texts = LumoraLocale.current;
  if (bonus.status === "Declined") return texts.bonusHistoryScreenCanceled;
  if (bonus.status === "Expired") return texts.bonusHistoryScreenExpired;
  if (hasRunItsCourse(bonus)) return texts.bonusHistoryScreenFinalized;
  if (!isRunning(bonus)) return bonus.status;
  const days = expiresInDays(bonus);
  if (days === 0) return texts.bonusHistoryScreenActive;
  return texts.bonusHistoryScreenExpiresInDays(days, days === 1 ? texts.day : texts.days);
}

export const hasRunItsCourse = ({ status }: BonusHistoryItem) => status === "Lost" || status === "Redeemed";

/** Such a status is green; any other has the brand's colour. */
export const isInGoodStanding = (bonus: BonusHistoryItem) =>
  (isRunning(bonus) || hasRunItsCourse(bonus)) && expiresInDays(bonus) !== 1;

/** May exceed 1. */
export const wageredShare = ({ totalWagered, wageringRequirement }: BonusHistoryItem) =>
  wageringRequirement > 0 ? totalWagered / wageringRequirement : 0;

export function bonusInfoByType(bonus: BonusHistoryItem): [name: string, value: string][] {
  if (bonus.bonusType === "all") return [];
  const texts = LumoraLocale.current;
  const lei = (amount: number, gap = "  ") => amount.toFixed(2) + gap + texts.currency;
  const isCasino = bonus.bonusType === "casino";
  const name = isCasino ? texts.bonusHistoryScreenBonusAmount : texts.bonusHistoryScreenBonusAwarded;
  if (closedStatuses.includes(bonus.status)) {
    return [
      [name, lei(bonus.bonusAwarded)],
      [texts.bonusHistoryScreenAmountGained, lei(bonus.redeemedAmount)],
    ];
  }
  if (!isRunning(bonus)) return [];
  return [
    [name, lei(bonus.bonusAwarded, isCasino ? " " : "  ")],
    [texts.bonusHistoryScreenWageringRequirement, `${lei(bonus.totalWagered)} / ${lei(bonus.wageringRequirement)}`],
  ];
}

const typeNames = {
  casino: "bonusHistoryScreenCasino",
  sportsbook: "bonusHistoryScreenSport",
  external: "bonusHistoryScreenFreeSpin",
  all: "bonusHistoryScreenAll",
} as const;

export const getTranslatedName = (type: BonusType) => LumoraLocale.current[typeNames[type]];
