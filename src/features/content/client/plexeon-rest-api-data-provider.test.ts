/*
 * Drives the content provider against a sandbox that plays the platform. A test sets what a path
 * answers, calls the provider and checks either the parsed result or the requests that were
 * recorded. Where a test answers twice, the later rule has to win over the earlier one. Failed
 * reads show up as undefined or as the device's time, whereas the static page model rejects.
 */
import { expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { settings } from "#/config";
import { AppLanguageModel, AppLocale } from "#/texts";
import { PlexeonAgencyPromo } from "../agency-page/plexeon-agency-page";
import { askAheadForPromos } from "../promos/request-list";
import { PlexeonStaticPageModel } from "../static-pages/plexeon-static-page-model";
import { PlexeonRestApiDataProvider } from "./plexeon-rest-api-data-provider";

const sandbox = withSandbox();
const api = () => PlexeonRestApiDataProvider.instance;
/**
 * One rule covers the content requests, so the same body serves whichever list a test asks for.
 */
const answer = (body: unknown) => sandbox.rule({ match: "GET content/", body });
/**
 * Open on all seven weekdays for a century, so the schedule does not decide the outcome.
 */
const always = { startDate: "2000-01-01", endDate: "2100-01-01", selectDays: [1, 2, 3, 4, 5, 6, 7] };

test("the server's time goes with its own key, while a call beside it keeps the general one", async () => {
  // Months count from 0, so this is 5 January.
  await sandbox.run("world", { at: Date.UTC(2031, 0, 5), stopped: true, prematch: 0, live: 0 });
  // Both calls go through the same request handler, so running them together would show a key that
  // strayed from one to the other.
  const [time, promos] = await Promise.all([api().getCurrentServerTime(), api().getPromos()]);

  expect(time.toISOString()).toBe("2031-01-05T00:00:00.000Z");
  expect(promos?.list).not.toEqual([]);
  expect(await sandbox.calls("server-time")).toMatchObject([{ headers: { "x-api-key": settings.serverTimeApiKey } }]);
});

// The first row fails the call itself; the second succeeds with a time that cannot be read.
test.each([{ status: 500 }, { body: { currentServerTime: "noon" } }])(
  "after %j the device tells the time",
  async (rule) => {
    // With the clock set, the fallback can be compared exactly.
    vi.setSystemTime("2030-06-01");
    await sandbox.rule({ match: "server-time", ...rule });
    expect(await api().getCurrentServerTime()).toEqual(new Date("2030-06-01"));
  },
);

test("promos that were asked for ahead serve one call, in their language", async () => {
  askAheadForPromos();
  await api().getPromos();
  expect(await sandbox.calls("/promos")).toHaveLength(1);
  // The request made ahead is used up by now, so this call sends its own.
  await api().getPromos();
  expect(await sandbox.calls("/promos")).toHaveLength(2);

  // This request leaves before the language changes, so its answer must not serve the call below.
  askAheadForPromos();
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  expect((await api().getPromos())?.list[0]?.exterior.title).toBe("Ruby night");
});

test.each([
  ["getPromos", { interior: null }],
  ["getPromos", { interior: { button: { loggedIn: { text: "Joacă" } } } }],
  ["getPromos", { interior: { steps: [{ icon: "a" }] } }],
  ["getPromos", { interior: { info: {} } }],
  ["getCategories", "all"],
  ["getBonuses", { interior: {} }],
  ["getBonuses", { exterior: { iCoreID: [15, "16"] } }],
  ["getFreebies", { interior: { button: {} } }],
  ["getSliders", { pages: [1] }],
] as const)("%s is not known when one element is %j", async (call, element) => {
  // The good element alone gives a list of one, which ties the later undefined to the element
  // added beside it.
  await answer({ list: [{ schedule: always }] });
  expect((await api()[call]())?.list).toHaveLength(1);
  await answer({ list: [{ schedule: always }, element] });
  expect(await api()[call]()).toBeUndefined();
});

test("a bonus names its promotions by a number, a text or a list", async () => {
  // Digits in a text count as a number, while -1 and an empty list both mean no promotion.
  await answer({ list: [15, "15", [15, 16], -1, []].map((iCoreID) => ({ exterior: { iCoreID } })) });
  const bonuses = await api().getBonuses();
  expect(bonuses?.list.map(({ exterior }) => exterior.iCoreIDs)).toEqual([[15], [15], [15, 16], [], []]);
});

test("sliders come by priority, only while scheduled, with their first pick as market and outcome", async () => {
  // The slider's own market 5 gives way to the first pick when that is a number: "77" becomes 77,
  // but "x" leaves 5. Of the two outcomes the first is taken, as 901.
  const picks = (marketId: string) => ({ marketId: 5, marketOutcomes: [{ marketId, outcomeIds: ["901", "902"] }] });
  await answer({
    list: [
      { id: "a", priority: 3, schedule: always, type: "STORY", ...picks("77") },
      { id: "b", priority: 1, schedule: always, type: "other", ...picks("x") },
      { id: "unscheduled" },
    ],
  });
  // Priority 1 puts b before a with its 3, and the unknown type "other" becomes a slider.
  expect((await api().getSliders({ type: "homeScreenBetBuilder" }))?.list).toMatchObject([
    { id: "b", type: "slider", marketId: 5, outcomeId: 901 },
    { id: "a", type: "story", marketId: 77, outcomeId: 901 },
  ]);
  expect(await sandbox.calls("/sliders")).toMatchObject([{ query: { type: "BET_BUILDER", cageCode: "MRL" } }]);
});

test("the sport page has sliders, stories and boosted odds that name events", async () => {
  // An event id of -1 marks a slider that names no event.
  const ofEvents = (await api().getSliders())?.list.filter(({ eventId }) => eventId !== -1);
  expect(new Set(ofEvents?.map(({ type }) => type))).toEqual(new Set(["slider", "story", "zentra"]));
});

test("a static page is the brand's own, in the app's language unless one is asked for", async () => {
  vi.stubGlobal("BRAND", "TNL");
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  const pages = PlexeonStaticPageModel.instance;

  expect(await pages.fetchStaticPageContent("contact")).toContain("The Tindral team");
  expect(await pages.fetchStaticPageContent("tombola", { languageCode: "ro" })).toContain("Regulamentul tombolei");
  expect((await sandbox.calls("static-pages"))[0]!.query).toEqual({ page: "ContactTN", brand: "TNL", cagecode: "TNL" });

  // A null text fails the page even though the app is in English; a missing language, as in the
  // next answer, only gives an empty text.
  await answer({ content: { en: "<p>Hello</p>", ro: null } });
  await expect(pages.fetchStaticPageContent("contact")).rejects.toThrow();
  await answer({ content: { ro: "<p>Salut</p>" } });
  expect(await pages.fetchStaticPageContent("contact")).toBe("");
});

test("an agency promo has Romanian texts and the English link", async () => {
  const page = await api().getPromosAgencyScreen();
  expect(PlexeonAgencyPromo.toPlexeonPromo(page!.promos[0]!)).toMatchObject({
    exterior: { title: "Biletul norocos" },
    interior: { button: { loggedInText: "Toate promoțiile", notLoggedInHyperLink: "/en/promo" } },
  });
});
