export type Language = "ro" | "en";
export type Wording = Record<Language, string>;
export const languageOf = (given: unknown): Language => (given === "en" ? "en" : "ro");
export const wording = (ro: string, en = ro): Wording => ({ ro, en });

/** Played against the clock; whoever has scored more wins. */
export interface TimedRules {
  kind: "timed";
  periods: number;
  periodMinutes: number;
  breakMinutes: number;
  /** What a side scores in an average match. */
  usualScore: number;
  /** What one scoring move is worth, one entry drawn at random. */
  moves: number[];
  canDraw: boolean;
  unit: Wording;
  period: Wording;
  periodLetter: string;
}

/** Played rally by rally until a side has its sets. */
export interface SetRules {
  kind: "sets";
  setsToWin: number;
  /** Points that win a set; in tennis, games. */
  setLength: number;
  hasGames: boolean;
  rallySeconds: number;
}

export interface Sport {
  /** The same in the prematch offer and on the live feed. */
  id: number;
  name: Wording;
  iconCode: string;
  position: number;
  rules: TimedRules | SetRules | { kind: "outright" };
}

const halves = (periodMinutes: number, usualScore: number): TimedRules => ({
  kind: "timed",
  periods: 2,
  periodMinutes,
  breakMinutes: 10,
  usualScore,
  moves: [1],
  canDraw: true,
  unit: wording("goluri", "goals"),
  period: wording("Repriza", "Half"),
  periodLetter: "H",
});
const thirds: TimedRules = { ...halves(20, 2.8), periods: 3, period: wording("Repriza", "Period"), periodLetter: "P" };
const quarters: TimedRules = {
  ...halves(10, 81),
  periods: 4,
  breakMinutes: 3,
  moves: [1, 2, 2, 3],
  canDraw: false,
  unit: wording("puncte", "points"),
  period: wording("Sfertul", "Quarter"),
  periodLetter: "Q",
};
const sets = (setsToWin: number, setLength: number, rallySeconds: number, hasGames = false): SetRules => ({
  kind: "sets",
  setsToWin,
  setLength,
  hasGames,
  rallySeconds,
});

const table = [
  ["football", 4, wording("Fotbal", "Soccer"), "soccer", halves(45, 1.35)],
  ["tennis", 5, wording("Tenis", "Tennis"), "tennis", sets(2, 6, 30, true)],
  ["basketball", 2, wording("Baschet", "Basketball"), "basketball", quarters],
  ["handball", 6, wording("Handbal", "Handball"), "handball", halves(30, 28)],
  ["hockey", 3, wording("Hochei", "Ice Hockey"), "ice-hockey", thirds],
  ["volleyball", 23, wording("Volei", "Volleyball"), "volleyball", sets(3, 25, 25)],
  ["tableTennis", 20, wording("Tenis de masă", "Table Tennis"), "table-tennis", sets(3, 11, 15)],
  ["futsal", 29, wording("Futsal"), "futsal", halves(20, 3.1)],
  ["badminton", 31, wording("Badminton"), "badminton", sets(2, 21, 20)],
  ["outrights", 88, wording("Anteposturi"), "specials", { kind: "outright" }],
] as const;

export const sports = Object.fromEntries(
  table.map(([key, id, name, iconCode, rules], at) => [key, { id, name, iconCode, position: at + 1, rules }]),
) as Record<(typeof table)[number][0], Sport>;
