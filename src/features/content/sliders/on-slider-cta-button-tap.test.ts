import { expect, test, vi } from "vitest";
import { logIn, withSandbox } from "#test";
import { NavigatorService } from "#/navigation";
import { onSliderCTAButtonTap } from "./on-slider-cta-button-tap";
import { PlexeonSlider } from "./plexeon-slider";

withSandbox();

const button = (type: object, text = "Tap") => ({ text, type });
const forBoth = (type: object) => ({ loggedIn: button(type), notLoggedIn: button(type) });

async function tap(buttons: object, times = 1) {
  const navigator = NavigatorService.instance;
  const opened: string[] = [];
  navigator.openLink = (link) => opened.push(`link ${link}`);
  vi.stubGlobal("window", { open: (address: string) => void opened.push(`outside ${address}`) });
  const push = vi.spyOn(navigator, "push");
  const slider = PlexeonSlider.fromJson({ button: buttons });
  await Promise.all(Array.from({ length: times }, () => onSliderCTAButtonTap(slider)));
  return [...opened, ...push.mock.calls.map(([content]) => content.name)];
}

test.each([
  ["guest", forBoth({ section: "deposit" }), ["loginRoute"]],
  [
    "player",
    { loggedIn: button({ section: "login" }, ""), notLoggedIn: button({ section: "deposit" }) },
    ["depositRoute"],
  ],
  ["guest", { loggedIn: button({ section: "login" }) }, []],
  ["guest", forBoth({ section: "Register" }), []],
  ["guest", forBoth({}), ["promoScreenRoute"]],
  ["guest", forBoth({ hyperLink: "https://other.example/a" }), ["outside https://other.example/a"]],
  ["guest", forBoth({ englishHyperLink: "https://marleth.example/en/faq" }), ["link https://marleth.example/en/faq"]],
  ["guest", forBoth({ hyperLink: " javascript:alert(1)" }), []],
  ["guest", forBoth({ promo: "unknown", section: "login" }), []],
  ["guest", forBoth({ promo: "noaptea-rubinelor" }), ["promoDetailsScreenRoute"]],
  ["guest", forBoth({ promo: "noaptea-rubinelor", hyperLink: "/x" }), ["registerRoute"]],
  ["player", forBoth({ promo: "noaptea-rubinelor", hyperLink: "/x" }), ["promoDetailsScreenRoute"]],
  ["player", { notLoggedIn: button({ promo: "noaptea-rubinelor" }) }, ["link /casino"]],
])("a %s's tap on %j opens %j", async (who, buttons, opened) => {
  if (who === "player") await logIn();
  expect(await tap(buttons)).toEqual(opened);
});

test("two taps while the promos load open the promo once", async () => {
  expect(await tap(forBoth({ promo: "noaptea-rubinelor" }), 2)).toEqual(["promoDetailsScreenRoute"]);
});
