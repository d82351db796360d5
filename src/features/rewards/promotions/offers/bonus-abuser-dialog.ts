/*
 * Tells whether the player is barred from promotions, and shows the dialog that says so.
 */
import { MainScreenPage, NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

export const isBarredFromPromotions = () => UserModel.instance.isBonusAbuser.value;

/** Its one button leads away from the promotions. It never opens over itself. */
export function showBonusAbuserDialog() {
  // The dialog is recognised among the open layers by its title, so this relies on a layer's label
  // being that title.
  const navigator = NavigatorService.instance;
  const { promoScreenBonusAbuserDialogTitle: title, promoScreenBonusAbuserDialogText: text } = LumoraLocale.current;
  if (navigator.open.peek().some(({ label }) => label === title)) return;
  void showCustomDialog("promoScreenBonusAbuser", text, "error", {
    title,
    titleColor: "var(--barred)",
    animation: "41_bonus_abuser",
    continueButtonText: "OK",
    canPopWithBack: false,
    hideCloseButton: true,
    // Back and the close button are both off, so this is the way out the dialog offers.
    onContinue: () => navigator.showHome({ selectedPage: MainScreenPage.first }),
  });
}
