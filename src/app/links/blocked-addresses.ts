import { blockedAddresses, openExternally } from "#/platform";
import { UtilsLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

/** Asks for the tap that a pop-up blocker wants. */
export function offerBlockedAddresses() {
  blockedAddresses.subscribe(({ href }) => {
    const texts = UtilsLocale.current;
    void showCustomDialog("openAddressDialogButtonKey", texts.opensInNewTab, "confirmation", {
      showTitle: false,
      animation: "23_documents_hand_success",
      continueButtonText: texts.open,
      cancelButtonText: texts.close,
      onContinue: () => openExternally(href),
    });
  });
}
