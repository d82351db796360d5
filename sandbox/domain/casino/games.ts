/*
 * Builds the casino's whole list of games once, when the module loads. Each family is crossed with
 * each mood; a fixed seed and the positions in the lists settle label, studio, jackpot and rank,
 * so that the result is the same on every run. Headliners then replace some of the made names, and
 * the ranking brings them to the front. Because so much hangs on position, reordering families or
 * moods changes many games at once.
 */
import { Random } from "../../core";
import { type Studio, studioNamed, studios } from "./studios";

export const themes = {
  fruit: { id: 3, ro: "Fructe", en: "Fruit" },
  classic: { id: 4, ro: "Clasice", en: "Classic" },
  animals: { id: 5, ro: "Animale", en: "Animals" },
  adventure: { id: 6, ro: "Aventură", en: "Adventure" },
  luck: { id: 7, ro: "Noroc", en: "Luck" },
  egypt: { id: 8, ro: "Egipt", en: "Egypt" },
  magic: { id: 9, ro: "Magie", en: "Magic" },
  riches: { id: 12, ro: "Comori", en: "Riches" },
  tables: { id: 14, ro: "Jocuri de masă", en: "Table games" },
  shows: { id: 15, ro: "Spectacole", en: "Game shows" },
};
export type Theme = keyof typeof themes;

/** Each gives a game the second half of its name and the colours of its picture. */
const moods = {
  fire: ["de Foc", "Fire"],
  ice: ["de Gheață", "Ice"],
  gold: ["de Aur", "Gold"],
  emerald: ["de Smarald", "Emerald"],
  ruby: ["de Rubin", "Ruby"],
  sapphire: ["de Safir", "Sapphire"],
  amethyst: ["de Ametist", "Amethyst"],
  night: ["de la Miezul Nopții", "Midnight"],
  dawn: ["din Zori", "Dawn"],
  deep: ["din Adâncuri", "Coral"],
  silver: ["de Argint", "Silver"],
  amber: ["de Chihlimbar", "Amber"],
  jungle: ["din Junglă", "Jade"],
  storm: ["din Furtună", "Thunder"],
  lagoon: ["din Lagună", "Crystal"],
} as const;
export type Mood = keyof typeof moods;

export interface Game {
  readonly id: number;
  readonly name: string;
  /** Where the name is a description and not a title. */
  readonly englishName?: string;
  readonly slug: string;
  /** What the player-account platform knows the game by. */
  readonly externalId: string;
  readonly kind: "slot" | "live" | "virtual";
  readonly studio: Studio;
  readonly themes: readonly Theme[];
  readonly emblem: string;
  readonly mood: Mood;
  readonly label?: "top" | "new" | "bonus" | "exclusive";
  readonly hasJackpot: boolean;
}

/** A family of games, one in each mood: its emblem, its name around the mood's Romanian or English word, its themes. */
type Family = [emblem: string, name: string, ...themes: Theme[]];

/**
 * The place in this list is the `column` in gamesOf. A family added at the end leaves the other
 * slots' ids no less shifted from the second mood on, since games are made mood by mood.
 */
const slotFamilies: Family[] = [
  ["seven", "Șapte {ro}", "classic", "luck"],
  ["fox", "Vulpea {ro}", "animals"],
  ["diamonds", "Diamantele {ro}", "riches"],
  ["pyramid", "Piramida {ro}", "egypt", "adventure"],
  ["dragon", "Dragonul {ro}", "magic", "adventure"],
  ["ship", "Corabia {ro}", "adventure"],
  ["owl", "Bufnița {ro}", "animals", "magic"],
  ["cherries", "Livada {ro}", "fruit", "classic"],
  ["city", "Orașul {ro}", "adventure"],
  ["bee", "Albina {ro}", "animals"],
  ["book", "Book of {en}", "egypt", "magic"],
  ["bell", "Clopotul {ro}", "classic", "fruit"],
  ["crown", "Coroana {ro}", "riches", "classic"],
  ["clover", "Trifoiul {ro}", "luck", "fruit"],
  ["chest", "Comoara {ro}", "riches", "adventure"],
  ["bolt", "{en} Strike", "magic"],
  ["melon", "{en} Fruits", "fruit", "riches"],
  ["potion", "Elixirul {ro}", "magic"],
  ["book", "Lost {en} Book", "egypt", "adventure"],
  ["trophy", "Cupa {ro}", "riches", "luck"],
];

const liveFamilies: Family[] = [
  ["roulette", "Ruleta {ro}", "tables"],
  ["aces", "Blackjack {en}", "tables"],
  ["wheel", "Roata {ro}", "shows", "luck"],
  ["chips", "Poker {en}", "tables"],
  ["dice", "Zarurile {ro}", "tables", "luck"],
];

/** The games that lead the lobby, by the name they would have had: their own name, and their label. */
const headliners: Record<string, [name: string, label?: Game["label"]]> = {
  "Șapte de Foc": ["Șapte de Foc", "top"],
  "Vulpea de Gheață": ["Vulpea Polară"],
  "Diamantele de la Miezul Nopții": ["Diamantele Nopții", "new"],
  "Piramida de Chihlimbar": ["Ochiul Deșertului", "bonus"],
  "Dragonul din Adâncuri": ["Cuibul Dragonului"],
  "Corabia din Furtună": ["Corabia Furtunii"],
  "Bufnița din Junglă": ["Pădurea Adormită"],
  "Livada din Lagună": ["Livada Fermecată"],
  "Orașul de Ametist": ["Orașul Neon", "exclusive"],
  "Albina de Aur": ["Regina Albinelor"],
  "Ruleta de Smarald": ["Ruleta Regală", "top"],
  "Blackjack Ruby": ["As de Rubin"],
};

/** Without diacritics and capitals, as a search compares. */
export const plain = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

/**
 * The seeded generator and the id counter are shared by all games, so the order in which `games`
 * is built matters. These constants must also stand above it, as it is computed while the module
 * loads.
 */
const random = new Random("games");
const slotStudios = studios.filter(({ key }) => key !== "evolution" && key !== "nsoft");
/**
 * Slots are made first and get 1001 to 1300, live games 1301 to 1375, virtual ones the last three.
 */
let lastId = 1000;

function newGame(name: string, traits: Omit<Game, "id" | "name" | "slug" | "externalId">): Game {
  // "Șapte de Foc" becomes "sapte-de-foc". As the slug is also the external id, two games must not
  // share a name.
  const slug = plain(name).replaceAll(" ", "-");
  return { id: ++lastId, name, slug, externalId: slug, ...traits };
}

function gamesOf(kind: "slot" | "live", families: Family[]) {
  // The outer loop runs over moods and the inner one over families, so ids follow this order and
  // not that of the finished list.
  const made = Object.entries(moods).flatMap(([mood, [ro, en]], row) =>
    families.map(([emblem, pattern, ...themes], column) => {
      const usual = pattern.replace("{ro}", ro).replace("{en}", en);
      // Drawn for headliners too, although their own entry replaces it; thus naming another
      // headliner leaves the labels of the other games alone.
      const chanceLabel = random.chance(0.18) ? random.pick(["top", "new", "new", "bonus"] as const) : undefined;
      // A headliner without a label of its own has none, whatever chance gave.
      const [name, label] = headliners[usual] ?? [usual, chanceLabel];
      // Moving on by three per mood and one per family spreads the studios; the remainder keeps
      // the index within the list.
      const studio = kind === "live" ? studioNamed("evolution") : slotStudios[(row * 3 + column) % slotStudios.length]!;
      // Holds for three of the fifteen moods in each family, so for 60 of the 300 slots.
      const hasJackpot = kind === "slot" && (row + column * 2) % 5 === 0;
      // Neighbours differ in emblem and in mood, and every family's headliner is in the first round.
      const first = Object.values(moods).findIndex(
        ([ro, en]) => pattern.replace("{ro}", ro).replace("{en}", en) in headliners,
      );
      // Counts how many moods this one lies after the family's first, going round at 15, the
      // number of moods, which must change with them. A family without a headliner starts at a
      // mood derived from its column: column 10 gives 72 % 15 = 12. Adding 15 keeps the remainder
      // from being negative: row 0 then lands in round 3.
      const round = (row - (first < 0 ? (column * 7 + 2) % 15 : first) + 15) % 15;
      const game = newGame(name, { kind, studio, themes, emblem, mood: mood as Mood, label, hasJackpot });
      // A round takes one game from each family, so ranks are unique: with 20 slot families, round
      // 1 of column 4 is rank 24.
      return { game, rank: round * families.length + column };
    }),
  );
  return made.sort((a, b) => a.rank - b.rank).map(({ game }) => game);
}

const virtualGame = (name: string, englishName: string, emblem: string, mood: Mood): Game => ({
  ...newGame(name, { kind: "virtual", studio: studioNamed("nsoft"), themes: [], emblem, mood, hasJackpot: false }),
  englishName,
});

/** The same in every world, the most played first. */
export const games: readonly Game[] = [
  ...gamesOf("slot", slotFamilies),
  ...gamesOf("live", liveFamilies),
  virtualGame("Fotbal Virtual", "Virtual Football", "trophy", "emerald"),
  virtualGame("Curse de Ogari", "Greyhounds", "bolt", "amber"),
  virtualGame("Șase Norocos", "Six Balls", "wheel", "sapphire"),
];

/**
 * Gives undefined for an id that no game has.
 */
export const gameByExternalId = (externalId: string) => games.find((game) => game.externalId === externalId);
