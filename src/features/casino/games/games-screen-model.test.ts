/*
 * Drives GamesScreenModel and its GameListing against a sandboxed backend and checks both the
 * games that end up listed and the requests that were sent. The cases cover paging, failed and
 * overtaken loads, filters carried over from elsewhere, and the lists that depend on the player.
 * Most go through opened(), which waits for the first page, so that what follows starts from a
 * settled list.
 */
import { expect, test } from "vitest";
import { AppLanguageModel, AppLocale } from "#/texts";
import { logIn, withSandbox } from "#test";
import { FavouriteModel } from "../favourites/favourite-model";
import { SearchOptionState } from "../filters/search-option-state";
import type { GamesScreenArguments } from "./games-screen-arguments";
import { GamesScreenModel } from "./games-screen-model";

const sandbox = withSandbox({ stopped: true });
const fruit = { categoryId: "103", isCategory: true };
/**
 * Reads only the newest matching request, since opening a list may send several.
 */
const lastQuery = async (match: string) => (await sandbox.calls(match)).at(-1)?.query;

async function opened(args: GamesScreenArguments) {
  const model = new GamesScreenModel(args);
  await model.getGames();
  return model;
}

test("pages continue after the games fetched, whatever their size, and end at the total", async () => {
  const { listing } = await opened(fruit);
  // The first page holds 20 games; the next calls bring 20 and then the last 17 of 57. By then
  // hasMore is false, so the third call sends nothing, which is why three offsets are expected
  // below.
  for (const pageSize of [20, 40, 40]) await listing.loadMore(pageSize);
  expect(new Set(listing.searchResults.value.map(({ id }) => id)).size).toBe(57);
  expect(await sandbox.calls("/categories/103")).toMatchObject(
    ["0", "20", "40"].map((pageOffSet) => ({ query: { pageOffSet } })),
  );
});

test("a page that fails takes no games away, and can be asked for again", async () => {
  const model = await opened(fruit);
  const { listing } = model;
  const state = () => [listing.searchResults.value.length, listing.hasMore.value, listing.isFailed.value];
  // The two failures are used up by the next page and by the quiet reload, so the loadMore after
  // them succeeds.
  await sandbox.rule({ match: "/categories/103", status: 500, times: 2 });
  await listing.loadMore(20);
  expect(state()).toEqual([20, true, true]);
  // A failed quiet reload keeps games, offset and hasMore, so the next loadMore still asks from
  // offset 20.
  await model.getGames({ isQuiet: true });
  expect(state()).toEqual([20, true, true]);
  await listing.loadMore(20);
  expect(state()).toEqual([40, true, false]);
  await sandbox.rule({ match: "/categories/103", status: 500 });
  // A reload that is not quiet falls back to the empty state when it fails, hence 0 games and no
  // further page.
  await model.getGames();
  expect(state()).toEqual([0, false, true]);
});

test("a page that was asked for before a reload adds nothing", async () => {
  const model = await opened(fruit);
  await sandbox.rule({ match: "/categories/103", delay: 1000 });
  const late = model.listing.loadMore(20);
  // Makes sure that the slow page has been requested before the reload starts; otherwise the two
  // could arrive in the other order.
  await expect.poll(() => sandbox.calls("/categories/103")).toHaveLength(2);
  await model.getGames();
  await sandbox.run("advance", { ms: 1000 });
  await late;
  // The reload replaced the listing's current source, so the late page is dropped: 20 games, not
  // 40.
  expect(model.games.value).toHaveLength(20);
});

test.each([
  [fruit, { category: "103", provider: "50" }],
  [{ categoryId: "37" }, { group: "37", provider: "50" }],
  [{ providers: "Fox & Finch" }, { provider: "53" }],
])("filters applied earlier narrow the first page of %j", async (args, scope) => {
  // Set before the model exists, as if chosen on another screen. The third case expects provider
  // 53, not 50, because the scope is spread over the chosen options.
  SearchOptionState.instance.selectedOptions.value = { sort: ["z-a"], theme: ["12", "7"], provider: ["50"] };
  await opened(args);
  const usual = { theme: "12,7", sortBy: "z-a", pageOffset: "0", pageSize: "20", strictSearch: "true" };
  expect(await lastQuery("/search")).toEqual({ ...usual, ...scope });
});

// The first way gives the category's id directly. The second must look it up by name, after which
// the model asks again whether the list is a personal one.
test.each([
  ["chip", { categoryId: "60", isCategory: true }],
  ["link", { deeplinkCategoryOptions: { category: "recente", language: AppLocale.ro, groupType: "casino" as const } }],
])("by their %s the recently played come newest first", async (_way, args) => {
  await logIn();
  const { games } = await opened(args);
  expect(games.value.map(({ slug }) => slug)).toEqual([
    "orasul-neon",
    "sapte-de-foc",
    "regina-albinelor",
    "vulpea-polara",
  ]);
});

test("a link to the favourites lists the player's", async () => {
  const favourites = FavouriteModel.instance;
  await logIn();
  // The favourite ids are read once per load, so they must be there before the list is opened.
  await expect.poll(() => favourites.isKnown.value).toBe(true);
  const deeplinkCategoryOptions = { category: "preferate", language: AppLocale.ro, groupType: "casino" as const };
  const { games } = await opened({ deeplinkCategoryOptions });
  expect(games.value.map(({ externalGameId }) => externalGameId)).toEqual([...favourites.favouriteGameIds.value]);
});

test("a player whom nobody has seen play yet has an empty list, and no failed one", async () => {
  await logIn("novice");
  const { games, listing } = await opened({ categoryId: "60", isCategory: true });
  expect([games.value, listing.isFailed.value]).toEqual([[], false]);
});

// The first two cases yield no ids and the last two end in GameSource.none. Loading must end as
// well, or the skeleton would stay.
test.each([
  { isFavorites: true },
  { categoryId: "60", isCategory: true },
  { providers: "Nobody" },
  { deeplinkCategoryOptions: { category: "nimic", language: AppLocale.ro, groupType: "casino" as const } },
])("%j names no games and lists none", async (args) => {
  const model = await opened(args);
  expect([model.games.value, model.isLoading.value]).toEqual([[], false]);
});

test("a Romanian link finds its category in English", async () => {
  // The link's name matches only in the Romanian list; the picture then leads to the English
  // entry, whose name becomes the title.
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  const model = await opened({
    deeplinkCategoryOptions: { category: "fructe", language: AppLocale.ro, groupType: "casino" },
  });
  expect([model.gamesTitle.value, model.total.value]).toEqual(["Fruit", 57]);
});
