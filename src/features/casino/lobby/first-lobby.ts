import { instanceOf } from "#/core";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { type GameCategoryItem, type GameGroup, GameGroupType } from "../catalogue/game-group";

interface Lists {
  categories?: Promise<readonly GameCategoryItem[]>;
  groups?: Promise<readonly GameGroup[]>;
}

const language = () => AppLanguageModel.instance.appLocale.peek();

/** The casino lobby's lists, asked for while the app is still starting. */
export class FirstLobby {
  static get instance() {
    return instanceOf(this);
  }

  #lists: Lists = {};
  #language: unknown;

  /** Settles when the rows have come. */
  async ask() {
    const catalogue = GameCmsRestApiDataProvider.instance;
    const groups = catalogue.getGameGroups(GameGroupType.casino);
    const categories = catalogue.getGameCategories(GameGroupType.casino);
    this.#lists = { groups, categories };
    this.#language = language();
    await groups;
  }

  /** Hands a list over once, and only if it is in the app's language. */
  take<Name extends keyof Lists>(name: Name) {
    const list = this.#lists[name];
    this.#lists[name] = undefined;
    return this.#language === language() ? list : undefined;
  }
}
