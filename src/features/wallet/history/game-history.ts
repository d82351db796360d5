/*
 * Describes what is asked for a history of games or bets, and how the server's rows are read. A
 * request names its product by an app key, which toQueryParamJson turns into the server's spelling
 * through GameHistoryProductType; the fromJson functions turn raw rows into typed items. Each
 * const shares its name with a type, so one name serves for both the shape and its values or
 * conversions. Dates stay strings throughout.
 */
import { type Json, parseJsonToDouble, parseJsonToString } from "#/core";

/** Whether a product's history is one of game rounds or of bet slips. */
export type HistoryType = "gameHistory" | "betHistory";

/**
 * The satisfies check covers every entry yet keeps the literal keys. An annotation as
 * Record<string, ...> would widen the key type below to plain string.
 */
export const GameHistoryProductType = {
  casino: { wireValue: "Casino", historyType: "gameHistory" },
  sportsbook: { wireValue: "Sportsbook", historyType: "betHistory" },
  lottery: { wireValue: "Lottery", historyType: "gameHistory" },
  virtuals: { wireValue: "Virtuals", historyType: "betHistory" },
  casinoLive: { wireValue: "Casino_Live", historyType: "gameHistory" },
} satisfies Record<string, { wireValue: string; historyType: HistoryType }>;

export type GameHistoryProductType = keyof typeof GameHistoryProductType;

export interface HistoryRequestData {
  readonly pageSize: number;
  /** From 1. */
  readonly pageNumber: number;
  /** Local time without a zone. */
  readonly fromDate: string;
  /**
   * In the same form as fromDate, for example "2100-01-01 00:00:00.000".
   */
  readonly toDate: string;
  readonly productType: GameHistoryProductType;
}

export const HistoryRequestData = {
  toQueryParamJson: (request: HistoryRequestData) => ({
    PageSize: request.pageSize,
    PageNumber: request.pageNumber,
    FromDate: request.fromDate,
    ToDate: request.toDate,
    ProductType: GameHistoryProductType[request.productType].wireValue,
  }),
};

/** One round of a game. */
export interface GameHistoryItem {
  /**
   * Tells rows apart when pages overlap: a row whose id is already listed is dropped, while an
   * empty id never counts as listed.
   */
  readonly id: string;
  readonly name: string;
  readonly stop: string;
  readonly stake: number;
  readonly won: number;
}

export const GameHistoryItem = {
  fromJson: (json: Json): GameHistoryItem => ({
    id: parseJsonToString(json, "id"),
    name: parseJsonToString(json, "name"),
    stop: parseJsonToString(json, "stop"),
    stake: parseJsonToDouble(json, "stake"),
    won: parseJsonToDouble(json, "won"),
  }),
};

/** One bet slip. */
export interface BetHistoryItem {
  /**
   * Read from betSlipId, not from id as for a game round.
   */
  readonly id: string;
  readonly betSlipDescription: string;
  readonly generalStake: number;
  readonly placedTime: string;
  /**
   * The server's own word. TransactionHistoryModel leaves "Rejected" and "Declined" slips out of
   * its list by it.
   */
  readonly status: string;
  /**
   * 0 if the server sends none.
   */
  readonly winAmount: number;
  /** The ticket's id on the sportsbook platform. */
  readonly externalTicketId: string;
}

export const BetHistoryItem = {
  fromJson: (json: Json): BetHistoryItem => ({
    id: parseJsonToString(json, "betSlipId"),
    betSlipDescription: parseJsonToString(json, "betSlipDescription"),
    generalStake: parseJsonToDouble(json, "generalStake"),
    placedTime: parseJsonToString(json, "placedTime"),
    status: parseJsonToString(json, "status"),
    winAmount: parseJsonToDouble(json, "winAmount"),
    externalTicketId: parseJsonToString(json, "externalTicketId"),
  }),
};
