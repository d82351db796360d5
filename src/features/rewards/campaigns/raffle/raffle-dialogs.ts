import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { FestivoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { missingVerification } from "../participation/eligibility";

function refuse(key: string, title: string, message: string, newRoute?: "myAccountRoute") {
  return showCustomDialog(key, message, "error", {
    title,
    continueButtonText: FestivoraLocale.current.tombolaNotEligibleButtonText,
    canPopWithBack: false,
    hideCloseButton: true,
    onContinue: () => NavigatorService.instance.showHome({ newRoute }),
  });
}

/** Leads a player who may not take part away from the raffle. Ends when its dialog, if any, has closed. */
export async function handleEligibility() {
  // The check may end after the player has left, and its dialog cannot be dismissed.
  if (!NavigatorService.instance.open.peek().some(({ name }) => name === "tombolaRoute")) return;
  const texts = FestivoraLocale.current;
  const missing = missingVerification();
  if (UserModel.instance.isBonusAbuser.peek()) {
    await refuse("VaticorBonusAbuserDialogKey", texts.tombolaBonusAbuserTitle, texts.tombolaBonusAbuserMessage);
  } else if (missing) {
    const message = missing === "kyc" ? texts.tombolaNotEligibleMessageKyc : texts.tombolaNotEligibleMessagePhone;
    await refuse("tombolaNotEligibleDialogKey", texts.tombolaNotEligibleTitle, message, "myAccountRoute");
  }
}
