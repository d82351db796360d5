import {
  boolFields,
  intFields,
  isJson,
  type Json,
  parseJsonToInt,
  parseJsonToMap,
  parseJsonToString,
  parseJsonToStringList,
  textFields,
} from "#/core";
import { FavoriteTournamentDataProvider } from "../../favourites/favourites";
import { noPosition } from "../../prematch/records/meta";

/** The feed sends most collections as objects of records. */
export function valuesOf<Item>(collection: unknown, fromJson: (json: Json) => Item) {
  return Object.values(collection ?? {})
    .filter(isJson)
    .map((json) => fromJson(json));
}

const readSport = (json: Json) => ({
  ...textFields(json, "idSport", "sportName", "sportShortName", "sportType"),
  ...boolFields(json, "sportActive"),
  sportPosition: parseJsonToInt(json, "sportPosition", 0) || noPosition,
});
export type LiveSport = Readonly<ReturnType<typeof readSport>>;
export const LiveSport = { fromJson: readSport, initial: readSport({ sportPosition: -1 }) };

const readCategory = (json: Json) => ({
  ...textFields(json, "idCategory", "categoryName", "categoryShortName", "categoryIsoName", "categoryEsportVariant"),
  ...intFields(json, "categoryPosition"),
  ...boolFields(json, "categoryActive"),
});
export type LiveCategory = ReturnType<typeof readCategory>;
export const LiveCategory = { fromJson: readCategory, initial: readCategory({}) };

function readTournament(json: Json) {
  const idTournament = parseJsonToString(json, "idTournament");
  return {
    idTournament,
    ...textFields(json, "tournamentName", "tournamentShortName", "tournamentPrefix"),
    ...boolFields(json, "tournamentActive"),
    tournamentPosition: parseJsonToInt(json, "tournamentPosition") || noPosition,
    /** A view that reads it follows it. */
    get isFavourite() {
      return FavoriteTournamentDataProvider.instance.isFavoriteLiveTournament(idTournament);
    },
  };
}
export type LiveTournament = Readonly<ReturnType<typeof readTournament>>;
export const LiveTournament = { fromJson: readTournament, initial: readTournament({}) };

const readDisplayRules = (json: Json) => ({
  ...boolFields(json, "displayInline"),
  specialValuesOrder: parseJsonToStringList(json, "specialValuesOrder"),
  placeholderReplacementConfig: parseJsonToMap(json, "placeholderReplacementConfig"),
});
export type LiveSpecialValueDisplayRules = Readonly<ReturnType<typeof readDisplayRules>>;
export const LiveSpecialValueDisplayRules = { fromJson: readDisplayRules, initial: readDisplayRules({}) };

const readBet = (json: Json) => ({
  ...textFields(json, "idBet", "betDisplayId", "betName", "betShortName", "idSport", "betType"),
  ...intFields(json, "betPosition"),
  ...boolFields(json, "betActive", "betGroupingEnabled"),
  specialValueDisplayRules: readDisplayRules(parseJsonToMap(json, "specialValueDisplayRules")),
  betOutcomes: valuesOf(json.betOutcomes, (outcome) => ({
    ...textFields(
      outcome,
      "idBetOutcome",
      "betOutcomeName",
      "betOutcomeShortName",
      "betOutcomeType",
      "betOutcomeShortcut",
    ),
    ...intFields(outcome, "betOutcomePosition"),
    ...boolFields(outcome, "betOutcomeActive"),
  })),
});
/** A market type. */
export type LiveBet = Readonly<ReturnType<typeof readBet>>;
export const LiveBet = { fromJson: readBet, initial: readBet({}) };

const readBetGroup = (json: Json) => ({
  ...textFields(json, "idBetGroup", "betGroupName", "betGroupShortName", "betGroupDescription"),
  ...intFields(json, "idSport", "betGroupPosition"),
  ...boolFields(json, "betGroupActive"),
  /** The `idBet` of its market types. */
  bets: parseJsonToStringList(json, "bets"),
});
export type LiveBetGroup = Readonly<ReturnType<typeof readBetGroup>>;
export const LiveBetGroup = { fromJson: readBetGroup, initial: readBetGroup({}) };
