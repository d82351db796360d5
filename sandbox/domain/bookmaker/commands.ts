/*
 * Lets an operator look at the tickets of the world, cancel one or pay an agency code. Both
 * commands find their ticket through `ticketIn`, change it in place and answer with the same
 * summary that the "tickets" report gives. Prices and the cash-out offer are worked out anew for
 * each summary, so it shows the ticket as it stands after the command.
 */
import { command, controlNote, html, stateReport, type World } from "../../core";
import { cancel } from "./placement";
import { priceOf } from "./pricing";
import { cashOutOffer, settleIfDecided } from "./settlement";
import { type Ticket, ticketsOf } from "./ticket";

/** The ticket with that code, or else the newest one in one of these states. */
function ticketIn(world: World, states: Ticket["state"][], code: string) {
  // An empty code lets any ticket in a fitting state through. A code whose ticket is in another
  // state ends in the error below, not in another ticket.
  const ticket = ticketsOf(world).findLast((each) => states.includes(each.state) && (!code || each.code === code));
  if (!ticket) throw new Error(`There is no ${states.join(" or ")} ticket ${code}`);
  return ticket;
}

function summaryOf(world: World, ticket: Ticket) {
  const { code, product, kind, state, payment, paidOut, message, requestUuid } = ticket;
  return {
    code,
    product,
    kind,
    state,
    payment,
    paidOut,
    message,
    requestUuid,
    player: ticket.player?.userName,
    hasBonusMoney: ticket.bonusBani > 0,
    ...priceOf(ticket),
    cashOut: cashOutOffer(world, ticket).amount,
    bets: ticket.bets.map(({ fixture, picks, odd }) => ({
      event: fixture.id,
      name: fixture.name,
      picks: picks.map(({ market, outcome }) => `${market.type.name.ro}: ${outcome.name.ro}`),
      odd,
    })),
  };
}
/**
 * Derived from the function, so a field added to the summary is in the type at once.
 */
export type TicketSummary = ReturnType<typeof summaryOf>;

/** Newest first. Only those placed since the world began have a request id. */
stateReport("tickets", (world) =>
  ticketsOf(world)
    .map((ticket) => summaryOf(world, ticket))
    .reverse(),
);

command(
  "cancel-ticket",
  "Cancels an open or pending ticket, without a code the newest, and returns its stake.",
  { code: "" },
  (world, { code }) => {
    const ticket = ticketIn(world, ["open", "pending"], code);
    cancel(world, ticket);
    return summaryOf(world, ticket);
  },
);

command(
  "pay-code",
  "Pays an agency code in a shop, without a code the newest: it becomes a retail ticket.",
  { code: "" },
  (world, { code }) => {
    // Changes the stored ticket itself and moves its placing to the time of payment. Nothing is
    // booked in a player's ledger.
    const ticket = Object.assign(ticketIn(world, ["prepared"], code), { state: "open", placedAt: world.now } as const);
    // A match may have been decided between the making of the code and its payment.
    settleIfDecided(world, ticket);
    return summaryOf(world, ticket);
  },
);

controlNote(
  () => html`<p>Tickets from a shop, to check by code: <b>X6AGENTIE</b> is open, <b>X6CASTIGA</b> has won.</p>`,
);
