/*
 * Reads the game catalogue over REST and hands back parsed objects. A getter picks a path, query
 * parameters and a parser, and passes them to `#list`, which expects records under "data", or
 * straight to `#read` when the answer has another shape. `#read` sends the GET and parses inside
 * `handleCall`, so a parser that throws is handled like a failed request. The base path and brand
 * code are fixed when the client is built, while host and headers are worked out whenever they are
 * read.
 */
import { Brand, byBrand, Environment, settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  encodedPath,
  instanceOf,
  type Json,
  parseJsonToDouble,
  parseJsonToRecords,
  type RequestOptions,
} from "#/core";
import { AppLanguageModel } from "#/texts";
import { Jackpot } from "../jackpots/jackpot";
import { Top10GameItem, Top10UserItem, type TopListLayout, topListType } from "../top-10/top-10-items";
import { GameCategoryItem, GameGroup, type GameGroupType } from "./game-group";
import { GameItem, GameProviderItem } from "./game-item";
import { SearchRequestData, SearchResponse } from "./search-request-data";

class GameCmsRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.gameCmsHost;
  }

  /**
   * The entries after the spread win over base headers of the same name. `peek` reads the locale
   * without subscribing the caller to it.
   */
  get headers() {
    return {
      ...this.baseHeaders,
      "Accept-Language": AppLanguageModel.instance.appLocale.peek().name,
      portal: Brand.fromEnvironment().portalId,
    };
  }
}

/** The game catalogue. Its failures are silent, and thrown. */
export class GameCmsRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new GameCmsRestApiRequestHandler();
  readonly #base = Environment.currentEnvironment === Environment.rc ? "/client/api/v1" : "/api/v1";
  /**
   * One brand goes by a code of its own here; the others send their cage code.
   */
  readonly #brand = byBrand<string>({ TNL: "TDW", other: Brand.fromEnvironment().cageCode });

  getGameCategories(groupType: GameGroupType, language?: string) {
    // Without a language the extra headers are empty, and the handler's own locale stands.
    return this.#list("/categories", GameCategoryItem.fromJson, {
      queryParams: { brand: this.#brand, category_type: groupType },
      headers: language ? { "Accept-Language": language } : {},
    });
  }

  getCategoryById({ category, pageSize, pageOffset }: { category: string; pageSize: number; pageOffset: number }) {
    const path = this.#base + encodedPath`/categories/${category}`;
    // The offset's key is spelled `pageOffSet` here, whereas a search sends `pageOffset`.
    const queryParams = { pageSize, pageOffSet: pageOffset };
    return this.#read(path, SearchResponse.fromCategoryJson, { queryParams });
  }

  getGameGroups(groupType: GameGroupType) {
    return this.#list("/groups", GameGroup.fromJson, { queryParams: { group_type: groupType, brand: this.#brand } });
  }

  search(request: SearchRequestData) {
    const queryParams = SearchRequestData.toJson(request);
    return this.#read(`${this.#base}/search`, SearchResponse.fromJson, { queryParams });
  }

  getPopularSearchGames() {
    return this.#read(`${this.#base}/search/popular`, (json) => parseJsonToRecords(json, "items", GameItem.fromJson));
  }

  /** Never fails. */
  async notifyGameStartFromSearchScreen(externalGameId: string) {
    await this.handleCall(
      () => this.#api.sendRequest("post", `${this.#base}/search/popular`, { body: { game_id: externalGameId } }),
      { ignoreErrors: true },
    );
  }

  async getSearchCategory() {
    const queryParams = { category_type: "search", brand: this.#brand };
    // Only the first category counts; an empty list gives undefined.
    return (await this.#list("/categories/", GameCategoryItem.fromJson, { queryParams })).at(0);
  }

  async getVirtualGamesCategory() {
    const queryParams = { pageSize: 10, pageOffSet: 0, category_type: "virtual", brand: this.#brand };
    return (await this.#list("/categories/", GameCategoryItem.fromJson, { queryParams })).at(0);
  }

  getProviders() {
    // The large page size stands in for paging: no second page is asked for here or for the
    // themes.
    return this.#list("/providers", GameProviderItem.fromJson, { queryParams: { pageSize: 20_000 } });
  }

  getThemes() {
    return this.#list("/themes", GameCategoryItem.fromJson, { queryParams: { pageSize: 1000 } });
  }

  getTop10GameItems(layout: TopListLayout) {
    return this.#list("/top10", Top10GameItem.fromJson, { queryParams: { type: topListType[layout] } });
  }

  async getTop10UserItems(layout: TopListLayout) {
    const wins = await this.#list("/top10", Top10UserItem.fromJson, { queryParams: { type: topListType[layout] } });
    // `sort` reorders in place, which touches only the list parsed for this call.
    return wins.sort(Top10UserItem.winValueComparator);
  }

  getAllJackpotData() {
    // Jackpots are parsed before the filter, as `isNotEmpty` judges the finished object and not
    // its JSON.
    return this.#read(`${this.#base}/jackpot/all`, (json) =>
      parseJsonToRecords(json, "list", Jackpot.fromJson).filter(Jackpot.isNotEmpty),
    );
  }

  /** In lei. Its path is the same in every environment. */
  getMegaJackpotData() {
    // The wire value counts hundredths, so 250000 becomes 2500. The path is written out because
    // `#base` can carry the "/client" prefix.
    return this.#read("/api/v1/jackpot/megajackpot", (json) => parseJsonToDouble(json, "value") / 100);
  }

  #list<Item>(path: string, fromJson: (json: Json) => Item, options?: RequestOptions) {
    return this.#read(this.#base + path, (json) => parseJsonToRecords(json, "data", fromJson), options);
  }

  #read<Answer>(path: string, fromJson: (json: Json) => Answer, options?: RequestOptions) {
    // The closure is async so that an error thrown by `fromJson` becomes a rejection within
    // `handleCall`.
    return this.handleCall(async () => fromJson(await this.#api.sendRequest("get", path, options)));
  }
}
