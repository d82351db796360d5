import type { Score } from "./market-types";
import type { SetRules, TimedRules } from "./sports";

export type Side = 0 | 1;
type Tally = [home: number, away: number];
type Rules = TimedRules | SetRules;

/** A match from its kick-off on. */
export interface Play {
  /** Time since the kick-off that has been played out, breaks included. */
  seconds: number;
  /** The score of every period or set that has begun. */
  periods: Tally[];
  /** Rallies won in the running game of tennis. */
  game: Tally;
  server: Side;
  goals: { side: Side; minute: number; score: Score }[];
  cards: { side: Side; minute: number; colour: "yellow" | "red" }[];
  corners: Tally;
  isOver: boolean;
}

export const newPlay = (): Play => ({
  seconds: 0,
  periods: [[0, 0]],
  game: [0, 0],
  server: 0,
  goals: [],
  cards: [],
  corners: [0, 0],
  isOver: false,
});

const other = (side: Side) => (1 - side) as Side;
const winnerOf = (tally: Tally, length: number) =>
  ([0, 1] as const).find((side) => tally[side] >= length && tally[side] - tally[other(side)] >= 2);

/** Goals or points; of a sport played in sets, the sets won. */
export function scoreOf(play: Play, rules: Rules): Score {
  const score: Tally = [0, 0];
  if (rules.kind === "timed")
    for (const side of [0, 1] as const) for (const each of play.periods) score[side] += each[side];
  else for (const [home, away] of play.periods.slice(0, play.isOver ? undefined : -1)) score[home > away ? 0 : 1]++;
  return score;
}

export function clockOf({ seconds }: Play, { periods, periodMinutes, breakMinutes }: TimedRules) {
  const [length, round] = [periodMinutes * 60, (periodMinutes + breakMinutes) * 60];
  const done = Math.min(periods - 1, Math.floor(seconds / round));
  const inPeriod = Math.min(length, seconds - done * round);
  const played = done * length + inPeriod;
  return {
    period: done + 1,
    isBreak: inPeriod === length,
    minute: Math.min((done + 1) * periodMinutes, Math.floor(played / 60) + 1),
    secondsLeftInPeriod: length - inPeriod,
    shareLeft: 1 - played / (periods * length),
  };
}

export const stepSeconds = (rules: Rules) => (rules.kind === "sets" ? rules.rallySeconds : 5);

/** A goal, a basket or a rally for one side. */
export function award(play: Play, rules: Rules, side: Side, worth = 1) {
  const period = play.periods.at(-1)!;
  if (rules.kind === "timed") {
    period[side] += worth;
    if (rules.usualScore < 10)
      play.goals.push({ side, minute: clockOf(play, rules).minute, score: scoreOf(play, rules) });
    return;
  }
  if (rules.hasGames) {
    play.game[side]++;
    if (winnerOf(play.game, 4) === undefined) return;
    play.game = [0, 0];
  }
  play.server = rules.hasGames ? other(play.server) : side;
  period[side]++;
  const isTieBreakWon = rules.hasGames && period[side] > rules.setLength;
  if (winnerOf(period, rules.setLength) === undefined && !isTieBreakWon) return;
  if (scoreOf(play, rules)[side] + 1 === rules.setsToWin) play.isOver = true;
  else play.periods.push([0, 0]);
}

export interface Luck {
  random: () => number;
  /** What each side is expected to score in a whole match; in sets, its chance to win one. */
  strength: Score;
  hasCardsAndCorners: boolean;
}

/** Plays the next few seconds. Without luck the clock runs and nothing happens. */
export function step(play: Play, rules: Rules, luck?: Luck) {
  play.seconds += stepSeconds(rules);
  if (rules.kind === "sets") {
    // A small edge in every rally makes a large one in the set.
    if (luck) award(play, rules, luck.random() < 0.5 + (luck.strength[0] - 0.5) / 5 ? 0 : 1);
    return;
  }
  const clock = clockOf(play, rules);
  if (play.periods.length < clock.period) play.periods.push([0, 0]);
  if (clock.shareLeft === 0) return blowWhistle(play, rules);
  if (!luck || clock.isBreak) return;
  const share = stepSeconds(rules) / (rules.periods * rules.periodMinutes * 60);
  const usualWorth = rules.moves.reduce((sum, worth) => sum + worth) / rules.moves.length;
  const happens = (timesAMatch: number) => luck.random() < timesAMatch * share;
  for (const side of [0, 1] as const) {
    if (happens(luck.strength[side] / usualWorth)) {
      award(play, rules, side, rules.moves[Math.floor(luck.random() * rules.moves.length)]);
    }
    if (!luck.hasCardsAndCorners) continue;
    if (happens(5)) play.corners[side]++;
    if (happens(2)) play.cards.push({ side, minute: clock.minute, colour: luck.random() < 0.06 ? "red" : "yellow" });
  }
}

/** Ends the match as it stands. Where somebody must win, the leader does, or else the home side. */
export function blowWhistle(play: Play, rules: Rules) {
  const [home, away] = scoreOf(play, rules);
  if (rules.kind === "sets") while (!play.isOver) award(play, rules, home >= away ? 0 : 1);
  else if (home === away && !rules.canDraw) award(play, rules, 0);
  play.isOver = true;
}
