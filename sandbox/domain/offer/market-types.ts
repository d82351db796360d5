/*
 * Describes which markets each sport offers and which score wins each outcome. A market type is
 * data plus functions: `lines` turns the expected total and lead into lines, `outcomes` builds the
 * outcomes for one line, and each outcome's `wins` judges a score. `typesOf` picks the list by the
 * kind of the sport's rules, and `bySport` keeps the lists, built once on loading, for the
 * exported lookups. Groups are compared as objects, so types that belong together must share one.
 */
import { type Sport, sports, type TimedRules, type Wording, wording } from "./sports";

/** Goals, points or sets of the home and the away side; of an outright, first the index of the winner. */
export type Score = readonly [home: number, away: number];

export interface OutcomeType {
  name: Wording;
  /** Explains an outcome whose name does not. */
  description?: Wording;
  /** "1", "x" or "2" where the outcome names a side. */
  side?: string;
  /** Undefined: the stake is returned. */
  wins: (home: number, away: number) => boolean | undefined;
}

export interface MarketGroup {
  id: number;
  name: Wording;
  /** A list of daily bonuses. */
  isSpecial?: true;
}

export interface MarketType {
  id: number;
  name: Wording;
  group: MarketGroup;
  /** One market for each line, given what both sides together are expected to score and the home side's lead. */
  lines?: (total: number, lead: number) => number[];
  /**
   * Types without `lines` ignore the argument.
   */
  outcomes: (line: number) => OutcomeType[];
  /** How many of its outcomes win together, where that is more than one. */
  winners?: number;
  /** Settled by the first period, and offered before the match only. */
  isFirstPeriod?: true;
  /** What the bookmaker keeps, where it is not the usual. */
  margin?: number;
}

/**
 * Types refer to these very objects; a copy with the same id would show up as a second group in
 * `marketGroupsOf`.
 */
const groups = {
  main: { id: 1, name: wording("Principale", "Main") },
  totals: { id: 2, name: wording("Totaluri", "Totals") },
  handicap: { id: 3, name: wording("Handicap") },
  score: { id: 4, name: wording("Scor", "Score") },
  firstPeriod: { id: 5, name: wording("Prima repriză", "First half") },
};

const is = (name: string | Wording, wins: OutcomeType["wins"], side?: string): OutcomeType => ({
  name: typeof name === "string" ? wording(name) : name,
  wins,
  side,
});
const threeWay = () => [is("1", (h, a) => h > a, "1"), is("X", (h, a) => h === a, "x"), is("2", (h, a) => h < a, "2")];
/**
 * A level score gives undefined for both, so 1:1 returns either stake.
 */
const twoWay = () => [
  is("1", (h, a) => (h === a ? undefined : h > a), "1"),
  is("2", (h, a) => (h === a ? undefined : h < a), "2"),
];
const doubleChance = (): OutcomeType[] => [
  {
    ...is("1X", (h, a) => h >= a),
    description: wording("Gazdele câștigă sau fac egal", "The home side wins or draws"),
  },
  { ...is("12", (h, a) => h !== a), description: wording("Meciul nu se termină la egalitate", "Either side wins") },
  {
    ...is("X2", (h, a) => h <= a),
    description: wording("Oaspeții câștigă sau fac egal", "The away side wins or draws"),
  },
];
/**
 * "No" is the exact negation of `holds`, so one of the two wins at whatever score.
 */
const yesNo = (holds: (home: number, away: number) => boolean) => () => [
  is(wording("Da", "Yes"), holds),
  is(wording("Nu", "No"), (h, a) => !holds(h, a)),
];
/**
 * Both comparisons are strict, so a total equal to the line would lose on either side. The lines
 * made here all end in .5, which a whole count cannot hit.
 */
const underOver = (count: (home: number, away: number) => number) => (line: number) => [
  is(wording(`Sub ${line}`, `Under ${line}`), (h, a) => count(h, a) < line),
  is(wording(`Peste ${line}`, `Over ${line}`), (h, a) => count(h, a) > line),
];
const signed = (line: number) => (line > 0 ? `+${line}` : String(line));
/**
 * The line is added to the home score, and outcome 2 shows it with the sign turned. At line -1.5 a
 * 1:1 counts as -0.5 to 1: "1 (-1.5)" loses and "2 (+1.5)" wins.
 */
const handicap = (line: number) => [
  is(`1 (${signed(line)})`, (h, a) => h + line > a),
  is(`2 (${signed(-line)})`, (h, a) => h + line < a),
];
const exactly = (home: number, away: number) => is(`${home}:${away}`, (h, a) => h === home && a === away);
/**
 * Three lines ending in .5, lowest first: 2.7 with step 1 gives 1.5, 2.5 and 3.5. Rounding goes
 * down below zero too, so -5.4 with step 4 gives -9.5, -5.5 and -1.5.
 */
const around = (middle: number, step: number) => [-step, 0, step].map((off) => Math.floor(middle) + 0.5 + off);
const sum = (home: number, away: number) => home + away;

function timedTypes({ unit, canDraw, usualScore }: TimedRules): MarketType[] {
  // High-scoring sports get lines further apart. The limits are exclusive: a usual score of
  // exactly 10 still has step 1.
  const step = usualScore > 50 ? 4 : usualScore > 10 ? 2 : 1;
  const total = (ro: string, en: string) => wording(`Total ${unit.ro}${ro}`, `Total ${unit.en}${en}`);
  const ofSide = (id: number, name: Wording, sign: number): MarketType => ({
    id,
    name,
    group: groups.totals,
    lines: (both, lead) => [Math.floor((both + sign * lead) / 2) + 0.5],
    outcomes: underOver((h, a) => (sign > 0 ? h : a)),
  });
  // Added only where a draw can happen; elsewhere the main market is already `twoWay`, and "Draw
  // no bet" would repeat it.
  const withDraws: MarketType[] = [
    { id: 10, name: wording("Șansă dublă", "Double chance"), group: groups.main, outcomes: doubleChance, winners: 2 },
    { id: 11, name: wording("Egal pariul se returnează", "Draw no bet"), group: groups.main, outcomes: twoWay },
  ];
  return [
    { id: 1, name: wording("Final"), group: groups.main, outcomes: canDraw ? threeWay : twoWay },
    {
      id: 18,
      name: total("", ""),
      group: groups.totals,
      // The floor of 2 keeps the lowest line at 1.5 or above. An expected total of 0.8 would
      // otherwise yield the line -0.5, under which no match can end.
      lines: (both) => around(step === 1 ? Math.max(both, 2) : both, step),
      outcomes: underOver(sum),
    },
    ...(canDraw ? withDraws : []),
    {
      id: 16,
      name: wording("Handicap"),
      group: groups.handicap,
      // The middle line offsets the expected lead, hence the minus, so that both sides stay about
      // equally likely. With step 1 the lines are fixed.
      lines: (_, lead) => (step === 1 ? [-1.5, 1.5] : around(-lead, step)),
      outcomes: handicap,
    },
    ofSide(19, total(" gazde", " home"), 1),
    ofSide(20, total(" oaspeți", " away"), -1),
    {
      id: 26,
      name: wording("Par / Impar", "Even / Odd"),
      group: groups.totals,
      // 0:0 counts as even.
      outcomes: () => [
        is(wording("Par", "Even"), (h, a) => (h + a) % 2 === 0),
        is(wording("Impar", "Odd"), (h, a) => (h + a) % 2 === 1),
      ],
    },
  ];
}

/**
 * The 16 results from 0:0 to 3:3. "Other" below takes over as soon as one side passes 3, so the
 * two together cover each score once; widen both or neither.
 */
const scores = [0, 1, 2, 3].flatMap((home) => [0, 1, 2, 3].map((away) => exactly(home, away)));
/**
 * A three-way market in a group of its own, with the id used for both. The schedule puts these
 * ids, 91 to 93, into a fixture's `bonuses`, so the numbers must agree.
 */
const bonus = (id: number, name: string, margin: number): MarketType => ({
  id,
  name: wording(name),
  group: { id, name: wording(name), isSpecial: true },
  outcomes: threeWay,
  margin,
});
const footballOnly: MarketType[] = [
  {
    id: 29,
    name: wording("Ambele marchează", "Both teams to score"),
    group: groups.main,
    outcomes: yesNo((h, a) => h > 0 && a > 0),
  },
  { id: 60, name: wording("Pauză", "Half time"), group: groups.firstPeriod, outcomes: threeWay, isFirstPeriod: true },
  {
    id: 68,
    name: wording("Total goluri prima repriză", "Total goals first half"),
    group: groups.firstPeriod,
    lines: () => [0.5, 1.5],
    outcomes: underOver(sum),
    isFirstPeriod: true,
  },
  {
    id: 45,
    name: wording("Scor corect", "Correct score"),
    group: groups.score,
    outcomes: () => [...scores, is(wording("Altul", "Other"), (h, a) => h > 3 || a > 3)],
    margin: 0.18,
  },
  bonus(91, "Velto Cota", 0.005),
  bonus(92, "Plus 4", 0.02),
  bonus(93, "Velto Avantaj", 0.04),
];

function setTypes(toWin: number): MarketType[] {
  // The sets the loser may have won: 0, 1 and 2 when three are needed.
  const lost = [...Array(toWin).keys()];
  const winsASet = (id: number, side: number): MarketType => ({
    id,
    name: wording(`${side} câștigă un set`, `${side} to win a set`),
    group: groups.main,
    outcomes: yesNo((h, a) => (side === 1 ? h : a) > 0),
  });
  return [
    { id: 1, name: wording("Final"), group: groups.main, outcomes: twoWay },
    {
      id: 18,
      name: wording("Total seturi", "Total sets"),
      group: groups.totals,
      // Leaves out the line just below `toWin`, which a match played to its end always exceeds.
      // With three sets to win the lines are 3.5 and 4.5, with two only 2.5.
      lines: () => lost.slice(1).map((more) => toWin + more - 0.5),
      outcomes: underOver(sum),
    },
    {
      id: 16,
      name: wording("Handicap seturi", "Set handicap"),
      group: groups.handicap,
      lines: () => [-1.5, 1.5],
      outcomes: handicap,
    },
    winsASet(30, 1),
    winsASet(31, 2),
    {
      id: 45,
      name: wording("Scor corect", "Correct score"),
      group: groups.score,
      // Home wins first, then away wins. No "Other" is needed, because in a match played out one
      // side has exactly `toWin` sets and the other fewer.
      outcomes: () => [...lost.map((sets) => exactly(toWin, sets)), ...lost.map((sets) => exactly(sets, toWin))],
      margin: 0.12,
    },
  ];
}

/** Its outcomes are the teams of the event. */
const winner: MarketType = {
  id: 2,
  name: wording("Câștigătoare", "Winner"),
  group: groups.main,
  outcomes: () => [],
  margin: 0.15,
};

/**
 * What is neither outright nor played in sets is timed. Football is recognised by being the same
 * object as `sports.football`.
 */
function typesOf(sport: Sport) {
  const { rules } = sport;
  if (rules.kind === "outright") return [winner];
  if (rules.kind === "sets") return setTypes(rules.setsToWin);
  return [...timedTypes(rules), ...(sport === sports.football ? footballOnly : [])];
}

/**
 * Keyed by the sport object itself, so `marketTypesOf` finds a list only for the objects held in
 * `sports`, not for copies.
 */
const bySport = new Map(Object.values(sports).map((sport) => [sport, typesOf(sport)]));

/** In the order of display; the first is the main market. */
export const marketTypesOf = (sport: Sport) => bySport.get(sport)!;

export const isOfferedLive = (type: MarketType) => !type.isFirstPeriod && !type.group.isSpecial;

/** Groups are numbered apart for each sport. */
export const groupIdOf = (sport: Sport, group: MarketGroup) => sport.id * 100 + group.id;

/**
 * The set drops repeats and keeps the order in which groups first appear among the types.
 */
export const marketGroupsOf = (sport: Sport) => [...new Set(marketTypesOf(sport).map((type) => type.group))];
