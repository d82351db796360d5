import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";
import { logInAndBeRemembered } from "./drivers/login";

const linkedGame = "/casino/joaca?game=sapte-de-foc";
const terms = (app: App) => app.screen("termsAndConditionsRoute");
const accept = ({ page }: App) => page.getByTestId("termsAndConditionsAcceptButton");
const game = ({ page }: App) => page.getByTestId("gameFrame");

/** The sportsbook asks for its own session by the same call. */
async function launches({ sandbox }: App) {
  const calls = await sandbox.calls("POST pgapi/api/portal/v1/prod-game");
  return calls.filter(({ body }) => (body as { extGameId: string }).extGameId === "sapte-de-foc");
}

test("a link's game starts only once new terms have been accepted", async ({ app, page, sandbox }) => {
  await logInAndBeRemembered(app);
  await sandbox.run("new-terms");
  // The platform takes an acceptance only after a login, and the stored password no longer serves.
  await sandbox.run("password");
  await app.open(linkedGame);
  await expect(accept(app)).toBeVisible();
  await expect(page.locator('[data-layer="playGameScreenRoute"]')).toBeAttached();
  await app.wait(5000);
  expect(await launches(app)).toEqual([]);

  const password = page.getByTestId("termsAndConditionsPasswordField").locator("input");
  await accept(app).click();
  await password.fill("Wrong1234!");
  await accept(app).click();
  await expect(terms(app).getByRole("alert")).toHaveText("Parolă invalidă");
  await password.fill("Other1234!");
  await sandbox.rule({ match: "message/handle", status: 503 });
  await accept(app).click();
  await app.dialog.getByRole("button", { name: "OK" }).click();
  await accept(app).click();
  await expect(game(app)).toBeVisible();
  expect(await launches(app)).toHaveLength(1);
});

test("new terms interrupt a running game, and stay in front of whatever opens by itself", async ({ app, sandbox }) => {
  await logInAndBeRemembered(app);
  await app.open(linkedGame);
  await expect(game(app)).toBeVisible();
  await sandbox.run("new-terms");
  await sandbox.run("expire-sessions");
  await app.wait(60_000);
  await expect(accept(app)).toBeVisible();
  await expect(game(app)).toHaveCount(0);

  await app.wait(3_600_000);
  await expect(app.page.getByTestId("realityCheckDialog")).toBeAttached();
  await accept(app).click();
  await app.page.getByTestId("realityCheckDialogContinueButton").click();
  await expect(game(app)).toBeVisible();
  expect(await launches(app)).toHaveLength(2);
});

test("the rules that new terms refer to open over them, also a file, and close with them", async ({ app, page }) => {
  const [link, rules] = [terms(app).getByRole("link"), app.screen("simpleWebViewRoute")];
  await app.logIn("newterms");
  await link.click();
  // As in Safari, only a tap in the app itself may open a tab.
  await page.evaluate(() => (window.open = () => null));
  await rules.frameLocator("iframe").getByRole("link").first().click();
  await expect(page.getByTestId("openAddressDialogButtonKey")).toBeVisible();
  await app.back();
  await app.back();
  await expect(accept(app)).toBeVisible();

  await link.click();
  const second = await app.openTab();
  await accept(second).click();
  await expect(terms(second)).toHaveCount(0);
  await app.toFront();
  await expect(rules).toHaveCount(0);
  await expect(terms(app)).toHaveCount(0);
});

test("the registry ends the play of a barred player, whether or not he has answered new terms", async ({
  app,
  sandbox,
}) => {
  await logInAndBeRemembered(app);
  await sandbox.run("new-terms");
  await sandbox.run("registry", { player: "demo", status: "AUTOEXCLUS" });
  await app.open(linkedGame);
  await expect(app.page.getByTestId("excludedUserDialogButtonKey")).toBeVisible();
  await expect(terms(app)).toHaveCount(0);
  expect(await launches(app)).toEqual([]);
});
