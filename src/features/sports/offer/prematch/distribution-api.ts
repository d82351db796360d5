/*
 * Asks the distribution service for the prematch offer and turns its JSON into records. Each
 * method builds its query from the session's time zone and, mostly, its language, and the request
 * handler sends it and throws when an answer holds no data. Reading happens inside the guarded
 * call, so an unreadable answer takes the same path as a failed request. Failures are then either
 * silenced, passed on to the caller, or sorted into "has none" and "not known".
 */
import {
  AskedAhead,
  BaseRestApiDataProvider,
  delay,
  encodedPath,
  isJson,
  isRefusal,
  type Json,
  parseJsonToList,
  instanceOf,
  parseJsonToMap,
  parseJsonToRecords,
} from "#/core";
import { isForeground } from "#/platform";
import { firstById } from "../lists";
import { AuthenticationDataProvider } from "../login/authentication-data-provider";
import { channel, DistributionApiRequestHandler, toServiceTime, treeIn } from "./distribution-connections";
import { Event } from "./records/event";
import { Meta, Sport } from "./records/meta";
import { TopOfferResponse } from "./records/top-offers";

export const GameType = { prematch: "1", live: "2" } as const;

export interface EventQueryParams {
  from: Date;
  to: Date;
  sportIds?: string[];
  marketGroupIds?: string[];
  marketIds?: string[];
  isSpecial?: number;
  offerTemplate?: string;
}

const eventsInASlice = 250;
const dataFormat = JSON.stringify({ default: "array" });
/**
 * Ids "3" and "7" become "3,7"; a missing or empty list becomes undefined, not an empty text.
 */
const listFilter = (ids: string[] = []) => (ids.length ? ids.join() : undefined);
/**
 * A function, so that each request reads the language and time zone of that moment.
 */
const session = () => AuthenticationDataProvider.instance;

function languageOfAllNames() {
  const language = session().currentISO6391Locale;
  return JSON.stringify({ default: language, tournament: language, category: language, sport: language });
}

/** Thousands of events at once would keep a slow phone from drawing, and from answering a tap. */
async function readInSlices(list: Json[], read: (json: Json) => Event) {
  const events: Event[] = [];
  for (const json of list) {
    // `push` returns the new length, so 600 events pause twice, after 250 and after 500. In the
    // background there is nothing to draw, and browsers may slow timers there, so it reads on
    // without pauses.
    if (events.push(read(json)) % eventsInASlice === 0 && isForeground()) await delay(0);
  }
  return events;
}

/** What is not known is undefined; only `getEvents` throws. */
export class DistributionApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #handler = new DistributionApiRequestHandler();

  getMeta({ excludeMarkets = false, language = session().currentISO6391Locale } = {}) {
    // The tree asked for ahead includes the markets, so it cannot serve a call that leaves them
    // out. It is kept by language; where none is found, the service is asked.
    const call = () =>
      (excludeMarkets ? undefined : AskedAhead.instance.take(treeIn(language))) ??
      this.#handler.getMeta(language, excludeMarkets);
    return this.#quietly(async () => Meta.fromJson(await call()));
  }

  getSports() {
    const query = { timezone: session().timezone, language: session().currentISO6391Locale, channel };
    return this.#quietly(async () =>
      parseJsonToRecords(await this.#handler.getData("api/v1/sports", query), "sports", Sport.fromJson),
    );
  }

  /** The events that have not started, by id, with the markets of each type merged. */
  getEvents({ from, to, sportIds, marketGroupIds, marketIds, isSpecial = -1, offerTemplate }: EventQueryParams) {
    return this.handleCall(async () => {
      // As this query has a `filter[from]`, the handler also sets the offer's clock by the
      // answer's date.
      const data = await this.#handler.getData("api/v1/events", {
        "filter[from]": toServiceTime(from),
        channel,
        "filter[to]": toServiceTime(to),
        language: JSON.stringify({ default: "ro" }),
        timezone: session().timezone,
        dataFormat,
        "filter[sportId]": listFilter(sportIds),
        "filter[gameType]": GameType.prematch,
        "filter[marketGroupId]": listFilter(marketGroupIds),
        "filter[marketId]": listFilter(marketIds),
        "filter[isSpecial]": isSpecial >= 0 ? isSpecial : undefined,
        offerTemplate: offerTemplate || undefined,
        shortProps: 1,
      });
      const mapping = parseJsonToMap(data, "_mapping");
      const events = await readInSlices(parseJsonToList(data, "events").filter(isJson), (json) =>
        Event.fromJson(json, mapping, true),
      );
      // Filtered after the last slice, not while reading, as the pauses take time in which an
      // event may start.
      return firstById(events.filter((event) => !event.hasStarted));
    });
  }

  /**
   * The event as it stands now: the empty event when the service has none, undefined when that is not known. To show
   * one, see `SportsCubit.fetchEvent` and `follow`.
   */
  async getEventById(eventId: number, mergeMarkets = false) {
    const query = { language: languageOfAllNames(), timezone: session().timezone, dataFormat, channel };
    // The `{}` stands in for null or an empty list, for which `getData` would otherwise throw.
    const call = () => this.#handler.getData(encodedPath`api/v1/events/${eventId}`, query, {});
    try {
      // Without this `await` a rejection would leave the method past the `catch` below.
      return await this.handleCall(async () => {
        const event = Event.fromJson(await call());
        if (mergeMarkets) event.mergeMarkets();
        return event;
      });
    } catch (failure) {
      // A refusal counts as an answer: the service has no such event. After any other failure the
      // event may well exist.
      return isRefusal(failure) ? Event.initial : undefined;
    }
  }

  getTopOffers(from: Date, to: Date) {
    const call = () =>
      this.#handler.getData("api/v1/topOffer", {
        "filter[from]": toServiceTime(from),
        "filter[to]": toServiceTime(to),
        "filter[gameType]": GameType.prematch,
        timezone: session().timezone,
        language: languageOfAllNames(),
        deliveryPlatformId: 3,
        sort: "id",
        channel,
      });
    return this.#quietly(async () => TopOfferResponse.fromJson(await call()));
  }

  #quietly<T>(call: () => Promise<T>) {
    return this.handleCall(call, { ignoreErrors: true });
  }
}
