import { news, onOpen, type World, worldState } from "../../core";
import { type Fixture, liveIds, type Market, marketsOf, type Selection } from "./fixture";
import { blowWhistle, type Luck, newPlay, scoreOf, step, stepSeconds } from "./play";
import { Schedule } from "./schedule";
import { type SetRules, sports, type TimedRules } from "./sports";

/** Odds have moved, or outcomes or the whole fixture were suspended or opened again. */
export const oddsChanged = news<{ fixture: Fixture; markets: Market[] }>();
export const fixtureAdded = news<Fixture>();
/** It has left the calendar and is live, unless it is an outright. */
export const kickedOff = news<Fixture>();
/** The score, the clock or the cards of these live matches have changed. */
export const playMoved = news<Fixture[]>();
/** It has its result: `settle` now answers for each of its outcomes. */
export const finished = news<Fixture>();

export const offerOf = worldState((world) => {
  const chance = world.randomFor("offer");
  const random = () => chance.next();
  const schedule = new Schedule(random);
  const calendar = schedule.calendar(world.options.prematch, world.now);
  const live = Array.from({ length: world.options.live }, (_, at) =>
    underWay(schedule.match("live", world.now), (0.3 + at * 0.618) % 1, random),
  );
  return {
    random,
    schedule,
    /** Finished ones too, for the tickets that name them. */
    fixtures: new Map([...calendar, ...live].map((fixture) => [fixture.id, fixture])),
    prematch: new Set(calendar),
    live: new Set(live),
  };
});
onOpen(offerOf);

/** The prematch events, the soonest first. */
export const calendarOf = (world: World) => [...offerOf(world).prematch].sort((a, b) => a.startsAt - b.startsAt);

/** By the id of a prematch outcome, whatever the fixture's phase is by now. */
export function findSelection(world: World, outcomeId: number): Selection | undefined {
  const fixture = offerOf(world).fixtures.get(Math.floor(outcomeId / 10_000));
  return fixture && selectionsOf(fixture).find(({ outcome }) => outcome.id === outcomeId);
}

/** By the `idMbo` of a live outcome, whatever the fixture's phase is by now. */
export function findLiveSelection(world: World, idMbo: string): Selection | undefined {
  const fixture = offerOf(world).fixtures.get(Number(/:(\d+)\//.exec(idMbo)?.[1]));
  return fixture && selectionsOf(fixture).find((selection) => liveIds(selection).idMbo === idMbo);
}

export const selectionsOf = (fixture: Fixture) =>
  marketsOf(fixture).flatMap((market) => market.outcomes.map((outcome) => ({ fixture, market, outcome })));

/** For a fixture that is played; an outright is not. */
export const rulesOf = (fixture: Fixture) => fixture.tournament.sport.rules as TimedRules | SetRules;

export const luckOf = (fixture: Fixture, random: () => number): Luck => ({
  random,
  strength: fixture.strength,
  hasCardsAndCorners: fixture.tournament.sport === sports.football,
});

/** Plays the match up to `now`. */
export function playUntil(fixture: Fixture, now: number, luck?: Luck) {
  const [play, rules] = [fixture.play!, rulesOf(fixture)];
  while (!play.isOver && fixture.startsAt + (play.seconds + stepSeconds(rules)) * 1000 <= now) step(play, rules, luck);
}

function goLive(fixture: Fixture) {
  fixture.phase = "live";
  fixture.play = newPlay();
  fixture.hasStream = fixture.tournament.isTop && fixture.tournament.position % 2 === 1;
  return fixture;
}

/** A match that began a while ago and is far from over; `progress` runs from 0 to 1. */
function underWay(fixture: Fixture, progress: number, random: () => number) {
  const [now, rules] = [fixture.startsAt, rulesOf(fixture)];
  const shortestMatch =
    rules.kind === "timed"
      ? rules.periods * rules.periodMinutes * 60
      : rules.setsToWin * rules.setLength * (rules.hasGames ? 4 : 1) * rules.rallySeconds;
  const share = rules.kind === "timed" ? 0.05 + 0.7 * progress : 0.5 + 0.49 * progress;
  fixture.startsAt = now - Math.floor(share * shortestMatch) * 1000;
  playUntil(goLive(fixture), now, luckOf(fixture, random));
  return fixture;
}

export function addToCalendar(world: World, fixture: Fixture) {
  offerOf(world).fixtures.set(fixture.id, fixture);
  offerOf(world).prematch.add(fixture);
  fixtureAdded.tell(world, fixture);
}

export function kickOff(world: World, fixture: Fixture) {
  const { fixtures, prematch, live, random } = offerOf(world);
  fixtures.set(fixture.id, fixture);
  prematch.delete(fixture);
  fixture.startsAt = Math.min(fixture.startsAt, world.now);
  fixture.isSuspended = false;
  if (fixture.tournament.sport !== sports.outrights) {
    live.add(goLive(fixture));
    return kickedOff.tell(world, fixture);
  }
  fixture.phase = "finished";
  kickedOff.tell(world, fixture);
  finish(world, fixture, [Math.floor(random() ** 2 * fixture.teams.length), 0]);
}

/** The final whistle, at the present score unless another is given. */
export function finish(world: World, fixture: Fixture, score?: readonly [number, number]) {
  const { play } = fixture;
  if (play) blowWhistle(play, rulesOf(fixture));
  const final = score ?? scoreOf(play!, rulesOf(fixture));
  const [home, away] = play?.periods[0] ?? final;
  fixture.result = { final, firstPeriod: [Math.min(home, final[0]), Math.min(away, final[1])] };
  fixture.phase = "finished";
  offerOf(world).live.delete(fixture);
  finished.tell(world, fixture);
}
