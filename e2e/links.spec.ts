/*
 * Opens the app through links, both at a cold start and by a push in the running app, and checks
 * which screen comes up and what lies beneath it. Guests, players, failed downloads and late
 * answers get different outcomes for the same kind of step. Going back is part of several tests,
 * because that is how the page beneath shows itself. The push tests report the permission to
 * notify as granted before the app loads.
 */
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";
import { coldStart, fixtures, Sportsbook } from "./drivers/sportsbook";

/**
 * The navigation marks the page that is open, so this also tells where the app stands after a link
 * or a step back.
 */
const currentPage = (app: App) => app.navigation.locator("[aria-current]");

/** Opens a link in the running app of a player, by the button of a push message. */
async function followPush(app: App, url: string) {
  // Both calls belong to the app's setup after a login. A push sent before them might find nobody
  // to receive it.
  await expect.poll(() => app.sandbox.outbox("crm-link")).not.toHaveLength(0);
  await expect.poll(() => app.sandbox.calls("push/v1/messages")).not.toHaveLength(0);
  await app.sandbox.run("push", { url });
  await app.page.getByTestId("pushButtonKey").click();
}

test("a guest's link leads through the login to its screen, with the home page beneath", async ({ app, page }) => {
  await app.open("/en/cashier/funds/deposit");
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.back();
  await expect(currentPage(app)).toHaveText("Casino");

  // Opened again because going back has given up the link: this time the login is completed and
  // must lead on to the deposit.
  await app.open("/en/cashier/funds/deposit");
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  await expect(app.screen("depositRoute")).toBeVisible();
  // The address is now the app's own for this screen, no longer the one from the link.
  await expect(page).toHaveURL("/depositAppRoute");
  await app.back();
  // Leaving the deposit asks for a confirmation first, and the home page lies beneath although the
  // app was started by a link.
  await app.dialog.getByRole("button", { name: "DA", exact: true }).click();
  await expect(currentPage(app)).toHaveText("Casino");
});

test("a game's link waits for the automatic login, and starts the game", async ({ app, sandbox }) => {
  await app.logIn();
  // Opening an address starts the app afresh, so the game has to wait until the player is known
  // again.
  await app.open("/casino/joaca?game=sapte-de-foc");
  await expect(app.screen("playGameScreenRoute")).toBeVisible();
  // The one login is the manual one from the first step. The restart must get by without another.
  expect(await sandbox.calls("player/login")).toHaveLength(1);
});

test("the mailed link verifies an address once, and its message waits to be read", async ({ app, page, sandbox }) => {
  const { link } = await sandbox.run<{ link: string }>("mail-link", { player: "demo", purpose: "verification" });
  await app.open(link);
  await expect(app.dialog).toContainText("Bine ai venit pe Marleth!");
  // The code has left the address, so a reload would not send it a second time.
  await expect(page).toHaveURL("/");
  // Time passes without a tap. The button below can be pressed only if the message has not closed
  // by itself.
  await app.wait(5000);
  await page.getByTestId("verifyEmailSuccessDialogButtonKey").click();
  await expect(currentPage(app)).toHaveText("Casino");
  expect(await sandbox.calls("email-verification")).toHaveLength(1);

  await app.open("/verificare-email?activationCode=unknown");
  await expect(app.dialog).toContainText("Verificarea e-mailului a eșuat");
});

test("a link survives code that fails to download", async ({ app, page }) => {
  await page.route("**/assets/reopen-account-form-screen-*.js", (route) => route.abort());
  await app.open("/deblocare-cont?type=CLOSED_ACCOUNT");
  const retry = page.getByRole("button", { name: "Încearcă din nou" });
  await expect(retry).toBeVisible();
  // The download must work again before the retry. The page is not reloaded, so the app itself has
  // to remember where the link led.
  await page.unrouteAll();
  await retry.click();
  await expect(app.screen("reopenAccountAppRoute")).toBeVisible();
});

test.describe("in the running app", () => {
  test.beforeEach(({ page }) =>
    page.addInitScript(() => Object.defineProperty(Notification, "permission", { value: "granted" })),
  );

  test("a promo opens over the page that is shown, and a guests' link leads a player home", async ({ app }) => {
    await app.logIn();
    // Moves away from the home page, so that going back from the promo can tell the page beneath
    // it from the start page.
    await app.menu("Casino live");
    await followPush(app, "https://marleth.example/promo/noaptea-rubinelor");
    await expect(app.screen("promoDetailsScreenRoute")).toBeVisible();
    await app.back();
    await expect(currentPage(app)).toHaveText("Casino live");

    await app.wait(2000);
    await followPush(app, "/deblocare-cont?type=CLOSED_ACCOUNT");
    // The player was on another page before, so this shows that the link for guests led home and
    // did not simply do nothing.
    await expect(currentPage(app)).toHaveText("Casino");
  });

  test("a link's late answer leaves the match that the player has opened since", async ({ app, page }) => {
    const { derby, tennis } = fixtures;
    const sport = new Sportsbook(app);
    await app.logIn();
    await app.menu("Sport");
    await expect(sport.card(derby)).toBeVisible(coldStart);
    // The executor of a promise runs at once, so the real function is in place before anyone can
    // call it.
    let release = () => {};
    const released = new Promise<void>((done) => (release = done));
    // Holds back the answer for the linked match until the test lets it go.
    await page.route(`**/api/v1/events/${tennis}?*`, (route) => released.then(() => route.continue()));
    const asked = page.waitForRequest(`**/api/v1/events/${tennis}?*`);
    await followPush(app, `/pariu-sportiv/${tennis}`);
    // Not awaited here: the response cannot come before the release below, and waiting now would
    // block the test.
    const late = (await asked).response();

    await sport.card(derby).getByText("Stejarul").click();
    await expect(sport.details("event")).toContainText("Stejarul");
    release();
    // The check at the end counts only after the late answer has fully arrived and the app has had
    // time to react to it. Before that it would pass in any case.
    await (await late)?.finished();
    await app.wait(1000);
    await expect(sport.details("event")).toContainText("Stejarul");
  });
});
