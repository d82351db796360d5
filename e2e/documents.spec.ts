import { chooseFile, picture } from "./drivers/documents";
import { expect, test } from "./drivers/journey";

test.use({ flags: { kycMaxFileSizeMB: 1 } });

test.beforeEach(async ({ app }) => {
  await app.open("/myDocumentsAppRoute");
  await app.submitLogin("novice");
});

test("a player uploads the identity card, and learns why it was refused", async ({ app, page, sandbox }) => {
  const card = app.screen("myDocumentsRoute").getByRole("listitem").first();
  await expect(card).toContainText("Necesar");
  const file = await picture(page, "card.png");
  await card.getByRole("button").click();
  await page.getByTestId("documentUploadScreenDocumentUploadAddCardButton").click();
  await chooseFile(page, file);

  await sandbox.rule({ match: "kycDocuments", status: 500, times: 1 });
  await page.getByTestId("documentUploadScreenSubmitElevationButton").click();
  await page.getByTestId("documentUploadSubmitDocumentDialogButtonKey").click();
  await sandbox.rule({ match: "kycDocuments", delay: 5000, times: 1 });
  await page.getByRole("button", { name: "Reîncearcă" }).click();
  await app.back();
  await expect(app.dialog).toContainText("abandonezi");
  await app.wait(5000);
  await page.getByTestId("uploadDialogSubmitButton").click();
  await expect(app.dialog).toHaveCount(0);
  await expect(card).toContainText("În curs de verificare");
  await expect(card.getByRole("button")).toHaveCount(0);

  await sandbox.run("document", { status: "INVALID", reason: "UNCLEAR_DOCUMENT" });
  await app.toBack();
  await app.wait(60_000);
  await app.toFront();
  await expect(card).toContainText("Refuzat");
  await card.getByRole("button", { name: "Motivul refuzării" }).click();
  await expect(app.dialog).toContainText("Document neclar și/sau incomplet!");
});

test("a bad file changes nothing, and a good one is not left without a question", async ({ app, page }) => {
  const file = await picture(page, "card.png");
  const add = page.getByTestId("documentUploadScreenDocumentUploadAddCardButton");
  await page.getByRole("button", { name: "ÎNCARCĂ DOCUMENT" }).first().click();
  for (const [size, message] of [
    [1_048_577, "Mărimea imaginii depășește limita permisă."],
    [100, "Acest document nu corespunde cerințelor."],
  ] as const) {
    await add.click();
    await chooseFile(page, { ...file, buffer: Buffer.alloc(size) });
    await expect(page.getByText(message)).toBeVisible();
  }

  await add.click();
  await chooseFile(page, { ...file, name: "IMG_0001.PNG" });
  await expect(page.getByRole("img", { name: "IMG_0001.png" })).toBeVisible();
  await app.back();
  await page.getByTestId("documentUploadConfirmExitDialogButtonKey").click();
  await expect(app.screen("documentUploadRoute")).toHaveCount(0);
  await expect(app.screen("myDocumentsRoute")).toBeVisible();
});

test("a return to the list while it loads leaves no player waiting for ever", async ({ app, page, sandbox }) => {
  await expect(app.screen("myDocumentsRoute").getByRole("listitem").first()).toBeVisible();
  await sandbox.rule({ match: "playerDocuments", status: 503, times: 99 });
  await app.open("/myDocumentsAppRoute");
  const again = page.getByTestId("kydDocumentTryAgainButton");
  await expect(again).toBeVisible();
  await app.wait(40_000);
  await sandbox.run("clear-rules");
  await sandbox.rule({ match: "playerDocuments", silent: true, times: 99 });
  await again.click();
  await expect(again).toHaveCount(0);
  await app.toBack();
  await app.wait(20_000);
  await app.toFront();
  await app.wait(60_000);
  await expect(again).toBeVisible();
});
