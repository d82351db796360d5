/*
 * Offers players the early payout of their open tickets and carries it out. Two socket feeds, one
 * prematch and one live, give each accepted link a Watcher that remembers the offer last sent per
 * ticket. Changes of tickets, odds and fixtures are passed to the watchers of both feeds, which
 * send a message only if the offer differs. The two HTTP routes share one execute function and
 * differ in how they decide whether a changed amount is acceptable.
 */
import { field, type Link, linksOf, service, type World } from "../../core";
import { cashOut, cashOutOffer } from "../../domain/bookmaker/settlement";
import { type Ticket, ticketChanged, ticketsOf, ticketWithCode } from "../../domain/bookmaker/ticket";
import {
  type Fixture,
  finished,
  kickedOff,
  oddsChanged,
  playerOfAccessToken,
  punterOf,
  requireCompany,
} from "../../domain/offer";
import type { Player } from "../../domain/players";
import { olderFeed } from "./registrations";
import { metadataOf, notFound, platformPunterOf } from "./sports-platform";
import { malformed } from "./wire/read-slips";

const amounts = (amount: number) => ({
  cashoutAmountBeforeTax: amount,
  cashoutAmountAfterTax: amount,
  taxPayer: "player",
});

/** One player's connection, with the offer that each of its tickets was last given. */
class Watcher {
  /**
   * Being a key here is what makes a ticket watched. The value is the last amount and flag joined
   * as text, such as "12.5,true".
   */
  readonly #told = new Map<Ticket, string>();
  /** Whether it also takes on every prematch ticket that its player places. */
  wantsAll = false;

  constructor(
    private readonly link: Link,
    private readonly player: Player,
  ) {}

  /** False for a ticket of somebody else. */
  watch(ticket: Ticket | undefined) {
    // An unknown code arrives as undefined and fails this comparison too, so callers need no check
    // of their own.
    if (ticket?.player !== this.player) return false;
    // The empty text never equals a joined offer, so the update below sends the current one even
    // if the ticket was watched before.
    this.#told.set(ticket, "");
    this.update(ticket);
    return true;
  }

  forget(ticket: Ticket | undefined) {
    return ticket !== undefined && this.#told.delete(ticket);
  }

  update(ticket: Ticket) {
    const { world } = this.link;
    // Lets an open prematch ticket in without a call to watch once the player has subscribed to
    // all. Tickets of other players and closed ones stay out.
    const isNew =
      this.wantsAll && ticket.product === "prematch" && ticket.player === this.player && ticket.state === "open";
    if (!isNew && !this.#told.has(ticket)) return;
    const { amount, isEnabled } = cashOutOffer(world, ticket);
    if (this.#told.get(ticket) === String([amount, isEnabled])) return;
    this.#told.set(ticket, String([amount, isEnabled]));
    // A ticket that is no longer open gets one last message and is then dropped. This must follow
    // the set above, which would otherwise put it back, and isNew does not admit it again.
    if (ticket.state !== "open") this.forget(ticket);
    this.link.send("cashoutCalculation", {
      ticketHash: ticket.code,
      available: isEnabled,
      cashoutEnabled: isEnabled,
      cashoutDisallowedCode: isEnabled ? "" : "CASHOUT_NOT_AVAILABLE",
      ...amounts(amount),
      createdAt: new Date(world.now).toISOString(),
    });
  }

  updateOn(fixture: Fixture) {
    // The update may delete the ticket being visited, which a Map allows during iteration.
    for (const ticket of this.#told.keys()) if (ticket.bets.some((bet) => bet.fixture === fixture)) this.update(ticket);
  }
}

const watchers = new WeakMap<Link, Watcher>();

const cashOutFeed = (label: string, enginePath: string, connect: (link: Link, watcher: Watcher) => void) =>
  olderFeed(label, enginePath, (link) => {
    const player = playerOfAccessToken(link.world, link.caller.query.authorization);
    if (!player) return link.close();
    // The watcher is stored before connect runs, and its presence in this map is what lets later
    // events reach the link.
    watchers.set(link, new Watcher(link, player));
    connect(link, watchers.get(link)!);
  });

const prematchFeed = cashOutFeed("prematch-cashout", "/client/distribution/sio2", (link, watcher) =>
  link.on("subscribeAllTickets", () => {
    // Must be set before the loop, since update ignores tickets that are not yet watched unless
    // this flag is on.
    watcher.wantsAll = true;
    for (const ticket of ticketsOf(link.world)) watcher.update(ticket);
  }),
);

const liveFeed = cashOutFeed("live-cashout", "/client/distribution/protocol/sio2", (link, watcher) => {
  const forEachTicket = (event: string, errorType: string, run: (ticket: Ticket | undefined) => boolean) =>
    link.on(event, (list) => {
      // The message is itself the list, so it is wrapped in an object for field to check its type.
      for (const sent of field({ list }, "list", "list")) {
        const hash = field(sent, "ticketHash", "string");
        // An unknown hash is passed on as undefined, for which both watch and forget return false,
        // so the client gets a control message for that hash and the rest of the list goes on.
        if (!run(ticketWithCode(link.world, hash))) link.send("control", { type: errorType, data: hash });
      }
    });
  forEachTicket("subscribeTickets", "ticketSubscribeError", (ticket) => watcher.watch(ticket));
  forEachTicket("unsubscribeTickets", "ticketUnsubscribeError", (ticket) => watcher.forget(ticket));
});

/**
 * A link without a watcher, such as one turned away for its access token, contributes nothing.
 */
const watchersOf = (world: World) =>
  [prematchFeed, liveFeed].flatMap((address) => linksOf(world, address)).flatMap((link) => watchers.get(link) ?? []);

const updateOn = (world: World, fixture: Fixture) => watchersOf(world).forEach((watcher) => watcher.updateOn(fixture));

ticketChanged.listen((world, ticket) => watchersOf(world).forEach((watcher) => watcher.update(ticket)));
oddsChanged.listen((world, { fixture }) => updateOn(world, fixture));
kickedOff.listen(updateOn);
finished.listen(updateOn);

function execute(
  world: World,
  player: Player,
  code: string,
  product: Ticket["product"],
  accepts: (amount: number) => boolean,
) {
  const ticket = ticketWithCode(world, code);
  // A ticket of another player or of the other product gets the same answer as an unknown code.
  if (ticket?.player !== player || ticket.product !== product) throw notFound();
  const errorCode = cashOut(world, ticket, accepts);
  return errorCode ? { successful: false, errorCode } : { successful: true, ...amounts(ticket.paidOut) };
}

service("sports-platform", "/web", {
  "PUT /tickets/cashout.json": (call) => {
    const { world, body } = call;
    const player = platformPunterOf(call);
    metadataOf(call, player);
    const requested = field(body, "requestedAmount", "number");
    // With 10 requested, 10 always passes, 12 passes with either flag, and 8 only with
    // acceptAnyAmountChange.
    const accepts = (amount: number) =>
      amount === requested ||
      field(body, "acceptAnyAmountChange", "boolean") ||
      (amount > requested && field(body, "acceptHigherAmountChange", "boolean"));
    return {
      data: execute(world, player, field(field(body, "ticket", "object"), "id", "string"), "prematch", accepts),
    };
  },
});

service("live-cashout", "/v1", {
  "POST /cashout/:hash/:amount": (call) => {
    const { hash, amount: requested } = call.params;
    requireCompany(call.query.companyUuid);
    // Lets "12.50" through but refuses "12.5" and "12".
    if (!/^\d+\.\d\d$/.test(requested)) throw malformed("The amount must have two decimals");
    // A rise is accepted without asking, while an amount below the requested one is not.
    return execute(call.world, punterOf(call), hash, "live", (amount) => amount >= Number(requested));
  },
});
