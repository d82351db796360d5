/*
 * Plays the app's first moments in a browser: what is fetched while the configuration is held
 * back, which page a link leads to, and what shows when texts, reads or built files come late or
 * not at all. Where a test holds or breaks a request, its route or sandbox rule is set before the
 * page load it is meant for. Two tables, one of links and one of files, give a test for each row.
 */
import type { Page } from "@playwright/test";
import { expect, startOfJourney, test } from "./drivers/journey";
import { fixtures } from "./drivers/sportsbook";

/**
 * The row for `/casino-live` asks with `group_type=live-casino`, which does not contain this text,
 * so that row too can expect no lobby call.
 */
const lobbyCall = "group_type=casino";
const odd = "[data-odd]";
const layer = (name: string) => `[data-layer="${name}"]`;

/** Keeps the configuration from the app, with the clock stopped so that it does not give up. Gives the way to go on. */
async function holdConfiguration(page: Page) {
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  // All matching requests wait on one promise, so a single release lets them through, and one that
  // comes later passes at once.
  await page.route("**/v1/config", (route) => released.then(() => route.continue()));
  await page.clock.pauseAt(startOfJourney + 60_000);
  // The clock runs again before the answer is let go, so the app does not meet it with its timers
  // still frozen.
  return () => page.clock.resume().then(release);
}

const ways = [
  { brand: "PLV", address: "/?utm_source=mail", asks: "api/v1/events/", shows: odd },
  { address: "/en/live-bets", asks: "assets/sportsbook-", shows: odd },
  { address: `/pariu-sportiv/${fixtures.derby}`, asks: "api/v1/meta", shows: `${layer("eventDetailsScreen")} ${odd}` },
  { address: `/meci-live/${fixtures.match}`, asks: "match-details-", shows: `${layer("matchDetailsScreen")} ${odd}` },
  { brand: "CRB", address: `/live-match/${fixtures.match}`, asks: "match-details-", shows: "text=Bet Builder" },
  { address: "/casino-live", asks: "group_type=live-casino", shows: "[data-game]" },
  { address: "/promo", asks: "api/v1/promos", shows: '[data-testid="promoCard"]' },
  { address: "/promo/noaptea-rubinelor", asks: "api/v1/promos", shows: layer("promoDetailsScreenRoute") },
  { address: "/inregistrare", asks: "register-screen-", shows: `${layer("registerRoute")} input` },
  { address: "/casier/fonduri/depunere", asks: "login-screen-", shows: `${layer("loginRoute")} input` },
] as const;

// What is left of a row after its three named fields goes to `test.use`: the first row sets the
// brand to PLV, and a row without a brand sets nothing.
for (const { address, asks, shows, ...options } of ways) {
  test.describe(() => {
    test.use(options);

    test(`${address} is fetched beside the configuration, and no other page is built`, async ({ app }) => {
      const { page, sandbox } = app;
      const goOn = await holdConfiguration(page);
      // The wait is set up before the navigation, since the request may leave while `goto` is
      // still going on. The configuration is held all this time, so a request seen here cannot
      // have waited for it.
      await Promise.all([page.waitForRequest((request) => request.url().includes(asks)), page.goto(address)]);
      await expect(page.locator("#splash")).toBeVisible();
      await goOn();
      await expect(page.locator(shows).first()).toBeVisible();
      // A lobby beneath the link's page would show as a screen in the document, or leave its call
      // in the record even if it was gone again by now.
      await expect(page.getByTestId("casinoScreen")).toHaveCount(0);
      expect(await sandbox.calls(lobbyCall)).toEqual([]);
    });
  });
}

test("a link that waits for the automatic login builds no page beneath its screen", async ({ app, page }) => {
  await app.logIn();
  for (const [address, route] of [
    ["/casier/fonduri/depunere", "depositRoute"],
    ["/casino/joaca?game=sapte-de-foc", "playGameScreenRoute"],
  ] as const) {
    await app.open(address);
    await expect(app.screen(route)).toBeVisible();
    await expect(page.getByTestId("casinoScreen")).toHaveCount(0);
  }
});

test("a link's own page waits behind maintenance, and then behind a forced update", async ({ app, page, sandbox }) => {
  await sandbox.flag("appIsUnderMaintenance", true);
  await app.open("/pariuri-live");
  await expect(app.screen("maintenanceRoute")).toBeVisible();
  await expect(page.getByTestId("liveScreen")).toHaveCount(0);

  await sandbox.flag("appIsUnderMaintenance", false);
  await sandbox.flag("requiredBuildNumberAndroid", 2);
  await sandbox.flag("forceUpdate", true);
  await app.open("/inregistrare");
  // A list given to `toHaveText` fixes the count as well: a second button, say one to put the
  // update off, would fail the test.
  await expect(app.dialog.getByRole("button")).toHaveText(["Actualizează"]);
});

test.describe("in English", () => {
  test.use({ preferences: { consent_given: true, user_locale: "en" } });
  const promotions = (page: Page) => page.getByRole("navigation").getByRole("button", { name: /^Promo/ });

  test("texts that hang hold the splash for ten seconds, and show when they come", async ({ app, page }) => {
    let release = () => {};
    // The handler neither continues nor aborts the request, it only stores the way to go on, so
    // the texts hang until `release` is called.
    await page.route("**/assets/english-*.js", (route) => void (release = () => void route.continue()));
    await Promise.all([page.waitForResponse("**/v1/config"), page.goto("/")]);
    await app.wait(10_000);
    await expect(promotions(page)).toHaveText("Promoții");
    release();
    await expect(promotions(page)).toHaveText("Promotions");
  });

  test("texts that are lost are asked for again, but not for a player who has gone back to Romanian", async ({
    app,
    page,
  }) => {
    let [asked, isLost] = [0, true];
    await page.route("**/assets/english-*.js", (route) => {
      asked++;
      return isLost ? route.abort() : route.continue();
    });
    const choose = async (language: string) => (await app.menu()).getByRole("combobox").selectOption(language);
    await app.open();
    await expect.poll(() => asked).toBeGreaterThan(0);
    await choose("ro");
    // Counted after the change to Romanian: five seconds in that language must add nothing, while
    // going back to English must add at least one.
    const before = asked;
    await app.wait(5000);
    expect(asked).toBe(before);
    await choose("en");
    await expect.poll(() => asked).toBeGreaterThan(before);
    await expect(promotions(page)).toHaveText("Promoții");
    isLost = false;
    await app.wait(5000);
    await expect(promotions(page)).toHaveText("Promotions");
  });

  test("without its configuration the app starts in Romanian, its offer too", async ({ app, page, sandbox }) => {
    // With 99 refusals a repeated request fails too. The stored preference still says English, so
    // "Fotbal" shows that the offer does not follow it without the configuration.
    await sandbox.rule({ match: "v1/config", status: 500, times: 99 });
    await app.open("/pariuri-sportive");
    await expect(page.getByTestId("sportSelectorButton")).toHaveText("Fotbal");
  });
});

test("a remembered player's balance is asked for once, beside the automatic login", async ({ app, page, sandbox }) => {
  await app.logIn();
  await expect(page.getByTestId("balanceFieldAmount")).toBeVisible();
  const balanceCalls = async () => (await sandbox.calls("balance/after-deposit")).length;
  const before = await balanceCalls();

  const asked = page.waitForResponse(/balance\/after-deposit/);
  // The player's data are held until the balance has answered. A balance that waited for those
  // data would never be asked for, and the test would time out.
  await page.route("**/player-extended", (route) => asked.then(() => route.continue()));
  await app.open();
  await expect(page.getByTestId("balanceFieldAmount")).toContainText("1 000");
  expect(await balanceCalls()).toBe(before + 1);
});

test("a remembered player hears nothing of reads that are lost once", async ({ app, page }) => {
  await app.logIn();
  const asked = new Set<string>();
  await page.route(/\/services\//, (route, request) => {
    // The first GET of each address is lost and its repeat passes; other methods pass at once.
    // Addresses that differ in their query count as different reads.
    const isFirst = request.method() === "GET" && !asked.has(request.url());
    asked.add(request.url());
    return isFirst ? route.abort() : route.continue();
  });
  await app.open();
  await expect(page.getByTestId("balanceFieldAmount")).toContainText("1 000");
  await expect(page.locator("[data-game]").first()).toBeVisible();
  await expect(app.dialog).toHaveCount(0);
  await app.open("/roata");
  await expect(page.getByTestId("luckyWheelStatus")).toHaveText("3 ȘANSE DISPONIBILE");
});

for (const [file, isMendedAlone] of [
  ["index-*.js", true],
  ["app-*.js", true],
  ["app-*.css", true],
  ["first-*.js", false],
  ["rolldown-runtime-*.js", false],
] as const)
  test(`a first visit that has lost ${file} gets to the lobby`, async ({ page, sandbox }) => {
    await sandbox.flag("fortuneWheelButtonWidgetEnabled", false);
    let visits = 0;
    // The first load makes `visits` 1, so the file stays lost until the page navigates again and
    // the count reaches 2.
    page.on("request", (request) => void (visits += Number(request.isNavigationRequest())));
    // A browser asks twice for some files.
    await page.route(`**/assets/${file}`, (route) => (visits > 1 ? route.continue() : route.abort()));
    await page.goto("/");
    if (!isMendedAlone) {
      const restart = page.getByRole("link", { name: "Încearcă din nou" });
      await expect(restart).toBeHidden();
      // The link is hidden until an animation has run, so the animations are brought to their end
      // instead of being waited for.
      await page.evaluate(() => document.getAnimations().forEach((each) => each.finish()));
      await restart.click();
    }
    await expect(page.locator("[data-game]").first()).toBeVisible();
  });

test("a mailed link acts once, though its first page has lost the style sheet", async ({ page, sandbox }) => {
  const { link } = await sandbox.run<{ link: string }>("mail-link", { player: "unconfirmed", purpose: "activation" });
  // The page starts anew only once it has had the time to act.
  let mayRestart = false;
  for (const file of ["/", "**/assets/app-*.css"])
    await page.route(file, (route) => (mayRestart ? route.continue() : route.abort()));
  // Waits for a quiet network, so that the first page has had its chance to act on the link before
  // a restart is let through.
  await page.goto(link, { waitUntil: "networkidle" });
  mayRestart = true;
  await expect(page.locator("#splash")).toBeHidden();
  await expect(page.getByTestId("activateUserSuccessDialogButtonKey")).toBeVisible();
  expect(await sandbox.calls("with-activate")).toHaveLength(1);
});
