import { openLiveTicketBottomSheet, openTicketBottomSheet } from "#/features/sports/betslip";
import { NavigationCubit, SnackBarBuilder } from "#/features/sports/kit";
import { type TicketHistoryItem, TicketHistoryItemType } from "#/features/sports/tickets";
import { NavigatorService } from "#/navigation";
import { log } from "#/platform";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { isUndecided } from "../statuses/status-look";
import { recreateLiveTicket } from "./recreate-live-ticket";
import { recreatePrematchTicket } from "./recreate-prematch-ticket";

const slipOpensAfter = 1000;

export const canRecreate = ({ status, ticketHistoryItemType, bets }: TicketHistoryItem) =>
  isUndecided(status) &&
  (["prematch", "prepared"].includes(ticketHistoryItemType) || !bets.some((bet) => bet.customBet));

/** Puts a ticket back on its slip and takes the player there. */
export async function recreateTicket(ticket: TicketHistoryItem) {
  const isPrematch = TicketHistoryItemType.canRecreatePrematchTicket(ticket.ticketHistoryItemType);
  const texts = SportsbookLocale.current;
  const isStillWanted = NavigatorService.instance.watchTap();
  try {
    const isRebuilt = await (isPrematch ? recreatePrematchTicket(ticket) : recreateLiveTicket(ticket));
    if (!isRebuilt) return SnackBarBuilder.showSnackBar(texts.recreateTicketError, { type: "error" });
  } catch (error) {
    log.warn("A ticket could not be compared with the offer", error);
    return SnackBarBuilder.showSnackBar(UtilsLocale.current.loadFailed, { type: "error" });
  }

  SnackBarBuilder.showSnackBar(texts.recreateTicketSuccess);
  if (!isStillWanted()) return;
  // The ticket's sheet, and the scanner or the code input under it, would hide the slip's tab.
  NavigatorService.instance.popUntil();
  NavigationCubit.instance.goToScreen(isPrematch ? "sports" : "live");
  setTimeout(isPrematch ? openTicketBottomSheet : openLiveTicketBottomSheet, slipOpensAfter);
}
