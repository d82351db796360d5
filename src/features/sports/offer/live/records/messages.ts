import {
  boolFields,
  intFields,
  isJson,
  type Json,
  parseJsonToDateTime,
  parseJsonToMap,
  parseJsonToRecords,
  textFields,
} from "#/core";
import { keyedBy } from "../../lists";
import { LiveBet, LiveCategory, LiveTournament, valuesOf } from "./catalogue";
import { LiveFullState } from "./full-state";
import { LiveMatch } from "./match";
import { LiveMatchBet } from "./match-bet";
import { LiveMatchCard, LiveMatchCurrentStatus, LiveMatchScore } from "./status";

function underOwnKeys<Item>(body: Json, key: string, fromJson: (json: Json) => Item) {
  const entries = Object.entries(parseJsonToMap(body, key));
  return new Map(entries.flatMap(([id, json]) => (isJson(json) ? [[id, fromJson(json)] as const] : [])));
}

function readMatchState(body: Json) {
  const [match] = valuesOf(body.matches, LiveMatch.fromJson);
  const [bets] = valuesOf(body.bets, (types) => valuesOf(types, LiveBet.fromJson));
  if (!match || !bets?.length) throw new TypeError("The state of a match lacks the match or its market types");
  return { match, bets: keyedBy<LiveBet, string>(bets, (bet) => bet.idBet) };
}

/** How the body of each type of message is read. */
const readers = {
  state: (body: Json) => LiveFullState.fromJson(body),
  betchange: (body: Json) => ({
    ...textFields(body, "idMatch"),
    ...boolFields(body, "active"),
    ...intFields(body, "activeBets"),
    bets: LiveMatchBet.mapFromJson(body, "bets"),
  }),
  updateCategory: LiveCategory.fromJson,
  updateTournament: LiveTournament.fromJson,
  removeCategory: (body: Json) => textFields(body, "idCategory"),
  removeTournament: (body: Json) => textFields(body, "idTournament"),
  removeMatches: (body: Json) => textFields(body, "idMatch"),
  score: LiveMatchScore.fromJson,
  setCards: (body: Json) => ({
    ...textFields(body, "idMatch"),
    cards: parseJsonToRecords(body, "cards", LiveMatchCard.fromJson),
  }),
  updateBet: (body: Json) => LiveBet.fromJson(parseJsonToMap(body, "data")),
  currentMatches: (body: Json) => ({
    currentMatches: parseJsonToRecords<LiveMatchCurrentStatus>(body, "list", LiveMatchCurrentStatus.fromJson),
  }),
  addMatches: (body: Json) => ({
    matches: underOwnKeys(body, "matches", LiveMatch.fromJson),
    categories: underOwnKeys(body, "categories", LiveCategory.fromJson),
    tournaments: underOwnKeys(body, "tournaments", LiveTournament.fromJson),
  }),
  matchState: readMatchState,
  matchBettingStatus: (body: Json) => ({ ...textFields(body, "idMatch"), ...boolFields(body, "bettingStatus") }),
  ticketUpdate: (body: Json) => body,
  newConfig: () => undefined,
  maintenance: (body: Json) => ({
    ...boolFields(body, "active"),
    timeFrom: parseJsonToDateTime(body, "timeFromUtc"),
    timeTo: parseJsonToDateTime(body, "timeToUtc"),
  }),
};

export type LiveRecords = { [Type in keyof typeof readers]: ReturnType<(typeof readers)[Type]> };
export type LiveMessage = { [Type in keyof LiveRecords]: { type: Type; record: LiveRecords[Type] } }[keyof LiveRecords];
export type LiveMatchBettingStatus = LiveRecords["matchBettingStatus"];

/** Throws for a type or a body that it cannot read. */
export function readLiveMessage(type: string, body: unknown) {
  if (!Object.hasOwn(readers, type)) throw new TypeError(`Unknown type "${type}"`);
  const json = type === "currentMatches" ? { list: body } : body;
  if (!isJson(json)) throw new TypeError(`The body of "${type}" is not an object`);
  return { type, record: readers[type as keyof LiveRecords](json) } as LiveMessage;
}
