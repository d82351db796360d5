import { signal } from "@preact/signals";
import { Brand } from "#/config";
import { type LuckyWheelSlice, RewardData } from "../service/prizes";
import { type EligibilityReason, SpinEligibility } from "../service/spin-eligibility";
import { SpinDetails, type SpinHistory } from "../service/spins";
import type { CurrentDesign } from "../service/wheel-of-fortune-http-request-handler";
import type { WheelResult } from "./wheel-config";

/** What the wheel's views read. */
export class WheelState {
  readonly isLoggedIn = signal(false);
  readonly currentDesign = signal<CurrentDesign>("defaultDesign");
  readonly prizes = signal<readonly LuckyWheelSlice[]>([]);
  readonly spinEligibility = signal(SpinEligibility.refused());
  readonly spinDetails = signal(SpinDetails.initial);
  /** Undefined while it loads. */
  readonly spinHistory = signal<readonly SpinHistory[] | undefined>(undefined);
  readonly winningSlice = signal<LuckyWheelSlice | undefined>(undefined);
  readonly rewardData = signal(RewardData.initial);
  readonly isSpinButtonDisabled = signal(false);
  readonly isClaiming = signal(false);
  readonly wasSpinLaterPressed = signal(false);
  /** Counts down while the service is busy with another spin or claim. */
  readonly spinWaitSeconds = signal(10);

  hasReason(...reasons: EligibilityReason[]) {
    return reasons.includes(this.spinEligibility.value.reason);
  }

  /** False after a failed request, which must not pass for having no chance left. */
  get areChancesKnown() {
    return this.spinDetails.value !== SpinDetails.initial;
  }

  get hasChance() {
    return this.spinDetails.value.numberOfAvailableSpins >= 1;
  }

  /** The wheel is live, also for a player who only lacks a chance. */
  get enableSpin() {
    return this.hasReason(this.spinEligibility.value.isClientEligibleForSpin ? "allGood" : "noChanceAvailable");
  }

  get isEligible() {
    return !this.hasReason(
      "spinInProgress",
      "phoneNotVerified",
      "bonusAbuser",
      "kycNotPassed",
      "clientValidationFailed",
    );
  }

  /** Tindral's chances cannot be bought. */
  get disableSpinForTNL() {
    return Brand.fromEnvironment().is("TNL") && this.areChancesKnown && !this.hasChance;
  }

  get isServiceBusy() {
    return this.hasReason("spinInProgress", "claimInProgress");
  }

  get isPending() {
    return this.isSpinButtonDisabled.value || this.isClaiming.value;
  }

  get isSpinEnabled() {
    return !this.isPending && this.isEligible && !this.disableSpinForTNL;
  }

  /** What the reward comes to; undefined when there is none. Only "chests" leaves the player something to do. */
  get result(): WheelResult | undefined {
    const { nameEn, prizeCardCategoryNameEn } = this.rewardData.value.winningPrizeCard;
    if (!nameEn) return undefined;
    if (nameEn.includes("Loss")) return "loss";
    if (nameEn.includes("Jackpot")) return "jackpot";
    const isSpecial = this.winningSlice.value?.orderNumber === 3 || prizeCardCategoryNameEn === "BonusSpecial";
    return isSpecial && Brand.fromEnvironment().is("PLV") ? "specialBonus" : "chests";
  }
}
