import { type Json, parseJsonToDateTime, parseJsonToInt, parseJsonToString } from "#/core";

/** What a game's screen tells the leaderboards. */
export interface ConfigParameters {
  readonly username: string;
  readonly externalGameId: string;
  readonly languageCode: string;
}

/** A timed race for points. */
export interface LeaderboardItem {
  readonly id: number;
  /** Also the name of its rules page. */
  readonly name: string;
  readonly title: string;
  readonly description: string;
  readonly startDate: Date;
  readonly endDate: Date;
  readonly order: number;
  readonly socketChannelName: string;
  /** 0 or more when it has a table of prizes. */
  readonly prizeDistributionId: number;
}

const phases = ["active", "startingSoon", "terminated"] as const;

export const LeaderboardItem = {
  fromJson: (json: Json): LeaderboardItem => ({
    id: parseJsonToInt(json, "id"),
    name: parseJsonToString(json, "name"),
    title: parseJsonToString(json, "title"),
    description: parseJsonToString(json, "description"),
    startDate: parseJsonToDateTime(json, "start_date"),
    endDate: parseJsonToDateTime(json, "end_date"),
    order: parseJsonToInt(json, "order"),
    socketChannelName: parseJsonToString(json, "socketChannelName"),
    prizeDistributionId: parseJsonToInt(json, "prizeDistributionId"),
  }),

  phaseOf({ startDate, endDate }: LeaderboardItem): (typeof phases)[number] {
    if (endDate.getTime() < Date.now()) return "terminated";
    return startDate.getTime() > Date.now() ? "startingSoon" : "active";
  },

  /** Active ones first, then those to come, then those that have ended; each group by `order`. */
  compare(a: LeaderboardItem, b: LeaderboardItem): number {
    const group = (item: LeaderboardItem) => phases.indexOf(LeaderboardItem.phaseOf(item));
    return group(a) - group(b) || a.order - b.order;
  },
};

export interface RankingItemAPI {
  readonly username: string;
  readonly points: number;
  readonly rank: number;
}

export const RankingItemAPI = {
  fromJson: (json: Json): RankingItemAPI => ({
    username: parseJsonToString(json, "username"),
    points: parseJsonToInt(json, "points"),
    rank: parseJsonToInt(json, "rank"),
  }),
  isOf: (row: RankingItemAPI, username: string) => row.username.toLowerCase() === username.toLowerCase(),
};

/** A row that the socket pushes. */
export interface RankingWS {
  /** "-" for none. */
  readonly rank: string;
  readonly username: string;
  readonly points: number;
  readonly isUser: boolean;
}

export const RankingWS = {
  /** Keeps a place free. */
  initial: { rank: "-", username: "", points: 0, isUser: false } as RankingWS,
  fromJson(json: Json): RankingWS {
    const row = RankingItemAPI.fromJson(json);
    return { ...row, rank: String(row.rank), isUser: json.isUser === true };
  },
  isInitial: ({ rank, points }: RankingWS) => rank === "-" && points === 0,
};

export interface PrizeItem {
  readonly minPosition: number;
  readonly maxPosition: number;
  readonly prize: string;
}

export const PrizeItem = {
  fromJson: (json: Json): PrizeItem => ({
    minPosition: parseJsonToInt(json, "minPosition"),
    maxPosition: parseJsonToInt(json, "maxPosition"),
    prize: parseJsonToString(json, "prize"),
  }),
};

/** 12345 → "12.345" */
export const formattedPoints = (points: number) => String(points).replace(/\B(?=(\d{3})+$)/g, ".");
