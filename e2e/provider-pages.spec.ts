import type { App } from "./drivers/app";
import { Cashier } from "./drivers/cashier";
import { expect, test } from "./drivers/journey";

const success = "depositScreenDepositSuccessDialogButtonKey";
const balance = ({ page }: App) => page.getByTestId("balanceFieldAmount");

async function openDeposit(app: App, method = "Card") {
  const cashier = new Cashier(app);
  await cashier.openQuickDeposit();
  await cashier.chooseMethod(method);
  await cashier.deposit(100);
  await expect(cashier.providerPage.getByText("De plată")).toBeVisible();
  return cashier;
}

async function beginDeposit(app: App, method?: string) {
  await app.logIn();
  return openDeposit(app, method);
}

for (const way of ["window", "frame", "tab"] as const) {
  test(`a bank's ${way} ends a deposit and a withdrawal, once each`, async ({ app, page, context, sandbox }) => {
    const cashier = await beginDeposit(app);
    await (await cashier.goToBank(way)).getByRole("button", { name: "Confirmă" }).click();
    await expect(app.dialog).toContainText("creditat cu 98.00 lei");
    await expect.poll(() => context.pages()).toHaveLength(1);
    await page.getByTestId(success).click();
    await expect(balance(app)).toHaveText("1 098.00 LEI");
    const deposits = async () => (await sandbox.outbox("app-event")).filter((event) => "depositAmount" in event);
    await expect.poll(deposits).toHaveLength(1);

    await app.open("/withdrawalAppRoute");
    await cashier.chooseMethod("Card");
    await cashier.withdraw(100);
    await (await cashier.goToBank(way)).getByRole("button", { name: "Refuză" }).click();
    await expect(app.dialog).toContainText("Cererea de retragere nu a putut fi procesată");
    await expect.poll(() => context.pages()).toHaveLength(1);
  });
}

test("of two tabs that pay, the one that was paid is told", async ({ app, page }) => {
  const bank = await (await beginDeposit(app)).goToBank("tab");
  const other = new Cashier(await app.openTab());
  await other.openQuickDeposit();
  await other.chooseMethod("Card");
  await other.deposit(200);
  await expect(other.providerPage.getByText("De plată")).toBeVisible();
  await bank.getByRole("button", { name: "Confirmă" }).click();
  await expect(page.getByTestId(success)).toBeVisible();
  await other.answerProvider("cancel");
  await expect(other.amountField).toBeVisible();
});

test("of two tabs that pay the same amount, the latest is told", async ({ app }) => {
  await beginDeposit(app);
  const tab = await app.openTab();
  const latest = await openDeposit(tab);
  await (await latest.goToBank("window")).getByRole("button", { name: "Confirmă" }).click();
  await expect(tab.page.getByTestId(success)).toBeVisible();
});

test("the same amount in two tabs is refused in the latest, and paid once in the first", async ({ app, page }) => {
  const first = await beginDeposit(app);
  const tab = await app.openTab();
  const latest = await openDeposit(tab);
  await (await latest.goToBank("window")).getByRole("button", { name: "Refuză" }).click();
  await expect(tab.dialog.last()).toContainText("Ceva nu a mers bine cu depunerea");
  await tab.page.getByRole("button", { name: "OK" }).click();

  await latest.chooseMethod("Card");
  await latest.deposit(100);
  await expect(latest.providerPage.getByText("De plată")).toBeVisible();
  await tab.toBack();
  await app.toFront();
  const bank = await first.goToBank("window");
  await app.toBack();
  await bank.getByRole("button", { name: "Confirmă" }).click();
  await app.toFront();
  await expect(page.getByTestId(success)).toBeVisible();
  const asked = tab.page.waitForResponse(/transactions-extended/);
  await tab.toFront();
  await asked;
  await latest.answerProvider("cancel");
  await expect(latest.amountField).toBeVisible();
});

test("what one tab is about to tell is not told in another that pays the same amount", async ({ app, page }) => {
  const first = await beginDeposit(app);
  const tab = await app.openTab();
  const other = await openDeposit(tab);
  await tab.toBack();
  await app.toFront();
  await first.answerProvider("confirm");
  await expect(first.depositScreen.getByRole("progressbar")).toBeVisible();
  const asked = tab.page.waitForResponse(/transactions-extended/);
  await tab.toFront();
  await asked;
  await expect(page.getByTestId(success)).toBeVisible();
  await other.answerProvider("cancel");
  await expect(other.amountField).toBeVisible();
});

for (const place of ["first", "latest"] as const) {
  test(`of two tabs that pay the same amount, only the ${place} tells what it pays while the player leaves it`, async ({
    app,
  }) => {
    const first = await beginDeposit(app);
    const tab = await app.openTab();
    const latest = await openDeposit(tab);
    if (place === "first") {
      await tab.toBack();
      await app.toFront();
      await app.wait(10_000);
    }
    const [paying, waiting] = place === "first" ? [first, latest] : [latest, first];
    const [from, to] = place === "first" ? [app, tab] : [tab, app];
    // The provider has booked the deposit, and its page has yet to return.
    const asked = to.page.waitForResponse(/transactions-extended/);
    await from.page.route(/\/pay\/[^/]+$/, async (route) => {
      const response = await route.fetch();
      await from.toBack();
      await to.toFront();
      await asked;
      await to.wait(3000);
      await route.fulfill({ response });
    });
    await paying.answerProvider("confirm");
    await expect(from.page.getByTestId(success)).toBeVisible();
    await waiting.answerProvider("cancel");
    await expect(waiting.amountField).toBeVisible();
  });
}

test("a bank's window tells its own payment, once, however late it returns", async ({ app, page }) => {
  const cashier = await beginDeposit(app);
  const first = await cashier.goToBank("window");
  await cashier.providerPage.locator('[data-answer="confirm"]').click();
  await page.getByTestId(success).click();
  await expect(cashier.depositScreen).toBeHidden();

  await cashier.openQuickDeposit();
  await cashier.chooseMethod("Card");
  await cashier.deposit(100);
  const second = await cashier.goToBank("window");
  await first.getByRole("button", { name: "Confirmă" }).click();
  await expect.poll(() => page.context().pages()).toHaveLength(2);
  await cashier.providerPage.getByText("Termeni și condiții").click();
  await expect(app.dialog.getByTestId(success)).toHaveCount(0);

  await app.back();
  await app.wait(120_000);
  await second.getByRole("button", { name: "Confirmă" }).click();
  await expect(app.dialog.last()).toContainText("creditat cu 98.00 lei");
  await page.getByTestId(success).click();
  await expect(cashier.depositScreen).toBeHidden();
  await expect(balance(app)).toHaveText("1 196.00 LEI");
});

test("a verdict ends the question whether to cancel", async ({ app, page }) => {
  const cashier = await beginDeposit(app);
  const bank = await cashier.goToBank("window");
  await page.getByTestId("depositScreenV2+ScreenAppBarCloseButton").click();
  await expect(page.getByTestId("cancelDepositDialogButtonKey")).toBeVisible();
  await bank.getByRole("button", { name: "Confirmă" }).click();
  await page.getByTestId(success).click();
  await expect(page.locator("[role=dialog]")).toHaveCount(0);
});

test("neither a link nor a message makes a success", async ({ app, page, context, baseURL }) => {
  const paid = `${baseURL}/payment-return/result?ppp_status=OK`;
  const cashier = await beginDeposit(app);
  await cashier.providerPage
    .locator("body")
    .evaluate((_, address) => parent.postMessage({ type: "frame-returned", address }, "*"), paid);
  const stranger = await context.newPage();
  await stranger.goto((await page.getByTestId("paymentFrame").getAttribute("src"))!);
  await stranger.setContent(`<iframe src="${paid}"></iframe>`);
  await stranger.goto(paid);
  await stranger.close();
  await cashier.answerProvider("cancel");
  await expect(cashier.amountField).toHaveValue("100");

  await app.open(paid);
  await expect(balance(app)).toHaveText("1 000.00 LEI");
  await expect(app.dialog).toHaveCount(0);
});

test("Aircash tells the app nothing, and leaving its page asks what was paid", async ({ app, page, sandbox }) => {
  const cashier = await beginDeposit(app, "Aircash");
  await app.back();
  // A win is no deposit.
  await sandbox.run("balance", { lei: 1010 });
  await cashier.deposit(100);
  await expect(cashier.providerPage.getByText("De plată")).toBeVisible();
  await app.back();
  await expect(balance(app)).toHaveText("1 010.00 LEI");
  await cashier.deposit(100);
  await cashier.answerProvider("confirm");
  await expect(cashier.providerPage.getByText("Tranzacție finalizată cu succes")).toBeVisible();
  await app.back();
  await expect(app.dialog).toContainText("creditat cu 98.00 lei");
  await page.getByTestId(success).click();
  await expect(cashier.depositScreen).toBeHidden();
  await expect(balance(app)).toHaveText("1 108.00 LEI");
});

test("one press of the back button is one step, however far the provider's pages have gone", async ({ app, page }) => {
  const cashier = await beginDeposit(app);
  await cashier.providerPage.getByRole("link", { name: "Termeni și condiții" }).click();
  await cashier.providerPage.getByRole("link", { name: "Continuă plata" }).click();
  const bank = await cashier.goToBank("frame");
  await bank.getByRole("link").click();
  await expect.poll(() => page.frames().some((frame) => frame.url().endsWith("?resent"))).toBe(true);
  await app.back();
  await expect(cashier.amountField).toHaveValue("100");

  await page.getByTestId("newDepositButton").click();
  await cashier.providerPage.getByRole("link", { name: "Termeni și condiții" }).click();
  await cashier.providerPage.getByRole("link", { name: "Continuă plata" }).click();
  await cashier.answerProvider("confirm");
  await expect(page.getByTestId(success)).toBeVisible();
  await app.back();
  await expect(cashier.depositScreen).toBeHidden();
  await app.back();
  await page.getByTestId("closeApplicationDialogButtonKey").click();
  await expect(page).toHaveURL("about:blank");
});

test("where the app is the tab's first page, leaving gives the back button to the system", async ({ app, page }) => {
  await page.addInitScript(() => (window.close = () => undefined));
  await page.evaluate((address) => location.replace(address), test.info().project.use.baseURL!);
  await expect(page.getByTestId("homePage")).toBeAttached();
  await app.back();
  await page.getByTestId("closeApplicationDialogButtonKey").click();
  await expect.poll(() => page.evaluate("navigation.canGoBack")).toBe(false);
  await expect(app.dialog).toBeHidden();

  // A player who stays has the app's steps again.
  const drawer = await app.menu();
  await expect(drawer).toBeVisible();
  await app.back();
  await expect(drawer).toBeHidden();
});
