import { type Json, parseJsonToInt, parseJsonToString } from "#/core";

/** What the app shows of the platform's loyalty record. The level is the platform's word: it never follows from points. */
export interface LoyaltyResponse {
  readonly vipLevel: string;
  readonly vipPointsInPeriod: number;
  readonly pointsNeededForNextVipLevel: number;
}

export const LoyaltyResponse = {
  fromJson: (json: Json): LoyaltyResponse => ({
    vipLevel: parseJsonToString(json, "vipLevel"),
    vipPointsInPeriod: parseJsonToInt(json, "vipPointsInPeriod"),
    pointsNeededForNextVipLevel: parseJsonToInt(json, "pointsNeededForNextVIPLevel"),
  }),

  /** Towards the next level, from 0 to 1. */
  progress: ({ vipPointsInPeriod: points, pointsNeededForNextVipLevel: needed }: LoyaltyResponse) =>
    needed <= 0 ? 1 : Math.min(1, Math.max(0, points / needed)),

  /** Rounded down, so that only a reached level reads "100 %". */
  pointProgressString({ vipPointsInPeriod: points, pointsNeededForNextVipLevel: needed }: LoyaltyResponse) {
    if (needed <= 0 || points >= needed) return "100 %";
    return `${(Math.floor((Math.max(0, points) * 1000) / needed) / 10).toFixed(1)} %`;
  },
};
