import { doublePrettified } from "#/core";
import { LumoraLocale } from "#/texts";
import type { AvailableOptInBonus } from "../records/available-opt-in-bonus";
import { BonusItem } from "../records/bonus-item";

/** A bonus that goes with a deposit: a promotion, or else an opt-in bonus. */
export interface SelectableBonusItem {
  /** `BonusItem.initial` for an opt-in bonus. */
  readonly bonus: BonusItem;
  readonly availableOptInBonus?: AvailableOptInBonus;
  /** The promotion's id or the opt-in bonus's, which may be equal. */
  readonly promotionId: number;
  /** In lei; 0 for none. */
  readonly minDepositAmount: number;
  /** The player has joined it already, so it cannot be chosen. */
  readonly isActive: boolean;
}

export const SelectableBonusItem = {
  fromPromotion: (bonus: BonusItem): SelectableBonusItem => ({
    bonus,
    promotionId: bonus.promotionId,
    minDepositAmount: Math.max(0, bonus.minAmount),
    isActive: bonus.promotionStatus === "OptedIn",
  }),

  fromOptInBonus: (availableOptInBonus: AvailableOptInBonus, { isActive = false } = {}): SelectableBonusItem => ({
    bonus: BonusItem.initial,
    availableOptInBonus,
    promotionId: availableOptInBonus.bonusId,
    minDepositAmount: availableOptInBonus.awardCondition?.minDeposit ?? 0,
    isActive,
  }),

  /** Equal for the copies of one opt-in bonus, and for nothing else. */
  key: (item: SelectableBonusItem) => `${item.availableOptInBonus ? "opt-in" : "promotion"} ${item.promotionId}`,

  title({ bonus, availableOptInBonus: optIn, isActive }: SelectableBonusItem) {
    if (!optIn) return bonus.promotionFriendlyName || bonus.promotionName;
    return (!isActive && optIn.title) || optIn.bonusFriendlyName;
  },

  subtitle: ({ bonus, availableOptInBonus }: SelectableBonusItem) =>
    availableOptInBonus?.description ?? bonus.description.split("@")[0]!,

  minimumDepositText({ minDepositAmount }: SelectableBonusItem) {
    if (minDepositAmount === 0) return "";
    const { depositScreenBonusItemMinAmountLabel: label, currency } = LumoraLocale.current;
    return `${label} ${doublePrettified(minDepositAmount)} ${currency.toLowerCase()}`;
  },
};
