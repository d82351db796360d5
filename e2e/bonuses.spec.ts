import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";

const bodies = async (app: App, action: string) =>
  (await app.sandbox.calls(`POST pgapi/api/portal/v1/bonus/${action}`)).map(({ body }) => body);

async function openAs(app: App, player: string, address: string) {
  await app.logIn(player);
  await app.open(address);
}

test("a code is refused, another gives a bonus, and the bonus is cancelled", async ({ app, page }) => {
  await openAs(app, "demo", "/casier/bonusuri/adaugare-bonus");
  await page.getByRole("tab", { name: "Bonusuri active" }).click();
  await expect(page.getByText("Nu sunt bonusuri active în această categorie")).toBeVisible();
  await page.getByRole("tab", { name: "Cod bonus" }).click();
  const [field, send] = [page.getByTestId("bonusCodeInputField").locator("input"), page.getByTestId("bonusCodeButton")];
  await expect(send).toBeDisabled();
  await field.fill("NIMIC");
  await send.click();
  await app.dialog.getByRole("button").last().click();
  await expect(field).toHaveValue("");

  await field.fill("BONUS50 ");
  await send.click();
  await expect(app.dialog).toContainText("Bonus activat cu succes");
  await page.getByTestId("optinBonusCodeDialogButtonKey").click();
  await expect(page.getByText("Bonus acordat", { exact: true })).toBeVisible();
  await page.getByTestId("handleBonusPopupsDialogButtonKey").click();

  await page.getByRole("tab", { name: "Bonusuri active" }).click();
  const card = page.getByRole("article", { name: "50 de lei la sloturi" });
  await expect(card).toContainText("Expiră în 7 zile");
  await card.getByRole("button", { name: "Anulează bonus" }).click();
  await page.getByTestId("bonusCardCancelBonusDialogButtonKey").click();
  await expect(page.getByText("Nu sunt bonusuri active în această categorie")).toBeVisible();
  await page.getByRole("tab", { name: "Bonusuri finalizate" }).click();
  await expect(card).toContainText("Anulat");
  expect(await bodies(app, "decline")).toHaveLength(1);
});

test("the balance leads to the bonuses, which narrow by type and lead to their game", async ({
  app,
  page,
  sandbox,
}) => {
  await openAs(app, "collector", "/balanceDetailsAppRoute");
  await expect(page.getByTestId("balanceBonusCard")).toHaveCount(3);
  await expect(page.getByTestId("balanceBonusCard").first()).toContainText("250.0 LEI / 1000.0 LEI25.00%");
  await page.getByRole("button", { name: "Vezi toate bonusurile" }).click();

  const cards = app.screen("bonusHistoryRoute").getByRole("article");
  await expect(cards).toHaveCount(5);
  await page.getByRole("combobox").selectOption("Sport");
  await expect(cards).toHaveText([/Expiră în 1 zi.*Bonusul etapei/]);
  await page.getByRole("combobox").selectOption("Casino");
  await cards.first().getByRole("button", { name: "Joacă acum" }).click();
  await expect(app.screen("bonusHistoryRoute")).toHaveCount(0);
  await expect.poll(() => sandbox.calls("pre-game/sapte-de-foc")).toHaveLength(1);
});

test("a cash bonus that was unselected is not taken, and a chosen one replaces the active one", async ({
  app,
  page,
}) => {
  await openAs(app, "demo", "/cash");
  const screen = app.screen("cashDepositBonusRoute");
  const offer = (name: string) => screen.getByRole("button", { name });
  const goOn = page.getByTestId("bonusScreenButton");
  await offer("Casino 100%").click();
  await offer("Reîncărcare 25%").click();
  await expect(screen.getByRole("button", { pressed: true })).toHaveText([/Reîncărcare 25%.*x2/]);
  await offer("Reîncărcare 25%").click();
  await goOn.click();
  await expect(screen).toHaveCount(0);
  expect(await bodies(app, "")).toEqual([]);

  await app.open("/cash");
  await offer("Casino 100%").click();
  await goOn.click();
  await expect(page.getByTestId("activeDepositBonus")).toHaveText([/Casino 100%/]);
  await offer("Sport 100%").click();
  await goOn.click();
  await app.dialog.getByRole("button", { name: "Păstrez bonusul actual" }).click();
  await expect(screen.getByRole("button", { pressed: true })).toHaveCount(0);
  await offer("Sport 100%").click();
  await goOn.click();
  await page.getByTestId("depositScreenOngoingDepositBonusDialogButtonKey").click();
  await expect(page.getByTestId("activeDepositBonus")).toHaveText([/Sport 100%/]);
  expect(await bodies(app, "")).toMatchObject([{ promotionId: "15" }, { promotionId: 15 }, { promotionId: "16" }]);
});

test("a gift's pop-up waits behind a notice, rests after a back press, and once it is turned down the next follows", async ({
  app,
  page,
  sandbox,
}) => {
  await app.logIn();
  await sandbox.run("bonus", { code: "SPORT20" });
  await sandbox.run("pop-up", { subtype: "T&C_", button: "" });
  await app.open();
  await app.dialog.getByRole("button", { name: "Confirm" }).click();
  const refusal = app.dialog.getByRole("button", { name: "Refuz" });
  await expect(refusal).toBeVisible();
  await app.back();
  await expect(refusal).toHaveCount(0);
  const asked = await sandbox.calls("/message/popups");
  await app.wait(10_000);
  expect(await sandbox.calls("/message/popups")).toHaveLength(asked.length);
  await app.wait(60_000);
  // A lost answer is no failure.
  await sandbox.rule({ match: "/message/handle/", cut: true });
  await refusal.click();
  await expect(page.getByText("Bonusul tău a fost refuzat.")).toBeVisible();
  await page.getByTestId("handleBonusPopupsDialogButtonKey").click();
  await expect.poll(() => sandbox.calls("/message/handle/")).toHaveLength(2);
});

test("an announcement comes confirmed, runs no script, and its link leads into the app", async ({
  app,
  page,
  sandbox,
}) => {
  await app.logIn();
  const contents = `<img src="x" onerror="document.title='taken'"><a href="/promo">Vezi promoțiile</a>`;
  await sandbox.run("pop-up", { contents });
  // What the app does by itself fails in silence.
  await sandbox.rule({ match: "/message/handle/", status: 503 });
  await app.open();
  const link = app.dialog.getByRole("link", { name: "Vezi promoțiile" });
  await expect.poll(() => sandbox.calls("/message/popups")).toHaveLength(1);
  await app.wait(6000);
  await expect(link).toBeVisible();
  await expect.poll(() => sandbox.calls("/message/handle/")).toHaveLength(1);
  await app.back();
  await link.click();
  await expect(page.getByRole("heading", { name: "Toate Promoțiile" })).toBeVisible();
  await expect(page).not.toHaveTitle("taken");
});

test.describe("on Corbello", () => {
  test.use({ brand: "CRB" });

  test("a new VIP level is shown in its own dialog and confirmed", async ({ app, sandbox }) => {
    await app.logIn();
    await sandbox.run("vip", { points: 8000, announce: true });
    await app.open();
    await expect(app.dialog).toContainText(/gold/i);
    await expect.poll(() => sandbox.calls("/message/handle/")).toHaveLength(1);
  });
});
