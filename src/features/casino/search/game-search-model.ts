import { signal } from "@preact/signals";
import { instanceOf, latestWins } from "#/core";
import { log } from "#/platform";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import type { GameItem } from "../catalogue/game-item";
import { SearchHistoryStore } from "./search-history-store";

const catalogue = () => GameCmsRestApiDataProvider.instance;

/** Finds single games, and holds what the search offers before anything is typed. */
export class GameSearchModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly popularSearches = signal<readonly GameItem[]>([]);
  /** The games of the device's search history. */
  readonly playerSearches = signal<readonly GameItem[]>([]);
  readonly searchCategoryGames = signal<readonly GameItem[]>([]);

  readonly #newestPlayerSearches = latestWins();

  async searchGameBySlug(slug: string) {
    if (!slug) return undefined;
    const { games } = await catalogue().search({ slug, strictSearch: true });
    return games.find((game) => game.slug === slug);
  }

  async searchGameByExternalGameId(externalGame: string) {
    if (!externalGame) return undefined;
    const { games } = await catalogue().search({ externalGame, strictSearch: true });
    return games.at(0);
  }

  /** Like the two below, it leaves what it had after a failure; every visit of the search asks again. */
  async fetchPopularSearches() {
    const games = await catalogue().getPopularSearchGames().catch(log.warn);
    if (games) this.popularSearches.value = games;
  }

  async fetchPlayerSearches() {
    const store = SearchHistoryStore.instance;
    await store.initialise();
    const ids = store.gameSearchHistory.peek().map(({ externalGameId }) => externalGameId);
    const answer = catalogue().search({ externalGame: ids.join(), pageSize: ids.length, strictSearch: true });
    await this.#newestPlayerSearches(answer.catch(log.warn), (found) => {
      if (found) this.playerSearches.value = found.games.filter(({ externalGameId }) => ids.includes(externalGameId));
    });
  }

  async fetchSearchCategoryGames() {
    const category = await catalogue().getSearchCategory().catch(log.warn);
    if (!category || category.id < 0) return;
    const query = { category: String(category.id), pageSize: 100, pageOffset: 0 };
    const page = await catalogue().getCategoryById(query).catch(log.warn);
    if (page) this.searchCategoryGames.value = page.games;
  }
}
