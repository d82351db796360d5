/*
 * Follows a logged-in player's money through the balance field, the pending withdrawals and the
 * history of payments and games. Changes are made in the sandbox behind the app's back, and the
 * tests then check what the app shows after time has passed, after it returns to the front or
 * after a failed call. The card and dropdown helpers look only at visible elements, so hidden
 * copies disturb neither counts nor choices.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./drivers/journey";

/**
 * The locator is looked up anew at each use, so one constant keeps up with a list that shrinks,
 * grows or is filtered.
 */
const cardsOf = (page: Page) => page.getByTestId("transactionHistoryCard").filter({ visible: true });
const choose = (page: Page, dropdown: string, label: string) =>
  page.getByTestId(dropdown).filter({ visible: true }).selectOption({ label });

test.beforeEach(({ app }) => app.logIn());

test("the balance can be hidden, follows the ledger and outlasts a lost connection", async ({ app, page, sandbox }) => {
  const amount = page.getByTestId("balanceFieldAmount");
  await expect(amount).toHaveText("1 000.00 LEI");
  await page.getByRole("button", { name: "Ascunde balanța" }).click();
  await expect(amount).toHaveText("Arată balanța");
  await page.getByTestId("balanceFieldEyeButton").click();

  // Nothing in the app causes this change; the minute that follows gives it time to notice by
  // itself.
  await sandbox.run("balance", { lei: 12_345.6 });
  await app.wait(60_000);
  await expect(amount).toHaveText("12 345.60 LEI");

  await amount.click();
  const banner = page.getByTestId("balanceBanner");
  await expect(banner).toContainText("Salut, Andrei");
  await expect(banner.getByRole("button", { name: /Retrageri în așteptare/ })).toContainText("3");
  await app.back();
  await expect(banner).toBeHidden();

  await amount.click();
  // The rule is in place before the details open, so their amounts must appear although this call
  // fails.
  await sandbox.rule({ match: "balance/after-deposit", status: 503 });
  await banner.getByRole("button", { name: "Vezi detalii sold" }).click();
  const details = app.screen("balanceDetailsRoute");
  // An array demands exactly as many elements as it has entries, here three with the same amount.
  await expect(details.getByTestId("balanceItemValueText")).toHaveText(Array(3).fill("12 345.60 LEI"));
  await expect(details.getByRole("button", { name: /Retrageri în așteptare/ })).toContainText("290.00 LEI");
});

test("a pending withdrawal comes back when its cancelling fails, its money when it succeeds, and neither once it is paid", async ({
  app,
  page,
  sandbox,
}) => {
  await page.getByTestId("balanceFieldAmount").click();
  await page.getByRole("button", { name: /Retrageri în așteptare/ }).click();
  const cards = cardsOf(page);
  await expect(cards).toContainText(["150.00", "Aircash"]);
  // Stops at the confirming tap and leaves the outcome to the caller. The dialog text proves that
  // the first card is the one of 150 lei.
  async function cancelFirst() {
    await cards.first().getByRole("button", { name: "Anulare" }).click();
    await expect(app.dialog).toContainText("Retragerea ta în valoare de 150.00 lei va fi anulată.");
    await page.getByTestId("cancelPendingWithdrawalDialogButtonKey").click();
  }

  // A rule without a number of times serves one call, which is why the second cancelling goes
  // through.
  await sandbox.rule({ match: "withdrawal/cancel", status: 500 });
  // Listening starts before the tap, so a quick answer is not missed. Without waiting for it, the
  // count of two could pass before the card had left the list at all.
  const refused = page.waitForResponse(/withdrawal\/cancel/);
  await cancelFirst();
  await refused;
  await expect(cards).toHaveCount(2);
  await app.back();

  await cancelFirst();
  await expect(app.dialog).toContainText("Cererea în valoare de 150.00 lei a fost anulată");
  await page.getByTestId("pendingWithdrawalCancelSuccessDialogButtonKey").click();
  await expect(cards).toHaveCount(1);
  const request = { body: { transactionId: expect.any(String), cancelReason: "cancel", testMode: true } };
  expect(await sandbox.calls("withdrawal/cancel")).toMatchObject([request, request]);

  await cards.getByRole("button", { name: "Anulare" }).click();
  // The withdrawals are settled while the question is still open, so the app confirms a cancelling
  // that has come too late.
  await sandbox.run("settle-withdrawals");
  await page.getByTestId("cancelPendingWithdrawalDialogButtonKey").click();
  await expect(app.dialog).toContainText("a fost deja procesată");
  await expect(cards).toHaveCount(0);

  await app.wait(6000);
  // Only the cancelled withdrawal returns its money: 1000 + 150 = 1150.
  await expect(page.getByTestId("balanceFieldAmount")).toHaveText("1 150.00 LEI");
});

test("the payment history filters, keeps its filters for cash, and grows as it is scrolled", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open("/transactionHistoryInfoAppRoute");
  const cards = cardsOf(page);
  await expect(cards).toContainText([/Visa.*98\.00 LEI.*Acceptat/, /Skrill.*Anulat/]);
  // The default period runs from midnight seven days back to the last millisecond of its final
  // day, so it touches eight calendar days.
  expect((await sandbox.calls("transactions-extended")).at(-1)?.query).toMatchObject({
    FromDate: "2026-09-07 00:00:00.000",
    ToDate: "2026-09-14 23:59:59.999",
  });
  await app.toBack();
  await sandbox.run("payment", { direction: "deposit", lei: 77 });
  await app.toFront();
  await expect(cards).toContainText([/77\.00 LEI/, /Visa/, /Skrill/]);

  await choose(page, "transactionHistoryStatusDropdown", "Refuzat");
  await expect(page.getByText("Istoricul de tranzacții este gol.")).toBeVisible();
  await choose(page, "transactionHistoryPeriodDropdown", "30 zile");
  await expect(cards).toHaveText([/490\.00 LEI.*Refuzat/]);
  // No filter is chosen again here: the refused state and the 30 days must carry over to the cash
  // list.
  await page.getByRole("button", { name: "Depuneri Cash" }).click();
  await expect(cards).toHaveText([/Depunere cash.*Refuzat/]);

  await page.getByRole("tab", { name: "Istoric retrageri" }).click();
  await choose(page, "transactionHistoryPeriodDropdown", "30 zile");
  await page.getByRole("button", { name: "Retrageri cash" }).click();
  await expect(cards).toHaveCount(19);
  // The count has to settle at 19 first, because last() is resolved when it is used. Bringing that
  // card into view adds the twentieth.
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(20);
});

test("a sport slip of the game history opens its ticket, unless that is of another product", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.rule({ match: "game-bet-history", status: 503 });
  await app.open("/transactionHistoryInfoAppRoute?tab=2");
  await page.getByRole("button", { name: "Încearcă din nou" }).click();
  const cards = cardsOf(page);
  await expect(cards.first()).toContainText("Orașul Neon");

  await choose(page, "gameHistoryTypeDropdown", "Sport");
  await cards
    .filter({ hasText: /X6.*12\.00 LEI.*Câștigat/ })
    .getByRole("button")
    .click();
  const sheet = page.getByTestId("sportTicketDetails");
  await expect(sheet.getByTestId("sportTicketBet")).toHaveCount(4);
  await expect(sheet).toContainText(/CÂȘTIGAT.*Câștiguri:.*2\/4.*Număr combinații3\.0.*Bonus \(0%\)0\.00/s);
  await sheet.getByRole("button", { name: "Închide" }).click();

  await cards.getByRole("button", { name: /^L4/ }).first().click();
  await expect(app.dialog).toContainText("Biletul nu a fost procesat!");
  await page.getByTestId("sportTicketCannotBeProcessedDialog").click();
  // A count of zero passes at once, so it is checked after the dialog has been shown and
  // dismissed.
  await expect(sheet).toHaveCount(0);
  await expect(app.screen("transactionHistoryInfoRoute")).toBeVisible();
});
