import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

/** Asks whether the chosen bonus is to replace the active ones: true for yes, false for no, nothing after "back". */
export function showOngoingBonusDialog(key: string, { canPopWithBack = true } = {}) {
  const texts = LumoraLocale.current;
  return showCustomDialog(key, texts.ongoingDepositBonusDescription, "confirmation", {
    title: texts.ongoingDepositBonusTitle,
    continueButtonText: texts.ongoingDepositBonusContinueButtonText,
    cancelButtonText: texts.ongoingDepositBonusCancelButtonText,
    hideCloseButton: true,
    canPopWithBack,
  });
}
