import { TicketApiDataProvider, type TicketHistoryItem } from "#/features/sports/tickets";

/** The ticket as it stands now, or as it was listed when the service does not answer. */
export async function rereadTicket(listed: TicketHistoryItem) {
  const current = await TicketApiDataProvider.instance.verifyTicket(listed.normalTicketHash);
  return !current || current.ticketId === -1 ? listed : current;
}
