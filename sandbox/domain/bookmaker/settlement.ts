import { command, type World, worldState } from "../../core";
import { book, toBani } from "../ledger";
import { finished, settle } from "../offer";
import { presentOdd } from "./custom-bets";
import { accumulatorBonus, slipReturn, unitReturn } from "./pricing";
import { isOnOffer } from "./risk";
import { type Bet, roundMoney, type Slip, type Ticket, ticketChanged, ticketsOf, type Unit } from "./ticket";

/** A custom bet with a void pick is void as a whole, unless another pick has lost. */
export function resultOf({ picks }: Bet) {
  const results = picks.map(settle);
  return (["lost", "open", "void"] as const).find((result) => results.includes(result)) ?? "won";
}

/** What a leu on the bet returns; for one that is open, at best. */
export const worthOf = (bet: Bet) => ({ won: bet.odd, open: bet.odd, void: 1, lost: 0 })[resultOf(bet)];

/** Lost as soon as no combination can win; won only when all its bets are settled. */
export function unitResult(unit: Unit) {
  if (unitReturn(unit, worthOf) === 0) return "lost";
  return unit.legs.some((leg) => leg.bets.some((bet) => resultOf(bet) === "open")) ? "open" : "won";
}

export function slipResult({ units }: Slip) {
  const results = units.map(unitResult);
  return (["open", "won"] as const).find((result) => results.includes(result)) ?? "lost";
}

/** Of a slip that has won. Void bets do not count for the bonus. */
export function winningsOf(slip: Slip) {
  const win = slipReturn(slip, worthOf);
  const { percent } = accumulatorBonus(
    slip,
    slip.bets.filter((bet) => resultOf(bet) === "won"),
  );
  const bonus = roundMoney((win * percent) / 100);
  return { bonus, total: roundMoney(roundMoney(win) + bonus) };
}

/** How a ticket stands in its player's ledger. */
export const bookingFor = (ticket: Ticket) =>
  ({ product: "sport", reference: ticket.code, label: ticket.product === "live" ? "Sport Live" : "Sport" }) as const;

function end(world: World, ticket: Ticket, state: Ticket["state"], paidOut: number) {
  Object.assign(ticket, { state, paidOut, paidOutAt: paidOut ? world.now : undefined });
  if (paidOut && ticket.player)
    book(world, ticket.player, { ...bookingFor(ticket), kind: "win", bani: toBani(paidOut) });
  ticketChanged.tell(world, ticket);
}

export function settleIfDecided(world: World, ticket: Ticket) {
  const result = ticket.state === "open" ? slipResult(ticket) : "open";
  if (result !== "open") end(world, ticket, result, result === "won" ? winningsOf(ticket).total : 0);
}

finished.listen((world, fixture) => {
  for (const ticket of ticketsOf(world)) {
    if (ticket.bets.some((bet) => bet.fixture === fixture)) settleIfDecided(world, ticket);
  }
});

const cashOutShare = 0.92;
const cashOutOf = worldState(() => ({ mode: "on" }));

command(
  "cash-out",
  'Whether cash-outs are offered. "failing": they are offered, but none goes through.',
  { mode: ["on", "off", "failing"] },
  (world, { mode }) => {
    cashOutOf(world).mode = mode;
    for (const ticket of ticketsOf(world)) ticketChanged.tell(world, ticket);
  },
);

/** What the ticket is worth at the present odds, less the bookmaker's share. */
export function cashOutOffer(world: World, ticket: Ticket) {
  const open = ticket.bets.filter((bet) => resultOf(bet) === "open");
  const worth = (bet: Bet) => (open.includes(bet) ? bet.odd / presentOdd(bet) : worthOf(bet));
  const amount = ticket.state === "open" ? roundMoney(slipReturn(ticket, worth) * cashOutShare) : 0;
  const isEnabled = amount > 0 && !ticket.bonusBani && cashOutOf(world).mode !== "off" && open.every(isOnOffer);
  return { amount, isEnabled };
}

/** Pays the present offer if `accepts` takes it; otherwise says why not. */
export function cashOut(world: World, ticket: Ticket, accepts: (amount: number) => boolean) {
  const { amount, isEnabled } = cashOutOffer(world, ticket);
  if (!isEnabled || cashOutOf(world).mode === "failing") return "CASHOUT_NOT_AVAILABLE";
  if (!accepts(amount)) return "CASHOUT_AMOUNT_CHANGED";
  end(world, ticket, "cashedOut", amount);
  return undefined;
}
