/*
 * Checks which theme the app starts in and whether its texts stand out from their grounds. The
 * theme is read from the `data-theme` attribute of the root element. For the contrast, the colours
 * behind the named pairs are read from the running page, once per brand and scheme, and turned
 * into ratios here in the test.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./drivers/journey";

const expectTheme = (page: Page, theme: string) => expect(page.locator("html")).toHaveAttribute("data-theme", theme);

test("a first start follows the device between light and dark", async ({ app, page }) => {
  await page.emulateMedia({ colorScheme: "dark" });
  await app.open();
  await expectTheme(page, "dark");
  // The page is not opened again, so it has to follow the device while it is running.
  await page.emulateMedia({ colorScheme: "light" });
  await expectTheme(page, "light");
});

test.describe("a player who chose dark on a light device", () => {
  test.use({ colorScheme: "light", preferences: { consent_given: true, isThemeModeDark: true } });

  test("never sees a light screen, also after a reload", async ({ app, page }) => {
    // An init script runs on every load before the page's own scripts, so the reload is measured
    // anew. It notes the theme at the moment `#app` gets its first child and then stops watching;
    // a later correction cannot hide a light start.
    await page.addInitScript(() => {
      const watcher = new MutationObserver(() => {
        if (!document.querySelector("#app > *")) return;
        document.documentElement.dataset.firstTheme = document.documentElement.dataset.theme;
        watcher.disconnect();
      });
      watcher.observe(document, { childList: true, subtree: true });
    });
    await app.open();
    await expect(page.locator("html")).toHaveAttribute("data-first-theme", "dark");
    await page.reload();
    await expect(page.locator("html")).toHaveAttribute("data-first-theme", "dark");
  });
});

/** Text on ground. A ground may be a gradient; then each of its colours counts. */
const pairs = [
  ...["text", "text-soft", "accent", "error-mark"].flatMap((text) =>
    ["surface", "page", "card", "menu-group", "menu-panel"].map((ground) => [text, ground]),
  ),
  ...["sport-text", "sport-text-soft", "accent"].flatMap((text) =>
    ["sport-page", "sport-card", "odds", "slip", "slip-card"].map((ground) => [text, ground]),
  ),
  ...["brand", "brand-gradient", "slate", "sport-bar", "event-header", "event-bar", "event-tabs"].map((ground) => [
    "on-brand",
    ground,
  ]),
  ["on-action", "action-ground"],
  ["on-action", "odds-selected"],
  ["slip-on-accent", "slip-accent"],
  ["on-home-bar", "home-bar"],
  ["on-nav-bar", "nav-bar"],
  ["nav-selected", "nav-bar"],
  ["on-nav-toggle", "nav-toggle"],
  ["error", "error-strip"],
] as [string, string][];

/**
 * Relative luminance from 0 for black to 1 for white. Short forms are doubled first, so `#fff`
 * becomes `ffffff`, and digits after the sixth, an alpha, are ignored. For `#ff8000` the channels
 * are 1, about 0.502 and 0, which gives 0.2126 + 0.7152 × 0.216, about 0.367.
 */
function luminance(hex: string) {
  const digits = hex.length < 7 ? hex.slice(1).replace(/./g, "$&$&") : hex.slice(1);
  return [0.2126, 0.7152, 0.0722].reduce((sum, weight, at) => {
    const channel = Number.parseInt(digits.slice(at * 2, at * 2 + 2), 16) / 255;
    return sum + weight * (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4);
  }, 0);
}

/**
 * Gives the ratio against the least favourable colour of the ground. Black on white gives 0.05 /
 * 1.05, and its inverse 21 is taken, so it does not matter which of the two is lighter.
 */
function contrast(text: string, ground: string) {
  const ratios = ground.match(/#\w+/g)!.map((colour) => (luminance(text) + 0.05) / (luminance(colour) + 0.05));
  return Math.min(...ratios.map((ratio) => Math.max(ratio, 1 / ratio)));
}

for (const brand of ["CRB", "TNL", "MRL", "PLV", "KSV", "OMBT"] as const) {
  test.describe(brand, () => {
    test.use({ brand });

    test("texts are readable on their grounds, in light and dark", async ({ app, page }) => {
      await app.open();
      for (const colorScheme of ["light", "dark"] as const) {
        await page.emulateMedia({ colorScheme });
        await expectTheme(page, colorScheme);
        const colours = await page.evaluate((names) => {
          const style = getComputedStyle(document.body);
          return names.map((pair) => pair.map((name) => style.getPropertyValue(`--${name}`)) as [string, string]);
        }, pairs);
        // The negated comparison also catches NaN, which a text colour that is not hex gives; `<
        // 4.5` would let it pass. `at` fits because the page returns the colours in the order of
        // `pairs`.
        const faint = pairs.filter((_, at) => !(contrast(...colours[at]!) >= 4.5));
        // A soft expectation, so that faint pairs in light do not keep dark from being checked.
        expect
          .soft(
            faint.map((pair) => pair.join(" on ")),
            colorScheme,
          )
          .toEqual([]);
      }
    });
  });
}
