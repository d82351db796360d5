import type { ReOfferTicket } from "#/features/sports/tickets";
import type { SentTicket } from "../slip/sent-tickets";
import { pickKey } from "./ticket-state";

/** A re-offer names no request: its ticket is known by its bets, and among several with the same bets by the stake. */
export function reOfferedAmong(tickets: readonly SentTicket[], { originalTicket }: ReOfferTicket) {
  const { ticketBets, paymentAmount } = originalTicket;
  const keys = ticketBets.map((bet) => pickKey(bet.eventMarketOutcomeId, bet.event.id));
  const isNamed = (pick: string) => keys.some((key) => `${pick}/`.startsWith(`${key}/`));
  // The platform may give a built bet an id of its own. On its event such a bet is alone.
  const isBuilt = (pick: string) =>
    pick.split("/").length > 2 && ticketBets.some(({ event }) => pick.startsWith(`${event.id}/`));
  const withBets = (isMeant: (pick: string) => boolean) =>
    tickets.filter(({ picks }) => picks.length === keys.length && picks.every(isMeant));

  const named = keys.length ? withBets(isNamed) : tickets;
  const meant = named.length ? named : withBets((pick) => isNamed(pick) || isBuilt(pick));
  // Or else the oldest, so that it cannot end the wait for the next.
  return meant.find(({ stake }) => stake === paymentAmount) ?? meant[0];
}
