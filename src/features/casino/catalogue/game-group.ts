/*
 * Turns the catalogue's JSON for lobby rows and categories into typed records. A row's layout text
 * is looked up in `layoutValues`, and its games are unwrapped from their entries by
 * `GameItem.fromEntry`. Types and their helper objects share a name, so one import brings both.
 */
import { Brand } from "#/config";
import { type Json, parseJsonToInt, parseJsonToRecords, parseJsonToString } from "#/core";
import { GameItem } from "./game-item";

/** The two lobbies, with their names on the wire. */
export const GameGroupType = { casino: "casino", liveCasino: "live-casino" } as const;
/**
 * The union of the wire values, "casino" and "live-casino", not of the keys.
 */
export type GameGroupType = (typeof GameGroupType)[keyof typeof GameGroupType];

/**
 * Keys are the names used in code, values the spelling on the wire. Changing a value changes which
 * answers are recognised.
 */
const layoutValues = {
  simple: "simple",
  inline: "inline",
  focused: "focused",
  jackpot: "jackpot",
  hourlyCold: "hourly-cold",
  hourlyHot: "hourly-hot",
  dailyCold: "daily-cold",
  dailyHot: "daily-hot",
  winners: "winners",
  winnersMultiplier: "winnersMultiplier",
  providers: "providers",
  top10: "top10",
  stories: "stories",
  betBuilder: "bet_builder",
  lottery: "lottery",
  liveBets: "live_bets",
  mostBets: "most_bets",
  none: "none",
};

/**
 * Built from the keys, unlike `GameGroupType`, so code compares with "betBuilder" and never with
 * "bet_builder".
 */
export type GameGroupLayoutType = keyof typeof layoutValues;

export const GameGroupLayoutType = {
  // "bet_builder" gives "betBuilder", but "betBuilder" itself matches no value and gives "none",
  // which `isPlain` accepts. An unknown layout is thus treated as a plain row.
  fromString: (text: string) =>
    (Object.keys(layoutValues) as GameGroupLayoutType[]).find((type) => layoutValues[type] === text) ?? "none",
  /** A plain row of the group's own games. */
  isPlain: (type: GameGroupLayoutType) => ["none", "simple", "inline", "focused"].includes(type),
};

/** One row of a lobby. */
export interface GameGroup {
  readonly id: string;
  readonly title: string;
  /**
   * True only for the exact status "inactive"; other text leaves the row active.
   */
  readonly isInactive: boolean;
  readonly layoutType: GameGroupLayoutType;
  /** The games that the row shows, of `gameLayoutTotal` in all. */
  readonly gameLayout: readonly GameItem[];
  readonly gameLayoutTotal: number;
  readonly linkedCategoryId: string;
}

export const GameGroup = {
  fromJson: (json: Json): GameGroup => ({
    id: parseJsonToString(json, "id"),
    title: parseJsonToString(json, "title"),
    isInactive: parseJsonToString(json, "status") === "inactive",
    layoutType: GameGroupLayoutType.fromString(parseJsonToString(json, "layout_type")),
    gameLayout: parseJsonToRecords(json, "gameLayout", GameItem.fromEntry),
    gameLayoutTotal: parseJsonToInt(json, "gameLayoutTotal"),
    linkedCategoryId: parseJsonToString(json, "linked_category_id"),
  }),
};

/** A category, and in the same shape a theme or a provider of the catalogue's lists. */
export interface GameCategoryItem {
  readonly id: number;
  readonly name: string;
  readonly imageUrl: string;
}

export const GameCategoryItem = {
  fromJson: (json: Json): GameCategoryItem => ({
    id: parseJsonToInt(json, "id"),
    name: parseJsonToString(json, "name"),
    imageUrl: parseJsonToString(json, "image_url"),
  }),

  // Made up locally and not read from an answer. As a getter it looks up the brand's id on each
  // use.
  get jackpotsCategory(): GameCategoryItem {
    return { id: Brand.fromEnvironment().jackPotsId, name: "Jackpots", imageUrl: "" };
  },
};
