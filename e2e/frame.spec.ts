import { expect, test } from "./drivers/journey";

test("the app starts although the remote configuration fails", async ({ app, sandbox, page }) => {
  await sandbox.rule({ match: "v1/config", status: 503 });
  await app.open();
  await expect(page.getByTestId("homePage")).toBeVisible();
});
