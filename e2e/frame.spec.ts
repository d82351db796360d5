import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";

const currentPage = (app: App) => app.navigation.locator("[aria-current]");

test("the app starts although the remote configuration fails and the device refuses its database", async ({
  app,
  sandbox,
  page,
}) => {
  await sandbox.rule({ match: "v1/config", status: 503 });
  await page.addInitScript(() => Object.assign(IDBFactory.prototype, { open: () => JSON.parse("refused") }));
  await app.open("/loterii");
  await expect(currentPage(app)).toHaveText("Casino");
});

test("the back button climbs down: drawer, tickets, sport, casino, and then asks", async ({ app }) => {
  await app.open("/bilete");
  await expect(currentPage(app)).toHaveText("Bilete");
  const drawer = await app.menu();
  await expect(drawer).toBeVisible();

  for (const name of ["Bilete", "Sport", "Casino"]) {
    await app.back();
    await expect(currentPage(app)).toHaveText(name);
  }
  await app.back();
  await expect(app.dialog).toContainText("Vrei să ieși din aplicație?");
  await app.back();
  await expect(app.dialog).toBeHidden();
});

test("the main page, the language and the theme survive a reload", async ({ app, page }) => {
  await app.open();
  await app.menu("Promoții");
  const drawer = await app.menu("Aspect");
  await drawer.getByRole("radio").nth(1).check();
  await drawer.getByRole("combobox", { name: "Limba" }).selectOption("en");
  await expect(currentPage(app)).toHaveText("Promotions");

  await page.reload();
  await expect(currentPage(app)).toHaveText("Promotions");
  await expect(page.locator("html")).toHaveAttribute("lang", "en");
  await expect(page.locator("html")).toHaveAttribute("data-theme", "dark");
});

test("a swipe to the left closes the drawer", async ({ app }) => {
  await app.open();
  const drawer = await app.menu();
  await drawer.getByRole("button", { name: "Promoții" }).click({ trial: true });
  await app.swipe(drawer, -200);
  await expect(drawer).toBeHidden();
});

test("a player's language goes to the account, and comes back with the next login", async ({ app, page, sandbox }) => {
  await app.logIn();
  await (await app.menu()).getByRole("combobox", { name: "Limba" }).selectOption("en");
  await expect(app.navigation).toContainText("Promotions");
  await expect
    .poll(() => sandbox.calls("PUT pgapi/api/portal/v1/player"))
    .toMatchObject([{ body: { player: { id: "100001", locale: "en-US" } } }]);

  await app.menu("Log out");
  await page.getByTestId("logoutDialogButtonKey").click();
  await expect(page.getByTestId("mainScreenTabBarUnauthorizedRegisterButton")).toBeAttached();
  await (await app.menu()).getByRole("combobox", { name: "Language" }).selectOption("ro");
  await expect(app.navigation).toContainText("Promoții");
  await app.logIn();
  await expect(app.navigation).toContainText("Promotions");
});

test("maintenance covers a running app and a starting one, and its end leads home", async ({ app, page, sandbox }) => {
  const maintenance = page.getByTestId("maintenanceScreen");
  await app.open("/faq");
  await expect(app.screen("faqRoute")).toBeVisible();
  await sandbox.flag("appIsUnderMaintenance", true);
  await expect(maintenance).toContainText("Revenim în curând");
  await sandbox.rule({ match: "v1/config", cut: true, times: 2 });
  await sandbox.flag("appIsUnderMaintenance", false);
  await expect(maintenance).toHaveCount(0);
  await expect(currentPage(app)).toHaveText("Casino");

  await sandbox.flag("appIsUnderMaintenance", true);
  await app.open("/despre-noi");
  await expect(page.locator('[data-layer="aboutUsRoute"]')).toHaveAttribute("data-state", "covered");
  await app.back();
  await expect(app.screen("maintenanceRoute")).toBeVisible();
  await sandbox.flag("appIsUnderMaintenance", false);
  await expect(currentPage(app)).toHaveText("Casino");
});

test("without a network one dialog blocks the app until the network is back", async ({ app, page, context }) => {
  await app.open();
  await Promise.all([page.waitForResponse(/10_door_exit/), app.wait(10_000)]);
  await context.setOffline(true);
  await expect(app.dialog).toContainText("Conexiune pierdută");
  await app.back();
  await expect(app.dialog).toContainText("Conexiune pierdută");
  await context.setOffline(false);
  await expect(app.dialog).toBeHidden();
});

test("an old release is offered the update, and cannot refuse a forced one", async ({ app, sandbox, page }) => {
  await sandbox.flag("requiredBuildNumberAndroid", 2);
  await app.open();
  await page.getByRole("button", { name: "Continuă cu versiunea actuală" }).click();
  await expect(app.dialog).toBeHidden();

  await sandbox.flag("forceUpdate", true);
  await app.open();
  await expect(app.dialog.getByRole("button")).toHaveText(["Actualizează"]);
  await app.back();
  await expect(app.dialog).toBeVisible();
});

test("no answer of a service stays in the browser's cache, not even for its back button", async ({
  app,
  sandbox,
  page,
}) => {
  const profileLoaded = page.waitForResponse(/player-extended/);
  await app.logIn();
  const isKept = (address: string) =>
    fetch(address, { cache: "only-if-cached", mode: "same-origin" }).then(
      ({ ok }) => ok,
      () => false,
    );
  expect.soft(await page.evaluate(isKept, (await profileLoaded).url())).toBe(false);

  await page.goto("/control");
  await sandbox.flag("requiredBuildNumberAndroid", 2);
  await sandbox.flag("forceUpdate", true);
  await page.goBack();
  await expect(app.dialog.getByRole("button")).toHaveText(["Actualizează"]);
});

test("a module whose start fails to download is not left dead", async ({ app, page, sandbox }) => {
  await page.route("**/assets/offer-*.js", (route) => route.abort());
  await app.open();
  const retry = app.dialog.getByRole("button", { name: "Încearcă din nou" });
  await expect(retry).toBeVisible();
  await page.unrouteAll();
  await retry.click();
  await expect.poll(() => sandbox.calls("OPEN live/")).not.toHaveLength(0);
});

test("code that fails to download leaves a way to try again", async ({ app, page }) => {
  await app.open();
  await page.route("**/assets/main-drawer-*.js", (route) => route.abort());
  const drawer = await app.menu();
  await expect(drawer.getByRole("alert")).toBeVisible();
  await page.unrouteAll();
  await drawer.getByRole("button", { name: "Încearcă din nou" }).click();
  await expect(drawer).toBeHidden();
  await app.menu("Casino live");
  await expect(currentPage(app)).toHaveText("Casino live");
});
