import type { ReadonlySignal } from "@preact/signals";
import { ReplaySubject } from "rxjs";
import { instanceOf, latestWins, untilAnswered } from "#/core";
import { StorageService } from "#/platform";
import { AppLocale } from "./app-locale";
import { currentLocale, loadEnglish } from "./lookup";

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
    return this.#load(currentLocale.peek());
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
    await this.#newest(this.#load(locale), () => {
      StorageService.instance.save(preference, locale.name);
      this.#take(locale);
    });
  }

  dispose() {
    currentLocale.value = AppLocale.ro;
  }

  /** Ends with the first answer or failure. After a failure it asks on quietly, until he goes back to Romanian. */
  async #load(locale: AppLocale) {
    const isWanted = () => this.chosenLocale !== AppLocale.ro;
    if (locale === AppLocale.en && !(await loadEnglish())) void untilAnswered(loadEnglish, isWanted);
  }

  #take(locale: AppLocale) {
    if (locale === currentLocale.peek()) return;
    currentLocale.value = locale;
    this.appLocaleSubject.next(locale);
  }
}
