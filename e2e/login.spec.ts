/*
 * Takes a player through logging in, being remembered, losing the session, resetting a password
 * and using a fingerprint. Most of the proof lies in the requests that the sandbox recorded: how
 * many logins and validations were sent tells a kept session from a renewed one. Server answers
 * are refused or delayed by rules that are set before the step they concern. The tests for expiry
 * and for the automatic login also control the order in which requests end.
 */
import type { Request } from "@playwright/test";
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";
import { guestBar, logInAndBeRemembered, logOut } from "./drivers/login";

/**
 * Exact matching respects case, which keeps the buttons "Da" and "DA" apart. Both are used below.
 */
const button = ({ dialog }: App, name: string) => dialog.getByRole("button", { name, exact: true });
const errorText = ({ dialog }: App) => dialog.getByTestId("errorDialogMessageText");

/** Lets the session expire before the next poll. The jump waits for calm: it would time out a request under way. */
function watchForExpiry(app: App) {
  // Holds the requests that have started but neither finished nor failed. The listeners must be
  // attached before the login, or a request already under way would go unnoticed.
  const underWay = new Set<Request>();
  app.page.on("request", (request) => request.url().includes("/services/pgapi") && underWay.add(request));
  app.page.on("requestfinished", (request) => underWay.delete(request));
  app.page.on("requestfailed", (request) => underWay.delete(request));
  // The order matters: first no request is open, then the sessions end on the server, then a
  // minute passes so that the next poll meets the ended session. It can be called repeatedly.
  return async () => {
    await expect.poll(() => underWay.size).toBe(0);
    await app.sandbox.run("expire-sessions");
    await app.wait(60_000);
  };
}

test("a player logs in past the challenge, returns logged in, and stays out after a logout", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open();
  await guestBar(app).click();
  await expect(page.getByTestId("loginScreenSignInButton")).toBeDisabled();
  await logInAndBeRemembered(app);
  await expect(guestBar(app)).toBeHidden();
  // Searches all of the local storage, so the password may not lie there in plain text under any
  // key.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain("Demo1234!");

  await app.open();
  // The first validation belongs to the login and the second to the restart.
  await expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(2);
  await expect(guestBar(app)).toBeHidden();
  // A list matches only at the same length, so this also says that the restart sent no second
  // login. The one that was sent carried a token from the challenge.
  expect(await sandbox.calls("player/login")).toMatchObject([
    { body: { "cf-turnstile-response": expect.any(String) } },
  ]);

  await logOut(app);
  await app.open("/biometricSettingsAppRoute");
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  // The screen asked for before the login must exist again. It is enough that it is attached,
  // since something else may lie over it.
  await expect(page.locator('[data-layer="biometricSettingsRoute"]')).toBeAttached();
});

test("a refusal says why and keeps what was typed, although the challenge is down", async ({ app, page, sandbox }) => {
  await sandbox.rule({ match: "turnstile/v0/token", status: 500, times: 3 });
  await app.open("/loginAppRoute");
  // The blank and the question mark are not accepted by the field, so "wrong 1?" is kept as
  // "wrong1", the value that has to survive the refusal.
  await app.submitLogin("demo", "wrong 1?");
  await expect(errorText(app)).toHaveText("Credențiale invalide!");
  await button(app, "OK").click();
  await expect(page.getByLabel("Parolă", { exact: true })).toHaveValue("wrong1");

  await app.submitLogin("unconfirmed");
  await expect(errorText(app)).toContainText("confirmă adresa de email");
  await button(app, "OK").click();

  await app.submitLogin("excluded");
  await expect(button(app, "Ridicare autoexcludere")).toBeVisible();
  // For this account the way to lift the exclusion takes the place of the plain confirmation.
  await expect(button(app, "OK")).toBeHidden();

  await app.back();
  await page.getByRole("button", { name: "Ai uitat parola?" }).click();
  await app.dialog.getByLabel("Adresă de e-mail").fill("closed@players.example");
  await button(app, "Verifică e-mailul").click();
  await button(app, "Redeschide contul").click();
  await expect(app.screen("reopenAccountAppRoute")).toBeVisible();
});

test.describe("without the challenge", () => {
  test.use({ flags: { useTurnstile: false } });

  test("a double tap sends one login", async ({ app, page, sandbox }) => {
    // Ten minutes of delay keep the first login unanswered while the second tap comes.
    await sandbox.rule({ match: "player/login", delay: 600_000 });
    await app.open("/loginAppRoute");
    await app.submitLogin("demo");
    await page.getByTestId("loginScreenSignInButton").click();
    await expect.poll(() => sandbox.calls("player/login")).not.toHaveLength(0);
    // Moves the sandbox on by exactly the delay, which lets the held answer out.
    await sandbox.run("advance", { ms: 600_000 });
    await expect(app.screen("loginRoute")).toBeHidden();
    // Counted after the login has gone through, so a second request would have been recorded by
    // now.
    const logins = await sandbox.calls("player/login");
    expect(logins).toHaveLength(1);
    expect(logins[0]!.body).not.toHaveProperty("privateKey");
  });
});

test("an expired session is renewed unseen, until the password no longer fits", async ({ app, sandbox }) => {
  const expire = watchForExpiry(app);
  await logInAndBeRemembered(app);
  await expire();
  // The renewal sends a login and a validation of its own, so both counts go from one to two, and
  // no dialog appears.
  await expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(2);
  expect(await sandbox.calls("player/login")).toHaveLength(2);
  await expect(errorText(app)).toBeHidden();

  // Changes the password on the server, so the one that the app remembers is refused at the next
  // renewal.
  await sandbox.run("password");
  await expire();
  await expect(errorText(app)).toHaveText("Credențiale invalide!");
  await button(app, "OK").click();
  await expect(guestBar(app)).toBeVisible();
});

test("a forgotten password is replaced through the mailed link, once", async ({ app, page, sandbox }) => {
  await app.open("/loginAppRoute");
  await page.getByRole("button", { name: "Ai uitat parola?" }).click();
  await app.dialog.getByLabel("Adresă de e-mail").fill("demo@players");
  // An address whose domain has no ending is stopped by the form, before anything is sent.
  await expect(button(app, "Verifică e-mailul")).toBeDisabled();
  // With the blank that a keyboard's suggestion leaves.
  await app.dialog.getByLabel("Adresă de e-mail").fill("demo@players.example ");
  await button(app, "Verifică e-mailul").click();
  await expect(app.dialog).toContainText("a fost trimis");

  const link = (await sandbox.outbox("mail"))[0]!.link as string;
  const [field, reset] = [
    page.getByLabel("Parolă", { exact: true }),
    page.getByRole("button", { name: "Resetează parola" }),
  ];
  await app.open(link);
  // This value is stopped by the form itself. The next one passes the form and is refused by the
  // server, after which the same screen must still take another.
  await field.fill("letters");
  await expect(reset).toBeDisabled();
  await sandbox.rule({ match: "password/reset", status: 400, body: { errorMessage: "InvalidPassword" } });
  await field.fill("Stale5678");
  await reset.click();
  await expect(errorText(app)).toHaveText("Parola este incorectă!");
  await button(app, "OK").click();
  await field.fill("Fresh5678");
  await reset.click();
  await button(app, "OK").click();
  // The login uses the account's former password, so its refusal shows that the reset took effect.
  await app.submitLogin("demo");
  await expect(errorText(app)).toHaveText("Credențiale invalide!");

  // The link was already used, so it must change nothing. The login at the end with the second
  // password confirms that the third was not stored.
  await app.open(link);
  await field.fill("Again5678");
  await reset.click();
  await expect(errorText(app)).toContainText("Parola ta nu a fost schimbată");
  await button(app, "OK").click();
  await expect(app.screen("loginRoute")).toBeVisible();
  // The blank after the name must not get in the way of the login.
  await app.logIn("demo ", "Fresh5678");
});

test("a player who accepts the offer logs in by fingerprint, and switches that off with the password", async ({
  app,
  page,
  sandbox,
}) => {
  // A virtual authenticator stands in for the fingerprint reader. It counts its user as verified,
  // so the browser's prompt is answered without a person. This needs the DevTools protocol.
  const device = await page.context().newCDPSession(page);
  await device.send("WebAuthn.enable");
  await device.send("WebAuthn.addVirtualAuthenticator", {
    options: { protocol: "ctap2", transport: "internal", hasUserVerification: true, isUserVerified: true },
  });
  // The storage holds text, so the switch reads as "true" or "false", and as null as long as
  // nothing was ever stored.
  const isSwitchedOn = () => page.evaluate(() => localStorage.getItem("biometric_login"));

  await logInAndBeRemembered(app);
  await button(app, "Da").click();
  await expect.poll(isSwitchedOn).toBe("true");
  await logOut(app);

  await app.open("/biometricSettingsAppRoute");
  // Found only while it is switched on. Nothing was typed since the logout, so reaching this
  // screen already took the fingerprint.
  await page.getByRole("switch", { name: "Autentificare", checked: true }).click();
  // One login by password and one by fingerprint.
  expect(await sandbox.calls("player/login")).toHaveLength(2);
  // A wrong password must leave the dialog open, so that the right one can be entered in the same
  // place.
  await app.dialog.getByLabel("Parolă", { exact: true }).fill("wrong1");
  await button(app, "Autentificare").click();
  await expect(page.getByText("Parolă invalidă")).toBeVisible();
  await app.dialog.getByLabel("Parolă", { exact: true }).fill("Demo1234!");
  await button(app, "Autentificare").click();
  await button(app, "DA").click();
  await expect.poll(isSwitchedOn).toBe("false");
});

test("an automatic login that fails before the first screen shows its dialog over it", async ({
  app,
  page,
  sandbox,
}) => {
  await logInAndBeRemembered(app);
  // The start waits for the English texts, which are held back until the login has failed.
  await page.evaluate(() => localStorage.setItem("user_locale", '"en"'));
  // Both rules are needed: with the first the start cannot load the player, and with the second
  // the automatic login is refused as well.
  await sandbox.rule({ match: "player-extended", status: 400 });
  await sandbox.rule({ match: "player/login", status: 400 });
  // Prepared before the app opens, as the refused login happens during the start.
  const refused = page.waitForResponse(/player\/login/).then((response) => response.finished());
  // The texts are let through only after the refusal has fully arrived, so the failure surely
  // comes before there is a screen to show it on.
  await page.route(/\.en-[\w-]+\.js$/, (route) => refused.then(() => route.continue()));
  await app.open("/promo");

  await expect(errorText(app)).toBeVisible();
  // Closing the dialog must uncover a working app, not an empty start.
  await app.back();
  await expect(app.navigation).toBeVisible();
});
