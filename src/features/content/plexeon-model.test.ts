import { expect, test, vi } from "vitest";
import { logIn, withSandbox } from "#test";
import { resetInstances } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { appLifecycleSubject } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";
import { PlexeonNotificationsModel } from "./notices/plexeon-notifications-model";
import { PlayerDataModel } from "./player-data/player-data-model";
import { PlexeonModel } from "./plexeon-model";
import { startContent } from "./start-content";

const sandbox = withSandbox({ stopped: true });
const model = () => PlexeonModel.instance;
const tabs = () => model().categories.value.map(({ id }) => id);
const guestTabs = ["all", "casino", "sport", "jucatorinoi", "agentii"];
function returnToApp() {
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
}
const heard = (match: string) => expect.poll(() => sandbox.calls(match), { timeout: 20_000 }).not.toEqual([]);

test("the tabs and promos follow the login without a new request", async () => {
  startContent();
  await model().getCategories();
  expect(tabs()).toEqual(guestTabs);
  expect(model().getPromoById("cupa-verii")).toBeUndefined();

  const user = await logIn();
  await expect.poll(() => PlayerDataModel.instance.plexeonPlayerData.value, { timeout: 20_000 }).toBeDefined();
  expect(tabs()).toEqual(["all", "casino", "sport", "exclusiv", "agentii"]);
  expect(model().getPromoById("reincarcare")).toBeDefined();

  await user.logout();
  expect(tabs()).toEqual(guestTabs);
  expect(PlayerDataModel.instance.plexeonPlayerData.value).toBeUndefined();
  expect(await sandbox.calls("/promos")).toHaveLength(1);
});

test("a failure leaves the deposits unknown, and what depends on them unoffered, until they are told", async () => {
  await model().getCategories();
  const [user, data] = [await logIn(), PlayerDataModel.instance];
  await sandbox.rule({ match: "playerdata", status: 500 });
  const loading = data.load(user.playerId.value);
  await heard("playerdata");
  expect([data.plexeonPlayerData.value, tabs().includes("jucatorinoi")]).toEqual([undefined, false]);
  returnToApp();
  await loading;
  expect(data.plexeonPlayerData.value?.warehouseData.depositCount).toBeGreaterThan(0);

  const late = data.load(user.playerId.value);
  await user.logout();
  await Promise.all([late, logIn("novice")]);
  expect(data.plexeonPlayerData.value).toBeUndefined();
});

test("a newcomer has the newcomers' offers until the first deposit, which the platform counts a day late", async () => {
  startContent();
  await model().getCategories();
  await logIn("newcomer");
  const isOffered = () => tabs().includes("jucatorinoi");
  await expect.poll(isOffered, { timeout: 20_000 }).toBe(true);
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  BalanceModel.instance.moneyMoved("deposit");
  expect(isOffered()).toBe(false);
  vi.advanceTimersByTime(60_000);
  expect(PlayerDataModel.instance.plexeonPlayerData.value?.warehouseData.depositCount).toBe(1);
  vi.useRealTimers();

  await sandbox.run("payment", { player: "newcomer", direction: "deposit", lei: 50 });
  resetInstances();
  startContent();
  await model().getCategories();
  await logIn("newcomer");
  await expect.poll(() => PlayerDataModel.instance.plexeonPlayerData.value, { timeout: 20_000 }).toBeDefined();
  expect(isOffered()).toBe(false);
});

test("a count that the platform leaves out is -1, and is asked for again when the player returns", async () => {
  startContent();
  await sandbox.rule({ match: "playerdata", times: 1, body: {} });
  await logIn("newcomer");
  const count = () => PlayerDataModel.instance.plexeonPlayerData.value?.warehouseData.depositCount;
  await expect.poll(count, { timeout: 20_000 }).toBe(-1);
  await sandbox.run("payment", { player: "newcomer", direction: "deposit", lei: 50 });
  returnToApp();
  await expect.poll(count, { timeout: 20_000 }).toBe(1);
});

test("a failed load keeps what was known", async () => {
  await model().getCategories();
  await model().getPromotionsAgencyScreen();
  const known = [tabs(), model().agencyPromos.value];
  await sandbox.rule({ match: "content/api", status: 500, times: 3 });
  await model().getCategories();
  const page = model().getPromotionsAgencyScreen();
  await expect.poll(() => sandbox.calls("agencies")).toHaveLength(2);
  expect([tabs(), model().agencyPromos.value]).toEqual(known);
  returnToApp();
  await page;
});

test("promotions that could not be loaded are quietly asked for", async () => {
  await sandbox.rule({ match: "/promos", status: 500 });
  await model().getCategories();
  expect([model().areCategoriesUnknown.value, tabs()]).toEqual([true, []]);
  returnToApp();
  await expect.poll(tabs).toEqual(guestTabs);
});

test("a slow load that fails takes no tab from a newer one", async () => {
  await sandbox.rule({ match: "/promos", status: 500, delay: 5000 });
  const slow = model().getCategories();
  await heard("/promos");
  await model().getCategories();
  await sandbox.run("advance", { ms: 5000 });
  await slow;
  expect(tabs()).toEqual(guestTabs);
});

test("promos are fetched on demand once, and again after a failure or a change of language", async () => {
  await sandbox.rule({ match: "/promos", status: 500 });
  await model().ensureCategories();
  await Promise.all([model().ensureCategories(), model().ensureCategories()]);
  await model().ensureCategories();
  expect(await sandbox.calls("/promos")).toHaveLength(2);

  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await model().ensureCategories();
  expect(model().getPromoById("noaptea-rubinelor")?.exterior.title).toBe("Ruby night");
});

test("a link selects only a tab that is shown", async () => {
  await model().getCategories();
  for (const fragment of ["sport", "bonusvip", ""]) model().setPromoCategoriesTab(fragment);
  expect(model().categoryNameIndex.value).toBe(2);
});

test.each([
  ["MRL", ""],
  ["CRB", "111.928.860"],
])("%s's share capital is the last known one until the footer has come", async (brand, agencies) => {
  vi.stubGlobal("BRAND", brand);
  await sandbox.rule({ match: "/footer", status: 500 });
  const loading = model().getFooters();
  await heard("/footer");
  expect([model().onlineSocialCapital.value, model().agenciesSocialCapital.value]).toEqual(["11.000.000", agencies]);
  returnToApp();
  await loading;
  expect(model().onlineSocialCapital.value).toBe("12.500.000");
});

test.each([
  [12, ["sport"]],
  [-1, []],
])("a banner that ends in %i hours, dismissed on the casino page, stays on %j", async (hours, shownOn) => {
  await sandbox.run("notice", { hours, pages: "SPORT, casino, Casino, Elsewhere" });
  const notices = PlexeonNotificationsModel.instance;
  await notices.getNotifications();
  notices.dismissPage("casino");
  expect((["sport", "casino", "promos"] as const).filter((page) => notices.isNotificationNeeded(page))).toEqual(
    shownOn,
  );
});
