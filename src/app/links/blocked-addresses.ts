import { NavigatorService } from "#/navigation";
import { blockedAddresses, openExternally } from "#/platform";
import { UtilsLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

/** Asks for the tap that a pop-up blocker wants. */
export function offerBlockedAddresses() {
  blockedAddresses.subscribe(({ href }) => {
    const texts = UtilsLocale.current;
    // New terms may lead to the rules, whose files open here: nobody would see the question beneath the gate.
    const isOverGate = NavigatorService.instance.top.peek()?.pinned === "gate";
    void showCustomDialog("openAddressDialogButtonKey", texts.opensInNewTab, "confirmation", {
      pinned: isOverGate ? "gate" : undefined,
      showTitle: false,
      animation: "23_documents_hand_success",
      continueButtonText: texts.open,
      cancelButtonText: texts.close,
      onContinue: () => openExternally(href),
    });
  });
}
