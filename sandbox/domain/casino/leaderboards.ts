// Races for points: ten for each leu staked in a race's games while it runs.
import { command, days, news, Random, seconds, type World, worldState } from "../../core";
import { booked, ledgerOf } from "../ledger";
import { type Player, playerNamed, playersOf } from "../players";
import { type Game, gameByExternalId, games } from "./games";

export interface Leaderboard {
  readonly id: number;
  /**
   * Also what the rivals' `Random` is made from, so a new name brings other rivals.
   */
  readonly name: string;
  /** In Romanian and English. */
  readonly title: readonly [string, string];
  readonly description: readonly [string, string];
  /** In days from the world's beginning. */
  readonly runs: readonly [from: number, to: number];
  readonly hasPrizes: boolean;
  /**
   * Looks at the game alone; whether the race was on at the time of a stake is checked in
   * `pointsOf`.
   */
  readonly counts: (game: Game) => boolean;
}

/**
 * A slot among the catalogue's first twelve games, or any slot labelled "top". Reordering the
 * catalogue therefore changes which stakes count.
 */
const isFeaturedSlot = (game: Game) => game.kind === "slot" && (games.indexOf(game) < 12 || game.label === "top");

/**
 * These very objects are the keys of the rivals' map and are compared with `includes`, so a copy
 * of a board would find no rivals and no stakes.
 */
export const leaderboards: readonly Leaderboard[] = [
  {
    id: 31,
    name: "cupa-campionilor",
    title: ["Cupa Campionilor", "Champions' Cup"],
    description: ["Premii de 20.000 lei", "Prizes of 20,000 lei"],
    runs: [-24, -17],
    hasPrizes: true,
    counts: isFeaturedSlot,
  },
  {
    id: 32,
    name: "cursa-saptamanii",
    title: ["Cursa Săptămânii", "Race of the Week"],
    description: ["10 puncte pentru fiecare leu jucat", "10 points for every leu played"],
    runs: [-3, 4.4],
    hasPrizes: true,
    counts: isFeaturedSlot,
  },
  {
    id: 33,
    name: "maratonul-sloturilor",
    title: ["Maratonul Sloturilor", "Slot Marathon"],
    description: ["Două săptămâni, 50 de câștigători", "Two weeks, 50 winners"],
    runs: [5, 19],
    hasPrizes: true,
    counts: isFeaturedSlot,
  },
  {
    id: 34,
    name: "maestrii-meselor",
    title: ["Maeștrii Meselor", "Masters of the Tables"],
    description: ["Clasamentul de onoare al meselor live", "The live tables' roll of honour"],
    runs: [-2, 12],
    hasPrizes: false,
    counts: ({ kind }) => kind === "live",
  },
];

/**
 * Fractions of a day are allowed: 4.4 ends a race 4 days, 9 hours and 36 minutes after the world's
 * beginning, and a negative number lies before it.
 */
export const periodOf = ({ options }: World, { runs }: Leaderboard) => ({
  start: options.at + days(runs[0]),
  end: options.at + days(runs[1]),
});

export function isRunning(world: World, board: Leaderboard) {
  const { start, end } = periodOf(world, board);
  // The start belongs to the race and the end does not, the same bounds that `pointsOf` puts on
  // stakes.
  return world.now >= start && world.now < end;
}

/**
 * Every race that the game counts in, whether or not it is running: a featured slot gives three, a
 * live table one. An id that is not in the catalogue gives none.
 */
export function leaderboardsOf(externalGameId = "") {
  const game = gameByExternalId(externalGameId);
  return leaderboards.filter(({ counts }) => game && counts(game));
}

/**
 * Says that a board may have moved, not that it has; listeners have to ask `rankingOf` for the
 * rows.
 */
export const rankingMoved = news<Leaderboard>();

const names = ["andrei", "ioana", "mihai", "elena", "radu", "maria", "sorin", "dana", "vlad", "irina"];
/**
 * Fifty rivals whose points fall by 12% a place: about 24,000, then 21,120, down to some 46 for
 * the last, each with a little added at random. The index at the end of a username keeps it unique
 * although the ten names repeat.
 */
const rivalsOn = ({ name }: Leaderboard, random = new Random(name)) =>
  Array.from({ length: 50 }, (_, at) => ({
    username: `${names[at % names.length]}${random.int(1, 9)}${at}`,
    points: Math.round(24_000 * 0.88 ** at) + random.int(0, 30),
  }));

/** The other players, who go on playing unless the world is calm. */
const rivalsOf = worldState((world) => {
  // The rows are changed in place as the rivals play, and are not kept in order; `rankingOf` sorts
  // them at each call.
  const rivals = new Map(leaderboards.map((board) => [board, rivalsOn(board)]));
  const random = world.randomFor("rivals");
  const playOn = () => {
    for (const [board, rows] of rivals) {
      if (!isRunning(world, board)) continue;
      // Every five seconds each rival has one chance in five of gaining 2, 5 or 10 points. Races
      // that are over or still to come are skipped above, so their rivals stand still.
      for (const row of rows) if (random.chance(0.2)) row.points += random.pick([2, 5, 10]);
      rankingMoved.tell(world, board);
    }
  };
  if (!world.options.calm) world.clock.every(seconds(5), playOn);
  return rivals;
});

/**
 * One sum for each player, not for each board: `pointsOf` adds it to whichever races are running
 * when it is asked, and leaves it out once a race is over.
 */
const giftsOf = worldState(() => new Map<Player, number>());

/**
 * Counted afresh from the ledger each time. Stakes are booked as negative bani, so subtracting
 * them gives a positive sum.
 */
function pointsOf(world: World, board: Leaderboard, player: Player) {
  const { start, end } = periodOf(world, board);
  const staked = ledgerOf(world, player)
    .filter(
      ({ kind, at, reference }) =>
        kind === "stake" && at >= start && at < end && leaderboardsOf(reference).includes(board),
    )
    .reduce((sum, { bani }) => sum - bani, 0);
  // Ten points a leu is one for every ten bani, rounded down on the whole sum and not on each
  // stake: 255 bani give 25 points.
  return Math.floor(staked / 10) + (isRunning(world, board) ? (giftsOf(world).get(player) ?? 0) : 0);
}

/** Everybody who has points, the best first. */
export function rankingOf(world: World, board: Leaderboard) {
  // The rivals have points from the outset, so without this a race that has not begun would
  // already show a ranking.
  if (world.now < periodOf(world, board).start) return [];
  const players = playersOf(world).map((player) => ({
    username: player.userName,
    points: pointsOf(world, board, player),
  }));
  // Spreading into a new array keeps the sort away from the stored rivals. Equal points still get
  // different ranks, and the rivals come first among them because the sort is stable.
  return [...rivalsOf(world).get(board)!, ...players]
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points)
    .map((row, at) => ({ ...row, rank: at + 1 }));
}

booked.listen((world, { entry }) => {
  if (entry.kind === "stake") for (const board of leaderboardsOf(entry.reference)) rankingMoved.tell(world, board);
});

command(
  "ranking",
  "Gives a player points in the running leaderboards.",
  { player: "demo", points: 1000 },
  (world, given) => {
    const player = playerNamed(world, given.player);
    // Gifts add up: 1000 given twice makes 2000.
    giftsOf(world).set(player, (giftsOf(world).get(player) ?? 0) + given.points);
    for (const board of leaderboards) rankingMoved.tell(world, board);
  },
);
