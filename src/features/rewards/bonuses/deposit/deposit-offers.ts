// Which of the player's bonuses go with a deposit by a given method, at a given time.
import { RemoteConfig } from "#/config";
import type { ServerClock } from "#/features/content";
import { AvailableOptInBonus } from "../records/available-opt-in-bonus";
import type { BonusHistoryItem } from "../records/bonus-history";
import { BonusItem } from "../records/bonus-item";
import type { AwardCondition } from "../records/bonus-terms";
import { SelectableBonusItem } from "./selectable-bonus-item";

/** Promotions name a method by its instrument's name, opt-in bonuses by its id. */
export interface DepositMethod {
  readonly id: number;
  readonly instrumentName: string;
}

export interface Occasion {
  /** Without one, bonuses of every method count. */
  readonly method?: DepositMethod;
  readonly clock: ServerClock;
  readonly history: readonly BonusHistoryItem[];
}

const takesMethod = (condition: AwardCondition | undefined, method?: DepositMethod) =>
  !condition || !method || condition.paymentMethodIds.includes(method.id);

function isOnOffer({ days, hours }: AvailableOptInBonus, { weekday, minuteOfDay }: ServerClock) {
  if (days.length > 0 && !days.includes(weekday)) return false;
  if (!hours) return true;
  const [hasBegun, hasNotEnded] = [minuteOfDay >= hours.from, minuteOfDay <= hours.to];
  const spansMidnight = hours.from > hours.to;
  return spansMidnight ? hasBegun || hasNotEnded : hasBegun && hasNotEnded;
}

/** The promotions that may be chosen, and those that the player has joined and that wait for the deposit. */
export function sortPromotions(promotions: readonly BonusItem[], { method, clock, history }: Occasion) {
  const items = promotions
    .filter(({ paymentProviderList: names }) => !method || names.length === 0 || names.includes(method.instrumentName))
    .filter(({ bonusScheduling: { fromDate, toDate } }) => fromDate <= clock.now && clock.now <= toDate)
    .map((bonus) => ({ ...bonus, maxAmount: bonus.maxAmount || RemoteConfig.instance.cardMaxDeposit }))
    .map(SelectableBonusItem.fromPromotion);
  const isWaiting = (id: number) =>
    history.some(({ promotionId, status }) => promotionId === id && status === "Waiting");
  return {
    open: items.filter(({ bonus }) => BonusItem.isAvailableForDeposit(bonus)),
    joined: items.filter(({ isActive, promotionId }) => isActive && isWaiting(promotionId)),
  };
}

/** The same for opt-in bonuses. */
export function sortOptInBonuses(bonuses: readonly AvailableOptInBonus[], { method, clock, history }: Occasion) {
  return {
    open: bonuses
      .filter((bonus) => isOnOffer(bonus, clock) && takesMethod(bonus.awardCondition, method))
      .map((bonus) => SelectableBonusItem.fromOptInBonus(bonus)),
    joined: history
      .filter((entry) => entry.optInBonus && entry.bonusMultiBonusChosen && entry.status === "Waiting")
      .filter((entry) => takesMethod(entry.awardCondition, method))
      .map((entry) =>
        SelectableBonusItem.fromOptInBonus(AvailableOptInBonus.fromBonusHistory(entry), { isActive: true }),
      ),
  };
}
