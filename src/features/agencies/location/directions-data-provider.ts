import { settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  formatPlainDouble,
  instanceOf,
  type Json,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
  type RequestOptions,
} from "#/core";
import type { Coordinates } from "#/platform";

export interface AutocompletePrediction {
  readonly placeId: string;
  readonly description: string;
}

const readPrediction = (json: Json): AutocompletePrediction => ({
  placeId: parseJsonToString(json, "place_id"),
  description: parseJsonToString(json, "description"),
});

/** The gateway adds the query parameter "key". */
class DirectionsRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.mapsHost;
  }
}

const pair = ({ latitude, longitude }: Coordinates) => `${formatPlainDouble(latitude)},${formatPlainDouble(longitude)}`;

/** The map's web services. They fail silently. */
export class DirectionsDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new DirectionsRestApiRequestHandler();

  /** Undefined when the service gave no list. */
  async getAutocompleteForKeyword(input: string) {
    const json = await this.#read("place/autocomplete", { input, region: "ro", components: "country:ro" });
    return "predictions" in json ? parseJsonToRecords(json, "predictions", readPrediction) : undefined;
  }

  async getPlaceDetails(placeId: string): Promise<Coordinates | undefined> {
    const json = await this.#read("place/details", { place_id: placeId, region: "ro" });
    const { location } = parseJsonToMap(json.result, "geometry");
    const [latitude, longitude] = [parseJsonToDouble(location, "lat", 0), parseJsonToDouble(location, "lng", 0)];
    return latitude && longitude ? { latitude, longitude } : undefined;
  }

  /** By road, in metres; 0 when there is no route. */
  async getRouteDistanceBetween(origin: Coordinates, destination: Coordinates) {
    const query = { origin: pair(origin), destination: pair(destination), mode: "driving", avoid: "ferries" };
    const [legs] = parseJsonToRecords(await this.#read("directions", query), "routes", (route) =>
      parseJsonToRecords(route, "legs", (leg) => parseJsonToInt(leg.distance, "value", 0)),
    );
    return legs?.[0] ?? 0;
  }

  async #read(service: string, queryParams: RequestOptions["queryParams"]) {
    const ask = () => this.#api.sendRequest("get", `/maps/api/${service}/json`, { queryParams });
    return (await this.handleCall(ask, { ignoreErrors: true })) ?? {};
  }
}
