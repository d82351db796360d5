import { SportsbookLocale } from "#/texts";
import { showBottomSheet } from "#/ui";
import { TicketCubit } from "../prematch/ticket-cubit";
import { closeSlipSheet } from "../sheet/slip-layer";
import { showResultSheet } from "./result-sheet";
import { type PlacementView, TicketPlacementResultWidget } from "./ticket-placement-result-widget";

/** Nothing was booked, so the bets stay. */
function leaveError(slip: TicketCubit) {
  if (slip.stakeFromRejection === 0) closeSlipSheet();
  slip.closePlacementResult();
}

/** It may yet be refused, so the bets stay until it is accepted. */
function leavePending(slip: TicketCubit) {
  closeSlipSheet();
  // The slip is a simple ticket again, and must not keep the figures of a system.
  slip.recreateTicket();
}

function describe(slip: TicketCubit, afterRecreate?: () => void): PlacementView {
  switch (slip.placementTag) {
    case "reOffered":
      return {
        mode: "reOffer",
        reOfferTicket: slip.reOfferTicket,
        onAcceptReOffer: () => slip.acceptReOffer(),
        onDeclineReOffer: () => slip.declineReOffer(),
      };
    case "createTicketError":
      return { mode: "error", errorMessage: slip.current.errorMessage, onClose: () => leaveError(slip) };
    case "createTicketLoaded":
      if (slip.ticketCheckStatus === "pending") return { mode: "pending", onClose: () => leavePending(slip) };
      return {
        mode: "loaded",
        ticketSerial: slip.current.ticketSerial,
        ticketPlacementResult: slip.placementResult,
        onClose: () => slip.resetTicket(),
        onRecreate() {
          slip.recreateTicket();
          afterRecreate?.();
        },
      };
    case "createTicketLoading":
    case undefined:
      return { mode: "loading" };
  }
}

/** The verdict on a press. An open slip stays beneath unless the ticket was accepted. */
export function showPrematchResult(reopenSlip: () => void) {
  const slip = TicketCubit.instance;
  if (!slip.isResultDue) return;
  if (slip.placementTag === "createTicketLoaded" && slip.ticketCheckStatus !== "pending") closeSlipSheet();
  void showResultSheet(slip, () => describe(slip, reopenSlip));
  slip.resetTicketMode();
}

/** A re-offer can arrive on any screen. Whatever comes of accepting it shows in the same sheet. */
export function showReOffer() {
  const slip = TicketCubit.instance;
  if (!slip.isResultDue) return;
  void showResultSheet(slip, () => describe(slip), { closesOnBack: true });
}

export function showTicketCanceled() {
  const { slipLabel, ticketCanceled } = SportsbookLocale.current;
  void showBottomSheet(slipLabel, () => (
    <TicketPlacementResultWidget isDismissible mode="error" errorMessage={ticketCanceled} />
  ));
}
