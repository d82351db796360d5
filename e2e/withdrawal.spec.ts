/*
 * Takes withdrawals from the choice of a method to the sandbox's ledger, by card and by cash at an
 * agency. The cashier driver does the repeated steps, while the tests check the dialogs, the
 * requests that were sent and the balance. The balance is read once without retrying, so each
 * reading comes after a dialog or screen change that shows the step is done. A player with a known
 * position gets a separate group, as the app behaves differently there.
 */
import { Cashier } from "./drivers/cashier";
import { expect, test } from "./drivers/journey";

const success = "withdrawalSuccessDialogButtonKey";

test("a card withdrawal warns of a lost bonus, shows its tax, waits in the list and can be cancelled", async ({
  app,
  page,
  sandbox,
}) => {
  const cashier = new Cashier(app);
  await sandbox.run("balance", { player: "collector", lei: 1000 });
  await cashier.logInToWithdraw("collector");
  await cashier.chooseMethod("Card");
  await page.getByTestId("preWithdrawalBonusListIsNotEmptyDialogButtonKey").click();
  // The first choice ends in the warning about bonuses, so the method has to be chosen again; this
  // time the bonuses at stake are listed for confirmation.
  await cashier.chooseMethod("Card");
  await expect(app.dialog.getByRole("listitem")).not.toHaveCount(0);
  await page.getByRole("button", { name: "DA, SUNT SIGUR" }).click();

  await cashier.amountField.fill("200");
  // The tax is taken out of the amount and not added to it: 200 - 6 = 194. The balance therefore
  // falls by 200, to 800, and cancelling restores the full 1000.
  await expect(page.getByTestId("taxInformation")).toContainText(/194\.00 LEI.*taxă de 6\.00 LEI/s);
  await cashier.withdraw(200);
  await cashier.answerProvider("confirm");
  await page.getByTestId(success).click();
  expect(await cashier.sent("payment/withdrawal")).toEqual([{ amount: 200, paymentInstrumentId: 1 }]);
  expect(await sandbox.balance("collector")).toBe(800);

  const card = page.getByTestId("transactionHistoryCard").filter({ hasText: "200.00" });
  await card.getByRole("button", { name: "Anulare" }).click();
  await page.getByTestId("cancelPendingWithdrawalDialogButtonKey").click();
  await expect(app.dialog).toContainText("200.00 lei a fost anulată");
  expect(await sandbox.balance("collector")).toBe(1000);
});

test("an unverified player is led to the documents", async ({ app, page }) => {
  await new Cashier(app).logInToWithdraw("novice");
  await page.getByTestId("withdrawalScreenMyDocumentsButton").click();
  await expect(app.screen("myDocumentsRoute")).toBeVisible();
});

test("without a position all agencies are listed; a town is searched, and 500 lei give a code that stays", async ({
  app,
  page,
  sandbox,
}) => {
  const cashier = new Cashier(app);
  await cashier.logInToWithdraw();
  await cashier.chooseMethod("Cash în agenție");
  // Without a position a dialog comes first and must be closed before the agencies can be used.
  await app.dialog.getByRole("button", { name: "Închide" }).click();
  await expect(cashier.agencies).toHaveCount(58);
  await expect(page.getByTestId("withdrawalCashContinueButton")).toBeDisabled();

  await page.getByLabel("Caută oraș, stradă").fill("Oradea");
  await expect(cashier.agencies).toHaveCount(3);
  await cashier.agencies.nth(1).getByText("Oradea").click();
  await page.getByTestId("withdrawalCashContinueButton").click();
  await cashier.withdraw(500);
  await expect(app.dialog).toContainText(/Prezintă codul \d{8} în agenție/);
  // The expectation above has already found eight digits, so the match cannot be null. The code is
  // kept to prove that the history shows the same one later.
  const [code] = /\d{8}/.exec(await app.dialog.innerText())!;
  expect(await cashier.sent("clubs/withdraw")).toMatchObject([
    { clubId: 3011, amount: 500, withdrawalType: "INSTANT" },
  ]);
  await app.back();
  await expect(cashier.withdrawalScreen).toBeHidden();
  expect(await sandbox.balance()).toBe(500);

  await app.open("/transactionHistoryInfoAppRoute?tab=1");
  await page.getByRole("button", { name: "Retrageri cash" }).click();
  await expect(page.getByTestId("transactionHistoryCard").first()).toContainText(`Prezintă în agenție${code}`);
});

test.describe("a player in Cluj", () => {
  // Both settings are needed: the coordinates alone are not handed to a page that lacks the
  // permission.
  test.use({ geolocation: { latitude: 46.7712, longitude: 23.6236 }, permissions: ["geolocation"] });

  test("finds the favourite selected after a restart, and a refused instant withdrawal goes as a regular one", async ({
    app,
    page,
    sandbox,
  }) => {
    const cashier = new Cashier(app);
    await cashier.logInToWithdraw();
    await cashier.chooseMethod("Cash în agenție");
    await cashier.agencies.first().getByRole("button", { name: "Agenție favorită" }).click();
    await page.getByTestId("setFavouriteAgencyButton").click();
    const favourite = page.getByTestId("favouriteAgency").getByRole("button", { name: /Cluj-Napoca ~/, pressed: true });
    await expect(favourite).toBeVisible();
    // The favourite must have reached the sandbox before the app is opened anew, since a reload
    // could cut the call off.
    await expect.poll(() => sandbox.calls("custom-parameters")).toHaveLength(1);

    await app.open("/withdrawalAppRoute");
    await cashier.chooseMethod("Cash în agenție");
    await expect(favourite).toBeVisible();
    await page.getByRole("button", { name: "Hartă" }).click();
    await expect(page.getByTestId("selectedAgency")).toContainText("Cluj-Napoca");
    await app.back();
    await expect(favourite).toBeVisible();

    // Instant payment is withdrawn only after the agency has been selected, so the app still asks
    // for it first.
    await sandbox.run("instant-withdrawals", { available: false });
    await page.getByTestId("withdrawalCashContinueButton").click();
    await cashier.withdraw(100);
    await expect(app.dialog).toContainText("Retragere în curs de procesare!");
    // A single confirmation leads to two requests, the refused one and its regular successor, yet
    // the money is taken once: 1000 - 100 = 900.
    expect(await cashier.sent("clubs/withdraw")).toMatchObject([
      { withdrawalType: "INSTANT" },
      { withdrawalType: "REGULAR" },
    ]);
    expect(await sandbox.balance()).toBe(900);
  });
});
