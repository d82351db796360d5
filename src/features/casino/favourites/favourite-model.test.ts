/*
 * Runs the favourites model against the sandbox: a change shown before it is saved, a list that
 * fails at first, and changes that are refused.
 */
import { expect, test } from "vitest";
import { logIn, withSandbox } from "#test";
import { FavouriteModel } from "./favourite-model";

const sandbox = withSandbox();

async function loggedIn() {
  // The model comes first, so that it is already listening when the login happens. Nothing awaits
  // its load, hence the poll.
  const [model, user] = [FavouriteModel.instance, await logIn()];
  await expect.poll(() => model.favouriteGameIds.value.size).toBe(3);
  return { model, user };
}

test("a star shows at once, reaches the platform, and goes with the logout", async () => {
  const { model, user } = await loggedIn();
  const saved = model.setFavourite("vulpea-polara", true);
  // Checked before `saved` is awaited, so only the unanswered change can account for it.
  expect(model.isGameFavorite("vulpea-polara")).toBe(true);
  await saved;
  expect(await sandbox.read("favourite-games")).toMatchObject({ demo: [...model.favouriteGameIds.value] });

  await user.logout();
  await expect.poll(() => model.favouriteGameIds.value.size).toBe(0);
});

test("favourites that could not be had are not known, and come as soon as they can", async () => {
  await sandbox.rule({ match: "prod-game/favorites", status: 503 });
  const model = FavouriteModel.instance;
  await logIn();
  await expect.poll(() => model.isMissing.value).toBe(true);
  await model.getFavorites();
  expect([model.isMissing.value, model.favouriteGameIds.value.size]).toEqual([false, 3]);
});

// "/favorite/" fails both changes but spares the list under "/favorites/", so no star remains.
// With only DELETE failing, the star was saved and stays.
test.each([
  ["/favorite/", false],
  ["DELETE pgapi/api/portal/v1/prod-game/favorite/", true],
])("star and unstar with %s failing ends as the platform has it", async (match, isFavourite) => {
  const { model } = await loggedIn();
  await sandbox.rule({ match, status: 500, times: 2 });
  await Promise.all([model.setFavourite("vulpea-polara", true), model.setFavourite("vulpea-polara", false)]);
  expect(model.isGameFavorite("vulpea-polara")).toBe(isFavourite);
});
