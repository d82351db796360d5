import { useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { useBack, useLayer } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { showBottomSheet } from "#/ui";
import { MyTicketStates } from "../slip/my-ticket-states";
import type { SlipState } from "../slip/slip-state";
import type { StoredSlip } from "../slip/stored-slip";
import { type PlacementView, TicketPlacementResultWidget } from "./ticket-placement-result-widget";

/**
 * Shows what `describe` makes of the slip, anew at each step of a placement and at no other change. It goes
 * with its player.
 * The back button declines a re-offer; a verdict it closes only with `closesOnBack`.
 */
export async function showResultSheet<State extends SlipState>(
  slip: StoredSlip<State>,
  describe: () => PlacementView,
  { closesOnBack = false } = {},
) {
  function ResultSheet() {
    const [view, setView] = useState(describe);
    const { close } = useLayer();
    useSubscription(slip.states$, ({ myTicketState }) => {
      if (!slip.placementTag) close();
      else if (MyTicketStates.isPlacement(myTicketState)) setView(describe);
    });
    useBack(() => {
      if (view.mode === "reOffer") view.onDeclineReOffer();
      else if (view.mode === "loading" || !closesOnBack) return true;
      else view.onClose?.();
      return false;
    });
    return <TicketPlacementResultWidget {...view} isOfEarlier={slip.isResultOfEarlier} />;
  }

  slip.setTicketPlacementStatusOpen();
  await showBottomSheet(SportsbookLocale.current.slipLabel, ResultSheet);
  slip.setTicketPlacementStatusClosed();
}
