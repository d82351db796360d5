import { phoneVerifyNumber } from "#/features/player/account";
import { KycModel } from "#/features/player/documents";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { showCustomDialog } from "#/ui";

/** What keeps the player out of a campaign, if anything does. The identity comes first. */
export function missingVerification() {
  if (KycModel.instance.isKnownUnverified) return "kyc";
  const { playerId, properties } = UserModel.instance.profile.peek();
  return playerId && !properties.mobilePhoneVerified ? "phone" : undefined;
}

type Wording = Record<"kyc" | "phone", { message: string; button: string }>;

/** Says what is missing; its button leads to where the player can mend that. */
export function showVerificationDialog(key: string, title: string, wording: Wording) {
  const { message, button } = wording[missingVerification() ?? "phone"];
  return showCustomDialog(key, message, "error", {
    title,
    continueButtonText: button,
    canPopWithBack: false,
    onContinue: () => (missingVerification() === "kyc" ? openRoute("documentUploadRoute") : phoneVerifyNumber()),
  });
}
