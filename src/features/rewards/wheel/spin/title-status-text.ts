import { Brand } from "#/config";
import { wheelTexts } from "../look/wheel-texts";
import type { EligibilityReason } from "../service/spin-eligibility";
import type { WheelState } from "./wheel-state";

function reasonText(reason: EligibilityReason, waitSeconds: number) {
  const [texts, { cageCode }] = [wheelTexts(), Brand.fromEnvironment()];
  return {
    allGood: "",
    hasUnclaimedReward: texts.luckyWheelEligibilityReasonHasUnclaimedReward,
    spunToday: texts.luckyWheelEligibilityReasonSpunToday,
    noChanceAvailable: texts.luckyWheelEligibilityReasonNoChanceAvailable,
    clientValidationFailed: texts.luckyWheelEligibilityReasonBonusAbuser,
    phoneNotVerified: texts.luckyWheelEligibilityReasonPhoneNotVerified(cageCode),
    bonusAbuser: texts.luckyWheelEligibilityReasonBonusAbuser,
    kycNotPassed: texts.luckyWheelEligibilityReasonKycFailed(cageCode),
    pendingRegistration: "",
    spinInProgress: texts.luckyWheelEligibilitySpinInProgress(waitSeconds),
    claimInProgress: texts.luckyWheelEligibilitySpinInProgress(waitSeconds),
    noDepositInLast7Days: texts.luckyWheelEligibilityNoDepositInTheLast7Days(cageCode),
    depositLimitNotReachedInLast7Days: texts.luckyWheelEligibilityNoDepositLimitReachedInTheLast7Days(cageCode),
    unknownError: texts.luckyWheelEligibilityReasonUnknownError,
  }[reason];
}

/** The line over the wheel. */
export function titleStatusText(wheel: WheelState) {
  const texts = wheelTexts();
  const chances = wheel.spinDetails.value.numberOfAvailableSpins;
  if (!wheel.isLoggedIn.value) return texts.luckyWheelSpinDailyText(Brand.fromEnvironment().cageCode);
  if (!wheel.enableSpin) return reasonText(wheel.spinEligibility.value.reason, wheel.spinWaitSeconds.value);
  if (wheel.isPending) return " ";
  if (!wheel.areChancesKnown) return texts.luckyWheelEligibilityReasonUnknownError;
  if (chances === 1) return texts.luckyWheelOneAvailableChanceText.toUpperCase();
  if (wheel.disableSpinForTNL)
    return `${texts.luckyWheelNoAvailableChancesTitle} ${texts.luckyWheelNoAvailableChancesText}`;
  return `${chances} ${texts.luckyWheelAvailableChancesText.toUpperCase()}`;
}
