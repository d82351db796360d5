import {
  boolFields,
  intFields,
  type Json,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToMap,
  parseJsonToRecords,
  textFields,
} from "#/core";
import { keyedBy } from "../../lists";

const readOutcome = (json: Json) => ({
  ...intFields(json, "id", "marketOutcomeId", "position"),
  ...textFields(json, "name", "shortcut"),
  ...boolFields(json, "active"),
  /** Not a number when the pushed text is none. */
  odd: parseJsonToDouble(json, "odd", Number.NaN),
});
export type WsOutcome = Readonly<ReturnType<typeof readOutcome>>;

const readMarket = (json: Json) => ({
  ...intFields(json, "id", "marketId", "position"),
  ...boolFields(json, "active"),
  outcomes: parseJsonToRecords<WsOutcome>(json, "outcomes", readOutcome),
});
export type WsMarket = Readonly<ReturnType<typeof readMarket>> & {
  /** Only from an event that was fetched: the socket is told no language. */
  readonly name?: string;
};

const readEvent = (json: Json) => ({
  ...intFields(json, "id", "displayId", "sportId", "categoryId", "tournamentId"),
  ...textFields(json, "rootEventId", "name", "categoryName", "tournamentName"),
  ...boolFields(json, "active"),
  startsAt: parseJsonToDateTime(json, "startsAt"),
  markets: keyedBy(parseJsonToRecords<WsMarket>(json, "markets", readMarket), (market) => market.id),
  teams: parseJsonToRecords(json, "teams", (team) => ({
    ...intFields(team, "id", "type"),
    ...textFields(team, "name", "shortName"),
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
