/*
 * Tells the player that a shop ticket has been saved, and offers a button that leads to the list
 * of such tickets.
 */
import { NavigationCubit } from "#/features/sports/kit";
import { NavigatorService } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { TicketScreenType } from "./ticket-screen-type";

export function showRetailTicketSavedDialog() {
  const texts = SportsbookLocale.current;
  void showCustomDialog("retailTicketSavedButton", "", "success", {
    title: texts.retailTicketTicketSaved,
    showMessage: false,
    class: "sportsbook",
    continueButtonText: texts.ticketHistoryCTAButtonText,
    onContinue() {
      // What is open is popped before the history is shown.
      NavigatorService.instance.popUntil();
      // The index is looked up by name, so it follows a change in the order of the types.
      NavigationCubit.instance.goToTicketHistory(TicketScreenType.values.indexOf("retail"), 0);
    },
  });
}
