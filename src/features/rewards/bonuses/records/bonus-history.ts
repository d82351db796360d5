import {
  type Json,
  parseJsonToBool,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { AwardCondition, embeddedSettings } from "./bonus-terms";
import { BonusType, type Status, statusOf } from "./statuses";

/** One bonus that the player holds or has held. */
export interface BonusHistoryItem {
  readonly id: number;
  readonly promotionId: number;
  readonly playerBonusId: number;
  readonly bonusFriendlyName: string;
  /** The external id of the game that it is for; "" for none. */
  readonly gameId: string;
  readonly expirationDate: Date;
  readonly status: Status;
  readonly bonusType: BonusType;
  readonly wageringRequirement: number;
  readonly redeemedAmount: number;
  readonly totalWagered: number;
  readonly bonusAwarded: number;
  readonly optInBonus: boolean;
  readonly bonusMultiBonusChosen: boolean;
  readonly awardCondition: AwardCondition | undefined;
}

export const BonusHistoryItem = {
  fromJson(json: Json): BonusHistoryItem {
    // The back office turns quotes into typographic ones.
    const settings = embeddedSettings(parseJsonToString(json, "bonusDescription").replace(/[“”]/g, '"'));
    return {
      id: parseJsonToInt(json, "bonusId"),
      promotionId: parseJsonToInt(json, "promotionId"),
      playerBonusId: parseJsonToInt(json, "playerBonusId"),
      bonusFriendlyName: parseJsonToString(json, "bonusFriendlyName"),
      gameId: parseJsonToString(settings, "gameId"),
      expirationDate: parseJsonToDateTime(json, "expirationDate"),
      status: statusOf(parseJsonToString(json, "status")),
      bonusType: BonusType.fromString(parseJsonToString(json, "bonusType")),
      wageringRequirement: parseJsonToDouble(json, "wageringRequirement"),
      redeemedAmount: parseJsonToDouble(json, "redeemedAmount"),
      totalWagered: parseJsonToDouble(json, "totalWagered"),
      bonusAwarded: parseJsonToDouble(json, "bonusAwarded"),
      optInBonus: parseJsonToBool(json, "optInBonus"),
      bonusMultiBonusChosen: parseJsonToBool(json, "bonusMultiBonusChosen"),
      awardCondition: AwardCondition.of(json),
    };
  },
};

export interface PlayerBonuses {
  readonly bonusBalance: number;
  readonly bonusHistory: readonly BonusHistoryItem[];
}

export const PlayerBonuses = {
  fromJson: (json: Json): PlayerBonuses => ({
    bonusBalance: parseJsonToDouble(json, "bonusBalance"),
    bonusHistory: parseJsonToRecords(json, "playerBonusHistory", BonusHistoryItem.fromJson),
  }),
};
