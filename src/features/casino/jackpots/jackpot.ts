import { type Json, parseJsonToDouble, parseJsonToMap, parseJsonToString } from "#/core";

export interface Jackpot {
  readonly id: string;
  /** The link of the card's button. */
  readonly url: string;
  readonly provider: string;
  /** In lei, the top level first. */
  readonly levels: readonly number[];
}

export const Jackpot = {
  fromJson: (json: Json): Jackpot => ({
    id: parseJsonToString(json, "id"),
    url: parseJsonToString(json, "url"),
    provider: parseJsonToString(json, "provider"),
    levels: [4, 3, 2, 1].map((level) => parseJsonToDouble(parseJsonToMap(json, "data"), `level${level}`) / 100),
  }),

  isNotEmpty: ({ levels }: Jackpot) => levels.some((amount) => amount > 0),
};
