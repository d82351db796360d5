/*
 * Sorts the catalogue into the categories and the lobby rows that the app shows. Nearly all of it
 * is built once, as the module loads: the slots and tables are picked out, `common` makes
 * categories of them, and `lobbies` takes its rows from those, so the declarations have to stay in
 * this order. Only `categoriesOf` works at each call, because a few ids and the jackpot category
 * depend on the brand.
 */
import type { BrandCode } from "../../core";
import { type Game, games, type Theme } from "./games";

type Lobby = "casino" | "live-casino";

export interface Category {
  id: number;
  type: Lobby | "search" | "virtual";
  ro: string;
  en: string;
  /** A picture of the categories, or else a game's emblem. */
  icon: string;
  /**
   * Empty for the favourites and the recent games.
   */
  games: readonly Game[];
}

export interface Group {
  id: number;
  type: Lobby;
  layout: string;
  ro: string;
  en: string;
  /**
   * The category that the row took its games from. Places and hand-picked rows have none.
   */
  categoryId?: number;
  games: readonly Game[];
  /**
   * Such a row stays in the list and uses up an id like the others.
   */
  isInactive?: true;
}

/**
 * In catalogue order, so the slices below count places among the slots and not in the whole
 * catalogue.
 */
const slots = games.filter(({ kind }) => kind === "slot");
const tables = games.filter(({ kind }) => kind === "live");
/**
 * One shared theme is enough for a slot to be in.
 */
const about = (...wanted: Theme[]) => slots.filter(({ themes }) => themes.some((theme) => wanted.includes(theme)));
/**
 * Live tables are told apart by their emblem, and several emblems can share a category, as chips
 * and dice do.
 */
const showing = (...emblems: string[]) => tables.filter(({ emblem }) => emblems.includes(emblem));
const labelled = (wanted: Game["label"]) => slots.filter(({ label }) => label === wanted);

const category = (id: number, type: Category["type"], ro: string, en: string, icon: string, games: readonly Game[]) =>
  ({ id, type, ro, en, icon, games }) satisfies Category;

/**
 * The order is what the app gets, and `categoriesOf` puts the jackpots after the first three,
 * between 103 and 104. An entry moved across that point changes which categories come before them.
 */
const common = [
  category(101, "casino", "Noi", "New", "new", labelled("new")),
  category(102, "casino", "Populare", "Popular", "popular", slots.slice(0, 124)),
  category(103, "casino", "Fructe", "Fruit", "fruit", about("fruit").slice(0, 57)),
  category(104, "casino", "Aventuri", "Adventures", "chest", about("adventure")),
  category(105, "casino", "Clasice", "Classics", "bell", about("classic").toReversed()),
  category(106, "casino", "Magie", "Magic", "potion", about("magic").toReversed()),
  category(107, "casino", "Toate", "All", "clover", slots),
  category(201, "live-casino", "Top live", "Top live", "popular", tables),
  category(202, "live-casino", "Ruletă", "Roulette", "roulette", showing("roulette")),
  category(203, "live-casino", "Blackjack", "Blackjack", "aces", showing("aces")),
  category(204, "live-casino", "Spectacole", "Game shows", "wheel", showing("wheel")),
  category(205, "live-casino", "Poker & zaruri", "Poker & dice", "chips", showing("chips", "dice")),
  category(301, "search", "Recomandate", "Recommended", "popular", slots.slice(10, 34)),
  category(
    401,
    "virtual",
    "Virtuale",
    "Virtuals",
    "trophy",
    games.filter(({ kind }) => kind === "virtual"),
  ),
];

/** The app fills the first two itself, and knows these three by ids that differ between the brands. */
export function categoriesOf(brand: BrandCode): Category[] {
  // The two choices split the brands differently: CRB and PLV get 6, 29 and 124, KSV gets 37, 60
  // and 124, and the others 37, 60 and 123.
  const [favourites, recent] = brand === "CRB" || brand === "PLV" ? [6, 29] : [37, 60];
  const jackpots = ["CRB", "PLV", "KSV"].includes(brand) ? 124 : 123;
  return [
    category(favourites, "casino", "Preferate", "Favourites", "favourites", []),
    category(recent, "casino", "Recente", "Recent", "recent", []),
    ...common.slice(0, 3),
    category(
      jackpots,
      "casino",
      "Jackpot",
      "Jackpot",
      "jackpot",
      slots.filter(({ hasJackpot }) => hasJackpot),
    ),
    ...common.slice(3),
  ];
}

/**
 * A lobby row with the games of a category but with titles of its own: 104 is "Adventures" as a
 * category and "Adventures and legends" as a row.
 */
function row(categoryId: number, layout: string, ro: string, en: string) {
  // Only ids in `common` can be found. Any other, such as a jackpot id, would throw while the
  // module loads.
  const { games } = common.find(({ id }) => id === categoryId)!;
  return { layout, ro, en, categoryId, games };
}

/** A place for something that the app loads by itself. */
const place = (layout: string) => ({ layout, ro: layout, en: layout, games: [] });

/**
 * The position gives a row its id, counted from 28 through the casino and on into the live casino:
 * the casino has 28 to 41, the live one 42 to 47. A row put in or taken out shifts all the ids
 * after it, "Our picks" with its 37 included.
 */
const lobbies: Record<Lobby, Omit<Group, "id" | "type">[]> = {
  casino: [
    row(102, "simple", "Jocuri populare", "Popular games"),
    row(104, "inline", "Aventuri și legende", "Adventures and legends"),
    place("jackpot"),
    row(105, "focused", "Clasice", "Classics"),
    place("top10"),
    row(101, "simple", "Jocuri noi", "New games"),
    place("providers"),
    place("hourly-hot"),
    place("daily-hot"),
    { layout: "none", ro: "Alegerile noastre", en: "Our picks", games: slots.slice(150, 176) },
    place("winners"),
    row(103, "simple", "Fructe", "Fruit"),
    place("hourly-cold"),
    { layout: "simple", ro: "Jocuri de iarnă", en: "Winter games", games: about("luck"), isInactive: true },
  ],
  "live-casino": [
    row(201, "simple", "Cele mai jucate mese", "Most played tables"),
    place("jackpot"),
    row(202, "simple", "Ruletă", "Roulette"),
    row(203, "simple", "Blackjack", "Blackjack"),
    row(204, "simple", "Spectacole", "Game shows"),
    row(205, "simple", "Poker & zaruri", "Poker & dice"),
  ],
};

/** Counted apart from the categories: 37 is "Our picks" here, and among those the favourites of most brands. */
export const groups: Group[] = (["casino", "live-casino"] as const)
  .flatMap((type) => lobbies[type].map((group) => ({ ...group, type })))
  .map((group, at) => ({ ...group, id: 28 + at }));
