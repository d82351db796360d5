import { SportsbookLocale } from "#/texts";
import { showBottomSheet } from "#/ui";
import { TicketCubit } from "../prematch/ticket-cubit";
import { showResultSheet } from "./result-sheet";
import { TicketPlacementResultWidget } from "./ticket-placement-result-widget";

/** A re-offer can arrive on any screen. Whatever comes of accepting it shows in the same sheet. */
export function showReOffer() {
  const slip = TicketCubit.instance;
  if (slip.isResultDue) void showResultSheet(slip, { closesOnBack: true });
}

export function showTicketCanceled() {
  const { slipLabel, ticketCanceled } = SportsbookLocale.current;
  void showBottomSheet(slipLabel, () => (
    <TicketPlacementResultWidget isDismissible mode="error" errorMessage={ticketCanceled} />
  ));
}
