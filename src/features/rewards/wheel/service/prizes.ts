/*
 * Turns the service's JSON about prizes into read-only records: the slices of a wheel, and the
 * cards for what was won and what the other chests held. Slices and cards share the same Romanian
 * and English names and descriptions, read by namesOf. Interface and parser carry one name, so an
 * import brings both.
 */
import { type Json, parseJsonToInt, parseJsonToMap, parseJsonToRecords, parseJsonToString } from "#/core";

export interface Named {
  readonly nameRo: string;
  readonly nameEn: string;
  readonly descriptionRo: string;
  readonly descriptionEn: string;
}

const namesOf = (json: Json): Named => ({
  nameRo: parseJsonToString(json, "nameRo"),
  nameEn: parseJsonToString(json, "nameEn"),
  descriptionRo: parseJsonToString(json, "descriptionRo"),
  descriptionEn: parseJsonToString(json, "descriptionEn"),
});

/** By order number, from 1. */
const prizeTypes = ["freeSpins", "bonusSport", "bonusCasino", "bonusCash", "jackpot", "nonWinner"] as const;

/**
 * Derived from the array, so a new entry there extends the type. Entries must not be reordered, as
 * their position is their number in the service's answers.
 */
export type WheelPrizeType = (typeof prizeTypes)[number];

/** A slice of the wheel, and the answer to a spin. */
export interface LuckyWheelSlice extends Named {
  readonly orderNumber: number;
  readonly prizeType: WheelPrizeType;
}

export const LuckyWheelSlice = {
  // Needs no receiver, which lets it be passed on bare as a parser of records.
  fromJson(this: void, json: Json): LuckyWheelSlice {
    const orderNumber = parseJsonToInt(json, "orderNumber");
    // Numbers start at 1 and the array at 0: 1 gives freeSpins, 5 gives jackpot. A 0 or a 7 finds
    // nothing and becomes nonWinner, so an unexpected number promises no prize; orderNumber itself
    // is kept as received.
    return { ...namesOf(json), orderNumber, prizeType: prizeTypes[orderNumber - 1] ?? "nonWinner" };
  },
};

export interface PrizeCard extends Named {
  readonly externalGameId: string;
  readonly gameName: string;
  readonly prizeCardValue: string;
  readonly prizeCardCategoryNameEn: string;
}

/**
 * Cash and casino bonuses both lead to the casino. A category not listed here, such as
 * BonusSpecial, makes navigateTo give undefined.
 */
const placesOfUse = new Map<string, "casino" | "sport" | "deposit">([
  ["BonusCasino", "casino"],
  ["BonusCash", "casino"],
  ["BonusSport", "sport"],
  ["BonusDeposit", "deposit"],
]);

export const PrizeCard = {
  fromJson: (json: Json): PrizeCard => ({
    ...namesOf(json),
    externalGameId: parseJsonToString(json, "externalGameId"),
    gameName: parseJsonToString(json, "gameName"),
    prizeCardValue: parseJsonToString(json, "prizeCardValue"),
    prizeCardCategoryNameEn: parseJsonToString(json, "prizeCardCategoryNameEn"),
  }),
  /** Where the player goes to use the prize, if its category says so. */
  navigateTo: (card: PrizeCard) => placesOfUse.get(card.prizeCardCategoryNameEn),
};

/** What the last spin has won and nobody has claimed yet, and what the other two chests hold. */
export interface RewardData {
  readonly winningPrizeCard: PrizeCard;
  readonly nonWinningPrizeCards: readonly PrizeCard[];
}

const rewardOf = (json: Json): RewardData => ({
  winningPrizeCard: PrizeCard.fromJson(parseJsonToMap(json, "winningPrizeCard")),
  nonWinningPrizeCards: parseJsonToRecords(json, "nonWinningPrizeCards", PrizeCard.fromJson),
});

/**
 * Parsing an empty object gives the initial value the same shape as a real answer. It runs while
 * the module loads, so PrizeCard has to be defined above it.
 */
export const RewardData = { fromJson: rewardOf, initial: rewardOf({}) };
