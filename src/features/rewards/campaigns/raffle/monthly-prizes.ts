import {
  capitalizeFirstLetter,
  decodeJson,
  isJson,
  type Json,
  parseJsonToDateTime,
  parseJsonToString,
  startOfDay,
} from "#/core";
import { FestivoraLocale } from "#/texts";
import type { Winner } from "./tombola-data-provider";

const usualSettings = {
  firstCategoryValue: "10.000€",
  firstCategoryCasinoSpending: "1000",
  firstCategoryCashValue: "500",
  firstCategoryPrizeCount: "1",
  secondCategoryValue: "3.000€",
  secondCategoryCasinoSpending: "250",
  secondCategoryCashValue: "100",
  secondCategoryPrizeCount: "1",
};

/** The remote settings replace the usual ones as a whole, if they hold anything. */
export function prizeSettings(remote: string): Json {
  try {
    const json = decodeJson(remote);
    return isJson(json) && Object.keys(json).length > 0 ? json : usualSettings;
  } catch {
    return usualSettings;
  }
}

export type MonthlyPrizesData = Readonly<ReturnType<typeof MonthlyPrizesData.fromJson>>;
export const MonthlyPrizesData = {
  fromJson(json: Json, language: string) {
    const text = (key: string) => parseJsonToString(json, key);
    const translated = (key: string) => text(key + capitalizeFirstLetter(language));
    const category = (name: string) => ({
      value: text(`${name}Value`),
      casinoSpending: text(`${name}CasinoSpending`),
      cashValue: text(`${name}CashValue`),
      prizeCount: text(`${name}PrizeCount`),
    });
    const nextExtractionDate = parseJsonToDateTime(json, "nextExtractionDate");
    return {
      firstCategory: category("firstCategory"),
      secondCategory: category("secondCategory"),
      firstPrize: translated("firstPrize"),
      secondPrize: translated("secondPrize"),
      secondPrizeSimple: translated("secondPrizeSimple"),
      imageUrl: text("imageUrl"),
      /** Undefined while the settings name none, or still the last one. */
      nextExtractionDate: nextExtractionDate < startOfDay(new Date()) ? undefined : nextExtractionDate,
    };
  },
};

export function getPrizeLabel({ prizeType, prizeAmount }: Omit<Winner, "username">) {
  const texts = FestivoraLocale.current;
  const labels = new Map([
    ["MONEY", /lei/i.test(prizeAmount) ? prizeAmount : `${prizeAmount} ${texts.tombolaCurrency}`],
    ["BIKE", texts.tombolaFirstCategoryPrize],
    ["HOLIDAY", texts.tombolaHoliday],
    ["JETSKI", texts.tombolaJetSki],
  ]);
  return labels.get(prizeType) ?? "";
}
