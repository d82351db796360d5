/*
 * Checks where the focus goes when the element that held it disappears, and what a player
 * perceives of it. Touch and keyboard are compared on the same steps, since the focus must move in
 * both cases but show a ring only for the keyboard. The tests also cover the page title, the
 * spoken announcement and the look of a field after it is left.
 */
import type { App } from "./drivers/app";
import { Cashier } from "./drivers/cashier";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";

/** Whether a ring shows where the focus is. Nothing has it if the page itself does. */
const focusOf = ({ page }: App) =>
  page.evaluate(() => {
    const { activeElement } = document;
    if (!activeElement || activeElement === document.body) return "lost";
    // Reads the computed style, so a ring from the browser's own focus rule counts as well as one
    // from the app's styles.
    return getComputedStyle(activeElement).outlineStyle === "none" ? "unseen" : "seen";
  });

test("what held a button that has gone takes its focus, and a finger sees nothing of it", async ({ app, page }) => {
  const cashier = new Cashier(app);
  await app.logIn();
  const method = cashier.depositScreen.getByRole("button", { name: "Card", exact: true });
  await cashier.openQuickDeposit();
  await method.tap();
  await expect(cashier.amountField).toBeVisible();
  // The tapped button has gone, yet the focus must not fall back to the page, which would give
  // "lost".
  await expect.poll(() => focusOf(app)).toBe("unseen");
  await app.back();
  // A key press tells the browser that the keyboard is in use, so the same step now has to show
  // the ring.
  await page.keyboard.press("Tab");
  await method.press("Enter");
  await expect(cashier.amountField).toBeVisible();
  await expect.poll(() => focusOf(app)).toBe("seen");
  // One Tab reaches the field, which shows that the focus was put just before it.
  await page.keyboard.press("Tab");
  await expect(cashier.amountField).toBeFocused();
});

test("a bet that is removed leaves the focus at the next one", async ({ app, page }) => {
  const slip = new Slip(app);
  await app.open();
  await slip.showTab();
  await slip.fill(3);
  const remove = slip.sheet.getByRole("button", { name: "Șterge selecția" });
  // Removes the second of three bets. What was the third then moves up to position 1, and the next
  // Tab must land there rather than at the start of the slip.
  await remove.nth(1).press("Enter");
  await expect(remove).toHaveCount(2);
  await page.keyboard.press("Tab");
  await expect(remove.nth(1)).toBeFocused();
});

test("the next Tab from the balance goes into its panel, and Escape back", async ({ app, page }) => {
  await app.logIn();
  const [amount, banner] = [page.getByTestId("balanceFieldAmount"), page.getByTestId("balanceBanner")];
  await amount.press("Enter");
  await expect(banner).toBeVisible();
  await page.keyboard.press("Tab");
  // The panel has to follow the balance in the Tab order from the moment it opens, and Escape has
  // to return the focus to where it came from.
  await expect(banner.getByRole("button").first()).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(banner).toBeHidden();
  await expect(amount).toBeFocused();
});

test("the tab is called after the page in front, which is said as it opens", async ({ app, page }) => {
  await app.open("/agentii");
  await expect(page).toHaveTitle("Săli de jocuri - Marleth");
  await app.back();
  await expect(page).toHaveTitle("Casino - Marleth");
  await app.navigation.getByRole("button", { name: "Promoții" }).press("Enter");
  await expect(page).toHaveTitle("Promoții - Marleth");
  // The filter and the expectation apply to the same region, so it must hold both names: what was
  // said before stays when the next page is added.
  await expect(page.locator("[aria-live]").filter({ hasText: "Săli de jocuri" })).toContainText("Promoții");
});

test("a field that a finger has left does not look as if it still took digits", async ({ app }) => {
  const slip = new Slip(app);
  await app.open();
  await slip.showTab();
  await slip.fill(1);
  // The parent element draws the border, so the colour is read there and not from the field.
  const frame = slip.stakeField.locator("..");
  // Taken before the field is first touched, as the measure for how it must look again at the end.
  const colour = await frame.evaluate((box) => getComputedStyle(box).borderColor);
  await slip.typeStake("2500");
  await slip.sheet.getByTestId("slipSummary").getByRole("heading").tap();
  await expect(slip.stakeField).not.toBeFocused();
  // The focus must not just move from the field to its frame, which could keep the look of a field
  // in use.
  await expect(frame).not.toBeFocused();
  await expect(frame).toHaveCSS("border-color", colour);
});
