import { expect, test } from "./drivers/journey";
import { guestBar } from "./drivers/login";

const everyDay = { startDate: "2020-01-01", endDate: "2040-01-01", selectDays: [1, 2, 3, 4, 5, 6, 7] };

test("the carousel follows the login without asking again", async ({ app, page, sandbox }) => {
  await app.open();
  const carousel = page.getByTestId("featuredListWidgetCarouselKey");
  await expect(carousel).toContainText("Bun venit la Marleth");
  await expect(carousel).not.toContainText("Bonus de reîncărcare");

  await guestBar(app).click();
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  await expect(carousel).toContainText("Bonus de reîncărcare");
  await expect(carousel).not.toContainText("Bun venit la Marleth");
  expect((await sandbox.calls("/api/v1/sliders")).filter(({ query }) => "type" in (query as object))).toHaveLength(1);
});

test("sliders that cannot be had leave no hole in the lobby, and come later; a day away brings the new ones", async ({
  app,
  page,
  sandbox,
}) => {
  const carousel = page.getByTestId("featuredListWidgetCarouselKey");
  const asked = async () => (await sandbox.calls("/api/v1/sliders")).length;
  await sandbox.rule({ match: "/api/v1/sliders", status: 503, times: 9 });
  await app.open();
  await expect.poll(asked).toBeGreaterThan(0);
  const lobby = page.getByTestId("casinoScreen");
  await expect(lobby.locator("[data-game]").first()).toBeInViewport();
  await sandbox.run("clear-rules");
  await app.wait(20_000);
  await expect(carousel).toContainText("Noaptea rubinelor");

  await app.navigation.getByText("Promo").click();
  await app.wait(24 * 3_600_000);
  const before = await asked();
  await app.navigation.getByText("Casino", { exact: true }).click();
  await expect.poll(asked).toBe(before + 1);
  await expect(carousel).toBeVisible();
});

test("a slide runs no script, and a tap anywhere on it follows its button", async ({ app, page, sandbox }) => {
  const slider = {
    pages: ["Casino"],
    schedule: everyDay,
    conditions: { notLoggedIn: true },
    description: `<p>Ofertă</p><img src="data:," onerror="document.title='taken'"><script>document.title='taken'</script>`,
    button: { notLoggedIn: { text: "Depune", type: { section: "deposit" } } },
  };
  await sandbox.rule({ match: "/api/v1/sliders", body: { list: [slider] }, times: 9 });
  await app.open();

  const carousel = page.getByTestId("featuredListWidgetCarouselKey");
  await expect(carousel).toContainText("Ofertă");
  await expect(carousel.locator("script, [onerror]")).toHaveCount(0);
  await carousel.click({ position: { x: 200, y: 40 } });
  await expect(app.screen("loginRoute")).toBeVisible();
});

test("a notice is dismissed page by page, by its button or a swipe, until the next start", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.run("notice", { ro: "Lucrări în această noapte" });
  await app.open();
  const [onCasino, onLiveCasino] = [page.getByTestId("dismissCasino"), page.getByTestId("dismissCasino Live")];
  await expect(onCasino).toContainText("Lucrări în această noapte");
  await onCasino.getByRole("button").click();
  await expect(onCasino).toHaveCount(0);

  await app.navigation.getByText("Casino live").click();
  await onLiveCasino.dragTo(onLiveCasino, { sourcePosition: { x: 300, y: 20 }, targetPosition: { x: 40, y: 20 } });
  await expect(onLiveCasino).toHaveCount(0);

  await app.open();
  await expect(onCasino).toBeVisible();
});

test("a notice does not wait for its page, which it would push down", async ({ app, page, sandbox }) => {
  await sandbox.run("notice");
  await sandbox.rule({ match: "gamecms/api/v1/groups", delay: 60_000 });
  const asked = page.waitForRequest(/notifications\/device/);
  await page.route("**/assets/app-*.js", (route) => asked.then(() => route.continue()));
  await app.open();
  // Whatever waits for the first screen now waits for good.
  await app.pauseIn(100);
  await expect(page.getByTestId("dismissCasino")).toBeVisible();
});
