import { expect, test } from "./drivers/journey";

test("a guest browses the promotions, whose countdown moves without a request", async ({ app, page, sandbox }) => {
  await app.open("/promo#casino");
  await expect(page.getByRole("tab", { name: "Casino" })).toHaveAttribute("aria-selected", "true");
  await page.getByRole("tab", { name: "Toate" }).click();
  await expect(page.getByRole("heading", { name: "Toate Promoțiile" })).toBeVisible();
  await expect(page.getByText("Bonusuri disponibile")).toHaveCount(0);

  const countdown = page.getByTestId("promoCard").getByText("Expiră în").first();
  const [text, asked] = [await countdown.textContent(), await sandbox.calls("/api/v1/promos")];
  await app.wait(300_000);
  await expect(countdown).not.toHaveText(text!);
  expect(await sandbox.calls("/api/v1/promos")).toEqual(asked);

  await page.getByTestId("promoCard").filter({ hasText: "Bun venit" }).click();
  await page.getByRole("button", { name: "Vezi secțiunea" }).click();
  await page.getByTestId("termsAndConditions+ScreenAppBarCloseButton").click();
  await page.getByTestId("promoCtaButtonKey").click();
  await expect(app.screen("registerRoute")).toBeVisible();
  await app.back();
  await page.getByTestId("ScreenAppBarCloseButton").click();
  await expect(app.screen("promoDetailsScreenRoute")).toHaveCount(0);
});

test("links open a promo from a cold start, unless it is over, and the landing page", async ({
  app,
  page,
  sandbox,
}) => {
  for (const [id, title] of [
    ["noaptea-rubinelor", "Noaptea Rubinelor"],
    ["luna-jackpoturilor", "Luna Jackpoturilor"],
  ]) {
    await app.open(`/promo/${id}`);
    await expect(page.getByRole("heading", { name: title, exact: true })).toBeVisible();
  }
  await app.open("/promo/cupa-verii");
  await expect(page.getByRole("heading", { name: "Toate Promoțiile" })).toBeVisible();
  await expect(app.screen("promoDetailsScreenRoute")).toHaveCount(0);

  const cards = page.getByTestId("landing_page_info_cards").locator("> *");
  await sandbox.flag("fortuneWheelButtonWidgetEnabled", true);
  await app.open("/bonus");
  await expect(cards).toHaveCount(3);
  await sandbox.flag("fortuneWheelEnabled", false);
  await app.open("/bonus");
  await expect(cards).toHaveCount(2);
  await page.getByRole("button", { name: "Termeni și condiții" }).click();
  await expect(app.screen("affiliateLandingPage").getByText(/18 ani/)).toBeVisible();
});

test("a card opens its own offer, also where another has the same id", async ({ app, page }) => {
  await page.route("**/api/v1/agencies/android", async (route) => {
    const body = (await (await route.fetch()).text()).replaceAll("biletul-norocos", "depune-in-agentie");
    await route.fulfill({ contentType: "application/json", body });
  });
  await app.open("/agentii");
  await page.getByTestId("promoCard").filter({ hasText: "Biletul norocos" }).click();
  await expect(page.getByRole("heading", { name: "Biletul Norocos", exact: true })).toBeVisible();
});

test("a tap during the login opens the deposit once, and not where the player has gone since", async ({
  app,
  page,
  sandbox,
}) => {
  await app.logIn();
  await sandbox.rule({ match: "player-extended", delay: 8000, times: 9 });
  await app.open("/promo/reincarcare");
  await page.getByTestId("promoCtaButtonKey").click();
  await expect(app.screen("depositRoute")).toBeVisible();
  await app.back();
  await app.wait(9000);
  await expect(page.getByTestId("mainScreenAppBar")).toContainText("1 000.00");
  await expect(app.screen("depositRoute")).toHaveCount(0);
});

test("a step's icon is tried again, and another site opens outside the app", async ({ app, page, context }) => {
  await page.route("**/icons/account.svg", (route) => route.abort(), { times: 2 });
  await page.route("**/api/v1/promos**", async (route) => {
    const body = (await (await route.fetch()).text()).replaceAll("/joc-responsabil", "https://partner.example/");
    await route.fulfill({ contentType: "application/json", body });
  });
  await context.route("https://partner.example/", (route) => route.fulfill({ body: "Partner" }));
  await app.open("/promo/noaptea-rubinelor");
  await expect(page.getByText("Intră în cont sau creează unul.").locator("mask image")).toBeAttached();

  const outside = context.waitForEvent("page");
  await app.screen("promoDetailsScreenRoute").getByRole("link", { name: "Joacă responsabil" }).click();
  await expect(await outside).toHaveURL("https://partner.example/");
  await expect(app.screen("simpleWebViewRoute")).toHaveCount(0);
});

test("a new player claims the second freebie once, and is led to its link", async ({ app, page, sandbox }) => {
  await app.logIn("newcomer");
  const offer = page.getByRole("dialog", { name: "Alege un bonus" });
  await offer.getByRole("button", { name: "100 de rotiri gratuite" }).click();
  await offer.getByRole("button", { name: "25 de lei la mesele live" }).click();
  await page.getByTestId("welcomeBonusCTAButton").evaluate(async (button: HTMLElement) => {
    button.click();
    await Promise.resolve();
    button.click();
  });
  await page.getByTestId("freebieConfirmationDialogButtonKey").click();
  await expect(page.locator('[data-page="liveCasino"]')).toBeVisible();
  expect((await sandbox.calls("/bonus/opt-in")).map(({ body }) => body)).toEqual([
    { optInCode: "FREE902", promotionId: "902", eligibilityCheckForPromotionBonusesOnly: false },
  ]);
});

test("after a refusal the freebies stay on the page, where a claim may fail or succeed", async ({
  app,
  page,
  sandbox,
}) => {
  await app.logIn("newcomer");
  await page.getByRole("button", { name: "Nu vreau bonus" }).click();
  // Only the refusal is left to keep the offer away.
  await page.evaluate(() => localStorage.removeItem("newcomer_welcomeBonus_date"));
  await app.open("/promo");
  const freebie = page.getByRole("button", { name: "100 de rotiri gratuite" });
  await expect(page.getByRole("button", { name: "100% până la 1 000 de lei" })).toBeVisible();

  await sandbox.rule({ match: "/bonus/opt-in", status: 400, body: { errorMessage: "CouponExists" } });
  await freebie.click();
  await page.getByTestId("promoCtaButtonKey").click();
  await expect(app.dialog).toContainText("codul bonus a fost epuizat");
  await page.getByTestId("freebieClaimErrorDialogButtonKey").click();
  await expect(app.screen("promoDetailsScreenRoute")).toHaveCount(0);
  await expect(app.dialog).toHaveCount(0);

  await freebie.click();
  await page.getByTestId("promoCtaButtonKey").click();
  await expect(page.getByTestId("freebieConfirmationDialogButtonKey")).toBeVisible();
  await app.back();
  await expect(page.getByRole("button", { name: "25 de lei la mesele live" })).toBeVisible();
  await expect(freebie).toHaveCount(0);
});

test("a slow claim is not sent again from the reopened screen", async ({ app, page, sandbox }) => {
  await app.logIn("newcomer");
  await page.getByRole("button", { name: "Nu vreau bonus" }).click();
  await app.open("/promo");
  let letThrough = () => {};
  const gate = new Promise<void>((open) => (letThrough = open));
  await page.route("**/bonus/opt-in", (route) => gate.then(() => route.continue()));
  const freebie = page.getByRole("button", { name: "100 de rotiri gratuite" });
  const claim = app.screen("promoDetailsScreenRoute").getByTestId("promoCtaButtonKey");
  await freebie.click();
  await claim.click();
  await app.back();
  await freebie.click();
  await claim.dispatchEvent("click");
  letThrough();
  await expect(page.getByTestId("freebieConfirmationDialogButtonKey")).toBeVisible();
  expect(await sandbox.calls("/bonus/opt-in")).toHaveLength(1);
});

test("a picture whose download hangs is asked for again", async ({ app, page }) => {
  await app.open("/promo");
  await page.route(
    () => true,
    (route) => (route.request().resourceType() === "image" ? undefined : route.continue()),
  );
  await page.getByTestId("promoCard").first().click();
  const picture = app.screen("promoDetailsScreenRoute").locator("span[data-state]").first();
  await expect(picture).toHaveAttribute("data-state", "loading");
  const hanging = await picture.locator("img").elementHandle();
  await expect
    .poll(() => page.clock.fastForward(30_000).then(() => hanging!.evaluate((image) => image.isConnected)))
    .toBe(false);
  await page.unrouteAll({ behavior: "ignoreErrors" });
  await expect.poll(() => page.clock.fastForward(30_000).then(() => picture.getAttribute("data-state"))).toBe("loaded");
});

test("a bonus abuser is told so, and led away from the promotions", async ({ app, page }) => {
  await app.logIn("abuser");
  await app.open("/promo");
  await expect(app.dialog).toContainText("IMPORTANT!");
  await app.back();
  await expect(app.dialog.getByRole("button")).toHaveText(["OK"]);
  await expect(page.getByText("Bonusuri disponibile")).toHaveCount(0);
  await page.getByTestId("promoScreenBonusAbuser").click();
  await expect(page.locator('[data-page="casino"]')).toBeVisible();
});
