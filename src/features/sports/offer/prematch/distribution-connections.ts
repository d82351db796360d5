// Apart from the data provider and its records, because the page's first script uses them.
import { settings } from "#/config";
import {
  AskedAhead,
  BaseApiSocketHandler,
  BaseRestApiRequestHandler,
  instanceOf,
  isJson,
  type Json,
  parseJsonToString,
  type RequestOptions,
  toLocalIsoString,
} from "#/core";
import { WorkerSockets } from "../feeds/worker-sockets";
import { AuthenticationDataProvider } from "../login/authentication-data-provider";
import { daysFromNow, offerDays } from "./days";
import { OfferClock } from "./offer-clock";
import { WsEvent } from "./records/ws-event";

export const channel = "mobile";
export const treeIn = (language: string) => `tree ${language}`;

/** The phone's own time is that of the service if it is as far from UTC in winter and in summer. */
const keepsServiceTime = () =>
  [0, 6].map((month) => new Date(new Date().getFullYear(), month).getTimezoneOffset()).join() === "-120,-180";

/** The service reads a time as in the zone that the query names, wherever the phone is. */
export function toServiceTime(date: Date) {
  // The first use of `Intl` would hold up a start, so only phones abroad need it.
  if (keepsServiceTime()) return toLocalIsoString(date).slice(0, 19);
  const [timeZone, two] = [AuthenticationDataProvider.instance.timezone, "2-digit"] as const;
  const fields = { year: "numeric", month: two, day: two, hour: two, minute: two, second: two } as const;
  const parts = new Intl.DateTimeFormat("en", { timeZone, hourCycle: "h23", ...fields }).formatToParts(date);
  const { year, month, day, hour, minute, second } = Object.fromEntries(parts.map(({ type, value }) => [type, value]));
  return `${year}-${month}-${day}T${hour}:${minute}:${second}`;
}

export class DistributionApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.distributionApiHost;
  }

  /** The service may write an object that it does not have as null or an empty list: `ifNone` is the answer then. */
  async getData(path: string, query: RequestOptions["queryParams"], ifNone?: Json) {
    const queryParams = { companyUuid: settings.companyUuid, ...query };
    const askedAt = Date.now();
    const { data, headers } = await this.sendRequest("get", path, { queryParams, returnHeaders: true });
    // A CDN may have kept any other answer, with its old time.
    if (query?.["filter[from]"]) OfferClock.instance.hear(parseJsonToString(headers, "date"), askedAt);
    if (isJson(data)) return data;
    const isNone = data === null || (Array.isArray(data) && !data.length);
    if (ifNone && isNone) return ifNone;
    throw new TypeError("The answer holds no data");
  }

  async getMeta(language: string, excludeMarkets = false) {
    const ask = () =>
      this.getData("api/v1/meta", {
        "filter[from]": `${toServiceTime(daysFromNow(0))}.000`,
        "filter[to]": `${toServiceTime(daysFromNow(offerDays))}.000`,
        timezone: AuthenticationDataProvider.instance.timezone,
        language,
        dataFormat: JSON.stringify({ default: "array", events: "array" }),
        exclude: excludeMarkets ? "markets,marketGroups,tournamentGroups,marketOfferTemplates" : undefined,
        channel,
      });
    const { ahead } = OfferClock.instance;
    const tree = await ask();
    // Asked for by a wrong clock, it may lack what starts next.
    return ahead === OfferClock.instance.ahead ? tree : ask();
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

/** The socket and the tree, for which all the rest of the offer waits. */
export function askAheadForPrematch() {
  DistributionApiSocketHandler.instance.addEventStream();
  const language = AuthenticationDataProvider.instance.currentISO6391Locale;
  AskedAhead.instance.keep(treeIn(language), new DistributionApiRequestHandler().getMeta(language));
}
