/*
 * Lets a test steer the offer by hand: change odds, suspend, unlist, start, score and finish. A
 * command finds its fixture by a loose name, changes it directly or through the functions that run
 * the match day, and tells the listeners where odds or play have moved. Most answer with a summary
 * taken after the change, so the caller sees the new state.
 */
import { command, stateReport, type World } from "../../core";
import { type Fixture, isOpen, liveIds, offeredMarketsOf } from "./fixture";
import { reprice } from "./match-day";
import { calendarOf, finish, kickOff, oddsChanged, offerOf, playMoved, rulesOf } from "./offer";
import { award, scoreOf } from "./play";

const naming =
  'The event is an id, a part of its name, "prematch" for the next to start, or empty for the first live match.';

/**
 * Live matches are searched before the calendar and the first hit wins, be it by id or by name. A
 * short part of a name can therefore pick a live match over the prematch one that was meant.
 */
function fixtureNamed(world: World, event: string | number) {
  const name = String(event).toLowerCase();
  const [live, calendar] = [[...offerOf(world).live], calendarOf(world)];
  const found =
    name === ""
      ? live[0]
      : name === "prematch"
        ? calendar[0]
        : [...live, ...calendar].find((each) => String(each.id) === name || each.name.toLowerCase().includes(name));
  if (!found) throw new Error(`There is no event "${event}" on offer`);
  return found;
}

/** Counts from 1. */
function numbered<Item>(items: Item[], number: number, what: string) {
  // Number 0 reads index -1, which is undefined, and so ends in the error below like a number that
  // is too high.
  const item = items[number - 1];
  if (!item) throw new Error(`There is no ${what} ${number}`);
  return item;
}

/** What a test needs to find a fixture on the screen and on the wire, with its main market. */
function summaryOf(fixture: Fixture) {
  const { id, name, phase, tournament, play } = fixture;
  // The first market on offer in the present phase, which for a live match leaves out the types
  // not offered live.
  const market = offeredMarketsOf(fixture)[0]!;
  return {
    id,
    name,
    phase,
    teams: fixture.teams.map((team) => team.name),
    sport: tournament.sport.name.ro,
    tournament: tournament.name,
    startsAt: new Date(fixture.startsAt),
    score: (fixture.result?.final ?? (play && scoreOf(play, rulesOf(fixture))))?.join(":"),
    marketId: market.id,
    outcomes: market.outcomes.map((outcome) => ({
      id: outcome.id,
      idMbo: liveIds({ fixture, market, outcome }).idMbo,
      name: outcome.name.ro,
      odd: outcome.odd,
      isOpen: isOpen(fixture, outcome),
    })),
  };
}
export type FixtureSummary = ReturnType<typeof summaryOf>;

stateReport("offer", (world) => ({
  prematch: calendarOf(world).slice(0, 30).map(summaryOf),
  live: [...offerOf(world).live].slice(0, 30).map(summaryOf),
}));

command(
  "odd",
  `Sets one odd; markets and outcomes count from 1. ${naming}`,
  { event: "", market: 1, outcome: 1, odd: 2.5 },
  (world, given) => {
    const fixture = fixtureNamed(world, given.event);
    const market = numbered(offeredMarketsOf(fixture), given.market, "market");
    // Changes the odd but not the strength behind it, so the next run of `price` over this market
    // writes over it.
    numbered(market.outcomes, given.outcome, "outcome").odd = given.odd;
    oddsChanged.tell(world, { fixture, markets: [market] });
    return summaryOf(fixture);
  },
);

command(
  "suspend",
  "Suspends an outcome, a market (outcome 0) or the event (both 0); with active, opens it again.",
  { event: "", market: 0, outcome: 0, active: false },
  (world, given) => {
    const fixture = fixtureNamed(world, given.event);
    const all = offeredMarketsOf(fixture);
    // An outcome without a market belongs to the first one: market 0 with outcome 2 means the
    // second outcome of market 1. Both 0 leave this undefined, which stands for the whole event.
    const market = given.market || given.outcome ? numbered(all, given.market || 1, "market") : undefined;
    const outcomes =
      market && (given.outcome ? [numbered(market.outcomes, given.outcome, "outcome")] : market.outcomes);
    // A market has no flag of its own, so suspending it marks its outcomes. The event's flag is
    // separate: opening the event again leaves outcomes that were suspended one by one closed.
    for (const each of outcomes ?? [fixture]) each.isSuspended = !given.active;
    oddsChanged.tell(world, { fixture, markets: market ? [market] : all });
    return summaryOf(fixture);
  },
);

command("unlist", "Leaves a prematch event out of the calendar's overview.", { event: "prematch" }, (world, given) => {
  fixtureNamed(world, given.event).isUnlisted = true;
});

command("start", "Kicks a prematch event off.", { event: "prematch" }, (world, { event }) => {
  const fixture = fixtureNamed(world, event);
  // Needed because a name may also match a live fixture.
  if (fixture.phase !== "prematch") throw new Error(`${fixture.name} has begun already`);
  kickOff(world, fixture);
  return summaryOf(fixture);
});

command(
  "goal",
  "A goal, a point or a rally in a live match.",
  { event: "", side: ["home", "away"] },
  (world, { event, side }) => {
    const fixture = fixtureNamed(world, event);
    if (!fixture.play) throw new Error(`${fixture.name} has not begun`);
    // The score has to move first, since it decides whether the match is over and what the new
    // odds are.
    award(fixture.play, rulesOf(fixture), side === "home" ? 0 : 1);
    playMoved.tell(world, [fixture]);
    if (fixture.play.isOver) finish(world, fixture);
    else reprice(world, fixture);
    return summaryOf(fixture);
  },
);

command(
  "finish",
  'Ends an event, begun or not, as it stands or with a score such as "2:1".',
  { event: "", score: "" },
  (world, { event, score }) => {
    const fixture = fixtureNamed(world, event);
    const goals = /^(\d+):(\d+)$/.exec(score);
    // Checked before anything changes, so a mistyped score leaves the event as it was.
    if (score && !goals) throw new Error(`"${score}" is not a score`);
    // Two separate steps, not alternatives: a prematch event is kicked off first and can then be
    // finished as a live one. Without a score, `finish` gets undefined.
    if (fixture.phase === "prematch") kickOff(world, fixture);
    if (fixture.phase === "live") finish(world, fixture, goals ? [Number(goals[1]), Number(goals[2])] : undefined);
    return summaryOf(fixture);
  },
);
