import { computed, signal } from "@preact/signals";
import { Brand } from "#/config";
import { latestWins, transformToUrlParamStyle } from "#/core";
import { openRoute } from "#/navigation";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { FavouriteModel } from "../favourites/favourite-model";
import { SearchOptionState, SelectedOptionsData } from "../filters/search-option-state";
import { gamesPageSize } from "../tiles/tile-sizes";
import { GameListing, GameSource } from "./game-listing";
import type { DeeplinkCategoryOptions, GamesScreenArguments } from "./games-screen-arguments";
import { fetchRecentGames } from "./recent-games";

/** The category of a link, in the app's language. Across languages a category is recognised by its picture. */
async function findLinkedCategory({ category, language, groupType }: DeeplinkCategoryOptions) {
  const catalogue = GameCmsRestApiDataProvider.instance;
  const inLink = await catalogue.getGameCategories(groupType, language.name);
  const found = inLink.find(({ name }) => transformToUrlParamStyle(name) === category);
  if (!found || language === AppLanguageModel.instance.appLocale.peek()) return found;
  return (await catalogue.getGameCategories(groupType)).find(({ imageUrl }) => imageUrl === found.imageUrl);
}

/** One list of games: a category, a group, a provider's, the favourites or the recently played. */
export class GamesScreenModel {
  readonly #args: GamesScreenArguments;
  readonly #newest = latestWins();
  readonly #linkedCategoryId = signal<string>();
  #isFiltered = false;
  #loadedWith: SelectedOptionsData | undefined;

  readonly listing = new GameListing();
  readonly isLoading = signal(true);
  /** Filters have chosen the games that are there, whatever has been chosen since. */
  readonly isNarrowed = signal(false);
  readonly gamesTitle = signal("");

  /** A favourite that loses its star leaves at once. */
  readonly games = computed(() =>
    this.listing.searchResults.value.filter(
      ({ externalGameId }) => !this.isFavorites || FavouriteModel.instance.isGameFavorite(externalGameId),
    ),
  );
  readonly total = computed(() =>
    this.isFavorites ? FavouriteModel.instance.favouriteGameIds.value.size : this.listing.totalHits.value,
  );

  constructor(args: GamesScreenArguments) {
    this.#args = args;
    this.gamesTitle.value = args.title ?? "";
  }

  get #categoryId() {
    return this.#linkedCategoryId.value ?? this.#args.categoryId;
  }

  /** A group of the lobby is none, even if it has the number of their category. */
  get isFavorites() {
    const { isFavorites, isCategory, categoryId } = this.#args;
    const category = isCategory ? categoryId : this.#linkedCategoryId.value;
    return isFavorites || category === Brand.fromEnvironment().favoriteGamesCategoryId;
  }

  get #isRecent() {
    return this.#categoryId === Brand.fromEnvironment().recentGamesCategoryId;
  }

  get canFilter() {
    return !this.isFavorites && !this.#isRecent;
  }

  /** Loads the list from its start. A quiet load leaves the old games in place meanwhile. */
  async getGames({ isQuiet = false } = {}) {
    const options = SearchOptionState.instance.selectedOptions.peek();
    this.#loadedWith = options;
    if (!isQuiet) this.isLoading.value = true;
    const source = this.#sourceFor(options);
    const opened = this.listing.open(async (offset, size) => (await source)(offset, size), gamesPageSize(), isQuiet);
    await this.#newest(opened, () => {
      this.isNarrowed.value = SelectedOptionsData.narrows(options);
      this.isLoading.value = false;
    });
  }

  /** Another screen may have changed the shared filters. */
  async followFilters() {
    if (this.#loadedWith !== SearchOptionState.instance.selectedOptions.peek()) await this.getGames();
  }

  async openFilter() {
    this.#isFiltered = true;
    this.#loadedWith = undefined;
    await openRoute("gamesFilterRoute");
    await this.followFilters();
  }

  showAllGames() {
    SearchOptionState.instance.clearFilters();
    this.#isFiltered = false;
    return this.getGames();
  }

  async #sourceFor(options: SelectedOptionsData) {
    const { providers, deeplinkCategoryOptions, categoryId = "", isCategory } = this.#args;
    const personal = await this.#personalSource();
    if (personal) return personal;

    if (providers) {
      const all = await GameCmsRestApiDataProvider.instance.getProviders();
      const provider = all.find(({ name }) => name === providers);
      if (!provider) return GameSource.none;
      this.gamesTitle.value = provider.name;
      return GameSource.filtered({ provider: provider.id }, options);
    }

    if (deeplinkCategoryOptions) {
      const category = await findLinkedCategory(deeplinkCategoryOptions);
      this.gamesTitle.value = category?.name ?? "";
      if (!category) return GameSource.none;
      this.#linkedCategoryId.value = String(category.id);
      return (await this.#personalSource()) ?? this.#categorySource(String(category.id), options);
    }

    if (!categoryId) return GameSource.none;
    return isCategory ? this.#categorySource(categoryId, options) : GameSource.filtered({ group: categoryId }, options);
  }

  /** Two categories hold what the player has made of them, which the catalogue does not know. */
  async #personalSource() {
    if (this.isFavorites) return GameSource.byExternalIds([...FavouriteModel.instance.favouriteGameIds.peek()]);
    return this.#isRecent ? GameSource.byExternalIds(await fetchRecentGames()) : undefined;
  }

  /** A category's own pages know nothing of filters. */
  #categorySource(category: string, options: SelectedOptionsData) {
    const useSearch = this.#isFiltered || Object.values(options).some((values) => values.length > 0);
    return useSearch ? GameSource.filtered({ category }, options) : GameSource.category(category);
  }
}
