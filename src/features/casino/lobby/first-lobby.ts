import { instanceOf } from "#/core";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { type GameCategoryItem, type GameGroup, type GameGroupType } from "../catalogue/game-group";

interface Lists {
  categories: readonly GameCategoryItem[];
  groups: readonly GameGroup[];
}

const language = () => AppLanguageModel.instance.appLocale.peek();

/** A lobby's lists, asked for while the app is still starting. */
export class FirstLobby {
  static get instance() {
    return instanceOf(this);
  }

  #asked: { [Name in keyof Lists]?: Promise<Lists[Name]> } = {};
  readonly #answered: Partial<Lists> = {};
  #language: unknown;
  #groupType: GameGroupType | undefined;

  /** Settles when the lists have come. */
  async ask(groupType: GameGroupType) {
    const catalogue = GameCmsRestApiDataProvider.instance;
    const groups = catalogue.getGameGroups(groupType).then((list) => (this.#answered.groups = list));
    const categories = catalogue.getGameCategories(groupType).then((list) => (this.#answered.categories = list));
    this.#asked = { groups, categories };
    this.#language = language();
    this.#groupType = groupType;
    await Promise.all([groups, categories]);
  }

  isFor(groupType: GameGroupType) {
    return groupType === this.#groupType;
  }

  /** Hands a list over once, and only if it is in the app's language. */
  take<Name extends keyof Lists>(name: Name) {
    const list = this.#asked[name];
    this.#asked[name] = undefined;
    return this.#language === language() ? list : undefined;
  }

  /** The same, if the list has come. */
  takeIfThere<Name extends keyof Lists>(name: Name) {
    const list = this.#answered[name];
    return list && this.take(name) ? list : undefined;
  }
}
