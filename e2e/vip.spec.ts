/*
 * Plays the VIP screen through a browser against a sandbox that holds the loyalty points and can
 * be told to fail. Points or failures meant for the first loyalty call are set before the login; a
 * level that is to be announced is set after that call has been counted. The last test also steers
 * the page clock by hand.
 */
import { expect, test } from "./drivers/journey";

test.use({ brand: "CRB" });

test("a Gold player sees their progress, their benefits, and those that are still locked", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.run("vip", { points: 8000 });
  await app.logIn();
  await app.menu("VIP");

  const screen = app.screen("vipRoute");
  await expect(screen.getByRole("heading", { name: "VIP GOLD" })).toBeVisible();
  await expect(screen.getByText("40.0 %")).toBeVisible();
  await expect(page.getByRole("tab", { name: "Gold" })).toHaveAttribute("aria-selected", "true");
  const benefits = page.getByRole("tabpanel");
  await expect(benefits).toContainText("Sunt ale tale.");
  await expect(benefits.getByText("Cashback 10%")).toBeInViewport();

  await page.getByRole("tab", { name: "Diamond" }).click();
  await expect(benefits).toContainText("Beneficiile nivelului Diamond");
  await expect(benefits).not.toContainText("Sunt ale tale.");

  await screen.getByText("Cum strâng puncte?").click();
  await expect(screen.getByText("*Mizele din bani bonus nu aduc puncte.")).toBeVisible();
});

test("without a loyalty record no percentage is shown, and another try brings it", async ({ app, sandbox }) => {
  // One failure is spent by the call after the login, which is awaited below, the other by opening
  // the screen, so the alert's button makes the first call that succeeds.
  await sandbox.rule({ match: "/loyalty", status: 500, times: 2 });
  await app.logIn();
  await expect.poll(() => sandbox.calls("/loyalty")).toHaveLength(1);
  await app.menu("VIP");

  const screen = app.screen("vipRoute");
  await expect(screen.getByRole("tab", { name: "Silver" })).toBeVisible();
  await expect(screen.getByText(/\d %/)).toHaveCount(0);

  await screen.getByRole("alert").getByRole("button").click();
  await expect(screen.getByText("0.0 %")).toBeVisible();
});

test("a tap beside the congratulation closes it, unless it was meant for the page beneath", async ({
  app,
  page,
  sandbox,
}) => {
  const dialog = page.getByTestId("vipLevelDialog");
  const tapBeside = () => page.mouse.click(195, 780);
  await app.logIn();
  await expect.poll(() => sandbox.calls("/loyalty")).toHaveLength(1);
  await sandbox.run("vip", { points: 8000, announce: true });
  // Time now moves only through runFor: the tap at 500 ms must leave the dialog open, the one at
  // 2000 ms closes it.
  await app.pauseIn(60_000);
  await expect(dialog).toBeVisible();
  await page.clock.runFor(500);
  await tapBeside();
  await page.clock.runFor(500);
  await expect(dialog).toBeVisible();

  await page.clock.runFor(1000);
  await tapBeside();
  await page.clock.resume();
  await expect(dialog).toBeHidden();
});
