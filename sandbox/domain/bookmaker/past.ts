// The tickets that the player "demo" has when the world begins, and two that were bought in a shop.
import { days, hours, minutes, onOpen, type Random, type World, worldState } from "../../core";
import { ledgerPast, toBani } from "../ledger";
import { calendarOf, type Fixture, isOpen, offerOf, type Selection, selectionsOf, settle, sports } from "../offer";
import { isOfferedLive } from "../offer/market-types";
import { rulesOf } from "../offer/offer";
import { scoreOf } from "../offer/play";
import { Schedule } from "../offer/schedule";
import { playerNamed } from "../players";
import { builderSelectionsOf, customBetOn } from "./custom-bets";
import { shopTaxOn } from "./pricing";
import { bookingFor, slipResult, winningsOf } from "./settlement";
import { addTicket, type Bet, betOn, roundMoney, type Slip, type Ticket } from "./ticket";

/** With a `size` it is a system, whose first `bankers` bets are bankers. */
interface Shape {
  product?: Slip["product"];
  /**
   * How many legs besides the bankers make up one combination.
   */
  size?: number;
  bankers?: number;
}

/**
 * Each bet becomes a leg of its own. Without a size, one combination takes them all. Four bets
 * with size 2 and one banker give three combinations: the banker with each pair of the other
 * three.
 */
function slipOf(bets: Bet[], payment: number, { product = "prematch", size, bankers = 0 }: Shape = {}): Slip {
  const legs = bets.map((bet, at) => ({ bets: [bet], isBanker: at < bankers }));
  return {
    product,
    kind: size ? "System" : "Combo",
    bets,
    units: [{ legs, size: size ?? bets.length }],
    payment,
    tax: 0,
  };
}

const isFootball = (fixture: Fixture) => fixture.tournament.sport === sports.football;
const isEveryday = ({ market, outcome }: Selection) =>
  isOfferedLive(market.type) && outcome.odd >= 1.3 && outcome.odd <= 3.2;

/** Makes up football matches that are over, and bets on them that have won or lost as asked. */
class Archive {
  readonly #schedule: Schedule;
  /**
   * Raised before use, so the first made-up match gets 90001 in place of the id from the schedule.
   */
  #lastId = 90_000;

  constructor(private readonly random: Random) {
    this.#schedule = new Schedule(() => random.next());
  }

  bet(startsAt: number, hasWon: boolean) {
    // A selection that settles as void is neither "won" nor "lost" and so is passed over in both
    // cases.
    const fitting = selectionsOf(this.#match(startsAt)).filter(
      (selection) => isEveryday(selection) && settle(selection) === (hasWon ? "won" : "lost"),
    );
    return betOn(this.random.pick(fitting));
  }

  #match(startsAt: number): Fixture {
    const fixture = this.#schedule.match("prematch", startsAt);
    // Draws again until the schedule comes up with football. Each try uses up random numbers, so a
    // change here changes all the tickets made after it.
    if (!isFootball(fixture)) return this.#match(startsAt);
    const final = [this.random.int(0, 3), this.random.int(0, 2)] as const;
    // Bounded by the final score, since a team can't have more goals at half-time than at the end.
    const firstPeriod = [this.random.int(0, final[0]), this.random.int(0, final[1])] as const;
    return { ...fixture, id: ++this.#lastId, phase: "finished", result: { final, firstPeriod } };
  }
}

/** Each letter is a bet that has won or lost. Repeated, they fill more than a page of the history. */
const pastRows: [results: string, payment: number, shape?: Shape, end?: "cashedOut" | "cancelled"][] = [
  ["WWW", 10],
  ["WLW", 20],
  ["WW", 15, { product: "live" }],
  ["WWLW", 12, { size: 2, bankers: 1 }],
  ["WL", 25, {}, "cashedOut"],
  ["LW", 10, { product: "live" }],
  ["WWWWL", 5],
  ["WWWW", 2],
  ["L", 30],
  ["WWL", 9, { product: "live", size: 2 }],
  ["WLL", 15, { size: 2 }],
  ["L", 20, { product: "live" }, "cashedOut"],
  ["WW", 10, {}, "cancelled"],
];

/**
 * A given `end` overrules what the bets say. A cash-out pays 1.3 times the stake, so 25 lei bring
 * 32.50. Lost and cancelled tickets have 0 paid out and no time of payment; the refund of a
 * cancelled one appears only in `returnEntry`.
 */
function settled(slip: Slip, placedAt: number, end?: Ticket["state"]): Partial<Ticket> {
  const state = end ?? slipResult(slip);
  const paidOut = state === "won" ? winningsOf(slip).total : state === "cashedOut" ? roundMoney(slip.payment * 1.3) : 0;
  return { placedAt, state, paidOut, paidOutAt: paidOut ? placedAt + hours(3) : undefined };
}

/** A bet that loses if nothing more happens in its match, so that no money arrives in a calm world by itself. */
function hopefulOn(fixture: Fixture, selections = selectionsOf(fixture)) {
  const score = fixture.play ? scoreOf(fixture.play, rulesOf(fixture)) : ([0, 0] as const);
  // Compared with false and not just negated, because `wins` may also give undefined, for a void
  // bet.
  return selections.filter(({ outcome }) => isOpen(fixture, outcome) && outcome.wins(...score) === false);
}

const hopefulBets = (fixtures: Fixture[]) =>
  fixtures.filter(isFootball).flatMap((fixture) =>
    hopefulOn(fixture)
      .slice(0, 1)
      .map((selection) => betOn(selection)),
  );

function builderBet(fixture: Fixture) {
  const selections = hopefulOn(fixture, builderSelectionsOf(fixture));
  // The match needs a hopeful selection in both types of market: with one missing, the next line
  // throws.
  const picks = [1, 29].map((type) => selections.find(({ market }) => market.type.id === type)!);
  return customBetOn(picks.map((pick) => ({ ...pick, odd: pick.outcome.odd })));
}

function openSlips(world: World) {
  // From tomorrow on, and none of the matches at the head of the lists.
  const later = calendarOf(world).filter(
    (fixture) => isFootball(fixture) && fixture.startsAt > world.options.at + days(1),
  );
  // At most one bet comes from each match, so there are up to nine prematch bets. The slips below
  // share them out: 0 to 2, 3 to 6, and 7 and 8 for the one paid with bonus money. The builder bet
  // takes the tenth match, `later[9]`, and so stays clear of them.
  const [prematch, live] = [hopefulBets(later.slice(0, 9)), hopefulBets([...offerOf(world).live].slice(-5))];
  // With too few matches an entry is false or undefined and is filtered out, so the player simply
  // starts with fewer open tickets.
  const slips = [
    live.length > 0 && slipOf(live.slice(-1), 15, { product: "live" }),
    prematch.length >= 3 && slipOf(prematch.slice(0, 3), 20),
    prematch.length >= 7 && slipOf(prematch.slice(3, 7), 12, { size: 2, bankers: 1 }),
    later[9] && slipOf([builderBet(later[9])], 10),
  ];
  return {
    own: slips.filter((slip) => !!slip),
    withBonus: prematch.length >= 9 ? [slipOf(prematch.slice(7), 10)] : [],
    forShop: prematch.length >= 2 ? [slipOf(prematch.slice(0, 2), 10)] : [],
  };
}

/**
 * Made once for each world and then kept, so the ledger below speaks of the same tickets that were
 * added here.
 */
export const pastOf = worldState((world) => {
  const { at } = world.options;
  const player = playerNamed(world, "demo");
  const archive = new Archive(world.randomFor("past tickets"));
  const pastSlip = (placedAt: number, [results, payment, shape]: (typeof pastRows)[number]) => {
    // A live bet is placed an hour into the match, any other twenty minutes before it starts.
    const startsAt = placedAt + (shape?.product === "live" ? -hours(1) : minutes(20));
    return slipOf(
      results.split("").map((result) => archive.bet(startsAt, result === "W")),
      payment,
      shape,
    );
  };
  const taxed = (slip: Slip) => ({ ...slip, tax: shopTaxOn(slip.payment) });

  // Thirteen rows three times over make 39 tickets, placed 17 hours apart. The newest is 8 hours
  // old and the oldest 654, about 27 days.
  const ended = [...pastRows, ...pastRows, ...pastRows].map((row, age) => {
    const placedAt = at - hours(8 + age * 17);
    const slip = pastSlip(placedAt, row);
    return addTicket(world, slip, { player, ...settled(slip, placedAt, row[3]) });
  });
  const { own, withBonus, forShop } = openSlips(world);
  const running = [
    ...own.map((slip, age) => addTicket(world, slip, { player, placedAt: at - minutes(1 + age * 50) })),
    ...withBonus.map((slip) =>
      addTicket(world, slip, { player, placedAt: at - hours(5), bonusBani: toBani(slip.payment) }),
    ),
  ];
  // Tickets from the shop have no player and carry the shop tax, so they never enter the ledger of
  // "demo".
  const winner = taxed(pastSlip(at - days(3), ["WWW", 21]));
  for (const slip of forShop) addTicket(world, taxed(slip), { code: "X6AGENTIE", placedAt: at - hours(2) });
  return {
    ended,
    running,
    prepared: forShop.map((slip) => addTicket(world, taxed(slip), { state: "prepared", placedAt: at - hours(1) })),
    retail: [addTicket(world, winner, { code: "X6CASTIGA", ...settled(winner, at - days(3)) })],
  };
});
// Without this the tickets would not exist until something first asked for them.
onOpen(pastOf);

const stakeEntry = (ticket: Ticket) =>
  ({ ...bookingFor(ticket), at: ticket.placedAt, kind: "stake", bani: -toBani(ticket.payment) }) as const;

/**
 * A cancelled ticket gives back its whole stake, though its `paidOut` is 0. Three hours after
 * placing is also the `paidOutAt` of `settled`; as the newest ended ticket is 8 hours old, each
 * return lies in the past.
 */
function returnEntry(ticket: Ticket) {
  const [kind, lei] =
    ticket.state === "cancelled" ? (["refund", ticket.payment] as const) : (["win", ticket.paidOut] as const);
  return { ...bookingFor(ticket), at: ticket.placedAt + hours(3), kind, bani: toBani(lei) };
}

ledgerPast((world, { userName }) => {
  if (userName !== "demo") return [];
  const { ended, running } = pastOf(world);
  // A stake from the bonus account took no money, so it must not lower the money balance.
  const paidWithMoney = [...ended, ...running].filter((ticket) => !ticket.bonusBani);
  // Lost tickets return 0 bani and get no entry.
  return [...paidWithMoney.map(stakeEntry), ...ended.map(returnEntry).filter(({ bani }) => bani > 0)];
});
