import { signal } from "@preact/signals";
import { BaseModel, instanceOf, latestWins, untilAnswered } from "#/core";
import { log } from "#/platform";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import type { GameItem } from "../catalogue/game-item";

/** The games of the catalogue's first virtual category. */
export class VirtualGamesModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly virtualGames = signal<readonly GameItem[]>([]);
  /** Kept when a later load finds no category. */
  #virtualCategoryId = "";
  readonly #newest = latestWins();

  constructor() {
    super();
    // The menu has no entry without them.
    const load = () => void untilAnswered(() => this.getVirtualGames());
    load();
    AppLanguageModel.instance.appLocaleSubject.subscribe(load);
  }

  /** Undefined after a failure, which leaves the games as they were. */
  getVirtualGames() {
    return this.whileBusy(async () => {
      const answer = this.#fetch().catch(log.warn);
      await this.#newest(answer, (games) => games && (this.virtualGames.value = games));
      return answer;
    });
  }

  async #fetch() {
    const catalogue = GameCmsRestApiDataProvider.instance;
    const category = await catalogue.getVirtualGamesCategory();
    if (category) this.#virtualCategoryId = String(category.id);
    if (!this.#virtualCategoryId) return [];
    return (await catalogue.getCategoryById({ category: this.#virtualCategoryId, pageSize: 100, pageOffset: 0 })).games;
  }
}
