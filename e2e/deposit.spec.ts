import { Cashier } from "./drivers/cashier";
import { expect, test } from "./drivers/journey";

const success = "depositScreenDepositSuccessDialogButtonKey";

test("a card deposit shows its tax, survives a cancel, is credited once and stands in the history", async ({
  app,
  page,
  sandbox,
}) => {
  const cashier = new Cashier(app);
  await app.logIn();
  await cashier.openQuickDeposit();
  await cashier.chooseMethod("Card");
  await cashier.amountField.fill("19,99");
  await expect(page.getByTestId("amountErrorText")).toHaveText("Suma trebuie să fie între 20.00 LEI și 45 000.00 LEI.");
  await expect(cashier.amountField).toHaveAccessibleDescription(/între 20\.00 LEI/);
  await expect(page.getByTestId("newDepositButton")).toBeDisabled();
  await page.getByRole("button", { name: "100 LEI", exact: true }).click();
  await expect(page.getByTestId("taxInformation")).toContainText(/100\.00 LEI.*98\.00 LEI.*2%/s);

  await page.getByTestId("newDepositButton").click();
  await cashier.answerProvider("cancel");
  await expect(cashier.amountField).toHaveValue("100.00 LEI");

  await page.getByTestId("newDepositButton").click();
  await expect(cashier.providerPage.getByText("De plată")).toContainText("100.00 RON");
  await cashier.answerProvider("confirm");
  await expect(app.dialog).toContainText("creditat cu 98.00 lei");
  await page.getByTestId(success).click();
  await expect(cashier.depositScreen).toBeHidden();
  await expect(page.getByTestId("balanceFieldAmount")).toHaveText("1 098.00 LEI");
  await expect.poll(() => sandbox.outbox("app-event")).toContainEqual(expect.objectContaining({ depositAmount: 98 }));

  await app.open("/transactionHistoryInfoAppRoute");
  await expect(page.getByTestId("transactionHistoryCard").first()).toContainText(/Acceptat.*98\.00|98\.00.*Acceptat/s);
});

test("a refusal is told, also on the provider's page, and leaving asks first", async ({ app, page, sandbox }) => {
  const cashier = new Cashier(app);
  await app.logIn();
  await cashier.openQuickDeposit();
  await cashier.chooseMethod("Skrill");
  await sandbox.rule({
    match: "payment/deposit",
    status: 403,
    body: { errorMessage: "PlayerAccountError", statusId: 5 },
  });
  await cashier.deposit(100);
  await expect(app.dialog.getByRole("button", { name: "Ridicare autoexcludere" })).toBeVisible();
  await app.back();
  await cashier.chooseMethod("Skrill");
  await cashier.deposit(100);
  // The platform checks again when the player pays.
  await expect(cashier.providerPage.getByText("De plată")).toBeVisible();
  await sandbox.run("limit", { period: "Day", lei: 50 });
  await cashier.answerProvider("confirm");
  // Its title alone would not tell why to whoever does not see the rest.
  await expect(app.dialog).toHaveAccessibleDescription(/FR_RULE_DepositSystemPersonalLimitsCheckPersonalLimits/);
  await page.getByTestId("apiErrorDialogButton").click();
  await expect(page.getByText("Depunerea eșuată")).toBeVisible();
  expect(await sandbox.balance()).toBe(1000);

  await app.back();
  await page.getByRole("button", { name: "RĂMÂN PE PAGINĂ" }).click();
  await expect(page.getByRole("heading", { name: "Alege metoda de plată" })).toBeVisible();
  await app.back();
  await page.getByTestId("cancelDepositDialogButtonKey").click();
  await expect(cashier.depositScreen).toBeHidden();
});

test("the own limit and the cap of an unverified player each stop a deposit", async ({ app, page, sandbox }) => {
  const cashier = new Cashier(app);
  await sandbox.run("limit", { player: "novice", period: "Week", lei: 950 });
  await app.logIn("novice");
  await cashier.openQuickDeposit();
  await cashier.chooseMethod("Card");
  await cashier.deposit(1000);
  await expect(app.dialog).toContainText("Săptămâna aceasta poți depune doar 950.0 LEI.");
  await page.getByTestId("depositScreenLimitReachedDialogButtonKey").click();
  await expect(cashier.amountField).toHaveValue("950.0");

  await page.getByTestId("newDepositButton").click();
  await expect(app.dialog).toContainText("poți depune maximum 900 de lei");
  expect(await cashier.sent("payment/deposit")).toEqual([]);
});

test("on the full screen a bonus sets its minimum, a code is checked, and the bonus is awarded", async ({
  app,
  page,
  sandbox,
}) => {
  const cashier = new Cashier(app);
  await app.logIn();
  await app.menu();
  await page.getByTestId("mainScreenDrawerQuickDepositButton").click();
  await cashier.chooseMethod("Card");
  await page.getByRole("button", { name: "Cod bonus" }).click();
  await page.getByLabel("Introduceți un cod bonus").fill("NIMIC");
  await cashier.deposit(50);
  await expect(page.getByText("Codul bonus este invalid sau a expirat.")).toBeVisible();

  await page.getByRole("button", { name: "Înapoi la bonusuri" }).click();
  await page.getByRole("button", { name: /Sport 100%/ }).click();
  await expect(page.getByTestId("amountErrorText")).toHaveText(/minimă pentru bonusul selectat este 100\.00 LEI/);
  await cashier.deposit(200);
  await cashier.answerProvider("confirm");
  await expect(page.getByText("creditat cu 196.00 lei")).toBeVisible();
  expect(await cashier.sent("payment/deposit")).toMatchObject([{ amount: 200 }]);
  expect(await sandbox.read("ledger")).toMatchObject({ demo: { bonus: 20_000 } });
  await page.getByTestId(success).click();
  await expect(cashier.depositScreen).toBeHidden();
  await expect(app.dialog).toContainText("Bonus");
});

test("a provider's page can ask to be reloaded, and one that ends mutely is called neither paid nor failed", async ({
  app,
  page,
}) => {
  const cashier = new Cashier(app);
  await app.logIn();
  await cashier.openQuickDeposit();
  await cashier.chooseMethod("Abon");
  await page.getByRole("button", { name: "25 LEI" }).click();
  await page.getByTestId("newDepositButton").click();
  const voucher = cashier.providerPage.getByLabel("Codul voucherului");
  await voucher.fill("1");
  await cashier.providerPage.getByText("Alte rezultate").click();
  await cashier.providerPage.getByRole("button", { name: "Cere reîncărcarea" }).click();
  await expect(voucher).toHaveValue("0000 1111 2222 3333");

  await cashier.answerProvider("payment-completed");
  await expect(page.getByText("Pagina de plată s-a închis.")).toBeVisible();
});
