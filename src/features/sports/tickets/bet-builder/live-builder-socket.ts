import { filter } from "rxjs";
import { settings } from "#/config";
import { BaseApiSocketHandler, instanceOf } from "#/core";
import { decimals, flags, integers, many, type Read, recordOf, texts } from "../wire/record-of";

/** A live market by its `idMb`, with the `idMbo` of each outcome that the builder takes. */
const MarketSelection = recordOf({ ...texts("id"), outcomes: many(recordOf(texts("id"))) });
export type MarketSelection = Read<typeof MarketSelection>;

/** What one live match offers to the builder. */
const EventSelection = recordOf({
  ...integers("id"),
  ...texts("fqn"),
  markets: (json, key): ReadonlyMap<string, MarketSelection> =>
    new Map(many(MarketSelection)(json, key).map((market) => [market.id, market])),
});
export type EventSelection = Read<typeof EventSelection>;

const SelectionsResponse = recordOf({ eventSelections: many(EventSelection) });

const calculation = recordOf({
  ...texts("id", "betId", "betOutcomeId", "matchBetId", "matchBetOutcomeId", "errorCode", "errorMessage"),
  ...integers("eventId"),
  ...flags("available"),
  ...decimals("odd"),
  selections: many(MarketSelection),
});

/** The price of a live custom bet; `selections` are the outcomes that can still join it. */
export type EventCalculationResponse = Read<typeof calculation>;
export const EventCalculationResponse = { ...calculation, initial: calculation.fromJson({ eventId: 0 }) };

const SubscribeErrorResponse = recordOf(texts("type", "message"));

interface CalculationRequest {
  /** The match id followed by "-custombet". */
  readonly id: string;
  readonly eventId: number;
  readonly outcomes: readonly string[];
}

class BetBuilderApiSocketHandler extends BaseApiSocketHandler {
  static get instance() {
    return instanceOf(this);
  }

  get host() {
    return settings.liveApiSocketHost;
  }

  protected get protocol() {
    return settings.betBuilderSocketProtocol;
  }

  protected override get enginePath() {
    return "/custombet/live/api/v1/calculation/client/distribution/sio2/";
  }

  /** The client adds "EIO=3" and "transport=websocket" itself. */
  protected override get query() {
    return { companyUuid: settings.companyUuid, feedId: "45", language: "ro", contentEncoding: "plaintext" };
  }
}

/** The live bet builder's feed. What is subscribed is asked for again on every new connection. */
export class BetBuilderApiSocketDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #socket = BetBuilderApiSocketHandler.instance;
  readonly #subscriptions = new Map<string, unknown>();
  /** The prices may be wrong by now. The next connection brings them anew. */
  readonly outdated$ = this.#socket.outdated$;

  constructor() {
    this.#socket.connected$.pipe(filter(Boolean)).subscribe(() => {
      for (const [eventName, data] of this.#subscriptions) this.#socket.sendMessage(eventName, data);
    });
  }

  subscribeToSelections() {
    this.#subscribe("subscribe_selections", "");
  }

  subscribeToCalculation(payload: CalculationRequest) {
    this.#subscribe("subscribe_calculation", payload);
  }

  /** Takes the bare match id. */
  unsubscribeFromCalculation(id: string) {
    this.#subscriptions.delete("subscribe_calculation");
    this.#socket.sendMessage("unsubscribe_calculation", { id }, { volatile: true });
  }

  listenForCurrentSelections() {
    return this.#socket.listenToEvent("current_selections", SelectionsResponse.fromJson);
  }

  listenForEventSelections() {
    return this.#socket.listenToEvent("event_selections", (json) =>
      SelectionsResponse.fromJson({ eventSelections: [json] }),
    );
  }

  listenForEventCalculation() {
    return this.#socket.listenToEvent("event_calculation", EventCalculationResponse.fromJson);
  }

  listenForSubscribeError() {
    return this.#socket.listenToEvent("subscribe_error", SubscribeErrorResponse.fromJson);
  }

  #subscribe(eventName: string, data: unknown) {
    this.#subscriptions.set(eventName, data);
    this.#socket.sendMessage(eventName, data, { volatile: true });
  }
}
