import { type Json, parseJsonToDateTime, parseJsonToDouble, parseJsonToMap, parseJsonToRecords } from "#/core";
import { flags, integers, texts } from "../../fields";
import { keyedBy } from "../../lists";

const readOutcome = (json: Json) => ({
  ...integers(json, "id", "marketOutcomeId", "position"),
  ...texts(json, "name", "shortcut"),
  ...flags(json, "active"),
  /** Not a number when the pushed text is none. */
  odd: parseJsonToDouble(json, "odd", Number.NaN),
});
export type WsOutcome = Readonly<ReturnType<typeof readOutcome>>;

const readMarket = (json: Json) => ({
  ...integers(json, "id", "marketId", "position"),
  ...texts(json, "name"),
  ...flags(json, "active"),
  outcomes: parseJsonToRecords<WsOutcome>(json, "outcomes", readOutcome),
});
export type WsMarket = Readonly<ReturnType<typeof readMarket>>;

const readEvent = (json: Json) => ({
  ...integers(json, "id", "displayId", "sportId", "categoryId", "tournamentId"),
  ...texts(json, "rootEventId", "name", "categoryName", "tournamentName"),
  ...flags(json, "active"),
  startsAt: parseJsonToDateTime(json, "startsAt"),
  markets: keyedBy(parseJsonToRecords<WsMarket>(json, "markets", readMarket), (market) => market.id),
  teams: parseJsonToRecords(json, "teams", (team) => ({
    ...integers(team, "id", "type"),
    ...texts(team, "name", "shortName"),
  })),
});

/** An event as the distribution socket pushes it, with the markets that have changed. */
export type WsEvent = Readonly<ReturnType<typeof readEvent>>;
export const WsEvent = {
  fromSocketJson(payload: Json): WsEvent {
    const event = readEvent(parseJsonToMap(payload, "data"));
    if (event.id === -1) throw new TypeError("The pushed event has no id");
    return event;
  },
};
