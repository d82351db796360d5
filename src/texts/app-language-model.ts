import type { ReadonlySignal } from "@preact/signals";
import { ReplaySubject } from "rxjs";
import { instanceOf, latestWins } from "#/core";
import { StorageService } from "#/platform";
import { AppLocale } from "./app-locale";
import { currentLocale, loadCatalogues } from "./lookup";

const preference = "user_locale";

export class AppLanguageModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly appLocale: ReadonlySignal<AppLocale> = currentLocale;
  /** Every change of language, the last one replayed. The language found at the start is no change. */
  readonly appLocaleSubject = new ReplaySubject<AppLocale>(1);

  /** The last one chosen, whose texts may still be on their way. */
  chosenLocale?: AppLocale;

  readonly #newest = latestWins();

  /** The stored language holds at once, for the first requests. Until its texts have come, they read in Romanian. */
  initLocale() {
    currentLocale.value = StorageService.instance.getString(preference) === "en" ? AppLocale.en : AppLocale.ro;
    return loadCatalogues(currentLocale.peek());
  }

  /** Romanian for now. Gives the way back, which a language chosen since closes. */
  fallBack() {
    const usual = currentLocale.peek();
    this.#take(AppLocale.ro);
    return () => {
      if (!this.chosenLocale) this.#take(usual);
    };
  }

  async changeLanguage(locale: AppLocale) {
    this.chosenLocale = locale;
    await this.#newest(loadCatalogues(locale), () => {
      StorageService.instance.save(preference, locale.name);
      this.#take(locale);
    });
  }

  dispose() {
    currentLocale.value = AppLocale.ro;
  }

  #take(locale: AppLocale) {
    if (locale === currentLocale.peek()) return;
    currentLocale.value = locale;
    this.appLocaleSubject.next(locale);
  }
}
