/*
 * Takes players through the limits, breaks and closings of an account, and through the way back
 * after an exclusion. The page is worked as a player would, while the sandbox makes requests fail
 * or wait and afterwards tells what was sent and stored. The tests that bar an account end in the
 * same check, which looks at the page, the browser's storage, the account and a new login in turn.
 * Countdowns and hours pass on a clock that the tests move, so page time goes by without real
 * waiting.
 */
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";

/** Opens an address that needs a player, through the login that it leads to. */
async function openAsPlayer(app: App, address: string) {
  await app.open(address);
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
}

/**
 * Expects the button to be disabled at first, so a dialog without a countdown fails here. The
 * clock then moves on 4 s at a time until the button is enabled. The zero interval retries at
 * once, as the waiting happens on the page's clock.
 */
async function passCountdown({ page }: App, label: RegExp) {
  const button = page.getByRole("button", { name: label });
  await expect(button).toBeDisabled();
  await expect(async () => {
    await page.clock.runFor(4000);
    expect(await button.isEnabled()).toBe(true);
  }).toPass({ intervals: [0] });
  await button.click();
}

/**
 * Sends the password and returns without waiting for the outcome. Callers rely on this, both to
 * look for the message about a wrong password and to act while the request is still under way.
 */
async function confirmWith({ page }: App, password: string) {
  await page.getByTestId("biometricLoginPopupPasswordInputField").locator("input").fill(password);
  await page.getByTestId("biometricLoginPopupSignInButton").click();
}

/**
 * Expects the demo account to have the given status and the player to be out. The account is read
 * just once, without polling, so the two waits before it must come first: they give the page time
 * to finish. The new login at the end shows that the platform refuses the player, not merely that
 * the page has forgotten them.
 */
async function expectLockedOut(app: App, status: string) {
  await expect(app.page.locator("[data-layer=limitsRoute], [data-layer=closeAccountRoute]")).toHaveCount(0);
  await expect.poll(() => app.page.evaluate(() => localStorage.getItem("logged_out"))).toBe("true");
  expect(await app.sandbox.read("accounts")).toMatchObject({ demo: { status } });
  await app.open("/loginAppRoute");
  await app.submitLogin("demo");
  await expect(app.page.getByTestId("errorDialogMessageText")).toBeVisible();
}

test("a limit is set, raised and the raise cancelled; one that failed is not shown as set", async ({ app, page }) => {
  await openAsPlayer(app, "/limitsAppRoute");
  const daily = app.screen("limitsRoute").getByRole("region").first();
  const field = daily.getByRole("textbox");
  // The amount is checked in the dialog before it is applied, so the pattern must fit the question
  // to the player, not the message after saving.
  async function save(button: string, message: RegExp) {
    await daily.getByRole("button", { name: button }).click();
    await expect(app.dialog).toContainText(message);
    await page.getByTestId("applyLimitDialogButtonKey").click();
  }

  // In this field the point is the decimal sign, so 5.000 could be taken for five lei. It is
  // refused beside the field, before a dialog opens.
  await field.pressSequentially("5.000");
  await daily.getByRole("button", { name: "Aplică limita" }).click();
  await expect(daily.getByRole("alert")).toContainText("fără separator de mii");
  await expect(app.dialog).toHaveCount(0);

  // The second attempt below succeeds without any rule being cleared, so this failure is used up
  // by the first one.
  await app.sandbox.rule({ match: "POST pgapi/api/portal/v1/player/limit", status: 500 });
  await field.fill("500");
  await save("Aplică limita", /500\.00 lei/);
  await expect(page.getByText("Limită ne salvată")).toBeVisible();
  await expect(app.dialog).toHaveCount(0);
  await expect(app.screen("limitsRoute").locator("[aria-busy=true]")).toHaveCount(0);
  // The sign for no limit must still be there: the 500 that failed to save may not appear as if it
  // were in force.
  await expect(daily).toContainText("∞");

  await field.fill("500");
  await save("Aplică limita", /500\.00 lei/);
  await expect(page.getByText("Limita a fost salvată cu succes!")).toBeVisible();
  await expect(field).toHaveValue("500.00");

  // With the focus the field drops its decimals: 500.00 becomes 500, and one Backspace at the end
  // leaves 50. Had the decimals stayed, the result would be 500.0.
  await field.click();
  await field.press("End");
  await field.press("Backspace");
  await expect(field).toHaveValue("50");
  await field.fill("600");
  // A raise does not apply at once. The dialog names the day it starts, and the field goes back to
  // the 500.00 that is still in force. The s flag lets the pattern run across line breaks between
  // amount and date.
  await save("Schimbă limita", /600\.00 lei.*16 sept\. 2026/s);
  await expect(daily).toContainText("Limită în așteptare: 600.00 LEI");
  await expect(field).toHaveValue("500.00");
  // What is left is counted from the limit in force: 500 - 120 = 380. Counted from the waiting 600
  // it would be 480. The new amount is looked for after the app has spent a minute in the
  // background and returned.
  await app.sandbox.run("payment", { lei: 120 });
  await app.toBack();
  await app.wait(60_000);
  await app.toFront();
  await expect(daily).toContainText("380.00 LEI");

  // Selected before it has the focus, the old amount is replaced too.
  await field.fill("700");
  await expect(field).toHaveValue("700");

  // This removes the waiting raise and not the limit itself, which is why the text about waiting
  // has to disappear.
  await daily.getByRole("button", { name: "Șterge", exact: true }).click();
  await page.getByTestId("deleteLimitDialogButtonKey").click();
  await expect(page.getByText("Limită ștearsă")).toBeVisible();
  await expect(daily).not.toContainText("în așteptare");
});

test("a time-out takes a period, the countdown and the password, waits for no clock, and bars the next login", async ({
  app,
  page,
}) => {
  await openAsPlayer(app, "/limitsAppRoute?tab=1");
  const ask = page.getByRole("button", { name: "Vreau o pauză" });
  await ask.click();
  await expect(page.getByText("Vă rugăm să selectați o perioadă de timp.")).toBeVisible();
  await page.getByTestId("pauseTimeDropdown").selectOption({ label: "3 zile" });
  await ask.click();
  await passCountdown(app, /DA, VREAU SĂ IAU O PAUZĂ/);
  await confirmWith(app, "Wrong1234");
  await expect(page.getByText("Parola introdusă este incorectă")).toBeVisible();
  // The server's time is held back for a minute, so the time-out has to be set without it. The
  // rule comes after the wrong password and before the right one.
  await app.sandbox.rule({ match: "server-time", delay: 60_000 });
  await confirmWith(app, "Demo1234!");
  // Leaving before the request is out would test nothing, so the test first waits until the
  // sandbox has seen it.
  await expect.poll(() => app.sandbox.calls("server-time")).not.toEqual([]);
  await app.back();
  await page.getByRole("tab", { name: "Limite" }).click();
  await page.getByRole("tab", { name: "Vreau o pauză" }).click();
  // Neither going back, changing tabs nor closing gets the player out of a confirmed time-out: the
  // button is still busy afterwards.
  await page.getByTestId("limitScreenAppBarCloseButton").click();
  await expect(page.getByTestId("biometricLoginPopupSignInButton")).toHaveAttribute("aria-busy", "true");
  // The clock jumps 2.5 s while the answer is held for 60 s, so the lock-out below does not come
  // from that answer.
  await page.clock.fastForward(2500);

  await expectLockedOut(app, "timedOut");
  const sent = await app.sandbox.calls("player/time-out");
  // Exactly one request is expected, so the wrong password has sent none. Three days from 14
  // September give the 17th, and the Z marks the hour as UTC.
  expect(sent.map(({ body }) => body)).toEqual([{ excludedUntil: expect.stringMatching(/^2026-09-17T09:.*Z$/) }]);
});

test("a time-out is set although the app is closed at once", async ({ app, page }) => {
  await openAsPlayer(app, "/limitsAppRoute?tab=1");
  await page.getByTestId("pauseTimeDropdown").selectOption({ label: "3 zile" });
  await page.getByRole("button", { name: "Vreau o pauză" }).click();
  await passCountdown(app, /DA, VREAU SĂ IAU O PAUZĂ/);
  await app.sandbox.rule({ match: "server-time", delay: 60_000 });
  await confirmWith(app, "Demo1234!");
  // The page may close once the confirmation has led to a request. From then on the sandbox is
  // asked, since there is no page left to look at.
  await expect.poll(() => app.sandbox.calls("server-time")).not.toEqual([]);
  await page.close();
  await expect.poll(() => app.sandbox.read("accounts")).toMatchObject({ demo: { status: "timedOut" } });
});

test("a self-exclusion can be stepped back from, and bars the next login", async ({ app, page }) => {
  await openAsPlayer(app, "/limitsAppRoute?tab=2");
  await page.getByRole("button", { name: "Mai multe opțiuni" }).click();
  await page.getByRole("checkbox").click();
  await page.getByRole("combobox").selectOption({ label: "6 Luni" });
  // Goes from the form to the password, which is a screen of its own here: the heading shows while
  // no dialog is left. It runs twice, because stepping back must leave a form that can be sent
  // again as it stands.
  async function reachPassword() {
    await page.getByRole("button", { name: "Autoexcludere" }).click();
    await passCountdown(app, /DA, VREAU SĂ MĂ AUTOEXCLUD/);
    await expect(page.getByRole("heading", { name: "Confirmare" })).toBeVisible();
    await expect(page.locator("[role=dialog]")).toHaveCount(0);
  }
  await reachPassword();
  await app.back();
  await expect(page.getByRole("checkbox")).toBeChecked();
  await reachPassword();
  await confirmWith(app, "Demo1234!");

  await expectLockedOut(app, "selfExcluded");
  const [sent] = await app.sandbox.calls("player/self-exclude");
  // Six months from 14 September 2026 lead to 14 March 2027. Unlike the time-out, this date ends
  // in its milliseconds, without a Z.
  expect(sent!.body).toEqual({ excludedUntil: expect.stringMatching(/^2027-03-14T12:.*\.000$/) });
});

test("the player may ask for support instead, and the account closes only when the platform agrees", async ({
  app,
  page,
}) => {
  await openAsPlayer(app, "/closeAccountAppRoute");
  const assistance = app.screen("assistantScreen");
  // The failed request must still leave the player a way to get help, so the message comes with a
  // phone number. Going back and asking again then succeeds.
  await app.sandbox.rule({ match: "api/v2/tickets", status: 503 });
  await page.getByTestId("AssistanceButton").click();
  await expect(assistance).toContainText("Nu am putut confirma cererea ta de a fi contactat.");
  await expect(assistance).toContainText("0300000003");
  await app.back();
  await page.getByTestId("AssistanceButton").click();
  await expect(assistance).toContainText("Unul dintre colegii noștri te va contacta");
  // The list must hold exactly one ticket, so the attempt that failed has left none behind.
  await expect
    .poll(() => app.sandbox.outbox("support-ticket"))
    .toMatchObject([{ subject: expect.stringMatching(/^\[MRL\] /), name: "demo", email: "demo@players.example" }]);
  await app.back();

  await app.sandbox.rule({ match: "player/close", status: 500, times: 2 });
  await page.getByRole("button", { name: "ÎNCHIDERE PROFIL" }).click();
  await page.getByRole("button", { name: "CONTINUI" }).click();
  await page.getByTestId("apiErrorDialogButton").click();
  // The answer is held so that the back press falls into the middle of the closing. The screen
  // must stay, still busy, until the platform has agreed.
  await app.sandbox.rule({ match: "player/close", delay: 50_000 });
  await page.getByRole("button", { name: "CONTINUI" }).click();
  await app.back();
  await expect(app.screen("closeAccountRoute").locator("[aria-busy=true]")).toBeVisible();
  // The sandbox's time moves on by just the 50 s of the delay, which lets the held answer go.
  await app.sandbox.run("advance", { ms: 50_000 });
  await expectLockedOut(app, "closedByPlayer");
});

test("with biometrics on, a closing that the device does not confirm takes the password", async ({ app, page }) => {
  // The virtual authenticator stands in for the device's fingerprint or face check. It is driven
  // through the DevTools protocol, so this test needs a Chromium browser, and it must exist before
  // the app offers biometrics.
  const device = await page.context().newCDPSession(page);
  await device.send("WebAuthn.enable");
  const { authenticatorId } = await device.send("WebAuthn.addVirtualAuthenticator", {
    options: { protocol: "ctap2", transport: "internal", hasUserVerification: true, isUserVerified: true },
  });
  await openAsPlayer(app, "/closeAccountAppRoute");
  await app.dialog.getByRole("button", { name: "Da", exact: true }).click();
  await expect.poll(() => page.evaluate(() => localStorage.getItem("biometric_login"))).toBe("true");
  // The second setting is written straight into the storage. Opening the settings then proves that
  // the app reads it, with two switches on.
  await page.evaluate(() => localStorage.setItem("biometric_auto_exclusion", "true"));
  await app.open("/biometricSettingsAppRoute");
  await expect(page.getByRole("switch", { checked: true })).toHaveCount(2);
  await app.back();
  await (
    await app.menu()
  )
    .getByRole("button", { name: /Contul meu/ })
    .first()
    .click();
  await page.getByRole("button", { name: "Închidere profil" }).click();
  await app.screen("closeAccountRoute").getByRole("button", { name: "ÎNCHIDERE PROFIL" }).click();
  const proceed = page.getByRole("button", { name: "CONTINUI" });

  // From here on the device is there but does not confirm its user, so the app has to fall back on
  // the password.
  await device.send("WebAuthn.setUserVerified", { authenticatorId, isUserVerified: false });
  await proceed.click();
  await page.getByRole("button", { name: "Renunță" }).click();
  await proceed.click();
  await page.getByLabel("Parolă", { exact: true }).last().fill("Demo1234!");
  // Neither the refused check, the cancelled attempt nor the typed password may have closed
  // anything. The Enter that follows is what sends the request.
  expect(await app.sandbox.calls("player/close")).toEqual([]);
  await page.keyboard.press("Enter");
  await expectLockedOut(app, "closedByPlayer");
});

test("the hourly reminder takes no back press, ends a full screen, and can end the play", async ({ app, page }) => {
  await app.logIn();
  const reminder = page.getByTestId("realityCheckDialog");
  await app.wait(3_600_000);
  await expect(reminder).toContainText("60 minute");
  // On a low screen held sideways, the button that ends the play must be wholly visible, hence the
  // ratio of 1.
  await page.setViewportSize({ width: 740, height: 360 });
  await expect(page.getByTestId("realityCheckDialogCancelButton")).toBeInViewport({ ratio: 1 });
  // The back press must leave the reminder open; the click on its history button would otherwise
  // find nothing.
  await app.back();
  await page.getByTestId("realityCheckDialogTransactionHistoryButton").click();
  await expect(app.screen("transactionHistoryInfoRoute")).toBeVisible();

  const isFullScreen = () => page.evaluate(() => document.fullscreenElement !== null);
  await app.screen("transactionHistoryInfoRoute").evaluate((screen) => screen.requestFullscreen());
  // The second reminder says 120 minutes, so it counts the whole session and not the time since
  // the last one. An element in full screen would cover it, and so the full screen has to end.
  await app.wait(3_600_000);
  await expect(reminder).toContainText("120 minute");
  await expect.poll(isFullScreen).toBe(false);
  await page.getByTestId("realityCheckDialogCancelButton").click();
  await expect(app.screen("transactionHistoryInfoRoute")).toHaveCount(0);
  await expect.poll(() => app.sandbox.calls("player/logout")).toHaveLength(1);
});

test("an excluded player asks to come back with a mailed code and an identity card", async ({ app, page, sandbox }) => {
  await app.open("/loginAppRoute");
  await app.submitLogin("excluded");
  await page.getByTestId("apiErrorDialogButtonStatus5").click();
  const form = app.screen("reopenAccountAppRoute");
  const submit = page.getByTestId("reopenAccountSubmitFormButton");

  const email = form.getByLabel("E-mail", { exact: true });
  // Both addresses ask for a code, one straight after the other. Back at the first, its button for
  // another code is still disabled, so changing the address does not get round the wait.
  for (const address of ["excluded@players.example", "mistyped@players.example"]) {
    await email.fill(address);
    await page.getByTestId("generateOTPTextButtonKey").click();
    await page.getByTestId("OTPCodeInputFieldDialog").click();
  }
  await email.fill("excluded@players.example");
  await expect(page.getByTestId("resendOTPButtonKey")).toBeDisabled();
  async function enter(code: string) {
    await form.getByLabel("Cod de validare").click();
    await page.keyboard.insertText(code);
    await page.getByTestId("reopenAccountFormScreenValidateOTPButtonKey").click();
  }
  await enter("111111");
  await expect(form).toContainText("Codul introdus este greșit sau a expirat");
  // The wrong code before this one has not used up the mailed code, which is still accepted.
  await enter(String((await sandbox.outbox("mail"))[0]!.code));
  await expect(form.getByRole("status")).toHaveText("Validat");

  async function attach(name: string) {
    await form.getByRole("button", { name: "Încarcă actul de identitate" }).click();
    // The wait for the chooser starts before the click that opens it, or the event could pass
    // unnoticed. Both files have the same content, so it is the name that makes one fail the
    // reading and the other pass.
    const chooser = page.waitForEvent("filechooser");
    await page.getByTestId("documentUploadScreenImagePickerGalleryButton").click();
    await (await chooser).setFiles({ name, mimeType: "application/pdf", buffer: Buffer.from("%PDF-1.4") });
  }
  await form.getByRole("checkbox").last().click();
  await attach("blurred.pdf");
  await page.getByTestId("reopenAccountOcrError").click();
  await expect(submit).toBeDisabled();
  await attach("excluded.pdf");

  // After a failed submission the same form is sent again without anything being filled in anew.
  await sandbox.rule({ match: "client/unlock", status: 503 });
  await submit.click();
  await page.getByTestId("apiErrorDialogButton").click();
  await submit.click();
  await expect(page.getByTestId("submitReopenAccountForm")).toBeVisible();
  await expect(form).toHaveCount(0, { timeout: 30_000 });

  // One request is stored, although the form was sent twice. The player can log in once the
  // sandbox has decided on it.
  expect(await sandbox.read("unlock-requests")).toMatchObject([{ exclusionType: "AUTO_EXCLUSION" }]);
  await sandbox.run("decide-unlock");
  await app.logIn("excluded");
});
