import type { Subscription } from "rxjs";
import { instanceOf, StateHolder } from "#/core";
import { AppLanguageModel } from "#/texts";
import { LiveCubit } from "./live/live-cubit";
import { SportsCubit } from "./prematch/sports-cubit";

export type LanguageState = { kind: "LanguageLoadingState" | "LanguageLoadedState" };

/** Loads both offers in the app's new language; meanwhile the sportsbook shows that it is waiting. */
export class LanguageCubit extends StateHolder<LanguageState> {
  static get instance() {
    return instanceOf(this);
  }

  #timer: ReturnType<typeof setTimeout> | undefined;
  #following: Subscription | undefined;

  constructor() {
    super({ kind: "LanguageLoadedState" });
  }

  /** From now on. The subject also replays a change that the first load has seen already. */
  followApp() {
    this.#following ??= AppLanguageModel.instance.appLocaleSubject.subscribe(
      () => this.#following && this.changeLanguage(),
    );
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
    this.#following?.unsubscribe();
    clearTimeout(this.#timer);
  }
}
