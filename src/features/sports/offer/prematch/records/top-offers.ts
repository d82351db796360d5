import { type Json, parseJsonToRecords } from "#/core";
import { integers, texts } from "../../fields";

const readTopOffer = (json: Json) => ({
  ...integers(json, "id", "position", "sportId"),
  ...texts(json, "name", "shortName", "iconCode", "isoCode", "categoryName", "sportName"),
});
/** A promoted tournament; `id` is the tournament's. */
export type TopOffer = ReturnType<typeof readTopOffer>;

const readResponse = (json: Json) => ({
  topOffers: parseJsonToRecords(json, "topOffer", readTopOffer),
  sports: parseJsonToRecords(json, "sports", (sport) => ({
    ...integers(sport, "id", "position"),
    ...texts(sport, "name", "shortName", "iconCode"),
  })),
});
export type TopOfferResponse = Readonly<ReturnType<typeof readResponse>>;
export const TopOfferResponse = { fromJson: readResponse, initial: readResponse({}) };
