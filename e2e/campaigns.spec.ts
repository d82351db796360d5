import { expect, test } from "./drivers/journey";

test.describe("the summer campaign", () => {
  test.use({ brand: "PLV" });

  test("a guest joins through the login, and finds their row at the end of the ranking", async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open();
    await app.menu("Aventura Aniversară");
    const list = page.getByTestId("summerRankingList");
    await expect(list.locator('[data-rank="1"]')).toContainText("***");
    await page.getByTestId("ÎNSCRIE-TE ACUM").click();
    await expect(app.screen("loginRoute")).toBeVisible();
    await app.logIn();

    const pinned = page.getByTestId("summerRankingPinnedRow");
    await expect(pinned).toContainText("231.demo");
    await expect(page.getByTestId("ÎNSCRIE-TE ACUM")).toHaveCount(0);
    expect(await sandbox.calls("/participant/subscribe")).toMatchObject([{ body: { brand: "5", groupId: "1" } }]);

    await page.getByRole("button", { name: "Vezi toți participanții" }).click();
    for (const rank of [100, 200, 231]) await list.locator(`[data-rank="${rank}"]`).scrollIntoViewIfNeeded();
    await expect(pinned).toHaveCount(0);
    await page.getByRole("button", { name: "Vezi topul" }).click();
    await expect(pinned).toBeVisible();
  });

  test("a card's button leads through the login to its page, and subscribes on the way", async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open("/pelvoraSummerPromoAppRoute");
    await page.getByTestId("JOACĂ ACUM").click();
    await expect(app.screen("loginRoute")).toBeVisible();
    await expect(page.locator('[data-layer="pelvoraSummerPromoRoute"]')).toHaveCount(0);
    await app.logIn();
    await expect.poll(() => sandbox.read("campaigns")).toMatchObject({ summer: ["demo"] });
    await expect(page).toHaveURL(/casino/);
  });

  test("an unverified player is sent to the documents, and then joins", async ({ app, page, sandbox }) => {
    await app.logIn("refused");
    await app.menu("Aventura Aniversară");
    await page.getByTestId("ÎNSCRIE-TE ACUM").click();
    await page.getByTestId("summerPromoNotEligibleDialogKey").click();
    await expect(app.screen("documentUploadRoute")).toBeVisible();
    expect(await sandbox.calls("/participant/subscribe")).toEqual([]);

    await sandbox.run("document", { player: "refused", status: "VALID" });
    await app.back();
    await page.getByTestId("ÎNSCRIE-TE ACUM").click();
    await expect.poll(() => sandbox.read("campaigns")).toMatchObject({ summer: ["refused"] });
  });
});

test.describe("the raffle", () => {
  test.use({ brand: "TNL" });

  test("a player joins, sees their tickets, and reads the winners and the terms", async ({ app, page, sandbox }) => {
    await sandbox.run("raffle-winner", { draw: "MAGENTA_DRAW" });
    await app.logIn();
    await app.menu("Casino");
    const button = page.getByTestId("tombolaCTAButton").first();
    await expect.poll(() => sandbox.calls("/participant")).toHaveLength(1);
    await expect(button).toHaveAttribute("aria-busy", "false");
    await button.click();
    await expect(button).toHaveText("JOACĂ ACUM!");
    await sandbox.run("campaign-points", { kind: "magenta", points: 12 });
    await button.click();
    await app.menu("Casino");
    const screen = app.screen("tombolaRoute");
    await expect(screen.getByTestId("tombolaTickets-pink")).toHaveText("12pentru CAN-AM RYKER");
    await expect(screen.getByText("30.09.2026")).toBeVisible();

    await screen.getByRole("tab", { name: "MAGENTA" }).click();
    await expect(screen.getByRole("tabpanel")).toContainText("demoCAN-AM RYKER");
    await screen.getByTestId("tombolaPreviousMonth").click();
    await expect(screen.getByTestId("tombolaActualMonth")).toHaveText("Iulie");
    await expect(screen.getByRole("tabpanel")).toContainText("SKIJET");

    await screen.getByRole("button", { name: "Termeni și condiții" }).click();
    await expect(screen.getByText("Regulamentul tombolei")).toBeInViewport();
  });

  test("asks about no prizes that the operator has not named", async ({ app, sandbox }) => {
    await sandbox.flag("tombola_config", "");
    await app.open("/promo-castiga");
    const screen = app.screen("tombolaRoute");
    await expect(screen.getByText("10.000€")).toBeVisible();
    await expect(screen.getByRole("heading", { name: /SAU|1 x/ })).toHaveCount(0);
  });

  test("a bonus abuser is led home", async ({ app, page }) => {
    await app.logIn("abuser");
    await app.open("/promo-castiga");
    await page.getByTestId("VaticorBonusAbuserDialogKey").click();
    await expect(app.screen("tombolaRoute")).toHaveCount(0);
  });
});

test.describe("the prediction game", () => {
  test.use({ brand: "CRB" });

  test("a pick outlives a restart; results and ranking show the player's past", async ({ app, page }) => {
    // The menu has the entry once a round is known to run.
    const events = page.waitForResponse(/predictions.*\/events/);
    await app.logIn();
    await (await events).finished();
    await app.menu("Vaticor");
    await page.getByRole("radio", { name: "Egal" }).check();
    await page.getByRole("tab", { name: "Rezultate" }).click();
    await expect(page.getByText("Total: 45 pct.")).toBeVisible();
    await page.getByRole("tab", { name: "Clasament" }).click();
    await expect(page.getByTestId("vaticorLeaderboard")).toContainText("17.demo45 pct.");

    await app.open("/vaticor");
    await expect(page.getByRole("radio", { name: "Egal" })).toBeChecked();
  });
});
