/*
 * Covers finding and choosing bets: calendar, competitions, sliders, stories, search, links and
 * language. The tests work through a shared driver for the sportsbook, with fixture events whose
 * odds and state the sandbox can change at will. Many of them depend on movement, so they steer
 * the page's clock and scroll with a real wheel. Where a test goes back, the order of its steps
 * matters, because each back press undoes the latest one.
 */
import type { Locator } from "@playwright/test";
import { Ear } from "./drivers/ear";
import { expect, test } from "./drivers/journey";
import { coldStart, fixtures, Sportsbook } from "./drivers/sportsbook";

const { derby, tennis, match } = fixtures;

test.use({ viewport: { width: 360, height: 780 } });

test("the calendar follows its chips and the chosen sport", async ({ app, page }) => {
  const sport = new Sportsbook(app);
  await sport.open();
  await expect(sport.button("Astăzi")).toHaveAttribute("aria-pressed", "true");
  // A list of patterns must match in number and order, so these four and no others are on show.
  // The chip for three hours then leaves the first two.
  await expect(sport.tournaments).toHaveText([/Liga 1/, /Crown League/, /Liga del Sol/, /Lega Costiera/]);

  await sport.button("+3H").click();
  await expect(sport.tournaments).toHaveText([/Liga 1/, /Crown League/]);
  await sport.button("Mâine").click();
  await expect(sport.tournaments).toHaveText([/Meisterliga/, /Ligue Azur/]);
  // The chip for the next hours makes no sense for tomorrow and goes away with it.
  await expect(sport.button("+3H")).toBeHidden();

  await sport.chooseSport("Anteposturi");
  await expect(sport.button("Toate")).toHaveAttribute("aria-pressed", "true");
  await sport.chooseSport("BONUSURILE ZILEI", "Velto Cota");
  await expect(page.getByTestId("sportSelectorButton")).toHaveText("Velto Cota");
  await expect(sport.button("+3H")).toHaveAttribute("aria-pressed", "true");
  await expect(sport.card(derby)).toBeVisible();
  await sport.chooseSport("Badminton");
  await expect(page.getByText("Nu există elemente de afișat.")).toBeVisible();
});

test("a starred tournament comes first, also after a reload", async ({ app, page }) => {
  const sport = new Sportsbook(app);
  await sport.open();
  for (const [tab, tournament, box] of [
    ["Sport", "Liga del Sol", "favoriteTournaments"],
    ["Live", "Crown League", "favoriteLiveTournaments"],
  ] as const) {
    // The sportsbook opens on the first tab, so the step to a tab is needed just for the second
    // round. Each tab has its own store for its stars.
    if (tab === "Live") await sport.show(tab);
    await sport.star(tournament);
    await expect(sport.tournaments.first()).toContainText(tournament);
    // The star must have reached the storage before the reload, which could otherwise overtake the
    // writing and lose it.
    await expect.poll(() => app.storedKeys(box)).toHaveLength(1);
    await page.reload();
    await expect(sport.tournaments.first()).toContainText(tournament, coldStart);
  }
});

test("competitions lead to their events, and each tab keeps its history", async ({ app, page, sandbox }) => {
  const sport = new Sportsbook(app);
  const tournament = page.getByTestId("tournamentDetailScreen");
  await sport.open();
  await sport.tournaments.first().hover();
  await app.swipe(sport.tournaments.first(), -160);
  await sport.button("România").click();
  await sport.button("Liga 1").click();
  await expect(tournament).toContainText("România • lun., 14 sept. 2026");
  await expect(tournament.getByRole("heading", { name: "luni, 14 sept. 2026" })).toBeVisible();

  // Coming back from other tabs finds the tournament as it was left. Choosing the tab that is
  // already open goes one step up instead, to the list with its country still unfolded.
  for (const name of ["Live", "Casino", "Sport"]) await sport.show(name);
  await expect(sport.card(derby)).toBeVisible();
  await sport.show("Sport");
  await expect(tournament).toHaveCount(0);
  await expect(sport.button("România")).toHaveAttribute("aria-expanded", "true");

  await sport.button("Fotbal Crown League").click();
  await expect(tournament).toContainText("Ashmoor Town");
  await app.back();
  await sport.button("Toate").click();
  await expect(page.getByRole("heading", { name: "România - Liga 1" })).toBeVisible();
  await expect(sport.card(derby)).toBeVisible();
  // Through all the changes of tab and screen, the top offer has been fetched once.
  expect(await sandbox.calls("api/v1/topOffer")).toHaveLength(1);
});

test("sliders, stories and boosted odds put their outcomes on the slip", async ({ app, page, sandbox }) => {
  const sport = new Sportsbook(app);
  const count = page.getByTestId("slipCount");
  await sport.open();
  await page.getByTestId("sportSliders").locator("[data-odd]").first().click();
  await expect(count).toHaveText("1");

  const boosted = page.getByTestId("zentraSliders").getByRole("article").first();
  // The event is sent directly, without Playwright's wait for an element that is visible and
  // stands still, as a moving slider may not be.
  await boosted.getByRole("button", { name: "ADAUGĂ" }).dispatchEvent("click");
  await expect(boosted.getByRole("button", { name: "ADAUGĂ" })).toHaveAttribute("aria-pressed", "true");

  await page.getByTestId("sportStories").getByRole("button").nth(1).click();
  // A story stands still while it is held; only then is it certain which one shows.
  const viewer = app.dialog.getByTestId("customStoryView");
  await viewer.hover();
  await page.mouse.down();
  await expect(viewer).toHaveAttribute("data-paused", "true");
  // The heading names both sides, and the part after the last dash picks the event: from "A - B"
  // it takes "B".
  const event = (await viewer.getByRole("heading", { level: 3 }).textContent())!.split(" - ").at(-1);
  // The pattern takes "1" alone or followed by a space and its odd, but not "1X" or "12".
  const odd = app.dialog.getByRole("button", { name: /^1( |$)/ });
  await sandbox.run("odd", { event, odd: 9.5 });
  await expect(odd).toHaveText("9.50");
  // The mouse button is still down to hold the story, so the odd is chosen by key. The count of 3
  // is one bet each from slider, boosted odds and story.
  await odd.press("Enter");
  await expect(count).toHaveText("3");
  await sandbox.run("suspend", { event, outcome: 1 });
  await expect(odd).toBeDisabled();
});

test("what moves by itself stands still for whoever goes by keys, and moves on for a finger", async ({ app, page }) => {
  // Nothing would need to move by itself for someone who prefers less motion, so the preference is
  // set explicitly.
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await new Sportsbook(app).open();
  const sliders = page.getByTestId("sportSliders");
  const place = () => sliders.locator("> div").evaluate((track) => track.style.transform);
  // Lets 7 s pass on the page's clock and compares the track's position before and after. Calling
  // it therefore moves the time on, also where its result is ignored.
  const hasMoved = async () => {
    const before = await place();
    await page.clock.runFor(7000);
    return (await place()) !== before;
  };
  await expect.poll(hasMoved).toBe(true);
  await sliders.locator("[data-odd]").first().tap();
  await expect.poll(hasMoved).toBe(true);
  await sliders.locator("[data-odd]").first().focus();
  await page.keyboard.press("Tab");
  const story = page.getByTestId("sportStories").getByRole("button").first();
  await story.focus();
  // The first result is thrown away, since a move may already have been under way when the focus
  // arrived. The next one is checked once and not polled, because polling would accept any single
  // pause between two moves.
  await hasMoved();
  expect(await hasMoved()).toBe(false);

  const viewer = app.dialog.getByTestId("customStoryView");
  // Neighbouring stories are in the page too, so the title is taken from the one that is not
  // hidden.
  const title = viewer.locator("[aria-hidden=false]").getByRole("heading", { level: 2 });
  // Opened by key, the story must still be the same after 7 s and give way to the arrow key alone.
  // Opened by a tap further down, it moves on within the same time.
  await story.press("Enter");
  const first = (await title.textContent())!;
  await page.clock.runFor(7000);
  await expect(title).toHaveText(first);
  await page.keyboard.press("ArrowRight");
  await expect(title).not.toHaveText(first);
  await page.keyboard.press("Escape");
  await expect(viewer).toHaveCount(0);

  await story.tap();
  await expect(title).toHaveText(first);
  await page.clock.runFor(7000);
  await expect(title).not.toHaveText(first);
});

test("a tap right after a story has moved on counts for nothing", async ({ app, page }) => {
  await new Sportsbook(app).open();
  await page.getByTestId("sportStories").getByRole("button").first().tap();
  const story = app.dialog.getByTestId("customStoryView").locator("[aria-hidden=false]");
  const title = story.getByRole("heading", { level: 2 });
  const odd = story.getByRole("button", { name: /^1 / });
  // The clock is stopped, so that the story can change during the steps below and at no other
  // moment.
  await app.pauseIn(100);
  const first = (await title.textContent())!;
  // Steps of 300 ms, at most 20 and so 6 s in all, end as soon as the title differs. The first tap
  // thus falls at most 300 ms of page time after the change.
  for (let step = 0; step < 20 && (await title.textContent()) === first; step++) await page.clock.runFor(300);
  await odd.tap();
  // Half a second later the new story has been there long enough for a tap to count.
  await page.clock.runFor(500);
  // Had the first tap counted, this one would take the bet away.
  await odd.tap();
  await page.clock.resume();
  await expect(page.getByTestId("slipCount")).toHaveText("1");
});

test("the search finds within its tab's offer, and opens what it finds in the sheet", async ({
  app,
  page,
  sandbox,
}) => {
  const [sport, ear] = [new Sportsbook(app), await Ear.of(app)];
  const search = async (text: string) => {
    await page.getByTestId("mainScreenAppBar").getByRole("button").last().click();
    await app.dialog.getByRole("textbox").fill(text);
  };
  await sport.open();
  await search("BRĂDEANU");
  await ear.hears("Rezultate: 1");
  await sport.odd(tennis).click();
  await ear.hears("Bilet: 1");
  await sport.card(tennis).getByText("Brădeanu").click();
  await expect(app.dialog.locator('[data-layer="eventDetailsScreen"]')).toContainText("Brădeanu");
  await app.dialog.getByTestId("prematchSlipBar").click();
  await expect(page.getByTestId("prematchSlip")).toContainText("Tenis");
  // The first step back closes the slip and the second the event. The search underneath must have
  // kept its text and its results.
  await app.back();
  await app.back();
  await expect(app.dialog.getByRole("textbox")).toHaveValue("BRĂDEANU");
  await expect(sport.card(tennis)).toBeVisible();
  // Results are live: an event that ends disappears from a search that is already open.
  await sandbox.run("finish", { event: tennis });
  await expect(sport.card(tennis)).toHaveCount(0);
  await app.back();

  await sport.show("Live");
  // Both fixtures play in this league, but the derby has not started, so the live tab may find
  // just the match.
  await search("liga 1");
  await expect(sport.card(match)).toBeVisible();
  await expect(sport.card(derby)).toHaveCount(0);
  await app.dialog.getByRole("textbox").fill("brădeanu");
  await expect(app.dialog).toContainText("Niciun rezultat");
  await ear.hears("Niciun rezultat");
});

test("the slip's bar returns wherever there may be nothing to scroll back", async ({ app, page }) => {
  const sport = new Sportsbook(app);
  const bar = page.getByTestId("prematchSlipBar").last();
  // Needs the bar in view at the start, or its disappearance would prove nothing. The mouse goes
  // over the list first, because the wheel scrolls whatever lies under it.
  async function scrollAway(list: Locator) {
    await expect(bar).toBeInViewport();
    await list.hover();
    await page.mouse.wheel(0, 600);
    await expect(bar).not.toBeInViewport();
  }
  // The window is higher than in the other tests, so a folded list can fit on it without
  // scrolling.
  await page.setViewportSize({ width: 360, height: 980 });
  await sport.open();
  await sport.odd(derby).click();
  await scrollAway(page.getByTestId("sportsCalendar"));
  await sport.tab("Competiții").click();
  const competitions = page.getByTestId("sportsCompetitions");
  const countries = ["România", "Anglia", "Spania", "Italia", "Germania", "Franța"];
  for (const country of countries) await sport.button(country).click();
  await scrollAway(competitions);
  // Folded from the bottom up, the countries above keep their places. The list is then too short
  // to scroll, and a bar that waited for scrolling back would be lost.
  for (const country of countries.toReversed()) await sport.button(country).click();
  await expect(bar).toBeInViewport();
  // A turn of the wheel that scrolls nothing must not leave the app's next scrolling to the player.
  await competitions.dispatchEvent("wheel", { deltaY: 600 });
  await app.wait(1000);
  for (const country of countries) await sport.button(country).click();
  // Here a script scrolls and not the player, so the bar has to stay.
  await competitions.evaluate((list) => (list.scrollTop = 300));
  await app.wait(1000);
  await expect(bar).toBeInViewport();

  await page.getByTestId("mainScreenAppBar").getByRole("button").last().click();
  await app.dialog.getByRole("textbox").fill("stejarul");
  await sport.card(derby).getByText("Stejarul").click();
  await scrollAway(sport.details("event"));
  await app.back();
  await expect(bar).toBeInViewport();

  await sport.card(derby).getByText("Stejarul").click();
  // The bar gives way to what this button opens, and must be back as soon as that is closed.
  await sport.details("event").getByRole("heading", { level: 1 }).getByRole("button").click();
  await expect(bar).not.toBeInViewport();
  await app.back();
  await expect(bar).toBeInViewport();
});

test("whatever takes the keyboard's focus can be seen beside the header and the slip's bar", async ({ app, page }) => {
  const sport = new Sportsbook(app);
  const hidden: unknown[] = [];
  // Checks after each key what the player would see at the middle of the focused element, and
  // collects the texts of those that are covered.
  async function press(key: string, times: number) {
    for (let press = 0; press < times; press++) {
      await page.keyboard.press(key);
      const covered = await page.evaluate(() => {
        const stop = document.activeElement!;
        const { x, y, width, height } = stop.getBoundingClientRect();
        // For a point outside the window the answer is null, which no element contains, so focus
        // that has gone off the screen counts as hidden too.
        const shown = document.elementFromPoint(x + width / 2, y + height / 2);
        return stop.contains(shown) ? undefined : stop.textContent;
      });
      // The comparison is with undefined because a covered icon may have an empty text, which
      // still has to be counted.
      if (covered !== undefined) hidden.push(covered);
    }
  }
  await sport.open();
  await sport.odd(derby).click();
  await expect(page.getByTestId("prematchSlipBar")).toBeVisible();
  await press("Tab", 30);
  await sport.card(derby).getByRole("button").first().click();
  await expect(sport.details("event").locator("[data-odd]").first()).toBeVisible();
  await press("Tab", 40);
  // Going backwards matters as well, since focus then comes in from the other edge.
  await press("Shift+Tab", 30);
  expect(hidden).toEqual([]);
});

test("links open a tournament, an event and a match, also when the offer is slow", async ({ app, page }) => {
  test.slow();
  const sport = new Sportsbook(app);
  // The promise hands its resolver out, so the test decides when the held requests for events go
  // on to the server.
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  await page.route(/api\/v1\/events\?/, (route) => released.then(() => route.continue()));
  // The wait is set up before the address is opened, so a quick answer cannot be missed.
  const resolved = page.waitForResponse(/api\/v1\/meta.*exclude=/, coldStart);
  await app.open("/ro/pariuri-sportive/tenis/suedia/vinter-indoor");
  await resolved;
  // The link has been looked up, yet the events stay away for another 4 s. The link must not have
  // been given up by then.
  await app.wait(4000);
  release();
  await expect(page.getByTestId("tournamentDetailScreen")).toContainText("Vinter Indoor", coldStart);
  await app.back();
  // Going back from a linked tournament leads to its sport and country, as if the player had come
  // that way.
  await expect(page.getByTestId("sportSelectorButton")).toHaveText("Tenis");
  await expect(sport.button("Suedia")).toHaveAttribute("aria-expanded", "true");

  await app.open(`/en/sport-bet/${derby}`);
  await expect(sport.details("event")).toContainText("Stejarul Brădet", coldStart);
  await app.open(`/meci-live/${match}`);
  await expect(sport.details("match")).toContainText("Zorile Codrii Mari", coldStart);
});

test("a link from a story is followed while the sportsbook is open", async ({ app, page }) => {
  const button = { text: "Vezi meciul", type: { hyperLink: `/meci-live/${match}` } };
  await page.route(/api\/v1\/sliders/, async (route) => {
    // The real answer is fetched and cut down to its first story, which gets a button with a link
    // for players who are not logged in. With a single story, the button below needs no further
    // choice.
    const { list } = (await (await route.fetch()).json()) as { list: { type: string }[] };
    const story = list.find(({ type }) => type === "STORY");
    await route.fulfill({ json: { list: [{ ...story, eventId: -1, button: { notLoggedIn: button } }] } });
  });
  const sport = new Sportsbook(app);
  await sport.open();
  await page.getByTestId("sportStories").getByRole("button").click();
  await sport.button("Vezi meciul").dispatchEvent("click");
  await expect(sport.details("match")).toContainText("Zorile Codrii Mari");
});

test("a change of language restarts the tabs and keeps the slip", async ({ app, page }) => {
  const sport = new Sportsbook(app);
  await sport.open();
  await sport.odd(derby).click();
  await sport.card(derby).getByText("Stejarul").click();
  await expect(sport.details("event")).toBeVisible();

  const drawer = await app.menu("Aspect");
  await drawer.getByRole("combobox", { name: "Limba" }).selectOption("en");
  // The open event is gone and the first tab is back, now in English, while the bet on the derby
  // is still chosen.
  await expect(page.getByTestId("sportSelectorButton")).toHaveText("Soccer");
  await expect(sport.details("event")).toHaveCount(0);
  await expect(sport.odd(derby)).toHaveAttribute("aria-pressed", "true");
  await sport.show("Live");
  await expect(sport.tab("Soccer")).toBeVisible();
});

test.describe("a large offer", () => {
  test.use({ world: { prematch: 1500 } });

  test("only the cards near the screen exist, and scrolling on puts the slip's bar away", async ({ app, page }) => {
    const sport = new Sportsbook(app);
    const [calendar, bar] = [page.getByTestId("sportsCalendar"), page.getByTestId("prematchSlipBar")];
    await sport.open();
    await sport.button("Toate").click();
    await sport.odd(derby).click();
    await expect(bar).toBeInViewport();

    await calendar.hover();
    // Turns the wheel by 1500 px at a time until the list is past 9000. Six turns reach exactly
    // 9000 at best, which is not enough, so it takes at least seven.
    await expect(async () => {
      await page.mouse.wheel(0, 1500);
      expect(await calendar.evaluate((box) => box.scrollTop)).toBeGreaterThan(9000);
    }).toPass({ intervals: [100] });
    await expect(bar).not.toBeInViewport();
    // The chosen event's card has left the page altogether, and of the 1500 events fewer than 40
    // have one.
    await expect(sport.card(derby)).toHaveCount(0);
    expect(await page.locator("[data-event]").count()).toBeLessThan(40);
    // A short way back up is enough to bring the bar back, far from the top of the list.
    await page.mouse.wheel(0, -200);
    await expect(bar).toBeInViewport();

    const blankRowsAfterLeap = await calendar.evaluate(async (box) => {
      // A leap skips all the rows in between, so the new ones must be filled by the time the
      // scrolling is reported. The listener may follow the assignment, since the browser sends the
      // event later.
      box.scrollTop = 3000;
      await new Promise((done) => box.addEventListener("scroll", done, { once: true }));
      const view = box.getBoundingClientRect();
      const blank = [...box.querySelectorAll("section > div:empty")].map((row) => row.getBoundingClientRect());
      // A row counts as in view if any part of it lies between the upper and lower edge of the
      // list.
      return blank.filter(({ top, bottom }) => bottom > view.top && top < view.bottom).length;
    });
    expect(blankRowsAfterLeap).toBe(0);

    // Choosing the open tab again leads back to the top, where the derby's card is built anew and
    // must still show its bet.
    await sport.show("Sport");
    await expect(page.getByTestId("sportStories")).toBeInViewport();
    await expect(sport.odd(derby)).toHaveAttribute("aria-pressed", "true");
  });
});
