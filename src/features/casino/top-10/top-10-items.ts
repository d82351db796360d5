import { type Json, parseJsonToDateTime, parseJsonToDouble, parseJsonToString } from "#/core";
import { GameItem } from "../catalogue/game-item";

/** What the catalogue calls the list of each layout. */
export const topListType = {
  top10: "TOP_GAMES_PLAYED_1D",
  hourlyHot: "TOP_HOT_1H",
  dailyHot: "TOP_HOT_1D",
  hourlyCold: "TOP_COLD_1H",
  dailyCold: "TOP_COLD_1D",
  winners: "TOP_PLAYER_WINNINGS_1D",
  winnersMultiplier: "TOP_PLAYER_WINNINGS_MULTIPLIER_1D",
};
export type TopListLayout = keyof typeof topListType;

export interface Top10GameItem {
  readonly game: GameItem;
  readonly rtpValue: string;
}

export const Top10GameItem = {
  fromJson: (json: Json): Top10GameItem => ({
    game: GameItem.fromEntry(json),
    rtpValue: parseJsonToString(json, "rtp_value", "0.00"),
  }),
};

export interface Top10UserItem {
  readonly game: GameItem;
  /** In lei. */
  readonly winValue: number;
  readonly winMultiplier: number;
  readonly playerName: string;
  readonly time: Date;
}

export const Top10UserItem = {
  fromJson: (json: Json): Top10UserItem => ({
    game: GameItem.fromEntry(json),
    winValue: parseJsonToDouble(json, "win_value"),
    winMultiplier: parseJsonToDouble(json, "win_multiplier"),
    playerName: parseJsonToString(json, "playerName"),
    time: parseJsonToDateTime(json, "time"),
  }),

  winValueComparator: (a: Top10UserItem, b: Top10UserItem) => b.winValue - a.winValue,
};
