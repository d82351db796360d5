import { useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { useBack, useLayer } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { showBottomSheet } from "#/ui";
import type { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import { closeSlipSheet } from "../sheet/slip-layer";
import type { SlipState } from "../slip/slip-state";
import type { TicketProgress } from "../slip/ticket-progress";
import { type PlacementView, TicketPlacementResultWidget } from "./ticket-placement-result-widget";

type Slip = TicketCubit | LiveTicketCubit;

function viewOf(progress: TicketProgress | undefined, slip: Slip, reopenSlip?: () => void): PlacementView {
  switch (progress?.mode) {
    case "error":
      return {
        ...progress,
        // Nothing was booked, so the bets stay.
        onClose() {
          if (slip.stakeFromRejection === 0) closeSlipSheet();
          slip.closePlacementResult();
        },
      };
    case "pending":
      return {
        ...progress,
        // It may yet be refused, so the bets stay until it is accepted.
        onClose() {
          closeSlipSheet();
          // The slip is a simple ticket again, and must not keep the figures of a system.
          slip.recreateTicket();
        },
      };
    case "loaded":
      return {
        ...progress,
        onClose: () => slip.resetTicket(),
        onRecreate() {
          slip.recreateTicket();
          reopenSlip?.();
        },
      };
    case "reOffer": // Only prematch tickets are offered anew.
      return {
        ...progress,
        onAcceptReOffer: () => TicketCubit.instance.acceptReOffer(),
        onDeclineReOffer: () => TicketCubit.instance.declineReOffer(),
      };
    case "loading":
    case "declining":
    case undefined:
      return { mode: "loading" };
  }
}

/**
 * Shows what has become of the slip's last ticket, and follows it until the panel is closed. It goes with its player. An
 * open slip stays beneath unless the ticket was accepted.
 * The back button declines a re-offer; a verdict it closes only with `closesOnBack`.
 */
export async function showResultSheet(
  slip: Slip,
  { reopenSlip, closesOnBack = false }: { reopenSlip?: () => void; closesOnBack?: boolean },
) {
  function ResultSheet() {
    const [progress, setProgress] = useState(() => slip.progress);
    const { close } = useLayer();
    useSubscription<SlipState>(slip.states$, () => {
      if (!slip.progress) close();
      // A declined re-offer stays to be seen while its panel closes.
      else if (slip.progress.mode !== "declining") setProgress(slip.progress);
    });
    const view = viewOf(progress, slip, reopenSlip);
    useBack(() => {
      if (view.mode === "reOffer") view.onDeclineReOffer();
      else if (view.mode === "loading" || !closesOnBack) return true;
      else view.onClose?.();
      return false;
    });
    return <TicketPlacementResultWidget {...view} isOfEarlier={slip.isResultOfEarlier} />;
  }

  if (slip.progress?.mode === "loaded") closeSlipSheet();
  slip.setTicketPlacementStatusOpen();
  await showBottomSheet(SportsbookLocale.current.slipLabel, ResultSheet);
  slip.setTicketPlacementStatusClosed();
}
