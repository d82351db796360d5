import { reportError } from "#/platform";
import { TicketCubit } from "../prematch/ticket-cubit";

/** Re-offers and cancellations come unasked, whichever page is in front. */
export function showTicketNews() {
  return TicketCubit.instance.states$.subscribe(({ myTicketState: tag }) => {
    if (tag !== "reOffered" && tag !== "ticketCanceled") return;
    import("./prematch-result").then(
      ({ showReOffer, showTicketCanceled }) => (tag === "reOffered" ? showReOffer() : showTicketCanceled()),
      reportError,
    );
  });
}
