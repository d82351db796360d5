import type { Locator, Page } from "@playwright/test";
import type { FixtureSummary } from "../sandbox/domain/offer/commands";
import type { App } from "./drivers/app";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";

test.use({ viewport: { width: 360, height: 740 } });

const [event, sibling] = [100_001, 100_002];
const tabsOf = (details: Locator) => details.getByRole("tab");
const market = (details: Locator, name: string) => details.getByRole("region", { name, exact: true });
const oddsOf = (within: Locator) => within.locator("[data-odd]");
const openMarkets = (details: Locator) => details.getByRole("heading").getByRole("button", { expanded: true });
const streamWindow = (page: Page) => page.getByRole("region", { name: "Streaming" });

async function openEvent(app: App) {
  await app.page.locator(`[data-event="${event}"]`).getByRole("button").first().click();
  const details = app.screen("eventDetailsScreen");
  await expect(openMarkets(details)).toHaveCount(3);
  return details;
}

/** The first live match is one of football, with a stream. */
async function openMatch(app: App) {
  const [match] = (await app.sandbox.read<{ live: FixtureSummary[] }>("offer")).live;
  await app.page.locator(`[data-match="${match!.id}"]`).getByRole("button").first().click();
  const details = app.screen("matchDetailsScreen");
  await expect(openMarkets(details)).toHaveCount(3);
  return { id: match!.id, details };
}

test("an odd that changes redraws its own button and nothing else, and nothing behind another page", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open("/pariuri-sportive");
  const card = page.locator(`[data-event="${event}"]`);
  const home = oddsOf(card).first();
  await home.click();
  await expect(home).toHaveAttribute("aria-pressed", "true");

  const redrawn = await card.evaluateHandle((element) => {
    const touched = new Set<unknown>();
    const oddOf = (node: Node) => (node instanceof Element ? node : node.parentElement)?.closest("[data-odd]");
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) touched.add(oddOf(target)?.getAttribute("data-odd"));
    });
    observer.observe(element.parentElement!, { subtree: true, childList: true, attributes: true, characterData: true });
    return touched;
  });
  await sandbox.run("odd", { event, odd: 7.25 });
  await expect(home).toContainText("7.25");
  await app.wait(5500);
  await expect(home.locator("[data-odd-change]")).toHaveCount(0);
  expect(await redrawn.evaluate((touched) => [...touched])).toEqual(["1000010101"]);

  const details = await openEvent(app);
  await sandbox.run("odd", { event, odd: 8.5 });
  await expect(oddsOf(details).first()).toContainText("8.50");
  await expect(home).toContainText("7.25");
  await app.back();
  await expect(home).toContainText("8.50");
});

test("an event shows its markets and its past meetings, and gives way to another of its tournament", async ({
  app,
  page,
}) => {
  await app.open("/pariuri-sportive");
  const details = await openEvent(app);
  await expect(tabsOf(details)).toHaveText(["Cote", "H2H"]);
  await market(details, "Șansă dublă").getByRole("button", { name: "INFO PARIERE" }).click();
  await expect(details.getByText("1X - Gazdele câștigă sau fac egal")).toBeVisible();
  await details.getByRole("button", { name: "Totaluri" }).click();
  await expect(market(details, "Final")).toHaveCount(0);
  await app.swipe(oddsOf(details).first(), -160);
  await expect(details.locator('[data-odd][aria-pressed="true"]')).toHaveCount(0);
  await expect(details.frameLocator("iframe").locator("body")).toContainText(/întâlniri directe\s+Stejarul Brădet/);

  await details.getByRole("button", { name: "Liga 1" }).click();
  await app.dialog.getByRole("button").nth(1).click();
  await expect(oddsOf(details).first()).toHaveAttribute("data-odd", `${sibling}0101`);
  await app.back();
  await expect(page.locator('[data-layer="eventDetailsScreen"]')).toHaveCount(0);
});

test("a suspended first line locks its own odds, and leaves a bet on another line open", async ({ app, sandbox }) => {
  const slip = new Slip(app);
  await app.open("/pariuri-sportive");
  const details = await openEvent(app);
  const [firstLine, secondLine] = ["0201", "0301"].map((id) => details.locator(`[data-odd="${event}${id}"]`));
  await secondLine!.click();
  await sandbox.run("suspend", { event, market: 2 });
  await expect(firstLine!).toBeDisabled();
  await expect(secondLine!).toBeEnabled();
  await slip.open();
  await expect(slip.sheet.getByTestId("slipOdd")).toHaveCount(1);
  await expect(slip.sheet).not.toContainText("Acest pariu nu mai este disponibil.");
});

for (const isHeard of [true, false]) {
  test(`an open event takes no more bets once it has ${isHeard ? "started" : "ended while the feed was away"}`, async ({
    app,
    sandbox,
  }) => {
    const slip = new Slip(app);
    await app.open("/pariuri-sportive");
    const details = await openEvent(app);
    await oddsOf(details).first().click();
    if (!isHeard) {
      await sandbox.rule({ match: "OPEN distribution", status: 503, times: 999 });
      await sandbox.run("drop", { feed: "distribution" });
    }
    await sandbox.run("start", { event });
    if (!isHeard) await sandbox.run("finish", { event });
    await sandbox.run("clear-rules");
    await expect(async () => {
      if (!isHeard) await app.wait(61_000);
      await expect(details.locator("[data-odd]:enabled")).toHaveCount(0, { timeout: 3000 });
    }).toPass({ timeout: 45_000 });
    await slip.open();
    await expect(slip.sheet).toContainText("Acest pariu nu mai este disponibil.");
  });
}

test("a live match is followed over a suspension and a dropped feed to its end", async ({ app, page, sandbox }) => {
  await app.open("/pariuri-live");
  const { id, details } = await openMatch(app);
  await expect(tabsOf(details)).toHaveText(["Cote", "Statistici", "H2H"]);
  await expect.poll(() => details.getByRole("region").count()).toBeGreaterThan(7);

  const [home, draw] = [oddsOf(details).nth(0), oddsOf(details).nth(1)];
  await draw.click();
  await home.click();
  await expect(details.locator('[data-odd][aria-pressed="true"]')).toHaveText([/^1/]);
  await sandbox.run("suspend", { event: id, outcome: 1 });
  await expect(home).toBeDisabled();
  await sandbox.run("suspend", { event: id, outcome: 1, active: true });

  const bothScore = market(details, "Ambele marchează");
  await bothScore.getByRole("button", { expanded: false }).click();
  await sandbox.run("drop", { feed: "live/socket.io" });
  await sandbox.run("odd", { event: id, market: 12, odd: 6.5 });
  await expect(oddsOf(bothScore).first()).toContainText("6.50");
  await expect(bothScore).toBeInViewport();
  await app.toBack();
  await app.wait(31_000);
  await sandbox.rule({ match: "SEND live", silent: true });
  await sandbox.run("odd", { event: id, market: 12, odd: 7.5 });
  await app.toFront();
  await expect(oddsOf(bothScore).first()).toContainText("7.50");
  await expect(bothScore).toBeInViewport();

  await sandbox.run("suspend", { event: id });
  await expect(market(details, "Final")).toContainText("Momentan, nu sunt pariuri disponibile pentru acest meci!");
  await tabsOf(details).nth(1).click();
  await expect(details.frameLocator("iframe").locator("#sr-widget")).toHaveAttribute("data-sr-match-id", String(id));
  await sandbox.run("finish", { event: id });
  await expect(page.getByText("Acest meci nu mai există.")).toBeVisible();
});

test("the provider's tracker shows the match, and never runs on the app's origin", async ({ app, page }) => {
  // A page without an origin sends no cookies, and one of them names this journey's world.
  await page.route("**/statistics/live?*", async (route) =>
    route.fulfill({ response: await page.request.get(route.request().url()) }),
  );
  await app.open("/pariuri-live");
  const { details } = await openMatch(app);
  await tabsOf(details).nth(1).click();
  const tracker = details.frameLocator("iframe");
  await expect(tracker.frameLocator("iframe").locator("body")).toContainText(/Statisticile meciului\s+Zorile Codrii/);
  expect(await tracker.locator("body").evaluate(() => window.origin)).toBe("null");

  const address = (await details.locator("iframe").getAttribute("src"))!;
  await page.goto(address);
  expect(await page.evaluate(() => window.origin)).toBe("null");
  // A server that forgets the page's policy.
  await page.route(address, async (route) =>
    route.fulfill({ contentType: "text/html", body: await (await route.fetch()).text() }),
  );
  await page.goto(address);
  await expect(page.locator("script[src], #sr-widget")).toHaveCount(0);
});

test("a stream starts after the login, stays within the page, and rests behind another", async ({ app, page }) => {
  await app.open("/pariuri-live");
  const { details } = await openMatch(app);
  const [button, stream] = [details.getByRole("button", { name: "Streaming" }), streamWindow(page)];
  await button.click();
  await stream.getByRole("button", { name: "AUTENTIFICARE" }).click();
  await expect(app.screen("loginRoute")).toBeVisible();
  await app.logIn();
  const video = page.getByTestId("streaming-widget-key");
  await expect.poll(() => video.evaluate((it: HTMLVideoElement) => it.currentTime)).toBeGreaterThan(0);

  await stream.hover();
  await page.mouse.down();
  await page.mouse.move(0, 0, { steps: 20 });
  await page.mouse.up();
  const { x, y } = (await details.boundingBox())!;
  await expect.poll(() => stream.boundingBox()).toMatchObject({ x, y });

  await app.navigation.getByRole("button", { name: "Numere" }).click();
  await expect(video).toHaveJSProperty("paused", true);
  await app.navigation.getByRole("button", { name: "Live", exact: true }).click();
  await expect(video).toHaveJSProperty("paused", false);
  await stream.getByRole("button", { name: "Închide" }).click();
  await expect(video).toHaveCount(0);
  await expect(button).toHaveAttribute("aria-pressed", "false");
});

test("a stream that the browser will not start by itself waits for the play button", async ({ app, page }) => {
  // This stream's server lets scripts read it, so it is not left to the browser's own player.
  await page.route("**/hls/**", async (route) =>
    route.fulfill({ response: await route.fetch(), headers: { "access-control-allow-origin": "*" } }),
  );
  await app.logIn();
  await app.open("/pariuri-live");
  const { details } = await openMatch(app);
  await page.evaluate(() => {
    HTMLVideoElement.prototype.play = () => {
      Reflect.deleteProperty(HTMLVideoElement.prototype, "play");
      return Promise.reject(new DOMException("No gesture", "NotAllowedError"));
    };
  });
  await expect.poll(async () => JSON.stringify(await app.sandbox.calls("HEAR live/"))).toContain('"login"');
  await details.getByRole("button", { name: "Streaming" }).click();
  const play = streamWindow(page).getByRole("button", { name: "Redă" });
  await expect(play).toBeVisible();
  // WebKit tells of the waiting only after the video was stopped.
  await page.getByTestId("streaming-widget-key").dispatchEvent("waiting");
  await play.click();
  await expect(page.getByTestId("streaming-widget-key")).toHaveJSProperty("paused", false);
});

test("a player whose identity is not verified is sent to the documents instead of the stream", async ({
  app,
  page,
}) => {
  await app.logIn("novice");
  await app.open("/pariuri-live");
  const { details } = await openMatch(app);
  await details.getByRole("button", { name: "Streaming" }).click();
  await streamWindow(page).getByRole("button", { name: "Documentele mele" }).click();
  await expect(app.screen("myDocumentsRoute")).toBeVisible();
});

test.describe("the bet builder", () => {
  test.use({ brand: "CRB" });
  const picked = (details: Locator) => details.getByRole("tabpanel").locator('[data-odd][aria-pressed="true"]');

  test("locks what contradicts a pick, and keeps the picks for the event's next opening", async ({ app }) => {
    await app.open("/pariuri-sportive");
    const details = await openEvent(app);
    await details.getByRole("tab", { name: "Bet Builder" }).click();
    await oddsOf(market(details, "Final")).first().click();
    await expect(oddsOf(market(details, "Final")).last()).toBeDisabled();
    await app.back();

    await openEvent(app);
    await expect(picked(details)).toHaveCount(0);
    await details.getByRole("tab", { name: "Bet Builder" }).click();
    await expect(picked(details)).toHaveAttribute("data-odd", "1000010101");
  });

  test("of a live match shares the slip with no other bet, and asks before it replaces one", async ({ app }) => {
    await app.open("/pariuri-live");
    const { details } = await openMatch(app);
    const home = oddsOf(market(details, "Final")).first();
    await home.click();
    await details.getByRole("tab", { name: "Bet Builder" }).click();
    await home.click();
    await app.dialog.getByRole("button", { name: "ADAUGĂ" }).click();
    await expect(picked(details)).toHaveCount(1);

    await details.getByRole("tab", { name: "Cote" }).click();
    await home.click();
    await app.dialog.getByRole("button", { name: "ANULEAZĂ" }).click();
    await expect(picked(details)).toHaveCount(0);
    await home.click();
    await app.dialog.getByRole("button", { name: "ADAUGĂ" }).click();
    await expect(picked(details)).toHaveCount(1);
    await details.getByRole("tab", { name: "Bet Builder" }).click();
    await expect(picked(details)).toHaveCount(0);
  });
});
