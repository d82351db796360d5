import { news, type World, worldState } from "../../core";
import type { Fixture, Language, Selection } from "../offer";
import type { Player } from "../players";

/** A selection at the odd that was taken. */
export interface Pick extends Selection {
  odd: number;
}

/** One pick, or several of one event that are priced as a whole: a custom bet. */
export interface Bet {
  fixture: Fixture;
  picks: Pick[];
  isCustom: boolean;
  odd: number;
}

/** One place in a combination. With several bets it is played as ways: once with each of them. */
export interface Leg {
  bets: Bet[];
  isBanker: boolean;
}

/** Every combination of the bankers with `size` of the other legs. */
export interface Unit {
  legs: Leg[];
  size: number;
}

/** What a player asks for. Amounts are in lei. */
export interface Slip {
  product: "prematch" | "live";
  kind: "Single" | "System" | "Combo";
  bets: Bet[];
  units: Unit[];
  payment: number;
  /** The share of the payment that is not played. Only tickets for a shop bear it. */
  tax: number;
}

export interface Ticket extends Slip {
  id: number;
  /** The serial; of a prepared ticket, the code to give in the shop. */
  code: string;
  placedAt: number;
  state: "prepared" | "pending" | "reOffered" | "rejected" | "cancelled" | "open" | "won" | "lost" | "cashedOut";
  /** Whose wallet pays and is paid. A ticket for a shop has nobody. */
  player?: Player;
  requestUuid: string;
  /** The run of the app that waits for the verdict. */
  routingKey: string;
  /** In which its verdict is told. */
  language?: Language;
  /** Why it was rejected or re-offered. */
  message: string;
  /** The share of the payment that came from the bonus account. */
  bonusBani: number;
  paidOut: number;
  paidOutAt?: number;
}

export const roundMoney = (lei: number) => Math.round(lei * 100) / 100;

export const betOn = (selection: Selection, odd = selection.outcome.odd): Bet => ({
  fixture: selection.fixture,
  picks: [{ ...selection, odd }],
  isCustom: false,
  odd,
});

/** All tickets, oldest first. */
export const ticketsOf = worldState((): Ticket[] => []);

/** A ticket was booked, or has ended. */
export const ticketChanged = news<Ticket>();

const codesOf = worldState((world) => world.randomFor("ticket codes"));

export function addTicket(world: World, slip: Slip, details: Partial<Ticket>) {
  const ticket: Ticket = {
    ...slip,
    id: 700_001 + ticketsOf(world).length,
    code: (slip.product === "live" ? "L4" : "X6") + codesOf(world).code(7),
    placedAt: world.now,
    state: "open",
    requestUuid: "",
    routingKey: "",
    message: "",
    bonusBani: 0,
    paidOut: 0,
    ...details,
  };
  ticketsOf(world).push(ticket);
  return ticket;
}

export const ticketWithCode = (world: World, code: unknown) => ticketsOf(world).find((ticket) => ticket.code === code);

export const ticketOfRequest = (world: World, requestUuid: string) =>
  requestUuid ? ticketsOf(world).find((ticket) => ticket.requestUuid === requestUuid) : undefined;

/** Newest first, without those that still wait for their verdict. */
export const historyOf = (world: World, player: Player, product: Ticket["product"]) =>
  ticketsOf(world)
    .filter((ticket) => ticket.player === player && ticket.product === product)
    .filter(({ state }) => state !== "pending" && state !== "reOffered")
    .sort((a, b) => b.placedAt - a.placedAt || b.id - a.id);
