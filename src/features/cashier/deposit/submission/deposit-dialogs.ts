import { NavigatorService } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

export function showLimitReachedDialog(message: string) {
  const texts = LumoraLocale.current;
  return showCustomDialog("depositScreenLimitReachedDialogButtonKey", message, "confirmation", {
    title: texts.depositScreenDepositLimitReached,
    animation: "05_deposit_limit",
    continueButtonText: texts.errorDialogButtonText,
    cancelButtonText: texts.depositScreenCancelDepositDialogTitle.toUpperCase(),
    onCancel: () => NavigatorService.instance.showHome({ selectedPage: "casino" }),
  });
}

export function showIdentityCapDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("depositScreenDialogKycNotPassedButtonKey", texts.depositScreenKycNotEligibleText, "error", {
    title: texts.depositScreenKycNotEligibleTitle,
    continueButtonText: texts.errorDialogButtonText,
  });
}

export function showBonusCodeAcceptedDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("optinBonusCodeDialogButtonKey", texts.depositScreenCodeBonusCorrectText, "success", {
    animation: "37_treasure_chest_opened",
    continueButtonText: texts.depositScreenButtonText,
  });
}
