import { signal } from "@preact/signals";
import { instanceOf, latestWins } from "#/core";
import { log } from "#/platform";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";

export const searchOptions = ["sort", "theme", "provider"] as const;
export type SearchOption = (typeof searchOptions)[number];

export const sortOptions = ["a-z", "z-a"];

/** What is chosen of each option: at most one sort order, and the ids of themes and providers. */
export type SelectedOptionsData = Readonly<Record<SearchOption, readonly string[]>>;

export const SelectedOptionsData = {
  initial: { sort: [], theme: [], provider: [] } as SelectedOptionsData,
  /** A sort order alone narrows nothing. */
  narrows: ({ theme, provider }: SelectedOptionsData) => theme.length + provider.length > 0,
  toQuery: ({ sort, theme, provider }: SelectedOptionsData) => ({
    sortBy: sort.join(),
    theme: theme.join(),
    provider: provider.join(),
  }),
};

const namesById = (items: readonly { id: string | number; name: string }[]) =>
  new Map(items.map(({ id, name }) => [String(id), name]));

/** The filters of the search and of every list of games. They stay applied until somebody clears them. */
export class SearchOptionState {
  static get instance() {
    return instanceOf(this);
  }

  /** The names of the themes and providers, by id. */
  readonly choices = signal({ theme: namesById([]), provider: namesById([]) });
  readonly selectedOptions = signal(SelectedOptionsData.initial);
  /** What the filter screen edits. */
  readonly pendingOptions = signal(SelectedOptionsData.initial);
  /** The open sections of the filter screen. */
  readonly dropdownVisibility = signal({ sort: true, theme: false, provider: false });

  readonly #newest = latestWins();
  readonly #firstLoad = setTimeout(() => void this.completeFilteringOptions(), 3000);

  constructor() {
    AppLanguageModel.instance.appLocaleSubject.subscribe(() => void this.requestFilteringOptions());
  }

  requestFilteringOptions() {
    const catalogue = GameCmsRestApiDataProvider.instance;
    const answers = [catalogue.getThemes().catch(log.warn), catalogue.getProviders().catch(log.warn)] as const;
    return this.#newest(Promise.all(answers), ([themes, providers]) => {
      const { theme, provider } = this.choices.peek();
      this.choices.value = {
        theme: themes ? namesById(themes) : theme,
        provider: providers ? namesById(providers) : provider,
      };
    });
  }

  /** Asks for the choices if they have not come yet, or failed to. */
  async completeFilteringOptions() {
    const { theme, provider } = this.choices.peek();
    if (theme.size === 0 || provider.size === 0) await this.requestFilteringOptions();
  }

  initSearchOptionModel() {
    const { sort, theme, provider } = this.selectedOptions.peek();
    this.pendingOptions.value = { sort: sort.length > 0 ? sort : sortOptions.slice(0, 1), theme, provider };
    this.dropdownVisibility.value = {
      sort: this.dropdownVisibility.peek().sort,
      theme: theme.length > 0,
      provider: provider.length > 0,
    };
  }

  toggleSearchOptionDropdown(option: SearchOption) {
    const open = this.dropdownVisibility.peek();
    this.dropdownVisibility.value = { ...open, [option]: !open[option] };
  }

  selectSearchOption(option: SearchOption, values: readonly string[]) {
    this.pendingOptions.value = { ...this.pendingOptions.peek(), [option]: values };
  }

  updateSearchOptionFromSelectedData() {
    this.selectedOptions.value = this.pendingOptions.peek();
  }

  /** Changes the applied selection itself, as the search's menus and the chips do. */
  applySearchOption(option: SearchOption, values: readonly string[]) {
    this.selectedOptions.value = { ...this.selectedOptions.peek(), [option]: values };
  }

  clearFilters() {
    this.selectedOptions.value = SelectedOptionsData.initial;
  }

  dispose() {
    clearTimeout(this.#firstLoad);
  }
}
