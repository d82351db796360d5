/*
 * Turns the service's JSON about the prematch offer into plain records: sports holding categories
 * holding tournaments, with market groups and offer templates beside them. The exported types are
 * derived from what the reader functions return, so a field added to a reader reaches its type by
 * itself. Look-ups go down the tree by id from `Meta` through sport and category to the
 * tournament, and a step that finds nothing hands on an empty record, so callers can chain them
 * without null checks. A tournament's favourite flag is the exception to this plain data: it is
 * asked for anew at each read.
 */
import {
  boolFields,
  intFields,
  isJson,
  type Json,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToList,
  parseJsonToRecords,
  textFields,
} from "#/core";
import { SportsbookLocale } from "#/texts";
import { FavoriteTournamentDataProvider } from "../../favourites/favourites";
import { compareTexts, firstById, keyedBy } from "../../lists";

/** The position of a tournament that has none: after all others. */
export const noPosition = 99_999;

const readSport = (json: Json) => ({ ...intFields(json, "id"), ...textFields(json, "name") });
export type Sport = ReturnType<typeof readSport>;
export const Sport = { fromJson: readSport, initial: readSport({}) };

function readTournament(json: Json) {
  // Read ahead of the other fields because the `isFavourite` getter below closes over it.
  const id = parseJsonToInt(json, "id");
  return {
    id,
    ...intFields(json, "categoryId", "numberOfEvents"),
    ...textFields(json, "name", "shortName", "abbreviation", "prefix", "description", "sourceTournamentId"),
    ...boolFields(json, "isGrouped"),
    position: parseJsonToInt(json, "position", noPosition),
    tournamentGroups: parseJsonToRecords(json, "tournamentGroups", (group) => ({
      ...intFields(group, "id", "tournamentId", "position"),
      ...textFields(group, "name", "shortName", "description"),
    })),
    /** A view that reads it follows it. */
    get isFavourite() {
      // An object spread of the tournament would run this getter once and keep the answer as a
      // fixed value, so pass the record itself on.
      return FavoriteTournamentDataProvider.instance.isFavoritePrematchTournament(id);
    },
  };
}
export type MetaTournament = Readonly<ReturnType<typeof readTournament>>;
/**
 * The explicit -1 keeps this placeholder from getting `noPosition`, so it sorts before the
 * tournaments that have none.
 */
export const MetaTournament = { initial: readTournament({ position: -1 }) };

const readCategory = (json: Json) => ({
  ...intFields(json, "id", "sportId", "position", "numberOfEvents"),
  ...textFields(json, "name", "shortName", "isoCode"),
  tournaments: parseJsonToRecords<MetaTournament>(json, "tournaments", readTournament),
});
export type MetaCategory = Readonly<ReturnType<typeof readCategory>>;
export const MetaCategory = {
  initial: readCategory({}),
  // Searches the list from its start, so of two tournaments with the same id the earlier one is
  // given.
  getTournamentById: (category: MetaCategory, id: number): MetaTournament =>
    category.tournaments.find((each) => each.id === id) ?? MetaTournament.initial,
};

const readMarket = (json: Json) => ({
  ...intFields(json, "id", "sportId", "position", "displayModeType"),
  ...textFields(json, "name", "shortName", "externalName", "description"),
  ...boolFields(json, "isSpecial", "isCustomBet", "isPromo", "collapsed"),
  marketGroups: parseJsonToIntList(json, "marketGroups"),
  outcomes: parseJsonToRecords(json, "outcomes", (outcome) => ({
    ...intFields(outcome, "id", "position"),
    ...textFields(outcome, "name", "shortName"),
    ...boolFields(outcome, "isCustomBet"),
  })),
});
export type MetaMarket = Readonly<ReturnType<typeof readMarket>>;

const readMetaSport = (json: Json) => ({
  ...intFields(json, "id", "position", "numberOfEvents"),
  ...textFields(json, "name", "shortName", "iconCode"),
  categories: parseJsonToRecords<MetaCategory>(json, "categories", readCategory),
  markets: parseJsonToRecords<MetaMarket>(json, "markets", readMarket),
});
export type MetaSport = Readonly<ReturnType<typeof readMetaSport>>;
export const MetaSport = {
  initial: readMetaSport({}),
  getCategoryById: (sport: MetaSport, id: number): MetaCategory =>
    sport.categories.find((each) => each.id === id) ?? MetaCategory.initial,
};

/**
 * `isSpecial` is a number here, whereas markets and tables read theirs as a boolean.
 */
const readMarketGroup = (json: Json) => ({
  ...intFields(json, "id", "sportId", "position", "isSpecial"),
  ...textFields(json, "name", "shortName", "description"),
  ...boolFields(json, "isCustomBet"),
});
export type MetaMarketGroup = ReturnType<typeof readMarketGroup>;
export const MetaMarketGroup = {
  /** The group of all markets, which the service does not send. */
  all: () => readMarketGroup({ name: SportsbookLocale.current.all, shortName: SportsbookLocale.current.all }),
  // Goes by the lower-cased name, not by an id: "Toate" and "ALL" both match, whichever language
  // is current.
  isAll: (group: MetaMarketGroup) => ["toate", "all"].includes(group.name.toLowerCase()),
  // Equal positions give 0, which is falsy, and so pass the decision to the names: 2 and 5 give
  // -3, while 3 and 3 compare the texts.
  comparator: (a: MetaMarketGroup, b: MetaMarketGroup) => a.position - b.position || compareTexts(a.name, b.name),
};

const readTable = (json: Json) => ({
  ...intFields(json, "id", "overviewPosition", "selectedOutcomes"),
  ...textFields(json, "description"),
  ...boolFields(json, "isSpecial"),
  outcomes: parseJsonToRecords(json, "outcomes", (outcome) => intFields(outcome, "id", "position")),
  specialValues: parseJsonToList(json, "specialValues"),
});

/**
 * An entry of `tables` may be one table or a list of them. `[row].flat()` makes a list of both, so
 * a lone table becomes a row of one and a pair stays a row of two; what fails `isJson` is dropped
 * before it is read.
 */
const readMeta = (json: Json) => ({
  sports: firstById<MetaSport>(parseJsonToRecords(json, "sports", readMetaSport)),
  marketGroups: keyedBy(parseJsonToRecords(json, "marketGroups", readMarketGroup), (group) => group.id),
  marketOfferTemplates: parseJsonToRecords(json, "marketOfferTemplates", (template) => ({
    ...intFields(template, "sportId"),
    tables: parseJsonToList(template, "tables").map((row) => [row].flat().filter(isJson).map(readTable)),
  })),
});

interface Placed {
  readonly sportId: number;
  readonly categoryId: number;
  readonly tournamentId: number;
}

/** The tree of the prematch offer. A look-up that finds nothing gives the empty record, whose id is -1. */
export type Meta = Readonly<ReturnType<typeof readMeta>>;
export const Meta = {
  fromJson: readMeta,
  initial: readMeta({}),
  getSportById: (meta: Meta, id: number): MetaSport => meta.sports.get(id) ?? MetaSport.initial,
  getCategoryByEvent: (meta: Meta, { sportId, categoryId }: Omit<Placed, "tournamentId">): MetaCategory =>
    MetaSport.getCategoryById(Meta.getSportById(meta, sportId), categoryId),
  // An unknown sport yields the empty sport, which has no categories, so the category and then the
  // tournament come out empty as well.
  getTournamentByEvent: (meta: Meta, event: Placed): MetaTournament =>
    MetaCategory.getTournamentById(Meta.getCategoryByEvent(meta, event), event.tournamentId),
};
