/*
 * Checks the offer as a whole in worlds with a fixed seed and start: that it stays full over a
 * day, that its odds leave no sure profit, and that outcomes are found and settled properly.
 * `match-day` is imported for its effect alone, since it registers the work that kicks off and
 * plays matches as the clock advances.
 */
import { expect, test } from "vitest";
import { hours, minutes } from "../../core";
import { World } from "../../core/world";
import { liveIds, marketsOf, settle } from "./fixture";
import "./match-day";
import { calendarOf, findLiveSelection, findSelection, finish, kickOff, offerOf, selectionsOf } from "./offer";

const open = () => new World({ seed: 3, stopped: true, at: Date.parse("2026-09-14T12:00:00+03:00") });

test("a day later the offer is as full as before, and every match that began has a sound result", () => {
  const world = open();
  const { live, prematch, fixtures } = offerOf(world);
  // Distinct sports, counted by object.
  expect(new Set(calendarOf(world).map(({ tournament }) => tournament.sport)).size).toBeGreaterThanOrEqual(8);
  const liveAtFirst = [...live];
  world.clock.advance(hours(24));
  world.clock.advance(minutes(1));

  // Holds because `playOn` adds one fixture for each that kicks off.
  expect(prematch.size).toBe(600);
  expect(live.size).toBeGreaterThanOrEqual(39);
  expect(liveAtFirst.map(({ phase }) => phase)).not.toContain("live");
  for (const { result, tournament } of fixtures.values()) {
    const { rules } = tournament.sport;
    if (result && rules.kind === "sets") expect(Math.max(...result.final)).toBe(rules.setsToWin);
    // On a level score `blowWhistle` awards the home side one more.
    if (result && rules.kind === "timed" && !rules.canDraw) expect(result.final[0]).not.toBe(result.final[1]);
  }
});

test("no market of the calendar can be beaten by backing all its outcomes", () => {
  const markets = calendarOf(open()).slice(0, 60).flatMap(marketsOf);
  // Staking 1/odd on each outcome returns 1 whichever wins, so a sum below 1 is a profit: two odds
  // of 2.1 cost about 0.95.
  const books = markets.map(({ outcomes }) => outcomes.reduce((sum, { odd }) => sum + 1 / odd, 0));
  expect(Math.min(...books)).toBeGreaterThan(0.995);
});

test("an outcome is found by either of its ids and settled by the result", () => {
  const world = open();
  const fixture = calendarOf(world)[0]!;
  // Looks up by English names, as "market: outcome".
  const named = (name: string) =>
    selectionsOf(fixture).find(({ market, outcome }) => `${market.type.name.en}: ${outcome.name.en}` === name)!;
  const over = named("Total goals: Over 1.5");
  expect(findSelection(world, over.outcome.id)?.outcome).toBe(over.outcome);
  expect(findLiveSelection(world, liveIds(over).idMbo)?.outcome).toBe(over.outcome);
  expect(settle(over)).toBe("open");

  // Kick-off creates a play at 0:0, and no time passes before the end. The first period therefore
  // stays 0:0 although the final score is given as 1:1, which is why under 0.5 wins there.
  kickOff(world, fixture);
  finish(world, fixture, [1, 1]);
  const verdicts = {
    "Final: X": "won",
    "Final: 1": "lost",
    "Total goals: Over 1.5": "won",
    "Draw no bet: 1": "void",
    "Handicap: 1 (-1.5)": "lost",
    "Total goals first half: Under 0.5": "won",
  };
  expect(Object.fromEntries(Object.keys(verdicts).map((name) => [name, settle(named(name))]))).toEqual(verdicts);
});
