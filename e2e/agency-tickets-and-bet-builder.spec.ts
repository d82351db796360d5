import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";

test.use({ brand: "CRB" });

async function barcodesIn(path: string) {
  const wasm = await readFile(new URL(import.meta.resolve("zxing-wasm/reader/zxing_reader.wasm")));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  return (await readBarcodes(await readFile(path), { formats: ["Code39"] })).map(({ text }) => text);
}

/** Opens the builder's tab of the first card, and answers how to pick an outcome of a market there. */
async function openBuilder(page: Page, slip: Slip) {
  await slip.cards.first().getByRole("button").first().click();
  await page.getByRole("tab", { name: "Bet Builder" }).click();
  const open = page
    .getByRole("tabpanel", { name: "Bet Builder" })
    .locator("[data-odd][aria-pressed=false]:enabled:has(b)");
  return () => open.first().click();
}

test("an agency ticket gives a code to pay, with a picture whose barcode can be read", async ({
  app,
  page,
  sandbox,
}) => {
  const slip = new Slip(app);
  await slip.start();
  const balance = await sandbox.balance();
  await slip.fill(2);
  await slip.button("Pregătește biletul pentru plata în agenție").click();
  await slip.sheet.getByRole("button", { name: "CÂȘTIG POTENȚIAL" }).click();
  await expect(slip.sheet).toContainText("Taxă CDA (5%) - 0.48 LEI");
  await expect(slip.sheet).toContainText("Miza după aplicarea taxei: 9.52 LEI");
  await expect(slip.placeButton).toHaveText("PREGĂTEȘTE BILETUL");
  await slip.place();

  await expect(slip.result).toContainText("Bilet Pregătit");
  const [ticket] = await slip.tickets();
  expect(ticket).toMatchObject({ state: "prepared", payment: 10 });
  await expect(slip.result.getByTestId("ticketSerial")).toHaveText(ticket!.code);
  await expect.poll(async () => JSON.stringify(await sandbox.calls("api/v1/betslip"))).toContain(ticket!.code);
  expect(await sandbox.balance()).toBe(balance);

  const download = page.waitForEvent("download");
  await slip.button("Salvează biletul ca imagine").click();
  await expect(slip.result).toContainText("Imagine salvată!");
  expect(await barcodesIn(await (await download).path())).toEqual([ticket!.code]);

  await slip.button("Găsește cea mai apropiată agenție").click();
  await expect(app.screen("agenciesMapRoute")).toBeVisible();
  await app.back();
  await slip.button("RECREEAZĂ").click();
  await expect(slip.placeButton).toHaveText("PLASEAZĂ PARIUL ONLINE");
});

test("a built bet waits for the player's return, replaces the event's bet, and is placed as one", async ({
  app,
  page,
}) => {
  const slip = new Slip(app);
  const builder = page.getByTestId("betBuilderSheet");
  const add = builder.getByRole("button", { name: "ADAUGĂ PE BILET" });
  await slip.start();
  await slip.fill(1);
  await slip.typeStake("2500");
  await slip.button("Închide biletul").click();
  const pickNext = await openBuilder(page, slip);
  await pickNext();
  await expect(builder).toContainText("Cel puțin 2 selecții");
  await expect(add).toContainText("COTĂ TOTALĂ: -");
  await expect(add).toBeDisabled();
  await pickNext();
  await expect(add).toBeEnabled();
  await pickNext();
  await expect(add).toBeEnabled();

  await app.back();
  await expect(builder).toBeHidden();
  await openBuilder(page, slip);
  await expect(builder).toContainText("• +1 alte selecții");
  await expect(add).toBeEnabled();
  const odd = Number((await add.innerText()).split(": ")[1]);
  await add.click();
  await slip.button("ADAUGĂ").click();
  await expect(builder).toBeHidden();

  await slip.open();
  await expect(slip.sheet.getByTestId("slipBet")).toContainText(["Bet Builder"]);
  expect(await slip.shownOdds()).toEqual([odd]);
  await expect(slip.stakeField).toHaveValue("25,00");
  await slip.place({ kind: "re-offer" });
  await expect(slip.result.getByRole("listitem")).toContainText("Bet Builder");
  await slip.button("Acceptă").click();
  await expect(slip.result).toContainText("Pariu plasat");
  const [ticket] = await slip.tickets();
  expect(ticket!.bets.map((bet) => [bet.odd, bet.picks.length])).toEqual([[odd, 3]]);

  await app.open("/transactionHistoryInfoAppRoute?tab=2");
  await page.getByTestId("gameHistoryTypeDropdown").selectOption({ label: "Sport" });
  await page.getByRole("button", { name: new RegExp(`^${ticket!.code}`) }).click();
  await expect(page.getByTestId("sportTicketBet")).toContainText("Bet Builder");
});

test("a live built bet needs two selections, shares the slip with nothing, and is paid online", async ({
  app,
  page,
}) => {
  const slip = new Slip(app, "live");
  await slip.start();
  const pickNext = await openBuilder(page, slip);
  await pickNext();
  await slip.open();
  await expect(slip.banner).toHaveText("Adăugați o altă selecție pentru a plasa un pariu");
  await expect(slip.sheet.getByTestId("slipOdd")).toHaveText("-");
  await slip.button("Pregătește biletul pentru plata în agenție").click();
  await expect(page.getByText("Deocamdată plățile biletelor live în agenții nu sunt suportate.")).toBeVisible();
  await slip.button("Închide biletul").click();

  await pickNext();
  await slip.open();
  await expect(slip.placeButton).toBeEnabled();
  const odds = await slip.shownOdds();
  await slip.place();
  await expect(slip.result).toContainText("Pariu plasat");
  expect((await slip.tickets())[0]!.bets.map((bet) => [bet.odd, bet.picks.length])).toEqual([[odds[0], 2]]);
  await slip.button("RECREEAZĂ").click();
  await slip.button("Închide biletul").click();

  await app.back();
  await slip.pick(1);
  await expect(app.dialog).toContainText("Pariurile Bet Builder nu se pot combina cu alte pariuri.");
  await slip.button("ADAUGĂ").click();
  await slip.open();
  await expect(slip.sheet).not.toContainText("Bet Builder");
  await expect(slip.placeButton).toBeEnabled();
});
