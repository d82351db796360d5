/*
 * Reads the answer about promoted tournaments into plain records, the offers next to a list of
 * sports, and derives the types from the readers.
 */
import { intFields, type Json, parseJsonToRecords, textFields } from "#/core";

const readTopOffer = (json: Json) => ({
  ...intFields(json, "id", "position", "sportId"),
  ...textFields(json, "name", "shortName", "iconCode", "isoCode", "categoryName", "sportName"),
});
/** A promoted tournament; `id` is the tournament's. */
export type TopOffer = ReturnType<typeof readTopOffer>;

/**
 * The answer calls its list `topOffer`, in the singular, while the record says `topOffers`.
 */
const readResponse = (json: Json) => ({
  topOffers: parseJsonToRecords(json, "topOffer", readTopOffer),
  sports: parseJsonToRecords(json, "sports", (sport) => ({
    ...intFields(sport, "id", "position"),
    ...textFields(sport, "name", "shortName", "iconCode"),
  })),
});
export type TopOfferResponse = Readonly<ReturnType<typeof readResponse>>;
export const TopOfferResponse = { fromJson: readResponse, initial: readResponse({}) };
