import { expect, onTestFinished, test } from "vitest";
import { resetInstances } from "#/core";
import { NavigatorService } from "#/navigation";
import { logIn, withSandbox } from "#test";
import { SearchOptionState } from "../filters/search-option-state";
import { SearchHistoryStore } from "./search-history-store";
import { SearchScreenModel } from "./search-screen-model";

const sandbox = withSandbox({ stopped: true });
const layers = () => NavigatorService.instance.open.value.map(({ name }) => name);
const entry = (externalGameId: string, gameName: string) => ({
  externalGameId,
  gameName,
  providerName: "",
  thumbnailUrl: "",
});

async function searching(text = "") {
  const model = new SearchScreenModel();
  onTestFinished(() => model.close());
  await model.open();
  model.type(text);
  if (text) await expect.poll(() => model.listing.fetched.value).toBeGreaterThan(0);
  return model;
}

async function searches() {
  const calls = await sandbox.calls("GET gamecms/api/v1/search");
  return calls.map(({ query }) => query as Record<string, string>).filter(({ text }) => text);
}

test("one request follows the last key, and names that begin with the text lead", async () => {
  const model = await searching();
  for (const text of ["b", "bo", "boo", "book"]) model.type(text);
  await expect.poll(() => model.listing.totalHits.value).toBe(30);

  expect(await searches()).toEqual([{ text: "book", pageSize: "24", pageOffset: "0", strictSearch: "false" }]);
  const leads = model.listing.searchResults.value.map(({ gameName }) => gameName.startsWith("Book"));
  expect(leads.lastIndexOf(true) + 1).toBe(leads.indexOf(false));
});

test("a late answer to an older search changes nothing", async () => {
  const model = await searching();
  await sandbox.rule({ match: "/search", delay: 1000 });
  const late = model.chooseKeyword("book");
  await expect.poll(searches).toHaveLength(1);
  await model.chooseKeyword("ruleta");
  await sandbox.run("advance", { ms: 1000 });
  await late;
  expect(model.listing.totalHits.value).toBe(15);
});

test("the text is searched anew when the field drops the filters, even under their own search", async () => {
  const model = await searching("ruleta");
  model.setFocused(false);
  SearchOptionState.instance.applySearchOption("theme", ["1"]);
  await sandbox.rule({ match: "/search", delay: 1000 });
  const narrowed = model.onOptionsChanged();
  model.setFocused(true);
  await expect.poll(() => model.isSearching.value).toBe(false);
  await sandbox.run("advance", { ms: 1000 });
  await narrowed;
  expect(model.listing.totalHits.value).toBe(15);
  model.setFocused(false);
  expect(await searches()).toHaveLength(3);
});

test("a single letter is searched again once its last filter is gone, but not for being submitted", async () => {
  const model = await searching("b");
  const hits = model.listing.totalHits.value;
  await model.onOptionsChanged();
  await model.submit();
  expect([model.listing.totalHits.value, model.isFocused.value]).toEqual([hits, false]);
  expect(await searches()).toHaveLength(2);
});

test("a recent search leaves the results, and the paging still ends", async () => {
  const { gameName, externalGameId } = (await searching("book")).listing.searchResults.value[0]!;
  await SearchHistoryStore.instance.addGameSearchHistory(entry(externalGameId, gameName));
  const model = await searching("book");
  const { listing } = model;
  model.setFocused(false);
  await listing.loadMore(20);
  expect([listing.searchResults.value.length, listing.hasMore.value]).toEqual([29, false]);
  expect((await searches()).at(-1)).toMatchObject({ pageOffset: "24" });
});

test.each([
  { edits: ["boo"], text: "book", isCompleted: false },
  { edits: ["boo", "boo"], text: "boo", isCompleted: false },
  { edits: ["boo", "book "], text: "book ", isCompleted: true },
  { edits: ["r"], text: "r", isCompleted: false },
])("under the completion of 'book', the edits $edits leave $text", async ({ edits, text, isCompleted }) => {
  const model = await searching("book");
  for (const edit of edits) model.type(edit);
  expect([model.text.value, model.completion.value !== undefined]).toEqual([text, isCompleted]);
});

test("nothing starts after the field was cleared, or for a game that the catalogue has lost", async () => {
  await logIn();
  const model = await searching("bo");
  model.clear();
  await model.submit();
  await model.chooseGame("gone");
  expect([layers(), SearchHistoryStore.instance.gameSearchHistory.value]).toEqual([[], []]);
});

test("of two tapped suggestions the last one opens", async () => {
  await logIn();
  const model = await searching("bo");
  const [first, last] = model.listing.searchResults.value.map(({ externalGameId }) => externalGameId);
  await sandbox.rule({ match: "/search", delay: 1000, times: 1 });
  const late = model.chooseGame(first!);
  const newestQuery = async () => (await sandbox.calls("GET gamecms/api/v1/search")).at(-1)?.query;
  await expect.poll(newestQuery).toMatchObject({ externalGame: first });
  void model.chooseGame(last!);
  await expect.poll(layers).toEqual(["playGameScreenRoute"]);
  await sandbox.run("advance", { ms: 1000 });
  await late;
  expect(layers()).toHaveLength(1);
  expect(SearchHistoryStore.instance.gameSearchHistory.value).toMatchObject([{ externalGameId: last }]);
});

test("after a look-up that failed, the next suggestion can be tapped", async () => {
  await logIn();
  const model = await searching("bo");
  const { externalGameId } = model.listing.searchResults.value[0]!;
  await sandbox.rule({ match: "/search", status: 503 });
  await model.chooseGame(externalGameId);
  expect(layers()).toEqual([]);
  void model.chooseGame(externalGameId);
  await expect.poll(layers).toContain("playGameScreenRoute");
});

test("a game whose look-up was lost opens once when it is tapped again", async () => {
  await logIn();
  const model = await searching("bo");
  const { externalGameId } = model.listing.searchResults.value[0]!;
  await sandbox.rule({ match: "/search", silent: true, times: 1 });
  for (let taps = 0; taps < 3; taps++) void model.chooseGame(externalGameId);
  await expect.poll(layers).toEqual(["playGameScreenRoute"]);
  expect(SearchHistoryStore.instance.gameSearchHistory.value).toHaveLength(1);
});

test("a keyword completes where no game does, and is searched", async () => {
  await SearchHistoryStore.instance.addKeywordSearchHistory("zimbru");
  const model = await searching();
  model.type("Zim");
  await model.submit();
  expect([model.text.value, model.isFocused.value]).toEqual(["zimbru", false]);
  expect(model.listing.totalHits.value).toBeGreaterThan(0);
});

test("the history counts starts, survives a restart, and forgets a key in both boxes", async () => {
  for (const id of ["a", "b", "b", "c"]) await SearchHistoryStore.instance.addGameSearchHistory(entry(id, id));
  await SearchHistoryStore.instance.addKeywordSearchHistory("c");
  await SearchHistoryStore.instance.deleteHistoryItem("c");
  resetInstances();

  const store = SearchHistoryStore.instance;
  await store.initialise();
  expect(store.gameSearchHistory.value).toEqual([entry("b", "b"), entry("a", "a")]);
  expect(store.keywordSearchHistory.value).toEqual([]);
});
