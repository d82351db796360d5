import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import type { RegistrationForm } from "./registration-form";

/** Asks whether the player really wants no promotions. False when it was closed without an answer. */
export async function showPromoDialog({ acceptPromos }: RegistrationForm) {
  const texts = LumoraLocale.current;
  const message = texts.registerNoMorePromoMessage(Brand.fromEnvironment().displayName);
  const wantsPromos = await showCustomDialog("showPromoWarningRegisterDialogButtonKey", message, "confirmation", {
    animation: "15_megaphone",
    continueButtonText: texts.registerNoMorePromoContinueText,
    cancelButtonText: texts.registerNoMorePromoCancelText,
  });
  if (wantsPromos) acceptPromos.value = true;
  return wantsPromos !== undefined;
}
