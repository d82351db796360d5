import { instanceOf, StateHolder } from "#/core";
import { LiveCubit } from "./live/live-cubit";
import { SportsCubit } from "./prematch/sports-cubit";

export type LanguageState = { kind: "LanguageLoadingState" | "LanguageLoadedState" };

/** Loads both offers in the app's new language; meanwhile the sportsbook shows that it is waiting. */
export class LanguageCubit extends StateHolder<LanguageState> {
  static get instance() {
    return instanceOf(this);
  }

  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    super({ kind: "LanguageLoadedState" });
  }

  changeLanguage() {
    this.emit({ kind: "LanguageLoadingState" });
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => {
      SportsCubit.instance.fetchMeta();
      LiveCubit.instance.reloadData();
      this.emit({ kind: "LanguageLoadedState" });
    }, 1000);
  }

  dispose() {
    clearTimeout(this.#timer);
  }
}
