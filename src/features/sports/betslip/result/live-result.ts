import type { TicketPlacementBet, TicketPlacementResult } from "#/features/sports/tickets";
import { LiveBetBuilderCubit } from "../builder/live-bet-builder-cubit";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { closeSlipSheet } from "../sheet/slip-layer";
import { showResultSheet } from "./result-sheet";
import type { PlacementView } from "./ticket-placement-result-widget";

/** The slip's names of the markets have their special values filled in; those of the verdict do not. */
function placedTicketOf({ placementResult, current }: LiveTicketCubit): TicketPlacementResult {
  const named = (bet: TicketPlacementBet) => ({
    ...bet,
    marketName: current.bets.find(({ matchId }) => matchId === String(bet.id))?.outcome ?? "",
  });
  return { ...placementResult, bets: new Map([...placementResult.bets].map(([id, bets]) => [id, bets.map(named)])) };
}

function describe(slip: LiveTicketCubit, reopenSlip: () => void): PlacementView {
  const { errorMessage, actualBetMode } = slip.current;
  switch (slip.placementTag) {
    case "createTicketError":
      return {
        mode: "error",
        errorMessage,
        onClose() {
          if (slip.stakeFromRejection === 0) closeSlipSheet();
          slip.closePlacementResult();
        },
      };
    case "createTicketLoaded":
      return {
        mode: "loaded",
        ticketSerial: actualBetMode === "agency" ? slip.agencyTicketSerial : slip.ticketSerial,
        ticketPlacementResult: placedTicketOf(slip),
        onClose() {
          slip.resetTicket();
          LiveBetBuilderCubit.instance.clearOutcomes();
        },
        onRecreate() {
          slip.recreateTicket();
          reopenSlip();
        },
      };
    case "createTicketLoading":
    case "reOffered": // Only prematch tickets are.
    case undefined:
      return { mode: "loading" };
  }
}

export function showLiveResult(reopenSlip: () => void) {
  const slip = LiveTicketCubit.instance;
  if (!slip.isResultDue) return;
  if (slip.placementTag === "createTicketLoaded") closeSlipSheet();
  void showResultSheet(slip, () => describe(slip, reopenSlip));
  slip.resetLiveTicketMode();
}
