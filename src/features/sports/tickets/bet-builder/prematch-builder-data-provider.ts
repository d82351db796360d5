import { BaseRestApiDataProvider, encodedPath, instanceOf, isRefusal, parseJsonToIntList } from "#/core";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { decimals, integers, many, type Read, recordOf, under } from "../wire/record-of";
import { BetBuilderPrematchApiDataHandler } from "../wire/request-handlers";

const markets = many(recordOf({ ...integers("eventMarketId"), eventMarketOutcomeIds: parseJsonToIntList }));

const outcomesByMarket = (json: unknown, key: string): ReadonlyMap<number, readonly number[]> =>
  new Map(markets(json, key).map((market) => [market.eventMarketId, market.eventMarketOutcomeIds]));

/** The outcomes of an event that may go into a custom bet, by event market. Empty: the event has no builder. */
const FetchAllSelectionsResponse = recordOf({ selections: outcomesByMarket });
export type FetchAllSelectionsResponse = Read<typeof FetchAllSelectionsResponse>;

/** The price of the chosen outcomes, and the outcomes that can still join them. */
const CalculateOddsForSelectionsResponse = recordOf({
  ...decimals("odds", "probability"),
  selections: under("selections.selections", outcomesByMarket),
});
export type CalculateOddsForSelectionsResponse = Read<typeof CalculateOddsForSelectionsResponse>;

const languageQuery = () => ({ language: AuthenticationDataProvider.instance.currentISO6391Locale });

export class BetBuilderPrematchApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #handler = new BetBuilderPrematchApiDataHandler();

  /** Empty when the service refuses, as it may for an event without a builder; undefined when they are not known. */
  async fetchAllSelections(eventId: number | string) {
    const path = encodedPath`/custombet/selections/event/${eventId}`;
    const call = () => this.#handler.sendRequest("get", path, { queryParams: languageQuery() });
    try {
      return await this.handleCall(async () => FetchAllSelectionsResponse.fromJson(await call()));
    } catch (failure) {
      return isRefusal(failure) ? FetchAllSelectionsResponse.fromJson({}) : undefined;
    }
  }

  /** Throws. */
  calculateOddsForSelections(eventId: number | string, eventMarketOutcomeIds: readonly number[]) {
    return this.handleCall(async () => {
      const path = encodedPath`/custombet/calculate/event/${eventId}`;
      const options = { body: { eventMarketOutcomeIds }, queryParams: languageQuery() };
      return CalculateOddsForSelectionsResponse.fromJson(await this.#handler.sendRequest("post", path, options));
    });
  }
}
