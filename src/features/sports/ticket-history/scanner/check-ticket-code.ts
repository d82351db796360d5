import { delay } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { TicketApiDataProvider, TicketHistoryItem } from "#/features/sports/tickets";
import { NavigatorService } from "#/navigation";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { showTicketHistoryItemModalBottomSheet } from "../details/open-ticket";

const errorPause = 1000;
const topLayer = () => NavigatorService.instance.open.peek().at(-1);

/** Shows the ticket with that code, or that there is none, or that nobody answered. Settles when the player is ready for the next. */
export async function checkTicketCode(code: string) {
  const askedOn = topLayer();
  const ticket = code ? await TicketApiDataProvider.instance.verifyTicket(code) : TicketHistoryItem.initial;
  if (topLayer() !== askedOn) return;

  navigator.vibrate?.(50);
  if (ticket && ticket.ticketId !== -1) return showTicketHistoryItemModalBottomSheet(ticket);
  const text = ticket ? SportsbookLocale.current.ticketScannerErrorMessage : UtilsLocale.current.loadFailed;
  SnackBarBuilder.showSnackBar(text, { type: "error" });
  await delay(errorPause);
}
