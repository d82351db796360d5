/*
 * Takes a slip as an online ticket or as a code to pay in a shop, and decides what becomes of it.
 * The ticket is stored first and its state then changed in place; `verdictGiven` tells the
 * outcome, at once or later on the world's clock. Rules, funds and fallen odds come first, and
 * only a ticket that passes them uses up a plan from the queue that the "verdict" command fills.
 * Re-offers wait in a map until they are taken or run out.
 */
import { command, minutes, news, Reply, seconds, type World, worldState } from "../../core";
import { balanceOf, book, toBani } from "../ledger";
import { type Wording, wording } from "../offer";
import type { Player } from "../players";
import { shopTaxOn } from "./pricing";
import { atPresentOdds, fallenBetOf, limitsOf, refusalOf } from "./risk";
import { bookingFor, settleIfDecided } from "./settlement";
import { addTicket, type Bet, roundMoney, type Slip, type Ticket, ticketChanged } from "./ticket";

type TicketRequest = Pick<Ticket, "requestUuid"> & Partial<Pick<Ticket, "routingKey" | "language">>;

/** The ticket's state is the verdict. With a re-offer comes the ticket that is offered in its place. */
export const verdictGiven = news<{ ticket: Ticket; reOffer?: Slip }>();

const kinds = [
  "accept",
  "reject",
  "re-offer",
  "pending",
  "reject-later",
  "cancel-later",
  "silence",
  "answer-lost",
  "breakdown",
  "bonus-conditions",
] as const;

interface Plan {
  kind: (typeof kinds)[number];
  message: string;
  /**
   * In milliseconds. 0 stands for the usual delay of a pending or later cancelled ticket, and for
   * at once elsewhere.
   */
  after: number;
}

const plansOf = worldState((): Plan[] => []);

command(
  "verdict",
  `What becomes of the next ticket or agency code that breaks no rule; several line up. "after" is the time in ms until
   the verdict is told, a pending ticket is accepted or, with "reject-later", refused (usually 2 minutes) or an accepted
   one is cancelled (20 seconds).
   "silence" books the ticket and tells no verdict; "answer-lost" also fails the call with 504. "breakdown" fails it with
   500 and books the ticket all the same; its verdict is told only "after" a time.`,
  { kind: kinds, message: "", after: 0 },
  (world, plan) => {
    if (!kinds.includes(plan.kind)) throw new Error(`There is no verdict "${plan.kind}"`);
    plansOf(world).push(plan);
  },
);

const nextPlan = (world: World): Plan =>
  plansOf(world).shift() ?? { kind: "accept", message: "", after: world.options.calm ? 0 : 800 };

/** At once means before the call is answered, also in a world whose clock stands still. */
function tell(world: World, after: number, ticket: Ticket, reOffer?: Slip) {
  const run = () => verdictGiven.tell(world, { ticket, reOffer });
  if (after) world.clock.after(after, run);
  else run();
}

/** A plan's own message is told as it stands. */
const messageOf = ({ message }: Plan, usual: Wording) => (message ? wording(message) : usual);

/**
 * The state changes right away even when the telling waits, so the ticket can be seen as rejected
 * before its verdict is told.
 */
function reject(world: World, ticket: Ticket, message: Wording, after = 0) {
  Object.assign(ticket, { state: "rejected", message: message[ticket.language ?? "ro"] });
  tell(world, after, ticket);
}

const usualRejection = wording(
  "Miza maximă pentru acest bilet este 150.50!",
  "The maximum stake for this ticket is 150.50!",
);
const oddHasFallen = ({ fixture }: Bet) =>
  wording(
    `Cota pentru evenimentul ${fixture.displayId} s-a schimbat!`,
    `The odds of the event ${fixture.displayId} have changed!`,
  );
const lackOfFunds = wording("Fonduri insuficiente!", "Insufficient funds!");
/** The app gives the player a minute; the rest is for a slow network. */
const reOfferLifetime = seconds(75);

/** By the id of the ticket that they answer. */
const reOffersOf = worldState(() => new Map<number, { slip: Slip; original: Ticket }>());

function reOffer(world: World, original: Ticket, slip: Slip, message: Wording, after = 0) {
  // Live tickets get no second offer: they are rejected with the same message.
  if (original.product === "live") return reject(world, original, message, after);
  Object.assign(original, { state: "reOffered", message: message[original.language ?? "ro"] });
  reOffersOf(world).set(original.id, { slip, original });
  // The lifetime starts when the offer is told: after a delay of 2 seconds it ends at 77. If the
  // offer was taken by then, `takeReOffer` finds nothing and changes nothing.
  world.clock.after(after + reOfferLifetime, () => takeReOffer(world, reOfferIdOf(original)));
  tell(world, after, original, slip);
}

/**
 * Keeps the ids of re-offers apart from those of tickets as long as the latter stay below a
 * million. Ticket 42 is re-offered as 1000042.
 */
const reOfferIds = 1_000_000;
export const reOfferIdOf = (original: Ticket) => original.id + reOfferIds;

/** A re-offer is taken up, declined or left to expire once only. */
export function takeReOffer(world: World, id: number) {
  const offer = reOffersOf(world).get(id - reOfferIds);
  reOffersOf(world).delete(id - reOfferIds);
  // The original ends as rejected even when the offer is taken up, for the returned slip is what
  // gets placed in its stead.
  if (offer) offer.original.state = "rejected";
  return offer;
}

/** Takes the stake, or with `sign` 1 gives it back. */
function moveStake(world: World, player: Player, ticket: Ticket, sign: 1 | -1) {
  // A stake of 50 lei with 2000 bani of bonus is booked as 3000 on money and 2000 on the sport
  // bonus. A share of 0 makes no entry.
  const shares = [
    ["money", toBani(ticket.payment) - ticket.bonusBani],
    ["sportBonus", ticket.bonusBani],
  ] as const;
  for (const [account, bani] of shares) {
    if (bani)
      book(world, player, { ...bookingFor(ticket), account, kind: sign < 0 ? "stake" : "refund", bani: sign * bani });
  }
}

function open(world: World, ticket: Ticket) {
  ticket.state = "open";
  ticketChanged.tell(world, ticket);
}

export function cancel(world: World, ticket: Ticket) {
  // Also keeps a second call from giving the stake back twice, since the state has changed by
  // then.
  if (!ticket.player || (ticket.state !== "open" && ticket.state !== "pending")) return;
  ticket.state = "cancelled";
  moveStake(world, ticket.player, ticket, 1);
  ticketChanged.tell(world, ticket);
  tell(world, 0, ticket);
}

function accept(world: World, player: Player, ticket: Ticket, plan: Plan) {
  const { kind, after } = plan;
  moveStake(world, player, ticket, -1);
  if (kind === "pending" || kind === "reject-later") {
    return void world.clock.after(after || minutes(2), () => {
      // Whoever cancelled the ticket in the meantime has already returned its stake.
      if (ticket.state !== "pending") return;
      if (kind === "reject-later") {
        moveStake(world, player, ticket, 1);
        return reject(world, ticket, messageOf(plan, usualRejection));
      }
      open(world, ticket);
      // The verdict is told before settling, so that acceptance comes ahead of any result.
      tell(world, 0, ticket);
      settleIfDecided(world, ticket);
    });
  }
  // Comes before the throws below, so the ticket stays booked although the call fails.
  open(world, ticket);
  if (kind === "answer-lost") throw new Reply({ status: 504, body: { message: "Gateway Timeout" } });
  if (kind === "breakdown") {
    if (after) tell(world, after, ticket);
    throw new Reply({ status: 500, body: { message: "Internal Server Error" } });
  }
  // Here `after` delays the cancelling; the acceptance itself is told at once by the next line.
  if (kind === "cancel-later") world.clock.after(after || seconds(20), () => cancel(world, ticket));
  if (kind !== "silence") tell(world, kind === "accept" ? after : 0, ticket);
}

/** Decides on an online ticket at once; only the telling may wait. The stake moves when the ticket is taken. */
export function place(world: World, player: Player, slip: Slip, request: TicketRequest) {
  // Looks at the queue without taking from it, and before a ticket is added: this refusal leaves
  // no ticket behind.
  if (plansOf(world)[0]?.kind === "bonus-conditions") {
    nextPlan(world);
    throw new Reply({ status: 400, body: { code: 23_999, message: "Bonus conditions are not met" } });
  }
  // Bonus money fills what the balance lacks: a stake of 50 lei against 30 makes 2000 bani.
  const bonusBani = Math.max(0, toBani(slip.payment) - balanceOf(world, player));
  const isCovered = bonusBani <= balanceOf(world, player, "sportBonus");
  const ticket = addTicket(world, slip, { ...request, player, state: "pending", bonusBani });
  const refusal = refusalOf(world, slip) ?? (isCovered ? undefined : lackOfFunds);
  if (refusal) return reject(world, ticket, refusal);
  // Odds that fell lead to a re-offer at the present ones, and the next plan stays in the queue
  // for another ticket.
  const fallen = fallenBetOf(slip);
  if (fallen) return reOffer(world, ticket, atPresentOdds(slip), oddHasFallen(fallen));

  const plan = nextPlan(world);
  if (plan.kind === "reject") return reject(world, ticket, messageOf(plan, usualRejection), plan.after);
  if (plan.kind !== "re-offer") return accept(world, player, ticket, plan);
  // Half the stake, but no less than the minimum: 25 lei become 12.50 if the limit allows it.
  const payment = Math.max(limitsOf(world).minStake, roundMoney(slip.payment / 2));
  const offer = wording(
    `Putem accepta biletul cu miza de ${payment} lei!`,
    `We can accept the ticket with a stake of ${payment} lei!`,
  );
  reOffer(world, ticket, { ...slip, payment }, messageOf(plan, offer), plan.after);
}

/** Makes the code under which a slip can be paid in a shop. No money moves. */
export function prepare(world: World, slip: Slip, request: TicketRequest) {
  // The tax is set before the rules are checked, so `refusalOf` sees the slip as the shop would
  // take it.
  const ticket = addTicket(world, { ...slip, tax: shopTaxOn(slip.payment) }, { ...request, state: "prepared" });
  const refusal = refusalOf(world, ticket);
  if (refusal) {
    reject(world, ticket, refusal);
    return ticket;
  }
  const plan = nextPlan(world);
  // Apart from "reject" and "silence", each kind of plan merely tells the code, which stays
  // prepared.
  if (plan.kind === "reject") reject(world, ticket, messageOf(plan, usualRejection), plan.after);
  else if (plan.kind !== "silence") tell(world, plan.after, ticket);
  return ticket;
}
