import { computed, signal } from "@preact/signals";
import { log } from "#/platform";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import type { GameItem } from "../catalogue/game-item";
import { SearchResponse } from "../catalogue/search-request-data";
import { SelectedOptionsData } from "../filters/search-option-state";

/** Fetches one page of a list. */
export type GameSource = (pageOffset: number, pageSize: number) => Promise<SearchResponse>;

const catalogue = () => GameCmsRestApiDataProvider.instance;

export const GameSource = {
  none: (() => Promise.resolve(SearchResponse.empty)) as GameSource,

  /** The first page begins with the games whose names begin with the text. */
  search:
    (text: string, options: SelectedOptionsData): GameSource =>
    async (pageOffset, pageSize) => {
      const query = { text, ...SelectedOptionsData.toQuery(options), pageOffset, pageSize, strictSearch: false };
      const { games, hits } = await catalogue().search(query);
      const rank = ({ displayName }: GameItem) => (displayName.toLowerCase().startsWith(text.toLowerCase()) ? 0 : 1);
      return { games: pageOffset === 0 ? games.toSorted((a, b) => rank(a) - rank(b)) : games, hits };
    },

  category:
    (category: string): GameSource =>
    (pageOffset, pageSize) =>
      catalogue().getCategoryById({ category, pageOffset, pageSize }),

  /** The games of a category, group or provider that pass the options. A provider replaces the chosen ones. */
  filtered:
    (
      scope: { category: string } | { group: string } | { provider: string },
      options: SelectedOptionsData,
    ): GameSource =>
    (pageOffset, pageSize) =>
      catalogue().search({
        ...SelectedOptionsData.toQuery(options),
        ...scope,
        pageOffset,
        pageSize,
        strictSearch: true,
      }),

  /** These games, in this order, on one page. */
  byExternalIds:
    (ids: readonly string[]): GameSource =>
    async () => {
      if (ids.length === 0) return SearchResponse.empty;
      const query = { externalGame: ids.join(), pageOffset: 0, pageSize: ids.length, strictSearch: true };
      const { games } = await catalogue().search(query);
      const place = (game: GameItem) => ids.indexOf(game.externalGameId);
      return { games: games.toSorted((a, b) => place(a) - place(b)), hits: games.length };
    },
};

const nothing = { games: [] as readonly GameItem[], totalHits: 0, fetched: 0, hasMore: false, isFailed: false };

/** The games that one screen shows, page by page. Only the source that was opened last may fill it. */
export class GameListing {
  readonly #state = signal(nothing);
  #current: { source: GameSource; isReload: boolean; isFetching: boolean } | undefined;

  readonly searchResults = computed(() => this.#state.value.games);
  readonly totalHits = computed(() => this.#state.value.totalHits);
  /** Also those that were removed since: the offset of the next page. */
  readonly fetched = computed(() => this.#state.value.fetched);
  readonly hasMore = computed(() => this.#state.value.hasMore);
  /** The page that was asked for last did not come. */
  readonly isFailed = computed(() => this.#state.value.isFailed);

  /** Replaces the games once the first page is there. Those of a reload outlast its failure. False when overtaken. */
  open(source: GameSource, pageSize: number, isReload = false) {
    this.#current = { source, isReload, isFetching: false };
    return this.#fetch(0, pageSize);
  }

  async loadMore(pageSize: number) {
    if (this.hasMore.peek()) await this.#fetch(this.fetched.peek(), pageSize);
  }

  clearSearchResults() {
    this.#current = undefined;
    this.#state.value = nothing;
  }

  remove(externalGameIds: readonly string[]) {
    const state = this.#state.peek();
    const games = state.games.filter(({ externalGameId }) => !externalGameIds.includes(externalGameId));
    if (games.length < state.games.length) this.#state.value = { ...state, games };
  }

  async #fetch(offset: number, pageSize: number) {
    const current = this.#current;
    if (!current || current.isFetching) return false;
    current.isFetching = true;
    const page = await current.source(offset, pageSize).catch(log.warn);
    current.isFetching = false;
    if (current !== this.#current) return false;
    if (!page) {
      this.#state.value = { ...(offset === 0 && !current.isReload ? nothing : this.#state.peek()), isFailed: true };
      return true;
    }

    const { games, hits } = page;
    const fetched = offset + games.length;
    this.#state.value = {
      games: offset === 0 ? games : [...this.searchResults.peek(), ...games],
      totalHits: hits,
      fetched,
      hasMore: games.length > 0 && fetched < hits,
      isFailed: false,
    };
    return true;
  }
}
