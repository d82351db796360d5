import type { Locator } from "@playwright/test";
import { Ear } from "./drivers/ear";
import { expect, test } from "./drivers/journey";

const tiles = (within: Locator) => within.locator("[data-game]");
const button = (within: Locator, name: string) => within.getByRole("button", { name, exact: true });

test("a guest browses the lobby, and real play leads to the login", async ({ app, page }) => {
  await app.open();
  const lobby = page.getByTestId("casinoScreen");
  await expect(button(lobby, "Populare")).toBeVisible();
  await expect(button(lobby, "Preferate")).toHaveCount(0);
  await expect(button(lobby, "Favorit")).toHaveCount(0);
  await expect(lobby.getByText("VEZI TOATE (124)")).toBeVisible();
  await expect(lobby.locator("h2", { hasText: "Daily Hot" })).toHaveCount(1);
  await expect(lobby.getByText("Jocuri de iarnă")).toHaveCount(0);

  await button(lobby, "Vulpea Polară").first().click();
  await expect(button(app.dialog, "DEMO")).toBeVisible();
  await button(app.dialog, "JOACĂ ACUM").click();
  await expect(app.screen("loginRoute")).toBeVisible();
});

test("the lists of the last hour and day are new at each return", async ({ app, page, sandbox }) => {
  await app.open();
  const daily = page.getByTestId("casinoScreen").locator("h2", { hasText: "Daily Hot" });
  await expect(daily).toHaveCount(1);
  await sandbox.rule({ match: "gamecms/api/v1/top10", status: 200, body: { data: [] }, times: 100 });
  await app.toBack();
  await app.wait(60_000);
  await app.toFront();
  await expect(daily).toHaveCount(0);
});

test("a failed lobby offers another try", async ({ app, page, sandbox }) => {
  await sandbox.rule({ match: "gamecms/api/v1/groups", status: 500, times: 1000 });
  await app.open();
  const lobby = page.getByTestId("casinoScreen");
  await expect(lobby.getByText("Nu am putut încărca datele.")).toBeVisible();
  // Otherwise the lobby might try again by itself before the button is pressed.
  await app.pauseIn(100);
  await sandbox.run("clear-rules");
  await button(lobby, "Încearcă din nou").click();
  await expect(tiles(lobby).first()).toBeVisible();
});

test("jackpots roll to their new amounts", async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await app.open();
  const cards = page.getByTestId("casinoScreen").locator("article:has(dl)");
  await expect(cards).toHaveCount(8);
  const rolling = (card: Locator) => card.evaluate((element) => element.getAnimations({ subtree: true }).length);

  await expect(async () => {
    await cards.first().scrollIntoViewIfNeeded();
    await app.wait(10_000);
    await expect.poll(() => rolling(cards.first()), { timeout: 3000 }).toBeGreaterThan(0);
  }).toPass();
  expect(await rolling(cards.last())).toBe(0);
});

test("a player keeps favourites", async ({ app, page, sandbox }) => {
  await app.logIn();
  const lobby = page.getByTestId("casinoScreen");
  const star = button(lobby.locator('[data-game="vulpea-polara"]').first(), "Favorit");
  await expect(button(tiles(lobby).first(), "Favorit")).toHaveAttribute("aria-pressed", "true");
  await star.click();
  await expect
    .poll(async () => (await sandbox.read<{ demo: string[] }>("favourite-games")).demo)
    .toContain("vulpea-polara");

  await sandbox.rule({ match: "prod-game/favorites", delay: 60_000 });
  await app.open();
  await button(lobby, "Preferate").click();
  const list = app.screen("gamesScreenRoute");
  await expect(list.locator("[aria-busy]")).toBeVisible();
  await sandbox.run("advance", { ms: 60_000 });
  for (const count of [4, 3, 2, 1]) {
    await expect(list).toContainText(`Preferatele tale(${count})`);
    await button(tiles(list).first(), "Favorit").click();
  }
  await expect(list.getByText("Nu ai niciun joc preferat.")).toBeVisible();

  await app.back();
  await sandbox.rule({ match: "PUT pgapi/api/portal/v1/prod-game/favorite", status: 500, delay: 60_000 });
  await star.click();
  await expect(star).toHaveAttribute("aria-pressed", "true");
  await expect.poll(() => sandbox.calls("PUT pgapi/api/portal/v1/prod-game/favorite")).toHaveLength(2);
  await sandbox.run("advance", { ms: 60_000 });
  await expect(star).toHaveAttribute("aria-pressed", "false");
});

test("filters apply only by Apply, and stay until they are dropped", async ({ app, page }) => {
  const ear = await Ear.of(app);
  await app.open("/casino/fructe");
  const [list, filter] = [app.screen("gamesScreenRoute"), app.screen("gamesFilterRoute")];
  await expect(list).toContainText("Fructe(57)");
  await tiles(list).last().scrollIntoViewIfNeeded();
  await expect(tiles(list)).toHaveCount(40);

  async function openThemes() {
    await button(list, "Filtrează jocurile").click();
    await expect(button(filter, "Aplică")).toBeDisabled();
    await button(filter, "Tematică").click();
  }
  await openThemes();
  await filter.getByLabel("Magie").click();
  await app.back();
  await openThemes();
  for (const theme of ["Comori", "Noroc"]) await filter.getByLabel(theme).click();
  await button(filter, "Aplică").click();
  await expect(list).toContainText(/Fructe\(2\d\)/);
  await ear.hears(/^Rezultatele căutării: 2\d$/m);

  await button(list, "Șterge Noroc").click();
  await expect(list).toContainText(/Fructe\(1\d\)/);
  await app.back();
  await button(page.getByTestId("casinoScreen"), "Clasice").click();
  await expect(list).toContainText("Clasice(15)");
  await button(list, "Toate jocurile").click();
  await expect(list).toContainText("Clasice(60)");
});

test("the search completes a name, starts the game and remembers it", async ({ app, page, sandbox }) => {
  await app.logIn();
  await page.getByTestId("mainScreenAppBar").getByRole("button").last().click();
  const search = app.screen("searchRoute");
  await search.getByRole("searchbox").fill("Orașul N");
  await expect(search.getByTestId("searchScreenCompletion")).toHaveText("eon");
  await page.keyboard.press("Enter");

  await expect(app.dialog).toContainText("nu va contribui la niciun bonus activ");
  await button(app.dialog, "Anulare").click();
  expect(await sandbox.calls("POST gamecms/api/v1/search/popular")).toMatchObject([
    { body: { game_id: "orasul-neon" } },
  ]);
  const recent = search.getByRole("region", { name: "Căutări recente" });
  await expect(recent).toContainText("Orașul Neon");
  await button(recent, "Șterge Orașul Neon").click();
  await expect(recent).toHaveCount(0);
});

test("a failed search offers another try", async ({ app, page }) => {
  const ear = await Ear.of(app);
  await app.open("/searchAppRoute");
  const search = app.screen("searchRoute");
  await expect(search.getByRole("searchbox")).toBeFocused();
  await page.route(/\/search\?text=/, (request) => request.abort(), { times: 2 });
  await search.getByRole("searchbox").fill("ruleta");
  await button(search, "Înapoi").click();
  await expect(search.getByText("Nu am putut încărca datele.")).toBeVisible();
  await ear.hears("Nu am putut încărca datele.");
  await button(search, "Încearcă din nou").click();
  await expect(tiles(search)).toHaveCount(15);
  await ear.hears("Rezultatele căutării: 15");
});

test("the search's menus narrow it at once, and the jackpots page keeps its own list", async ({ app, page }) => {
  await app.open();
  await button(app.navigation, "Jackpot").click();
  const jackpots = page.locator('[data-page="jackpot"]');
  await expect(jackpots).toContainText("Jackpots(60)");

  await page.getByTestId("mainScreenAppBar").getByRole("button").last().click();
  const search = app.screen("searchRoute");
  await expect(search.getByRole("searchbox")).toBeFocused();
  await button(search, "Înapoi").click();
  await button(search, "Tematică").click();
  await search.getByRole("checkbox", { name: "Spectacole" }).click();
  await expect(tiles(search)).toHaveCount(15);
  await button(search, "Șterge Spectacole").click();
  await expect(search.getByRole("checkbox", { name: "Spectacole" })).not.toBeChecked();

  await search.getByRole("searchbox").fill("ruleta");
  await button(search, "Înapoi").click();
  await expect(tiles(search)).toHaveCount(15);
  await button(search, "Tematică").click();
  await search.getByRole("checkbox", { name: "Spectacole" }).click();
  await expect(search.getByText("Nu am găsit nimic")).toBeVisible();
  await search.getByRole("searchbox").click();
  await button(search, "Înapoi").click();
  await expect(tiles(search)).toHaveCount(15);

  await button(search, "Înapoi").click();
  await expect(tiles(jackpots)).toHaveCount(20);
});
