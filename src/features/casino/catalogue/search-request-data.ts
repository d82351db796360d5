/*
 * Flattens a search into query parameters and brings two shapes of answer, a search's and a
 * category's, into one `SearchResponse`.
 */
import { type Json, parseJsonToInt, parseJsonToMap, parseJsonToRecords } from "#/core";
import { GameItem } from "./game-item";

/** A search of the catalogue. Lists of ids are joined by commas, and offsets count games. */
export interface SearchRequestData {
  readonly text?: string;
  readonly provider?: string;
  readonly theme?: string;
  readonly sortBy?: string;
  readonly category?: string;
  readonly group?: string;
  readonly pageSize?: number;
  readonly pageOffset?: number;
  readonly externalGame?: string;
  readonly slug?: string;
  readonly strictSearch: boolean;
}

/**
 * Only keys named here are sent, so a field added to the request must be added here too.
 */
const queryKeys = [
  "text",
  "provider",
  "theme",
  "sortBy",
  "category",
  "group",
  "pageSize",
  "pageOffset",
  "externalGame",
  "slug",
  "strictSearch",
] as const;

export const SearchRequestData = {
  // The filter looks at strings, so an offset of 0 and a strictness of false stay as "0" and
  // "false", while unset fields drop out.
  toJson: (request: SearchRequestData): Record<string, string> =>
    Object.fromEntries(queryKeys.map((key) => [key, String(request[key] ?? "")] as const).filter(([, value]) => value)),
};

/** One page of games, and how many there are over all pages. */
export interface SearchResponse {
  readonly games: readonly GameItem[];
  readonly hits: number;
}

export const SearchResponse = {
  empty: { games: [], hits: 0 } as SearchResponse,

  fromJson: (json: Json): SearchResponse => ({
    games: parseJsonToRecords(json, "games", GameItem.fromJson),
    hits: parseJsonToInt(json, "hits", 0),
  }),

  // A category nests its page under "gamesPaginated", wraps each game in an entry, and calls the
  // count "total".
  fromCategoryJson(json: Json): SearchResponse {
    const page = parseJsonToMap(json, "gamesPaginated");
    return { games: parseJsonToRecords(page, "data", GameItem.fromEntry), hits: parseJsonToInt(page, "total", 0) };
  },
};
