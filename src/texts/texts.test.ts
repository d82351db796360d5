import { expect, test } from "vitest";
import { StorageService } from "#/platform";
import { SportsbookLocale } from "./accessors/sportsbook-locale";
import { AppLanguageModel } from "./app-language-model";
import { AppLocale } from "./app-locale";

test("a switch shows at once, is remembered, and leaves Romanian where English is missing", async () => {
  const heard: string[] = [];
  AppLanguageModel.instance.appLocaleSubject.subscribe(({ name }) => heard.push(name));
  await AppLanguageModel.instance.changeLanguage(AppLocale.ro);
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);

  expect(SportsbookLocale.current).toMatchObject({
    numberOfCombinations: "Number of combinations",
    hourFilterDailyBonuses: "BONUSURILE ZILEI",
  });
  expect(SportsbookLocale.of(AppLocale.ro).numberOfCombinations).toBe("Număr combinații");
  expect([heard, StorageService.instance.getString("user_locale")]).toEqual([["en"], "en"]);
});

test("the last choice holds, although English takes longer to load", async () => {
  const model = AppLanguageModel.instance;
  await Promise.all([model.changeLanguage(AppLocale.en), model.changeLanguage(AppLocale.ro)]);
  expect(model.appLocale.value).toBe(AppLocale.ro);
});
