/*
 * Spins the lucky wheel in a browser and follows the chances, prizes and deposits around it, also
 * for a second brand, with motion, in an English app and through the floating button. The sandbox
 * fixes the prize before a spin, so the resting angle and the dialog can be foretold. Waiting
 * happens on the app's clocks, which are run on only while no API call is open; a set shared by
 * the tests keeps track of those calls. The helper for spinning relies on that wait to reach the
 * result dialog.
 */
import type { Locator, Page, Request } from "@playwright/test";
import type { App } from "./drivers/app";
import { Cashier } from "./drivers/cashier";
import { expect, test } from "./drivers/journey";

const spinButton = (page: Page) => page.getByTestId("luckyWheelSpinButton");
const disc = (page: Page) => page.getByTestId("fortuneWheelDisc");
const status = (page: Page) => page.getByTestId("luckyWheelStatus");

/** The calls of the running journey that await their answers. */
const unanswered = new Set<Request>();

// The set lives as long as the module, so a call left open by one test would block the next if it
// were not cleared. Only API calls count; pictures and scripts do not hold up the clocks.
test.beforeEach(({ page }) => {
  unanswered.clear();
  page.on("request", (request) => request.url().includes("/api/") && unanswered.add(request));
  page.on("requestfinished", (request) => unanswered.delete(request));
  page.on("requestfailed", (request) => unanswered.delete(request));
  // A new document starts with an empty set, so calls abandoned with the old one cannot keep it
  // filled.
  page.on("domcontentloaded", () => unanswered.clear());
});

/** Runs the clocks on until something shows, but never under a call, which would run out of time on a slow machine. */
const waitUntilShown = (app: App, shown: Locator) =>
  expect(async () => {
    // Comparing addresses instead of a size makes a failure name the calls that are still open.
    await expect.poll(() => [...unanswered].map((request) => request.url())).toEqual([]);
    // Each pass moves the app 5 s on and looks only briefly. Something due after 12 s is found in
    // the third pass, at 15 s, provided it is still showing then.
    await app.wait(5000);
    await expect(shown).toBeVisible({ timeout: 500 });
  }).toPass({ intervals: [100] });

/**
 * Sets the prize, spins and returns once a dialog is up. The wait for the reward is registered
 * before the tap, and it is needed because the set of open calls can be empty for a moment between
 * two calls, which would let the clocks run too early.
 */
async function spinTo(app: App, slice: string) {
  await app.sandbox.run("wheel-prize", { slice });
  const reward = app.page.waitForResponse(/unclaimed-reward/);
  await spinButton(app.page).click();
  await reward;
  await waitUntilShown(app, app.dialog);
}

test("a guest logs in at the wheel, wins, loses, and earns a new chance by a deposit", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.run("wheel-chances", { chances: 2 });
  await app.open("/roata");
  await expect(status(page)).toContainText("SUPER PREMII");
  // A guest's tap leads to the login and costs nothing: both chances are still there afterwards.
  await spinButton(page).click();
  await app.submitLogin("demo");
  await expect(status(page)).toHaveText("2 ȘANSE DISPONIBILE");

  await spinTo(app, "cash");
  await expect(disc(page)).toHaveAttribute("style", /rotate\(-180deg\)/);
  // Winning alone claims nothing; the claim belongs to the opening of a chest.
  expect(await sandbox.calls("claim-reward")).toEqual([]);
  await app.dialog.getByRole("button", { name: "Deschide un cufăr 2" }).click();
  // The prize appears in the chest that was tapped, here the second with 50 lei, and the other two
  // show what they might have held. The balance then goes from 1000 to 1050.
  await expect(page.getByTestId("openedChest")).toHaveText([
    "5 lei bonus cash",
    "50 lei bonus cash",
    "20 lei bonus cash",
  ]);
  await expect.poll(() => sandbox.balance()).toBe(1050);
  await app.back();
  await expect(status(page)).toHaveText("1 ȘANSĂ DISPONIBILĂ");
  await page.getByRole("button", { name: /ISTORIC/ }).click();
  await expect(page.getByTestId("spinHistory").getByRole("listitem").last()).toContainText("50 lei bonus cash");

  await spinTo(app, "loss");
  await expect(app.dialog).toContainText("depune acum încă 64.5 lei");
  await app.back();
  // With no chance left the button still reacts here, and answers with a dialog that offers a
  // deposit.
  await spinButton(page).click();
  await expect(page.getByTestId("luckyWheelNoMoreSpinChanceDialog")).toBeVisible();

  const cashier = new Cashier(app);
  await app.dialog.getByRole("button", { name: "Depune acum" }).click();
  await cashier.chooseMethod("Card");
  // 70 lei cover the 64.5 that were missing, which earns exactly one chance.
  await cashier.deposit(70);
  await cashier.answerProvider("confirm");
  await page.getByTestId("depositScreenDepositSuccessDialogButtonKey").click();
  await expect(status(page)).toHaveText("1 ȘANSĂ DISPONIBILĂ");
});

test("an open wheel has the new day's chance, and one that a deposit elsewhere has earned", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.run("wheel-chances", { chances: 0 });
  await app.logIn();
  await app.menu("Roata norocului");
  await expect(page.getByTestId("luckyWheelNoMoreSpinChanceDialog")).toBeVisible();
  await app.back();
  await expect(status(page)).toHaveText("0 ȘANSE DISPONIBILE");
  // Half a day carries the open wheel past midnight, so the count goes from 0 to 1 without a
  // reload.
  await app.wait(12 * 3_600_000);
  await expect(status(page)).toHaveText("1 ȘANSĂ DISPONIBILĂ");

  // The deposit is made while the app is in the background, so the second chance can only be
  // noticed after its return.
  await app.toBack();
  await sandbox.run("payment", { player: "demo", direction: "deposit", lei: 100 });
  await app.toFront();
  await app.wait(6000);
  await expect(status(page)).toHaveText("2 ȘANSE DISPONIBILE");
});

test("a spin without an answer turns to no slice, and then finds what it won", async ({ app, page, sandbox }) => {
  await app.logIn();
  await app.menu("Roata norocului");
  await sandbox.run("wheel-prize", { slice: "sport" });
  await sandbox.rule({ match: "wheels/spin", silent: true });
  await spinButton(page).click();
  // The clocks may run only once the spin has been sent; otherwise the 30 s could pass before
  // there was a call to give up on.
  await expect.poll(() => sandbox.calls("wheels/spin")).toHaveLength(1);
  await app.wait(30_000);
  await expect(page.getByTestId("luckyWheelTreasureChestDialog")).toBeVisible();
  await expect(disc(page)).toHaveAttribute("style", /rotate\(-300deg\)/);
  // Leaving without opening a chest keeps the reward waiting, and the button stays enabled
  // although no new spin is due.
  await app.back();
  await expect(status(page)).toHaveText("Ai o recompensă nesolicitată.");
  await expect(spinButton(page)).toBeEnabled();
});

test.describe("at Tindral", () => {
  test.use({ brand: "TNL" });

  test("the day has one chance, and no deposit buys another", async ({ app, page }) => {
    await app.logIn();
    await app.open("/roata");
    await expect(page.getByRole("figure")).toContainText("Bonus sport, Bonus casino, Bonus cash");
    await spinTo(app, "loss");
    await expect(app.dialog.getByRole("button", { name: "Revino mâine" })).toBeVisible();
    await app.back();
    await expect(status(page)).toContainText("Ne vedem mâine");
    // This brand disables the button after the day's chance, where the other one keeps it active
    // and offers a deposit.
    await expect(spinButton(page)).toBeDisabled();
    await expect(page.getByTestId("spinChanceProgressBar")).toHaveCount(0);
  });
});

test.describe("with motion", () => {
  test.use({ reducedMotion: "no-preference" });

  test("the wheel comes to rest exactly on the server's slice", async ({ app, page }) => {
    await app.logIn();
    await app.menu("Roata norocului");
    await spinTo(app, "jackpot");
    await expect(app.dialog).toContainText("25.000 lei");
    // The matrix holds the cosine and sine of the resting angle: -0.5 and 0.866025 mean 120
    // degrees. Whole turns made on the way vanish in it, so only the final position counts, and
    // the check repeats until the disc has stopped.
    await expect(disc(page)).toHaveCSS("transform", "matrix(-0.5, 0.866025, -0.866025, -0.5, 0, 0)");
  });

  test("the brand's animations play, a shower stands in for one, and a missing picture leaves no mark", async ({
    app,
    page,
    sandbox,
  }) => {
    await sandbox.run("wheel-design", { design: "HALLOWEEN" });
    // Both failures are arranged before the login, ahead of the first time the wheel can ask for
    // these files.
    await sandbox.rule({ match: "confetti_animation.json", status: 404 });
    await sandbox.rule({ match: "logo_ro.webp", status: 404 });
    await app.logIn();
    await app.menu("Roata norocului");
    // Being attached is enough, since a path of a running animation need not be visible in every
    // frame.
    await expect(page.getByTestId("wheelAnimation-ghosts").locator("svg path").first()).toBeAttached();
    await expect(page.locator('img[src*="logo_ro"]')).toBeHidden();
    await spinTo(app, "jackpot");
    await expect(page.getByTestId("wheelAnimation-coins").locator("svg path").first()).toBeAttached();
    // Spans are the pieces of the substitute shower. The coins must have none because their
    // animation loaded, while the confetti, whose file is missing, must have them.
    await expect(page.getByTestId("wheelAnimation-coins").locator("span")).toHaveCount(0);
    await expect(page.getByTestId("wheelAnimation-confetti").locator("span").first()).toBeVisible();
  });
});

test.describe("in an English app", () => {
  test.use({ preferences: { consent_given: true, user_locale: "en" } });

  test("Marleth's wheel speaks Romanian and leaves the app English", async ({ app, page, sandbox }) => {
    await app.open("/roata");
    await expect(spinButton(page)).toHaveText("ÎNVÂRTE ROATA");
    // The language is forced on the wheel's own call only; the page keeps the player's choice.
    expect(await sandbox.calls("wheels/active")).toMatchObject([{ headers: { "accept-language": "ro" } }]);
    await expect(page.locator("html")).toHaveAttribute("lang", "en");
  });
});

test.describe("the floating wheel", () => {
  // Long appearances, so that a slow machine misses none.
  test.use({ flags: { fortuneWheelButtonWidgetEnabled: true, fortuneWheelButtonWidgetDisplayTime: 600 } });

  test("appears over the casino but not over the cashier or sport, can be moved, and opens the wheel", async ({
    app,
    page,
  }) => {
    const button = page.getByTestId("wheelOfFortuneButton");
    await app.logIn();
    await waitUntilShown(app, button);
    await expect(button).toContainText("AI 3 ȘANSE");

    await button.hover();
    await page.mouse.down();
    // It follows the finger only after a long press.
    const { x, y } = (await button.boundingBox())!;
    // Moves made before the long press has taken hold have no effect, so they are repeated until
    // the button shifts. It is held at its middle, 60 px from the left edge, so a pointer at x +
    // 50 pulls it 10 px to the left.
    await expect(async () => {
      await page.mouse.move(x + 50, y + 60);
      expect((await button.boundingBox())!.x).toBeLessThan(x);
    }).toPass();
    await page.mouse.move(100, 200);
    await page.mouse.up();
    // The pointer ends at 100 and the middle lies 60 px in, so the left edge is stored as 40. By
    // the same sum the top is 200 - 60 = 140, which is checked further down.
    expect(await page.evaluate(() => localStorage.getItem("floating_button_offset_xportrait"))).toBe("40");

    await new Cashier(app).openQuickDeposit();
    await expect(page.getByRole("heading", { name: "Alege metoda de plată" })).toBeVisible();
    await expect(button).toBeHidden();
    await app.back();
    await page.getByTestId("cancelDepositDialogButtonKey").click();
    await waitUntilShown(app, button);

    await app.menu("Sport");
    // A hidden button proves little at once; the 30 s give it the time in which it could have
    // appeared.
    await app.wait(30_000);
    await expect(button).toBeHidden();
    await app.menu("Casino");
    await waitUntilShown(app, button);
    expect(await button.boundingBox()).toMatchObject({ x: 40, y: 140 });
    await button.click();
    await expect(status(page)).toHaveText("3 ȘANSE DISPONIBILE");
  });

  test("tells the chances as they are after the last spin, and after the deposit that earns another", async ({
    app,
    page,
    sandbox,
  }) => {
    const button = page.getByTestId("wheelOfFortuneButton");
    await sandbox.run("wheel-chances", { chances: 1 });
    await app.logIn();
    await waitUntilShown(app, button);
    await expect(button).toContainText("AI 1 ȘANSĂ");
    await app.menu("Roata norocului");
    await spinTo(app, "loss");
    // The first step back closes the result dialog, the second leaves the wheel.
    await app.back();
    await app.back();
    // The button must be gone before the next wait, or an earlier appearance with its old text
    // could be taken for the new one.
    await expect(button).toBeHidden();
    await waitUntilShown(app, button);
    await expect(button).toContainText("Depune 64.50 lei");

    const cashier = new Cashier(app);
    await cashier.openQuickDeposit();
    await cashier.chooseMethod("Card");
    await cashier.deposit(70);
    await cashier.answerProvider("confirm");
    await page.getByTestId("depositScreenDepositSuccessDialogButtonKey").click();
    await expect(button).toBeHidden();
    await waitUntilShown(app, button);
    await expect(button).toContainText("AI 1 ȘANSĂ");
  });
});
