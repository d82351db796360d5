// Reads the ticket bodies that the app sends.
import { field, Reply, type World } from "../../../core";
import { customBetOn } from "../../../domain/bookmaker/custom-bets";
import { othersOf } from "../../../domain/bookmaker/pricing";
import { type Bet, betOn, type Leg, type Pick, type Slip } from "../../../domain/bookmaker/ticket";
import { findLiveSelection, findSelection, languageOf, type Selection } from "../../../domain/offer";

export const malformed = (message: string) => new Reply({ status: 400, body: { code: 400, message } });

/** The kinds of offer name an outcome and its odd differently. */
const spellings = {
  prematch: {
    odd: "odd",
    find: (world: World, sent: unknown) => findSelection(world, field(sent, "eventMarketOutcomeId", "number")),
  },
  live: {
    odd: "mboOddValue",
    find: (world: World, sent: unknown) => findLiveSelection(world, field(sent, "idMatchBetOutcome", "string")),
  },
};

function readBets(world: World, product: Slip["product"], list: unknown[]): Bet[] {
  const spelling = spellings[product];
  const oddOf = (sent: unknown) => {
    const odd = field(sent, spelling.odd, "number");
    if (odd < 1) throw malformed("An odd is less than 1");
    return odd;
  };
  const selectionOf = (sent: unknown): Selection => {
    const selection = spelling.find(world, sent);
    if (!selection) throw malformed("Selecția nu există în ofertă");
    return selection;
  };
  if (!list.length) throw malformed("The ticket has no bets");
  return list.map((sent) => {
    if (field(sent, "type", "string", "") !== "CUSTOM_BET") return betOn(selectionOf(sent), oddOf(sent));
    const picks = field(sent, "selections", "list").map((each): Pick => ({ ...selectionOf(each), odd: oddOf(each) }));
    if (!picks.length) throw malformed("A custom bet has no selections");
    return customBetOn(picks, oddOf(sent));
  });
}

function positive(payment: number) {
  if (payment <= 0) throw malformed("payment: value must be positive number");
  return payment;
}

/** The ways of one event share a leg. */
function readLegs(unit: unknown, bets: Bet[]) {
  const legs = new Map<unknown, Leg>();
  for (const sent of field(unit, "ticketUnitBets", "list")) {
    const bet = bets[field(sent, "ticketBetIndex", "number")];
    if (!bet) throw malformed("A unit names a bet that the ticket does not have");
    const key = field(sent, "ways", "boolean") ? bet.fixture : bet;
    const leg = legs.get(key) ?? { bets: [], isBanker: false };
    legs.set(key, { bets: [...leg.bets, bet], isBanker: leg.isBanker || field(sent, "banker", "boolean") });
  }
  return [...legs.values()];
}

/**
 * A unit with several sizes becomes one unit for each; a size that it cannot have is left out. `legs` are those of
 * the last unit sent, which a system has even when no size is chosen.
 */
export function readPrematchSlip(world: World, ticket: unknown, { fillSizes = false } = {}): Slip & { legs: Leg[] } {
  const kind = (["Single", "System", "Combo"] as const).find((each) => each === field(ticket, "type", "string"));
  if (!kind) throw malformed("Unknown ticket type");
  const payment = positive(field(field(ticket, "payment", "object"), "value", "number"));
  const bets = readBets(world, "prematch", field(ticket, "ticketBets", "list"));
  const sent = field(ticket, "ticketUnits", "list").map((unit) => ({
    legs: readLegs(unit, bets),
    sizes: field(unit, "selectedSystems", "list").map(Number),
  }));
  if (!bets.every((bet) => sent.some(({ legs }) => legs.some((leg) => leg.bets.includes(bet))))) {
    throw malformed("A bet stands in no unit");
  }
  const units = sent.flatMap(({ legs, sizes }) => {
    const full = othersOf(legs).length;
    const asked = fillSizes || kind === "Single" ? [full] : sizes;
    return asked
      .filter((size) => (kind === "System" ? size >= 1 && size <= full : size === full))
      .map((size) => ({ legs, size }));
  });
  return { product: "prematch", kind, bets, units, payment, tax: 0, legs: sent.at(-1)!.legs };
}

export const routingKeyOf = (ticket: unknown) => field(field(ticket, "routingKey", "object"), "value", "string");

/** Where and in which language the verdict on a prematch body is told. */
export const returnAddressOf = (ticket: unknown) => ({
  routingKey: routingKeyOf(ticket),
  language: languageOf(field(ticket, "language", "object").default),
});

export function readLiveSlip(world: World, ticket: unknown): Slip {
  const payment = positive(field(ticket, "payin", "number"));
  const sent = field(ticket, "bets", "list");
  const bets = readBets(world, "live", sent);
  const isSystem = field(ticket, "ticketType", "number") === 2;
  const legs = bets.map((bet, at) => ({
    bets: [bet],
    isBanker: isSystem && field(sent[at], "ticketBetBank", "number") === 1,
  }));
  const events = othersOf(legs).length;
  const sizes = field(ticket, "ticketCombinationGroups", "list").map((group) => {
    const size = field(group, "parlays", "number");
    if (field(group, "events", "number") !== events || size < 1 || size > events)
      throw malformed("A system does not fit the bets");
    return size;
  });
  const units = (isSystem ? sizes : [events]).map((size) => ({ legs, size }));
  return { product: "live", kind: isSystem ? "System" : "Combo", bets, units, payment, tax: 0 };
}
