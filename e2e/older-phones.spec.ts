import { Inspection } from "./drivers/inspection";
import { expect, test } from "./drivers/journey";
import { playOlderBrowser } from "./drivers/older-browser";
import { Slip } from "./drivers/slip";

test("the main pages work with no more than Safari 16.4 knows", async ({ app, page }) => {
  test.slow();
  await playOlderBrowser(page);
  await app.logIn();
  const show = (name: string) => app.navigation.getByRole("button", { name, exact: true }).click();
  const game = page.locator("[data-game]").first();
  const promo = page.getByTestId("promoCard").first();

  await show("Promoții");
  await expect(game).toBeHidden();
  await promo.click();
  await app
    .screen("promoDetailsScreenRoute")
    .getByRole("button", { name: /termeni/i })
    .click();
  const clause = app.screen("promoTermsAndConditionsRoute").getByRole("listitem").first();
  await expect(clause).toHaveCSS("list-style-type", "decimal");
  await expect(promo).toBeHidden();
  await app.back();
  await app.back();
  await show("Casino");
  await expect(game).toBeVisible();
  await expect(promo).toBeHidden();

  await app.open("/pariuri-sportive");
  const slip = new Slip(app);
  await slip.fill(2);
  await page.getByTestId("placeBet").click();
  await expect(page.getByTestId("placementResult")).toBeVisible();

  await app.open("/pariuri-live");
  const odd = page.locator("[data-match] [data-odd]").first();
  await expect(odd).toBeVisible();
  await show("Bilete");
  await expect(odd).toBeHidden();
  await page.unrouteAll({ behavior: "ignoreErrors" });
});

test("an iPhone turns no user name or game into another word", async ({ app, page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(HTMLElement.prototype, "autocorrect", {
      set(this: HTMLElement, isOn: unknown) {
        this.setAttribute("autocorrect", isOn ? "on" : "off");
      },
    }),
  );
  for (const address of ["/loginAppRoute", "/searchAppRoute"]) {
    await app.open(address);
    await expect(page.getByRole("textbox").or(page.getByRole("searchbox")).first()).toHaveAttribute(
      "autocorrect",
      "off",
    );
  }
});

test("the slip's bar follows a finger's scrolling to its end, which no event tells", async ({ app, page }) => {
  await playOlderBrowser(page);
  await app.open("/pariuri-sportive");
  const slip = new Slip(app);
  await slip.pick(0);
  const finger = await page.context().newCDPSession(page);
  async function move(from: number, to: number) {
    for (let step = 0; step <= 4; step++)
      await finger.send("Input.dispatchTouchEvent", {
        type: "touchMove",
        touchPoints: [{ x: 200, y: from + ((to - from) * step) / 4 }],
      });
  }
  await finger.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x: 200, y: 600 }] });
  await move(600, 300);
  await expect(slip.bar).not.toBeInViewport();
  // A finger that rests has not ended.
  await app.wait(1000);
  await move(300, 400);
  await expect(slip.bar).toBeInViewport();
  await page.unrouteAll({ behavior: "ignoreErrors" });
});

test("the hourly reminder ends the full screen of an iPhone's own video player", async ({ app, page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(document, "fullscreenEnabled", { value: undefined });
    const enter = (webkitPresentationMode: string) =>
      function (this: HTMLVideoElement) {
        Object.assign(this, { webkitPresentationMode });
      };
    Object.assign(HTMLVideoElement.prototype, {
      webkitEnterFullscreen: enter("fullscreen"),
      webkitExitFullscreen: enter("inline"),
    });
  });
  const live = new Slip(app, "live");
  await live.start();
  await live.cards.first().getByRole("button").first().click();
  await app.screen("matchDetailsScreen").getByRole("button", { name: "Streaming" }).click();
  await page.getByRole("button", { name: "Ecran complet" }).click();
  const video = page.getByTestId("streaming-widget-key");
  await expect(video).toHaveJSProperty("webkitPresentationMode", "fullscreen");
  const element = await video.elementHandle();
  await page.clock.fastForward(60 * 60_000);
  await expect(page.getByTestId("realityCheckDialog")).toBeVisible();
  expect(await element!.evaluate((it: HTMLVideoElement) => it.webkitPresentationMode)).toBe("inline");
});

test.describe("on its side", () => {
  test.use({ viewport: { width: 844, height: 390 } });

  test("no control lies under the notch", async ({ app, page }) => {
    const notch = 47;
    const device = await page.context().newCDPSession(page);
    await device.send("Emulation.setSafeAreaInsetsOverride", { insets: { left: notch, right: notch, bottom: 21 } });
    const inspection = new Inspection(page);
    await app.logIn();
    for (const address of ["/", "/pariuri-sportive", "/myAccountAppRoute", "/searchAppRoute"]) {
      await app.open(address);
      await expect(page.locator('[data-state="covered"]')).toHaveCount(address.endsWith("Route") ? 1 : 0);
      await inspection.settle();
      expect(await inspection.underTheNotch(notch), address).toEqual([]);
    }
  });
});
