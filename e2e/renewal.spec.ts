/*
 * Checks that a remembered player can go on when the session has ended or the profile comes late.
 * Each test logs in first, then ends the sessions or sets a rule in the sandbox, and goes on in
 * the page as a player would. A rule has to be set before the step that sends the matching
 * request, because it shapes answers that are still to come.
 */
import { expect, test } from "./drivers/journey";
import { logInAndBeRemembered } from "./drivers/login";

test("with an expired token a freebie is claimed, and a game starts", async ({ app, page, sandbox }) => {
  // The renewal looks for pop-ups, and may already find the one about this bonus.
  await sandbox.rule({ match: "message/unread-count", status: 503, times: 99 });
  await logInAndBeRemembered(app, "newcomer");
  const offer = page.getByRole("dialog", { name: "Alege un bonus" });
  await offer.getByRole("button", { name: "100 de rotiri gratuite" }).click();
  await sandbox.run("expire-sessions");
  // Whichever call finds the expiry first, the claim meets it too.
  await sandbox.rule({ match: "/bonus/opt-in", status: 401 });
  await page.getByTestId("welcomeBonusCTAButton").click();
  await expect(page.getByTestId("freebieConfirmationDialogButtonKey")).toBeVisible();
  await app.back();
  await app.menu("Casino");

  // The sessions end a second time, so the game cannot profit from the renewal that the claim has
  // brought about.
  await sandbox.run("expire-sessions");
  await page.getByTestId("casinoScreen").getByRole("button", { name: "Vulpea Polară", exact: true }).first().click();
  await expect(page.getByTestId("gameFrame").contentFrame().getByRole("button", { name: "Rotește" })).toBeVisible();
});

test("the wheel waits for a remembered player whose profile is slow", async ({ app, page, sandbox }) => {
  await logInAndBeRemembered(app);
  await sandbox.rule({ match: "player-extended", delay: 1500 });
  await app.open("/roata");
  await expect(page.getByTestId("luckyWheelStatus")).toHaveText("3 ȘANSE DISPONIBILE");
});

test("a renewal leaves a running game and all around it as they are", async ({ app, page, sandbox }) => {
  await logInAndBeRemembered(app);
  await app.open("/virtuale");
  const screen = app.screen("virtualsRoute");
  await expect(screen.getByTestId("balanceFieldAmount")).toHaveText("1 000.00 LEI");
  await expect(screen.getByTestId("productFrame")).toBeVisible();
  // Kept as one string of markup, the screen fails the comparisons below even if a single
  // attribute changes.
  const before = await screen.innerHTML();
  const checks = await sandbox.calls("online-clients/validate");

  await sandbox.run("expire-sessions");
  // The held answer leaves time to look at the screen during the renewal. The 2 expected below are
  // the first login and this one.
  await sandbox.rule({ match: "player/login", delay: 1000 });
  await page.clock.runFor(10_000);
  await expect.poll(() => sandbox.calls("player/login")).toHaveLength(2);
  expect(await screen.innerHTML(), "during the renewal").toBe(before);
  await expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(checks.length + 1);
  expect(await screen.innerHTML(), "after it").toBe(before);
});
