import { signal } from "@preact/signals";
import { instanceOf, latestWins } from "#/core";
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

  async fetchPopularSearches() {
    this.popularSearches.value = await catalogue().getPopularSearchGames();
  }

  async fetchPlayerSearches() {
    const store = SearchHistoryStore.instance;
    await store.initialise();
    const ids = store.gameSearchHistory.peek().map(({ externalGameId }) => externalGameId);
    const answer = catalogue().search({ externalGame: ids.join(), pageSize: ids.length, strictSearch: true });
    await this.#newestPlayerSearches(answer, ({ games }) => {
      this.playerSearches.value = games.filter(({ externalGameId }) => ids.includes(externalGameId));
    });
  }

  async fetchSearchCategoryGames() {
    const category = await catalogue().getSearchCategory();
    if (!category || category.id < 0) return;
    const page = await catalogue().getCategoryById({ category: String(category.id), pageSize: 100, pageOffset: 0 });
    this.searchCategoryGames.value = page.games;
  }
}
