/*
 * Fetches a known ticket again, by its code if prematch and by searching the live history if live.
 * Other types are not asked for, and a missing result falls back to the known ticket.
 */
import { TicketApiDataProvider, type TicketHistoryItem } from "#/features/sports/tickets";
import { activeLiveTicketHistoryItemStatuses, finalizedLiveTicketHistoryItemStatuses } from "../statuses/status-lists";

const api = () => TicketApiDataProvider.instance;
const liveStatuses = [...activeLiveTicketHistoryItemStatuses, ...finalizedLiveTicketHistoryItemStatuses];

async function read({ ticketHistoryItemType: type, normalTicketHash: code }: TicketHistoryItem) {
  if (type === "prematch") {
    const ticket = await api().verifyTicket(code);
    // An id of -1 counts as not found.
    return ticket?.ticketId === -1 ? undefined : ticket;
  }
  if (type !== "live") return undefined;
  // A failed request becomes an empty list, and a ticket beyond the first 100 is not found either,
  // so both keep the known ticket.
  const tickets = await api()
    .getLiveTicketHistory({ offset: 0, count: 100 }, liveStatuses)
    .catch(() => []);
  return tickets.find((ticket) => ticket.normalTicketHash === code);
}

/** The ticket as it stands now, or as it was known when the service does not answer. */
export const rereadTicket = async (known: TicketHistoryItem) => (await read(known)) ?? known;
