import { TicketApiDataProvider, type TicketHistoryItem } from "#/features/sports/tickets";

/** The ticket as it stands now, or as it was listed when the service does not answer. */
export async function rereadTicket(listed: TicketHistoryItem) {
  const current = await TicketApiDataProvider.instance.verifyTicket(listed.normalTicketHash);
  // The check by code knows nothing of bonus money, which forbids a cash-out.
  return !current || current.ticketId === -1 ? listed : { ...current, hasBonusMoney: listed.hasBonusMoney };
}
