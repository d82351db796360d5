import { settings } from "#/config";
import {
  BaseApiSocketHandler,
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  encodedPath,
  instanceOf,
  isJson,
  parseJsonToMap,
  parseJsonToRecords,
  type RequestOptions,
  toLocalIsoString,
} from "#/core";
import { WorkerSockets } from "../feeds/worker-sockets";
import { firstById } from "../lists";
import { AuthenticationDataProvider } from "../login/authentication-data-provider";
import { offerDays } from "./calendar";
import { Event } from "./records/event";
import { Meta, Sport } from "./records/meta";
import { TopOfferResponse } from "./records/top-offers";
import { WsEvent } from "./records/ws-event";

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

export const daysFromNow = (days: number) => new Date(Date.now() + days * 86_400_000);

const channel = "mobile";
const dataFormat = JSON.stringify({ default: "array" });
const wholeSeconds = (date: Date) => toLocalIsoString(date).split(".")[0];
const listFilter = (ids: string[] = []) => (ids.length ? ids.join() : undefined);
const session = () => AuthenticationDataProvider.instance;

function languageOfAllNames() {
  const language = session().currentISO6391Locale;
  return JSON.stringify({ default: language, tournament: language, category: language, sport: language });
}

class DistributionApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.distributionApiHost;
  }

  async getData(path: string, query: RequestOptions["queryParams"]) {
    const queryParams = { companyUuid: settings.companyUuid, ...query };
    const { data } = await this.sendRequest("get", path, { queryParams });
    if (!isJson(data)) throw new TypeError("The answer holds no data");
    return data;
  }
}

/** A failure gives the empty record, `initial` itself; only `getEvents` throws. */
export class DistributionApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #handler = new DistributionApiRequestHandler();

  getMeta({ excludeMarkets = false, language = "" } = {}) {
    const call = () =>
      this.#handler.getData("api/v1/meta", {
        "filter[from]": toLocalIsoString(new Date()),
        "filter[to]": toLocalIsoString(daysFromNow(offerDays)),
        timezone: session().timezone,
        language: language || session().currentISO6391Locale,
        dataFormat: JSON.stringify({ default: "array", events: "array" }),
        exclude: excludeMarkets ? "markets,marketGroups,tournamentGroups,marketOfferTemplates" : undefined,
        channel,
      });
    return this.#orElse<Meta>(Meta.initial, async () => Meta.fromJson(await call()));
  }

  getSports() {
    const query = { timezone: session().timezone, language: session().currentISO6391Locale, channel };
    return this.#orElse([], async () =>
      parseJsonToRecords(await this.#handler.getData("api/v1/sports", query), "sports", Sport.fromJson),
    );
  }

  /** The events that have not started, by id, with the markets of each type merged. */
  getEvents({ from, to, sportIds, marketGroupIds, marketIds, isSpecial = -1, offerTemplate }: EventQueryParams) {
    return this.handleCall(async () => {
      const data = await this.#handler.getData("api/v1/events", {
        "filter[from]": wholeSeconds(from),
        channel,
        "filter[to]": wholeSeconds(to),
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
      const events = parseJsonToRecords(data, "events", (json) => Event.fromJson(json, mapping, true));
      return firstById(events.filter((event) => !event.hasStarted));
    });
  }

  /** The event as it stands now. To show one, see `SportsCubit.fetchEvent` and `follow`. */
  getEventById(eventId: number, mergeMarkets = false) {
    const query = { language: languageOfAllNames(), timezone: session().timezone, dataFormat, channel };
    return this.#orElse(Event.initial, async () =>
      Event.fromJson(await this.#handler.getData(encodedPath`api/v1/events/${eventId}`, query), {}, mergeMarkets),
    );
  }

  getTopOffers(from: Date, to: Date) {
    const call = () =>
      this.#handler.getData("api/v1/topOffer", {
        "filter[from]": wholeSeconds(from),
        "filter[to]": wholeSeconds(to),
        "filter[gameType]": GameType.prematch,
        timezone: session().timezone,
        language: languageOfAllNames(),
        deliveryPlatformId: 3,
        sort: "id",
        channel,
      });
    return this.#orElse<TopOfferResponse>(TopOfferResponse.initial, async () =>
      TopOfferResponse.fromJson(await call()),
    );
  }

  #orElse<T>(defaultValue: T, call: () => Promise<T>) {
    return this.handleCall(call, { ignoreErrors: true, defaultValue });
  }
}

export class DistributionApiSocketHandler extends BaseApiSocketHandler {
  static get instance() {
    return instanceOf(this);
  }

  get host() {
    return settings.distributionSocketApi;
  }

  protected get protocol() {
    return settings.distributionSocketProtocol;
  }

  protected override get queryParams() {
    return { company: settings.companyUuid };
  }

  protected override loadClient() {
    return WorkerSockets.instance.loadClient({ protocol: this.protocol });
  }

  addEventStream() {
    return this.listenToEvent("addEvent", WsEvent.fromSocketJson);
  }
}
