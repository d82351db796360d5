/*
 * Runs the shared virtual games model against a sandboxed catalogue, once for its loading and once
 * for its language.
 */
import { expect, test } from "vitest";
import { AppLanguageModel, AppLocale } from "#/texts";
import { withSandbox } from "#test";
import { VirtualGamesModel } from "./virtual-games-model";

const sandbox = withSandbox();

test("overlapping loads give each game once, and a category that is known outlasts a failure", async () => {
  const model = VirtualGamesModel.instance;
  await model.getVirtualGames();
  // The constructor starts a load of its own, which the call above may overlap.
  await expect.poll(() => model.isBusy.value).toBe(false);
  expect(model.virtualGames.value).toHaveLength(3);

  await sandbox.rule({ match: "gamecms/api/v1/categories/", status: 500 });
  await model.getVirtualGames();
  expect(model.virtualGames.value).toHaveLength(3);
});

test("the names of the games follow the language", async () => {
  const model = VirtualGamesModel.instance;
  await expect.poll(() => model.virtualGames.value[0]?.gameName).toBe("Fotbal Virtual");
  // Nothing here asks for a reload: the model's subscription to the locale does, hence the
  // polling.
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await expect.poll(() => model.virtualGames.value[0]?.gameName).toBe("Virtual Football");
});
