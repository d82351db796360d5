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

test("without a network one dialog blocks the app until the network is back", async ({ app, context }) => {
  await app.open();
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
