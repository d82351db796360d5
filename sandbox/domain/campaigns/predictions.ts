/*
 * Runs a prediction game whose rounds, questions and final scores are all fixed in advance. Time
 * alone decides what shows: a round is open until its closing moment and counts as played from
 * then on. Answers are kept per player as choice indexes under question ids, and compared with
 * what each question's judge makes of the score. The ranking mixes the points from that with
 * invented rivals.
 */
import { command, days, type World, worldState } from "../../core";
import { type Player, playerNamed, playersOf, playerState } from "../players";
import { rivalNames, sum } from "./participants";

type Score = readonly [home: number, away: number];
type Wording = readonly [ro: string, en: string];

export interface Question {
  id: number;
  text: Wording;
  points: number;
  choices: Wording[];
  /** The index of the right choice. */
  judge: (score: Score) => number;
}

const yesOrNo: Wording[] = [
  ["Da", "Yes"],
  ["Nu", "No"],
];

/**
 * `closesIn` is relative to the world's starting moment and negative for rounds that are over by
 * then.
 */
function round(id: number, home: string, away: string, closesIn: number, score: Score) {
  const questions: Omit<Question, "id">[] = [
    {
      text: ["Cine câștigă meciul?", "Who wins the match?"],
      points: 10,
      choices: [
        [home, home],
        ["Egal", "Draw"],
        [away, away],
      ],
      // The sign of the goal difference picks the choice: 2-1 gives 0 for home, 0-0 gives 1 for
      // the draw, 0-2 gives 2 for away. The choices must stay in this order.
      judge: ([ours, theirs]) => 1 - Math.sign(ours - theirs),
    },
    {
      text: ["Câte goluri se marchează?", "How many goals are scored?"],
      points: 15,
      choices: [
        ["0 sau 1", "0 or 1"],
        ["2 sau 3", "2 or 3"],
        ["4 sau mai multe", "4 or more"],
      ],
      // Each choice spans two totals, so half the goals, rounded down, is its index: 3 goals give
      // 1. From 4 goals on the index is held at 2.
      judge: ([ours, theirs]) => Math.min(2, Math.floor((ours + theirs) / 2)),
    },
    {
      text: ["Marchează ambele echipe?", "Do both teams score?"],
      points: 5,
      choices: yesOrNo,
      // A zero on either side means "No", which is index 1 in yesOrNo.
      judge: (goals) => Number(goals.includes(0)),
    },
  ];
  // Question ids are unique across rounds as long as a round has at most ten questions: round 2
  // has 20, 21 and 22. The demo player's past answers rely on this numbering.
  return { id, home, away, closesIn, score, questions: questions.map((each, at) => ({ ...each, id: id * 10 + at })) };
}

/** One a week, from the world's beginning. */
export const rounds = [
  round(1, "Vulturii Carpați", "Marina Tomis", days(-11), [2, 1]),
  round(2, "Stejarul Codru", "Fulgerul Bărăgan", days(-4), [0, 0]),
  round(3, "Marina Tomis", "Stejarul Codru", days(3), [3, 1]),
  round(4, "Fulgerul Bărăgan", "Vulturii Carpați", days(10), [0, 2]),
];
export type Round = (typeof rounds)[number];

/**
 * The contest ends when the last round closes, but stays active four days longer, during which no
 * round is open.
 */
export const contestOf = worldState(({ options }) => ({
  id: 1,
  start: options.at - days(18),
  end: options.at + days(10),
  activeUntil: options.at + days(14),
}));

export const closeOf = (world: World, { closesIn }: Round) => world.options.at + closesIn;
export const isPlayed = (world: World, each: Round) => closeOf(world, each) <= world.now;
/**
 * Takes the first round not yet played, so the rounds must be listed by closing time.
 */
export const activeRoundOf = (world: World) =>
  world.now < contestOf(world).activeUntil ? rounds.find((each) => !isPlayed(world, each)) : undefined;

/** From a question's id to the index of the choice. */
export const answersOf = playerState((_, { userName }) => {
  // Against 2-1 and 0-0 these answers are right for questions 10, 11, 21 and 22, which makes 10 +
  // 15 + 15 + 5 = 45 points.
  const past: Record<number, number> = userName === "demo" ? { 10: 0, 11: 1, 12: 1, 20: 2, 21: 0, 22: 1 } : {};
  return new Map(Object.entries(past).map(([id, choice]) => [Number(id), choice]));
});

/**
 * Before a round has closed nothing is right, or the ranking would give its score away.
 */
export const rightAnswers = (world: World, player: Player, each: Round) =>
  each.questions.filter(
    ({ id, judge }) => isPlayed(world, each) && answersOf(world, player).get(id) === judge(each.score),
  );

export const pointsFor = (questions: Question[]) => sum(questions.map(({ points }) => points));

/**
 * Four rivals share each number of points, from 60 down to 15 in steps of 5.
 */
const rivals = rivalNames("predictions", 40).map((userName, at) => ({ userName, points: 60 - 5 * Math.floor(at / 4) }));

export function predictionRanking(world: World) {
  const players = playersOf(world)
    .filter((player) => answersOf(world, player).size > 0)
    .map((player) => ({
      userName: player.userName,
      points: pointsFor(rounds.flatMap((each) => rightAnswers(world, player, each))),
    }));
  // Equal points still get different positions, and the stable sort leaves rivals ahead of
  // players: 45 points come after sixteen rivals, at 17 at best.
  return [...rivals, ...players].sort((a, b) => b.points - a.points).map((row, at) => ({ ...row, position: at + 1 }));
}

command(
  "predictions",
  "Records a player's answers to the first questions of the prediction game's open round, as if given on the site.",
  { player: "demo", questions: 3 },
  (world, { player, questions }) => {
    // Every answer is the first choice, index 0. With no open round nothing is recorded.
    for (const { id } of activeRoundOf(world)?.questions.slice(0, questions) ?? [])
      answersOf(world, playerNamed(world, player)).set(id, 0);
  },
);

command("end-predictions", "Ends the prediction game's contest.", {}, (world) => {
  contestOf(world).activeUntil = world.now - days(1);
});
