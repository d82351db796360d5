import { BaseRestApiDataProvider, encodedPath, instanceOf, parseJsonToIntList } from "#/core";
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

  /** Empty on any failure. */
  async fetchAllSelections(eventId: number | string) {
    const path = encodedPath`/custombet/selections/event/${eventId}`;
    const ask = async () =>
      FetchAllSelectionsResponse.fromJson(
        await this.#handler.sendRequest("get", path, { queryParams: languageQuery() }),
      );
    return (await this.handleCall(ask, { ignoreErrors: true })) ?? FetchAllSelectionsResponse.fromJson({});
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
