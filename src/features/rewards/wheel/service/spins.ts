/*
 * Parses a player's chances and past spins into read-only records. The service tells the price of
 * a further chance and what is still missing from it; what has been deposited is worked out once,
 * on parsing, and depositedShare turns it into the fraction that the progress bar draws.
 */
import { type Json, parseJsonToDateTime, parseJsonToDouble, parseJsonToInt, parseJsonToString } from "#/core";

/** The player's chances, and the way to the next one in lei. */
export interface SpinDetails {
  readonly numberOfAvailableSpins: number;
  readonly depositNeededForNewSpinChance: number;
  readonly totalDepositCostOfNewSpinChance: number;
  /**
   * Not part of the answer but total minus needed: with a total of 50 and 20 still needed it is
   * 30, a share of 0.6. It goes below zero if more is needed than the total, which depositedShare
   * evens out to 0.
   */
  readonly depositedTowardsNewSpinChance: number;
}

function detailsOf(json: Json): SpinDetails {
  const needed = parseJsonToDouble(json, "depositNeededForNewSpinChance");
  const total = parseJsonToDouble(json, "totalDepositCostOfNewSpinChance");
  return {
    numberOfAvailableSpins: parseJsonToInt(json, "numberOfAvailableSpins"),
    depositNeededForNewSpinChance: needed,
    totalDepositCostOfNewSpinChance: total,
    depositedTowardsNewSpinChance: total - needed,
  };
}

export const SpinDetails = {
  fromJson: detailsOf,
  initial: detailsOf({ numberOfAvailableSpins: 0 }),
  /** From 0 to 1, whatever the amounts. */
  depositedShare: ({ depositedTowardsNewSpinChance: deposited, totalDepositCostOfNewSpinChance: total }: SpinDetails) =>
    total > 0 ? Math.min(Math.max(deposited / total, 0), 1) : 0,
};

export interface SpinHistory {
  readonly dateTimeOfSpin: Date;
  readonly rewardNameRo: string;
  readonly rewardNameEn: string;
}

export const SpinHistory = {
  fromJson: (json: Json): SpinHistory => ({
    dateTimeOfSpin: parseJsonToDateTime(json, "dateTimeOfSpin"),
    rewardNameRo: parseJsonToString(json, "rewardNameRo"),
    rewardNameEn: parseJsonToString(json, "rewardNameEn"),
  }),
};
