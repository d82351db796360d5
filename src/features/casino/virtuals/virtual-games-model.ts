import { signal } from "@preact/signals";
import { BaseModel, instanceOf, latestWins } from "#/core";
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
    void this.getVirtualGames();
  }

  getVirtualGames() {
    return this.whileBusy(() => this.#newest(this.#fetch(), (games) => (this.virtualGames.value = games)));
  }

  async #fetch() {
    const catalogue = GameCmsRestApiDataProvider.instance;
    const category = await catalogue.getVirtualGamesCategory();
    if (category) this.#virtualCategoryId = String(category.id);
    if (!this.#virtualCategoryId) return [];
    return (await catalogue.getCategoryById({ category: this.#virtualCategoryId, pageSize: 100, pageOffset: 0 })).games;
  }
}
