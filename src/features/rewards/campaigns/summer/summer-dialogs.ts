/*
 * Opens the dialogs that tell a player why he cannot take part. Bonus abuse is looked at before
 * missing verification, so a player with both gets the abuse dialog alone. The dialogs are opened
 * without waiting for them to close.
 */
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { PelvoraSummerPromoLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { missingVerification, showVerificationDialog } from "../participation/eligibility";

/**
 * Opens nothing when neither reason holds, so callers test the conditions first if they need to
 * stop.
 */
export function handleEligibility() {
  const user = UserModel.instance;
  if (user.isBonusAbuser.peek()) showPlvBonusAbuserDialog();
  else if (missingVerification()) showNotEligibleDialog();
}

function showNotEligibleDialog() {
  const texts = PelvoraSummerPromoLocale.current;
  void showVerificationDialog("summerPromoNotEligibleDialogKey", texts.plv35summerPromoNotEligibleTitle, {
    kyc: { message: texts.plv35summerPromoNotEligibleMessageKyc, button: texts.plv35NotEligiblePopUpButtonKyc },
    phone: { message: texts.plv35summerPromoNotEligibleMessagePhone, button: texts.plv35NotEligiblePopUpButtonPhone },
  });
}

/**
 * Back, the close button and popping on OK are switched off, so OK leads out by way of showHome on
 * the sport page.
 */
export function showPlvBonusAbuserDialog() {
  const texts = PelvoraSummerPromoLocale.current;
  void showCustomDialog("PlvSummerPromoBonusAbuserDialogKey", texts.plv35BonusAbuserMessage, "custom", {
    title: texts.plv35BonusAbuserTitle,
    animation: "assets/animations/41_bonus_abuser.json",
    continueButtonText: "OK",
    canPopWithBack: false,
    hideCloseButton: true,
    popOnContinue: false,
    onContinue: () => NavigatorService.instance.showHome({ selectedPage: "sport" }),
  });
}
