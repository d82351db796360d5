import { samplePassword } from "../sandbox/domain/players";
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";

const button = ({ page }: App, name: string) => page.getByRole("button", { name, exact: true });
const dismissError = ({ page }: App) => page.getByTestId("apiErrorDialogButton").click();

async function openHub(app: App, player = "demo") {
  await app.logIn(player);
  await (await app.menu()).getByRole("button", { name: /Contul meu/ }).click();
  return app.screen("myAccountRoute");
}

async function enterNumber(app: App, digits: string) {
  await app.dialog.getByRole("textbox", { name: "Telefon" }).fill(digits);
  await button(app, "Trimite cod").click();
}

test("a new phone number is unverified until its code comes back", async ({ app, page, sandbox }) => {
  const hub = await openHub(app);
  await hub.getByRole("button", { name: /Informații personale/ }).click();
  const details = app.screen("personalInfoRoute");
  await expect(details).toContainText("TELEFON - Validat");
  const oldNumber = /\+40(\d{9})/.exec(await details.innerText())![1]!;

  await button(app, "Modifică numărul de telefon").click();
  await enterNumber(app, oldNumber);
  await expect(page.getByText(/utilizat și verificat/)).toBeVisible();
  await sandbox.rule({ match: "PUT pgapi/api/portal/v1/player", status: 400, times: 1 });
  await enterNumber(app, "733111222");
  await dismissError(app);
  await expect(details).toContainText(`TELEFON - Validat+40${oldNumber}`);

  await button(app, "Modifică numărul de telefon").click();
  await enterNumber(app, "733111333");
  await button(app, "Am un cod").click();
  await expect(details).toContainText("TELEFON+40733111333");
  const sent = await sandbox.outbox("sms");
  expect(sent).toMatchObject([{ to: "+40733111333" }]);

  const code = app.dialog.getByRole("textbox");
  await code.fill("0000");
  await dismissError(app);
  await expect(code).toHaveValue("");
  // It works once: nobody can enter it again after a lost answer.
  await sandbox.rule({ match: "PUT pgapi/api/portal/v1/player/contact-info", cut: true });
  await code.fill(String(sent[0]!.code));
  await expect(details).toContainText("TELEFON - Validat+40733111333");
  await expect(app.dialog).toHaveCount(0);
  expect(await sandbox.calls("PUT pgapi/api/portal/v1/player/contact-info")).toHaveLength(2);
});

test("the hub's tasks lead to the documents and to a phone that is corrected on the way", async ({ app, sandbox }) => {
  const hub = await openHub(app, "novice");
  await button(app, "Validează identitate").click();
  await expect(app.screen("documentUploadRoute")).toBeVisible();
  await app.back();
  await sandbox.run("document", { player: "novice", status: "VALID" });
  await button(app, "Validează identitate").click();
  await expect(app.screen("myDocumentsRoute")).toContainText("Acceptat");
  await app.back();
  await expect(hub).not.toContainText("Validează identitate");

  await button(app, "Validează telefon").click();
  await button(app, "Editează").click();
  await enterNumber(app, "744555666");
  await expect(app.dialog).toContainText("+40744555666");
  await expect.poll(() => sandbox.outbox("sms")).toHaveLength(1);
  await button(app, "TRIMITE COD").click();
  const again = app.dialog.getByRole("button", { name: "Retrimite cod" });
  await expect(again).toBeVisible();
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/player/contact-info", delay: 60_000 });
  await again.dblclick();
  await expect.poll(() => sandbox.outbox("sms")).toHaveLength(3);
  await app.dialog.getByRole("textbox").fill("1234");
  await expect(button(app, "Setări")).toBeVisible();
  await expect(hub).not.toContainText("Validează telefon");
  expect(await sandbox.outbox("sms")).toHaveLength(3);
});

test("a foreign number is stored without a code", async ({ app, page, sandbox }) => {
  await app.open("/casier/contul-meu");
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  await button(app, "Modifică numărul de telefon").click();
  await app.dialog.getByRole("textbox").fill("1701234");
  await expect(button(app, "Trimite cod")).toBeDisabled();
  await app.dialog.getByRole("combobox").selectOption({ label: "🇩🇪 +49" });
  await button(app, "Trimite cod").click();
  await page.getByTestId("foreignNumberVerificationDialogButtonKey").click();
  await expect(app.screen("personalInfoRoute")).toContainText("TELEFON+491701234");
  expect(await sandbox.outbox("sms")).toEqual([]);
});

test("the password is changed in the settings", async ({ app, page, sandbox }) => {
  await openHub(app);
  await button(app, "Setări").click();
  await button(app, "Schimbă parola").click();
  await page.locator('[autocomplete="current-password"]').fill(samplePassword);
  await page.locator('[autocomplete="new-password"]').fill("AltaParola7!");
  await button(app, "Schimbă parola").click();
  await expect(app.dialog).toContainText("Parola a fost schimbată cu succes");
  expect(await sandbox.calls("password/change")).toMatchObject([{ body: { newPassword: "AltaParola7!" } }]);
});

test("an opt-out counts only once the platform has taken it", async ({ app, page, sandbox }) => {
  const failNextSave = () =>
    sandbox.rule({ match: "PUT pgapi/api/portal/v1/player/contact-pref", status: 400, times: 1 });
  const box = (name: RegExp) => page.getByRole("checkbox", { name });
  await app.open("/dezabonare");
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  await expect(button(app, "DEZABONARE")).toBeDisabled();
  await box(/alt motiv/).click();
  await page.getByRole("textbox", { name: /alt motiv/ }).fill("Prea des");
  await failNextSave();
  await button(app, "DEZABONARE").click();
  await dismissError(app);
  await box(/prea multe/).click();
  await button(app, "DEZABONARE").click();
  await expect(page.getByText(/Te-ai dezabonat de la/)).toBeVisible();
  expect(await sandbox.outbox("unsubscribe")).toMatchObject([
    { username: "demo", brand: "MRL", reason: { tooMany: true, irrelevant: false, unhappy: false, other: "Prea des" } },
  ]);

  await page.getByRole("link", { name: "aici" }).click();
  await expect(box(/pe e-mail/)).not.toBeChecked();
  await failNextSave();
  await box(/prin SMS/).click();
  await dismissError(app);
  await expect(box(/prin SMS/)).toBeChecked();
  await box(/prin SMS/).click();
  await expect(page.getByText("Preferințele alese au fost salvate!")).toBeVisible();
  await expect(box(/prin SMS/)).toBeFocused();
  expect((await sandbox.calls("PUT pgapi/api/portal/v1/player/contact-pref")).at(-1)).toMatchObject({
    body: { optinProfiling: true, contactPrefChannels: { email: false, sms: false, popupInbox: true } },
  });

  await expect(box(/notificări push/)).not.toBeChecked();
  await button(app, "Retrage acordul pentru push").click();
  await expect(button(app, "Retrage acordul pentru push")).toHaveCount(0);
  expect((await sandbox.calls("PUT pgapi/api/portal/v1/player/contact-pref")).at(-1)).toMatchObject({
    body: { contactPrefChannels: { popupInbox: false } },
  });
});

test.describe("at the first start", () => {
  test.use({ preferences: {} });

  test("the consent question stays until it is answered, and can be answered anew", async ({ app, page }) => {
    const answers = () =>
      page.evaluate(() => ["analytics", "crashlytics", "consent_given"].map((key) => localStorage.getItem(key)).join());
    const question = app.screen("consentManagementRoute");
    const analytics = page.getByRole("switch", { name: "Analytics" });
    await app.open();
    await expect(analytics).not.toBeChecked();
    await app.back();
    await page.reload();
    await expect(question.getByRole("button")).toHaveText(["Salvează", "Acceptă-le pe toate"]);
    await app.back();
    await button(app, "Acceptă-le pe toate").click();
    expect(await answers()).toBe("true,true,true");

    await openHub(app);
    await button(app, "Setări").click();
    await button(app, "Setări aplicație").click();
    await button(app, "CONFIDENȚIALITATE").click();
    await analytics.click();
    await app.back();
    await button(app, "CONFIDENȚIALITATE").click();
    await expect(analytics).toBeChecked();
    await analytics.click();
    await button(app, "Salvează").click();
    expect(await answers()).toBe("false,true,true");
  });
});

test.describe("in a brand with VIP levels", () => {
  test.use({ brand: "CRB" });

  for (const [player, takesPart] of [
    ["demo", true],
    ["abuser", false],
  ] as const) {
    test(`the hub shows ${player} ${takesPart ? "a" : "no"} level`, async ({ app, sandbox }) => {
      await sandbox.run("vip", { player, points: 8000 });
      const hub = await openHub(app, player);
      await expect(button(app, "Documentele mele")).toBeVisible();
      await expect(hub.locator("[data-level]")).toHaveCount(Number(takesPart));
      await expect(hub.getByTestId("myAccountScreenVIPButton")).toHaveCount(Number(takesPart));
    });
  }
});
