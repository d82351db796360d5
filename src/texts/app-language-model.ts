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

  readonly #newest = latestWins();

  get storedLocale(): AppLocale {
    return StorageService.instance.getString(preference) === "en" ? AppLocale.en : AppLocale.ro;
  }

  /** Starts to download a language's texts without changing to it. */
  prepare(locale: AppLocale) {
    void loadCatalogues(locale);
  }

  async initLocale() {
    const locale = this.storedLocale;
    await this.#newest(loadCatalogues(locale), () => (currentLocale.value = locale));
  }

  async changeLanguage(locale: AppLocale) {
    await this.#newest(loadCatalogues(locale), () => {
      if (locale === currentLocale.peek()) return;
      StorageService.instance.save(preference, locale.name);
      currentLocale.value = locale;
      this.appLocaleSubject.next(locale);
    });
  }

  dispose() {
    currentLocale.value = AppLocale.ro;
  }
}
