/*
 * Runs two tabs of one browser side by side and checks that they agree on who is logged in, on
 * renewed sessions and on the time played. A test acts in one tab and reads the effect in the
 * other, or in the sandbox's record of calls. Stored data link the tabs, so a step in the second
 * tab may have to wait until the first one's change has settled.
 */
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";
import { guestBar, logInAndBeRemembered, logOut, storedSecrets } from "./drivers/login";

const balance = ({ page }: App) => page.getByTestId("mainScreenAppBar").getByTestId("balanceFieldAmount");
const loggedIn = async ({ sandbox }: App) =>
  (await sandbox.calls("player/login")).map(({ body }) => (body as { username: string }).username);

test("a tab that slept through a change of player closes what it showed, and follows", async ({ app, sandbox }) => {
  await sandbox.run("balance", { player: "novice", lei: 77 });
  await logInAndBeRemembered(app);
  await app.open("/limitsAppRoute");
  await expect(app.screen("limitsRoute")).toBeVisible();
  const second = await app.openTab();
  await app.toBack({ asleep: true });
  await logOut(second);
  // The old password must be gone from the store before the next player logs in, or the sleeping
  // tab could still come back as the first one.
  await expect.poll(() => storedSecrets(second)).not.toContain("automaticLoginPassword");
  await second.logIn("novice");

  await app.toFront();
  await expect(app.screen("limitsRoute")).toHaveCount(0);
  await expect(balance(app)).toContainText("77.00");
  await second.open();
  await expect(balance(second)).toContainText("77.00");
  expect(await loggedIn(app)).toEqual(["demo", "novice"]);
});

test("two tabs renew with one login, also where it ends the older session", async ({ app, sandbox }) => {
  await sandbox.run("single-session");
  await logInAndBeRemembered(app);
  const second = await app.openTab();
  await expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(2);
  await sandbox.run("expire-sessions");
  // A slow login keeps the first renewal under way while the other tab also finds its session
  // expired. The record must then hold one login more, not two.
  await sandbox.rule({ match: "player/login", delay: 1000 });
  await Promise.all([app.open(), second.open()]);
  await app.toFront();
  await expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(4);
  expect(await loggedIn(app)).toEqual(["demo", "demo"]);
});

test.describe("without the automatic login", () => {
  test.use({ flags: { isAutomaticLoginEnabled: false } });

  test("a logout ends every tab, each with its own token", async ({ app, page }) => {
    await app.logIn();
    const second = await app.openTab();
    await second.logIn();
    await expect(guestBar(app)).toBeHidden();
    // The wait is set before the second tab logs out, because this tab's own logout call may
    // follow at once.
    const told = page.waitForResponse(/player\/logout/);
    await logOut(second);
    expect((await told).ok()).toBe(true);
    await expect(guestBar(app)).toBeVisible();
  });
});

test("the hour of play runs through both tabs, and one answer serves both", async ({ app }) => {
  const reminder = ({ page }: App) => page.getByTestId("realityCheckDialog");
  await app.logIn();
  await app.wait(40 * 60_000);
  const second = await app.openTab();
  await expect(balance(second)).toContainText("LEI");
  // Forty minutes in the first tab and twenty in the second make the sixty that the reminder
  // names; neither tab reaches them alone.
  await second.wait(20 * 60_000);
  await expect(reminder(second)).toContainText("60 minute");
  await second.open();
  await expect(reminder(app)).toContainText("60 minute");
  await second.page.getByTestId("realityCheckDialogContinueButton").click();
  await expect(reminder(app)).toHaveCount(0);
});
