import { batch, computed, signal } from "@preact/signals";
import { Brand } from "#/config";
import { instanceOf, untilAnswered } from "#/core";
import { AppLanguageModel } from "#/texts";
import { PlexeonAgencyPromo, type PlexeonTolvariInfo } from "./agency-page/plexeon-agency-page";
import { PlexeonRestApiDataProvider } from "./client/plexeon-rest-api-data-provider";
import { currentAudience } from "./display-rules/audience";
import { checkConditionPromos } from "./display-rules/check-conditions";
import { byPriority } from "./display-rules/schedule";
import { PlexeonFooter } from "./footer/plexeon-footer";
import type { PlexeonCategory } from "./promos/plexeon-category";
import type { PlexeonPromo } from "./promos/plexeon-promo";

interface Catalogue {
  readonly categories: readonly PlexeonCategory[];
  readonly promos: readonly PlexeonPromo[];
}

const isMeantForThisApp = ({ enable, platform, brand }: PlexeonCategory) =>
  enable && ["ALL", "APP"].includes(platform) && ["ALL", Brand.fromEnvironment().cageCode].includes(brand);

const language = () => AppLanguageModel.instance.appLocale.peek();

/** What the content platform publishes for promotions, as far as it is meant for whoever is looking. */
export class PlexeonModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = PlexeonRestApiDataProvider.instance;
  /** The two answers of one load, unfiltered: a login or logout changes the lists at once. */
  readonly #catalogue = signal<Catalogue | undefined>(undefined);
  #catalogueTurn = 0;
  #agencyPageTurn = 0;
  #lastLoad?: { language: unknown; done: Promise<void> };

  /** By category id, in the platform's order of categories. */
  readonly #promosByCategory = computed(() => {
    const { categories = [], promos = [] } = this.#catalogue.value ?? {};
    const audience = currentAudience();
    const shown = promos.filter((promo) => checkConditionPromos(promo, audience));
    const promosOf = (id: string) => {
      const listed = shown.filter((promo) => promo.exterior.categories.includes(id));
      const distinct = listed.filter((promo, at) => listed.findIndex((other) => other.id === promo.id) === at);
      return byPriority(distinct, (promo) => promo.exterior.priority);
    };
    return new Map(categories.map(({ id }) => [id, promosOf(id)]));
  });

  /** False until the first load of the categories has ended, however it ended. */
  readonly hasLoadedCategories = signal(false);
  /** The tabs: the categories that hold a promo, by priority. */
  readonly categories = computed(() => {
    const filled = this.#catalogue.value?.categories.filter((category) => this.getPromosForCategory(category).length);
    return byPriority(filled ?? [], (category) => category.priority);
  });
  /** Nobody knows yet whether there are any. */
  readonly areCategoriesUnknown = computed(() => this.#catalogue.value === undefined);
  readonly selectedCategoryFragment = signal("");
  /** -1 when the selected fragment names no tab. */
  readonly categoryNameIndex = computed(() =>
    this.categories.value.findIndex(({ fragmentLink }) => fragmentLink === this.selectedCategoryFragment.value),
  );

  readonly agencyPromos = signal<readonly PlexeonAgencyPromo[]>([]);
  readonly exclusiveAgencyPromos = signal<readonly PlexeonAgencyPromo[]>([]);
  readonly tolvariInfos = signal<readonly PlexeonTolvariInfo[]>([]);

  readonly #socialCapital = signal(PlexeonFooter.socialCapitalOfBrand([]));
  readonly onlineSocialCapital = computed(() => this.#socialCapital.value.online);
  readonly agenciesSocialCapital = computed(() => this.#socialCapital.value.agencies);

  /**
   * Loads the categories with their promos. After a failure it ends too, and goes on asking quietly. Overtaken by a
   * newer load, it ends when that one does.
   */
  getCategories() {
    const turn = ++this.#catalogueTurn;
    const isNewest = () => turn === this.#catalogueTurn;
    const done = new Promise<void>((end) => {
      const ask = async () => {
        const [categories, promos] = await Promise.all([this.#api.getCategories(), this.#api.getPromos()]);
        const isKnown = categories !== undefined && promos !== undefined;
        if (isNewest()) {
          this.#lastLoad = isKnown ? load : undefined;
          batch(() => {
            if (isKnown)
              this.#catalogue.value = { categories: categories.list.filter(isMeantForThisApp), promos: promos.list };
            this.hasLoadedCategories.value = true;
          });
        }
        end();
        return isKnown || undefined;
      };
      void untilAnswered(ask, isNewest);
    });
    const load = { language: language(), done };
    this.#lastLoad = load;
    return this.#lastLoadEnded();
  }

  /** For those who need the promos but do not show the promotions page: loads only what is not there yet. */
  ensureCategories() {
    return this.#lastLoad?.language === language() ? this.#lastLoadEnded() : this.getCategories();
  }

  async #lastLoadEnded() {
    const load = this.#lastLoad;
    await load?.done;
    if (this.#lastLoad !== load) await this.#lastLoadEnded();
  }

  getPromosForCategory({ id }: PlexeonCategory): readonly PlexeonPromo[] {
    return this.#promosByCategory.value.get(id) ?? [];
  }

  /** Those of all categories, each once. */
  get promos() {
    return [...new Set([...this.#promosByCategory.value.values()].flat())];
  }

  getPromoById(id: string) {
    return this.promos.find((promo) => promo.id === id);
  }

  /** What is valid in agencies only. */
  get agencyOnlyPromos() {
    return [...this.agencyPromos.value, ...this.exclusiveAgencyPromos.value].map(PlexeonAgencyPromo.toPlexeonPromo);
  }

  /** Ignores a fragment that names no tab. */
  setPromoCategoriesTab(fragment: string) {
    if (fragment !== "" && this.categories.peek().some(({ fragmentLink }) => fragmentLink === fragment))
      this.selectedCategoryFragment.value = fragment;
  }

  async getPromotionsAgencyScreen() {
    const turn = ++this.#agencyPageTurn;
    const ask = () => this.#api.getPromosAgencyScreen();
    const page = await untilAnswered(ask, () => turn === this.#agencyPageTurn);
    if (!page) return;
    const priority = (item: { priority: number }) => item.priority;
    batch(() => {
      this.agencyPromos.value = byPriority(page.promos, priority);
      this.exclusiveAgencyPromos.value = byPriority(page.exclusive, priority);
      this.tolvariInfos.value = byPriority(page.info, priority);
    });
  }

  async getSliders() {
    return (await this.#api.getSliders({ type: "slider" }))?.list;
  }

  async getFooters() {
    const footer = await untilAnswered(() => this.#api.getFooters());
    if (footer) this.#socialCapital.value = PlexeonFooter.socialCapitalOfBrand(footer.footerList);
  }
}
