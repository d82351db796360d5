import { expect, test } from "./drivers/journey";

test.describe("with the player's position", () => {
  test.use({ geolocation: { latitude: 45.75, longitude: 21.21 }, permissions: ["geolocation"] });

  test("a town leads to its shop on the map, with distance and hours", async ({ app, page, sandbox }) => {
    await app.open("/agentii");
    const cards = page.locator("[data-shop]");
    await page.getByRole("button", { name: /Localizează/ }).click();
    await expect(cards.first()).toContainText(/Timișoara~ \d/);

    const field = page.getByTestId("agencySearchField").locator("input");
    await field.fill("oradea");
    await field.press("Enter");
    await expect(field, "the keyboard hides the cards").not.toBeFocused();
    await expect(cards).toHaveText([/^Oradea[^~]*$/]);
    await cards.first().click();
    const [map, panel] = [page.getByTestId("agencyMap"), page.getByTestId("agencyPanel")];
    const pin = map.getByRole("button", { name: /^Oradea/ });
    await pin.click();
    await expect(panel).toContainText(/Oradea\d+\.\d km.*Deschis NON-STOP/);

    await map.click({ position: { x: 20, y: 20 } });
    await expect(panel).toHaveCount(0);

    await sandbox.rule({ match: "directions", status: 503 });
    await pin.click();
    await expect(panel.locator("header")).toHaveText("Oradea");
    await expect(panel.locator("header svg")).toHaveCount(0);
  });
});

test("without the permission every shop is listed, and a place finds the nearest eight", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open("/agentii");
  const [cards, field] = [page.locator("[data-shop]"), page.getByTestId("agencySearchField").locator("input")];
  await page.getByRole("button", { name: /Localizează/ }).click();
  await page.getByTestId("NoPermissionCancelButtonKey").click();
  await expect(cards).toHaveCount(26);
  await expect(cards.filter({ hasText: "~" })).toHaveCount(0);

  await field.fill("iasi");
  await page.getByRole("button", { name: "Iași, România", exact: true }).click();
  await expect(field).toHaveValue("Iași, România");
  await app.wait(1000);
  await expect(cards).toHaveCount(8);
  await expect(cards.first()).toHaveText(/^Iași[^~]*$/);
  expect((await sandbox.calls("autocomplete")).map(({ query }) => query)).toEqual([
    { input: "iasi", region: "ro", components: "country:ro" },
  ]);

  await cards.first().click();
  await expect(app.screen("agenciesMapRoute").getByTestId("NoPermissionMessageText")).toBeVisible();
});

test("a list that failed can be asked for again, and an empty one says so", async ({ app, page, sandbox }) => {
  await sandbox.rule({ match: "/clubs/extended", status: 500 });
  await app.open("/agentii");
  await app.screen("agenciesRoute").getByRole("button", { name: "Încearcă din nou" }).click();
  await expect(page.locator("[data-shop]")).toHaveCount(26);

  await sandbox.rule({ match: "/clubs/extended", status: 200, body: { clubList: [] } });
  await app.open("/agentii");
  await expect(app.screen("agenciesRoute").getByText("Nu s-au găsit date.")).toBeVisible();
});

test("the page has every promo of the agencies, and only the deposit's cash tab the sister brands' shops", async ({
  app,
  page,
}) => {
  await app.logIn();
  await app.open("/agentii");
  const promos = page.getByRole("region", { name: "Promoții exclusiv în agenții" });
  await expect(promos.getByTestId("promoCard")).toHaveText([/norocos/, /jackpotului/, /fidelitate/]);
  await page.getByRole("button", { name: "DEPUNE ACUM" }).click();
  const deposit = app.screen("depositRoute");
  await deposit.getByRole("tab").last().click();
  const tindralShop = deposit.locator('[data-shop^="100"]').first();
  await expect(deposit.locator('[data-shop^="200"]')).toHaveCount(26);
  await tindralShop.click();
  await expect(app.screen("agenciesMapRoute")).toBeVisible();
  await app.back();
  await expect(tindralShop).toBeVisible();

  await app.back();
  const agencies = app.screen("agenciesRoute");
  await agencies.getByTestId("agencySearchField").locator("input").fill("oradea");
  await expect(agencies.locator("[data-shop]")).toHaveText([/^Oradea/]);
});
