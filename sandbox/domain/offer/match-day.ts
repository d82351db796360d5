// What the offer does by itself as the world's time passes.
import { command, onOpen, seconds, type World, worldState } from "../../core";
import { type Fixture, offeredMarketsOf, price } from "./fixture";
import { addToCalendar, finish, kickOff, luckOf, oddsChanged, offerOf, playMoved, playUntil, rulesOf } from "./offer";
import { clockOf, scoreOf } from "./play";

/**
 * In milliseconds.
 */
const driftBeat = 100;
/**
 * `owed` is the number of odds still to be moved. It carries fractions over to the next beat and
 * falls below zero when a market had more outcomes than were due.
 */
const driftOf = worldState((world) => ({ perSecond: world.options.calm ? 0 : 15, owed: 0 }));

onOpen((world) => {
  world.clock.every(seconds(1), () => playOn(world));
  world.clock.every(driftBeat, () => drift(world));
});

// Clearing `owed` makes the new rate start at once, without debt or credit from the old one.
command("odds-rate", "How many odds move by themselves in a second.", { perSecond: 15 }, (world, { perSecond }) => {
  Object.assign(driftOf(world), { perSecond, owed: 0 });
});

/** Makes the odds follow the state of the match. */
export function reprice(world: World, fixture: Fixture) {
  // Prices come first, so that listeners to the news find the new odds.
  const markets = offeredMarketsOf(fixture);
  price(fixture, markets);
  oddsChanged.tell(world, { fixture, markets });
}

/** All that a scoreboard shows. */
function boardOf(fixture: Fixture) {
  // Needs a fixture that has kicked off. The result is a string because the play is changed in
  // place, and a kept reference would show no difference.
  const [play, rules] = [fixture.play!, rulesOf(fixture)];
  const clock = rules.kind === "timed" && clockOf(play, rules);
  // Rules with the letter "Q" show a countdown, which changes at each step of play; the others
  // change by the minute.
  const time = clock && (rules.periodLetter === "Q" ? clock.secondsLeftInPeriod : [clock.minute, clock.isBreak]);
  return String([time, play.periods, play.game, play.corners, play.cards.length]);
}

function playOn(world: World) {
  const { prematch, live, schedule, random } = offerOf(world);
  const { calm } = world.options;
  // The due fixtures are listed before the loop, as its body removes from and adds to `prematch`.
  for (const fixture of [...prematch].filter(({ startsAt }) => startsAt <= world.now)) {
    kickOff(world, fixture);
    if (!calm) addToCalendar(world, schedule.later(world.now));
  }
  const moved: Fixture[] = [];
  for (const fixture of live) {
    const play = fixture.play!;
    const score = () => String(scoreOf(play, rulesOf(fixture)));
    // Must be taken before `playUntil`, which alters the play itself.
    const before = { board: boardOf(fixture), score: score(), goals: play.goals.length };
    playUntil(fixture, world.now, calm ? undefined : luckOf(fixture, random));
    // One branch at most runs. `goals` grows only in timed sports with a usual score below 10, so
    // baskets and sets won reach the last branch and reprice without a hold.
    if (play.isOver) finish(world, fixture);
    else if (play.goals.length > before.goals) holdBets(world, fixture);
    else if (score() !== before.score) reprice(world, fixture);
    if (!play.isOver && boardOf(fixture) !== before.board) moved.push(fixture);
  }
  if (moved.length) playMoved.tell(world, moved);
  // Matches from the calendar may lift the live number above the target; `missing` is then
  // negative and nothing is added.
  for (let missing = calm ? 0 : world.options.live - live.size; missing > 0; missing--) {
    kickOff(world, schedule.match("live", world.now));
  }
}

/** After a goal nothing is taken for a few seconds. */
function holdBets(world: World, fixture: Fixture) {
  // Only the first goal sets the timer. Another one four seconds later leaves the reopening at six
  // seconds after the first.
  if (!fixture.isSuspended) {
    world.clock.after(seconds(6), () => {
      fixture.isSuspended = false;
      // The match may have ended during the hold.
      if (fixture.phase === "live") reprice(world, fixture);
    });
  }
  fixture.isSuspended = true;
  reprice(world, fixture);
}

/** Moves odds a little: mostly live ones, and most often those that the lists show. */
function drift(world: World) {
  const state = driftOf(world);
  // At 15 a second each beat adds 1.5. Moving a three-way market leaves -1.5, so the next beat
  // only brings it back to 0: three odds every two beats.
  state.owed += (state.perSecond * driftBeat) / 1000;
  if (state.owed < 1) return;
  const { random, ...offer } = offerOf(world);
  const [live, prematch] = [[...offer.live], [...offer.prematch]];
  while (state.owed >= 1) {
    const isLive = live.length > 0 && (random() < 0.8 || !prematch.length);
    // The fourth power favours the front of the set, where the soonest of the first calendar
    // stand: a draw of 0.5 among 600 picks index 37.
    const fixture = isLive
      ? live[Math.floor(random() * live.length)]
      : prematch[Math.floor(random() ** 4 * prematch.length)];
    // With no fixture at all the debt is dropped, or it would pile up.
    if (!fixture) return void (state.owed = 0);
    const all = offeredMarketsOf(fixture);
    const markets = [all[random() < 0.6 ? 0 : Math.floor(random() * Math.min(7, all.length))]!];
    // Paid before the check for suspension; otherwise the loop could not end while all fixtures
    // are suspended.
    state.owed -= markets[0]!.outcomes.length;
    if (fixture.isSuspended) continue;
    price(fixture, markets, () => 0.97 + random() * 0.06);
    oddsChanged.tell(world, { fixture, markets });
  }
}
