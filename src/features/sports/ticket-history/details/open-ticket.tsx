import { NavigationCubit } from "#/features/sports/kit";
import type { TicketHistoryItem } from "#/features/sports/tickets";
import { lazyView } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { BottomSheet, showBottomSheet } from "#/ui";

const TicketDetailScreen = /* @__PURE__ */ lazyView(() => import("./ticket-detail-screen"));

/** A ticket of the history, as a page of the tickets tab. */
export function openTicketDetails(ticket: TicketHistoryItem) {
  void NavigationCubit.instance.stacks.ticket.push({
    kind: "page",
    name: "ticketDetailScreen",
    View: () => <TicketDetailScreen ticket={ticket} isModalSheet={false} />,
  });
}

/** A ticket that was looked up by its code. Settles when the sheet has closed. */
export const showTicketHistoryItemModalBottomSheet = (ticket: TicketHistoryItem) =>
  showBottomSheet(SportsbookLocale.current.ticketScannerHeaderText, () => (
    <BottomSheet isExpanded class="sportsbook">
      <TicketDetailScreen ticket={ticket} isModalSheet />
    </BottomSheet>
  ));
