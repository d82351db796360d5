/*
 * Runs the prematch `SportsCubit` against a simulated service and checks what reaches its signals
 * and listeners: loading, pushed odds, suspensions, gaps in the socket, late or failed answers and
 * a change of language. Apart from the last, the tests bring the cubit up with `load()`, then
 * steer the service with `sandbox.run` and bend requests or messages with `sandbox.rule`, which
 * has to come before the step it should affect. Answers and pushes arrive asynchronously, so
 * results are awaited with `expect.poll`, and plain expectations after it check what must hold by
 * then.
 */
import { effect } from "@preact/signals";
import { expect, onTestFinished, test, vi } from "vitest";
import { appLifecycleSubject } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";
import { withSandbox } from "#test";
import { DistributionApiDataProvider } from "./distribution-api";
import { DistributionApiSocketHandler } from "./distribution-connections";
import { Event } from "./records/event";
import { SportsCubit } from "./sports-cubit";
import type { SportsState } from "./sports-state";

const sandbox = withSandbox({ stopped: true });
/** The sandbox's first events: two of football, one of tennis, and the only one of badminton. */
const [first, second, tennis, badminton] = [100_001, 100_002, 100_003, 100_018];
const eventList = "GET distribution/api/v1/events";

/**
 * Ends when the first sport has been selected. By then `states` holds three entries, as the first
 * test checks, so `states.slice(3)` elsewhere is what the test itself has caused.
 */
async function load() {
  const cubit = SportsCubit.instance;
  const states: SportsState[] = [];
  cubit.states$.subscribe((state) => states.push(state));
  // Connected beforehand: on a busy machine the load would not wait for it.
  DistributionApiSocketHandler.instance.init();
  await expect.poll(() => DistributionApiSocketHandler.instance.connected$.value).toBe(true);
  cubit.fetchMeta();
  await expect.poll(() => states).toContainEqual({ kind: "MetaSportSelected" });
  // Ids are built from the event's: event 100001 has its first market at 100001 * 100 + 1 =
  // 10000101, and that market's first outcome at 100001 * 10000 + 101 = 1000010101. The look-up
  // starts from `events` at each call, so it gives undefined once the event has left.
  const homeWin = (id: number) =>
    cubit.events.value
      .get(id)
      ?.markets.get(id * 100 + 1)
      ?.outcomes.get(id * 10_000 + 101);
  return { cubit, states, homeWin };
}

/**
 * Gives the last change told about the outcome. A state of another kind, or one without this
 * outcome, adds an empty list, which `flatMap` drops, so the result is undefined if nothing was
 * told.
 */
const toldOf = (states: SportsState[], outcomeId: number) =>
  states.flatMap((state) => (state.kind === "BetChangedOddsState" && state.changes.get(outcomeId)) || []).at(-1);

test("loads the offer with football chosen and the daily bonuses beside it", async () => {
  const { cubit, states } = await load();
  expect(states.map(({ kind }) => kind)).toEqual(["MetaSportsLoading", "MetaSportsLoaded", "MetaSportSelected"]);
  expect([cubit.events.value.size, cubit.selectedSport.value.name]).toEqual([80, "Fotbal"]);
  expect(cubit.dailyBonusLists.value.map(({ name }) => name)).toEqual(["Velto Cota", "Plus 4", "Velto Avantaj"]);

  const [list, bonusQuery] = await sandbox.calls(eventList);
  // The `$` in the pattern demands that the time ends with its seconds: a zone suffix or
  // milliseconds would fail here.
  expect(list?.query).toMatchObject({
    "filter[from]": expect.stringMatching(/T\d\d:\d\d:\d\d$/),
    language: '{"default":"ro"}',
    offerTemplate: "MOBILE_OVERVIEW",
    shortProps: "1",
    channel: "mobile",
  });
  expect(bonusQuery?.query).toMatchObject({ "filter[sportId]": "4", "filter[isSpecial]": "1" });

  const plus4 = cubit.dailyBonusLists.value[1]!;
  // A range from 1970 to 2100 keeps the date filter from hiding an event, so the comparison below
  // depends on the bonus filter.
  cubit.filterByDate({ startTime: new Date(0), endTime: new Date(2100, 0) });
  cubit.selectSport(4, plus4);
  expect(new Set(cubit.prematchEvents.value.flat().map(({ id }) => id))).toEqual(
    cubit.dailyBonusIdsByType.value.get("plus4"),
  );
});

test("the offer of a player further east lacks none of the next hours' events", async () => {
  // Tokyo is nine hours ahead of UTC. Were its local time sent as the start of the range to a
  // service that reads it in a zone further west, the events of the next hours would be cut off.
  // The count must equal the 80 of the first test.
  vi.stubEnv("TZ", "Asia/Tokyo");
  const { cubit } = await load();
  expect([cubit.events.value.size, cubit.meta.value.sports.size]).toEqual([80, 10]);
});

test("a pushed odd reaches its own outcome and the listeners, and nothing that a list or a card reads", async () => {
  const { cubit, states, homeWin } = await load();
  // Reads the maps of outcomes but no `odd`: reading one here would make the effect follow it and
  // draw a second time after the push.
  const drawCard = vi.fn(() => {
    const { name, startsAt, competitors, markets } = cubit.events.value.get(first)!;
    return [
      cubit.prematchEvents.value,
      name,
      startsAt,
      competitors,
      [...markets.values()].map((each) => each.outcomes),
    ];
  });
  // An effect runs once at its creation and again when a signal it has read changes, so a single
  // call at the end proves that the push changed none of them.
  const stop = effect(() => void drawCard());
  await sandbox.run("odd", { event: first, odd: 9.5 });
  await expect.poll(() => homeWin(first)?.odd).toBe(9.5);
  stop();

  expect(drawCard).toHaveBeenCalledOnce();
  // The push is told in two steps: the event's details first, then the changed odds.
  const [details, odds] = states.slice(3);
  expect(details?.kind).toBe("UpdateEventDetails");
  expect(odds?.kind === "BetChangedOddsState" && odds.changes.get(homeWin(first)!.id)?.oddValueChange).toBe("increase");
});

test("a page's own copy of an event follows the feed, and the listeners hear of markets that the list lacks", async () => {
  const { cubit, states } = await load();
  const event = (await cubit.fetchEvent(first, true))!;
  cubit.follow(event);
  // Taken before the push and read after it, so the test also shows that the outcome is updated in
  // place and not replaced. Its number 401 stands for the first outcome of market 4, which this
  // page shows within its second market.
  const under = [...event.markets.values()][1]!.outcomes.get(first * 10_000 + 401)!;
  await sandbox.run("odd", { event: first, market: 4, odd: 7 });
  await expect
    .poll(() => states.some((it) => it.kind === "BetChangedOddsState" && it.changes.has(under.id)))
    .toBe(true);
  expect([event.tournamentName, under.odd]).toEqual(["Liga 1", 7]);
});

test("a market that gets another id is followed on its event's page, and not in the lists", async () => {
  const { cubit } = await load();
  // Pushes the event's own first market back under the id 7, with its type and outcomes unchanged
  // and an odd of 9.5. As the id no longer fits, `Market.isMeantBy` has to go by type and
  // outcomes, which an unmerged market does when `standsForType` is set. The result is looked up
  // under the old id, since a market's own `id` stays.
  const oddAfterPush = (event: Event) => {
    const [market] = event.toWsEvent().markets.values();
    const [outcome] = market!.outcomes;
    const markets = new Map([[7, { ...market!, id: 7, outcomes: [{ ...outcome!, odd: 9.5 }] }]]);
    event.updateWithWsData({ ...event.toWsEvent(), markets });
    return event.markets.get(market!.id)!.outcomes.get(outcome!.id)!.odd;
  };
  const listed = cubit.events.value.get(first)!;
  expect(oddAfterPush((await cubit.fetchEvent(first, true))!)).toBe(9.5);
  expect(oddAfterPush(listed)).not.toBe(9.5);
});

test("an answer that a push has overtaken does not bring the older odd back", async () => {
  const { cubit, homeWin } = await load();
  await sandbox.rule({ match: `events/${first}`, delay: 1000 });
  const fetched = cubit.fetchEvent(first, true);
  // Waits until the request is on its way, so that the push falls between the question and its
  // delayed answer.
  await expect.poll(() => sandbox.calls(`events/${first}`)).toHaveLength(1);
  await sandbox.run("odd", { event: first, odd: 9.5 });
  await expect.poll(() => homeWin(first)?.odd).toBe(9.5);
  await sandbox.run("advance", { ms: 1000 });
  // Merges the late answer into the listed event; the pushed 9.5 has to survive that.
  cubit.updateEventMarkets(first, (await fetched)!.markets);
  expect(homeWin(first)?.odd).toBe(9.5);
});

test("a suspended event leaves, stays away while it is pushed as such, and returns once", async () => {
  const { cubit, states } = await load();
  await sandbox.run("suspend", { event: first });
  await sandbox.run("odd", { event: first, odd: 4 });
  // The comparison is exact: leaving is told with the event's id and then with 0, and the odd
  // pushed during the suspension adds no state.
  await expect
    .poll(() => states.slice(3))
    .toEqual([first, 0].map((eventId) => ({ kind: "EventsSportLoaded", eventId })));
  expect(cubit.events.value.has(first)).toBe(false);

  await sandbox.run("suspend", { event: first, active: true });
  await sandbox.run("odd", { event: first, odd: 5 });
  await expect.poll(() => cubit.events.value.get(first)?.tournamentName).toBe("Liga 1");
  // Two pushes arrive for the returning event, the activation and the odd of 5, yet it is told and
  // fetched a single time.
  expect(states.filter((state) => "storedEventId" in state)).toHaveLength(1);
  expect(await sandbox.calls(`events/${first}`)).toHaveLength(1);
});

test.each([
  ["chooses the first sport", 200, 4],
  ["keeps the tree if its reload fails", 500, 4],
])("when the last event of the chosen sport starts, %s", async (_, status, sportId) => {
  await sandbox.run("world", { calm: true, prematch: 19, live: 0 });
  const { cubit } = await load();
  cubit.selectSport(31);
  // Set after the load, so that the failure hits the reload of the tree and not the first fetch.
  if (status !== 200) await sandbox.rule({ match: "api/v1/meta", status });
  await sandbox.run("start", { event: badminton });
  await expect.poll(() => cubit.selectedSport.value.id).toBe(sportId);
  // With status 200 the new tree has lost sport 31. With 500 the old tree stays and still contains
  // it, although the choice has moved to sport 4 in both cases.
  expect(cubit.meta.value.sports.has(31)).toBe(status !== 200);
});

test("what changed while the socket was away is fetched quietly", async () => {
  const { cubit, states, homeWin } = await load();
  const [shown, page] = [homeWin(first)!, (await cubit.fetchEvent(first, true))!];
  cubit.follow(page);
  cubit.selectSport(5);
  // Swallows three messages, one for each of the three changes below, so the cubit can learn of
  // them only by fetching after the drop.
  await sandbox.rule({ match: "SEND distribution", silent: true, times: 3 });
  await sandbox.run("odd", { event: first, odd: 9.5 });
  await sandbox.run("odd", { event: first, market: 2, odd: 8 });
  await sandbox.run("start", { event: second });
  await sandbox.run("drop", { feed: "distribution" });

  await expect
    .poll(() => [shown.odd, [...page.markets.values()][1]!.outcomes.get(first * 10_000 + 201)?.odd])
    .toEqual([9.5, 8]);
  await expect.poll(() => homeWin(second)).toBeUndefined();
  // The chosen sport must still be 5: catching up may not throw the player back to the first one.
  expect([homeWin(first), cubit.selectedSport.value.id]).toEqual([shown, 5]);
  await expect.poll(() => states).toContainEqual({ kind: "EventsSportLoaded", eventId: second });
  // The one loading state is that of `load()`; catching up after the gap shows none.
  expect(states.filter(({ kind }) => kind === "MetaSportsLoading")).toHaveLength(1);
});

test("after a second gap within a minute, what is on the screen is right at once and the list is spared", async () => {
  const { cubit, homeWin } = await load();
  cubit.follow(cubit.events.value.get(first)!);
  // Counts the requests for the overview, leaving out those whose query names a sport, as the one
  // for the daily bonuses does.
  const lists = async () =>
    (await sandbox.calls(eventList)).filter(({ query }) => !JSON.stringify(query).includes("sportId"));
  for (const odd of [8, 9]) {
    await sandbox.rule({ match: "SEND distribution", silent: true });
    await sandbox.run("odd", { event: first, odd });
    await sandbox.run("drop", { feed: "distribution" });
    await expect.poll(() => homeWin(first)?.odd).toBe(odd);
    // The load makes one request and the first gap the second. After the second gap the count is
    // still 2, so the odd of 9 came by way of the followed event.
    await expect.poll(lists).toHaveLength(2);
  }
});

test("after a gap, odds on the screen that cannot be had are locked until they can", async () => {
  const { cubit, states, homeWin } = await load();
  // Fakes the intervals alone, and only after the load, so that timeouts run on as usual while the
  // test moves the periodic work by hand.
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  cubit.follow(cubit.events.value.get(first)!);
  await sandbox.rule({ match: "distribution/api/v1/events", status: 503, times: 999 });
  const asked = (await sandbox.calls(eventList)).length;
  await sandbox.run("drop", { feed: "distribution" });
  // The clock may move only once the catching up has begun, which a request beyond those counted
  // before the drop shows.
  await expect.poll(async () => (await sandbox.calls(eventList)).length).toBeGreaterThan(asked);
  await vi.advanceTimersByTimeAsync(4000);
  // Just the followed event is locked; the second one, which is not on the screen, stays open.
  expect([first, second].map((id) => homeWin(id)?.active)).toEqual([false, true]);
  expect(toldOf(states, homeWin(first)!.id)?.oddValueChange).toBe("locked");

  await sandbox.run("clear-rules");
  await vi.advanceTimersByTimeAsync(30_000);
  await expect.poll(() => homeWin(first)?.active).toBe(true);
});

test("an answer that was lost holds up neither the other events nor the next gap", async () => {
  const { cubit, homeWin } = await load();
  const pages = await Promise.all([first, second].map((id) => cubit.fetchEvent(id)));
  for (const page of pages) cubit.follow(page!);
  const odds = () => [first, second].map((id) => homeWin(id)?.odd);
  const gapWith = async (odd: number) => {
    await sandbox.rule({ match: "SEND distribution", silent: true, times: 2 });
    for (const event of [first, second]) await sandbox.run("odd", { event, odd });
    await sandbox.run("drop", { feed: "distribution" });
  };
  // The answer for the first event gets lost without an error, so its fetch neither succeeds nor
  // fails at once.
  await sandbox.rule({ match: `events/${first}`, silent: true });
  await gapWith(8);
  // At least one of the two has to reach 8 while the other may still be waiting; after the next
  // gap both must show 9.
  await expect.poll(odds).toContain(8);
  await gapWith(9);
  await expect.poll(odds).toEqual([9, 9]);
});

test("while the feed stays away, what is on the screen is asked for", async () => {
  const { cubit, homeWin } = await load();
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  cubit.follow(cubit.events.value.get(first)!);
  // Refuses each new connection, so the odds below cannot come from a push and must have been
  // fetched.
  await sandbox.rule({ match: "OPEN distribution", status: 503, times: 999 });
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(() => DistributionApiSocketHandler.instance.connected$.value).toBe(false);
  // Two rounds show that the asking is repeated, and not done once when the feed is lost.
  for (const odd of [8, 9]) {
    await sandbox.run("odd", { event: first, odd });
    await vi.advanceTimersByTimeAsync(15_000);
    await expect.poll(() => homeWin(first)?.odd).toBe(odd);
  }
  await sandbox.run("odd", { event: first, odd: 10 });
  vi.advanceTimersByTime(3000);
  for (const state of ["paused", "resumed"] as const) appLifecycleSubject.next(state);
  // Faked intervals no longer fire from here on, so the odd of 10 has to arrive without another
  // turn of them, after the return to the app.
  vi.useRealTimers();
  await expect.poll(() => homeWin(first)?.odd).toBe(10);
});

test("an open event that the list no longer brings stays open while the service offers it", async () => {
  const { cubit } = await load();
  const page = (await cubit.fetchEvent(tennis, true))!;
  cubit.follow(page);
  const active = new Set<number>();
  // Collects each value that `active` takes. A check at the end could miss a short change to -1
  // and back, but the set would keep it.
  onTestFinished(effect(() => void active.add(page.active)));
  await sandbox.run("unlist", { event: tennis });
  await sandbox.run("drop", { feed: "distribution" });
  // One of these requests is the page's own fetch, so more than two means that the service was
  // asked again after the drop.
  await expect.poll(async () => (await sandbox.calls(`events/${tennis}`)).length).toBeGreaterThan(2);
  expect([...active]).toEqual([1]);

  // The suspension itself is lost, so the page can learn of it only by asking after the gap.
  await sandbox.rule({ match: "SEND distribution", silent: true });
  await sandbox.run("suspend", { event: tennis });
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(() => page.active).toBe(-1);
});

test("a chosen sport that left while the socket was away gives way to the first", async () => {
  await sandbox.run("world", { calm: true, prematch: 19, live: 0 });
  const { cubit } = await load();
  cubit.selectSport(31);
  await sandbox.rule({ match: "SEND distribution", silent: true });
  await sandbox.run("start", { event: badminton });
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(() => cubit.selectedSport.value.name).toBe("Fotbal");
});

test("a daily bonus's odd that moved while the socket was away is told to the listeners", async () => {
  const { cubit, states } = await load();
  const [event] = cubit.dailyBonusLists.value[0]!.events.values();
  const [market] = event!.markets.values();
  const [outcome] = market!.outcomes.values();
  // The sandbox names a market by its place, counted from 1, so the index 0 becomes 1.
  const place = [...(await cubit.fetchEvent(event!.id))!.markets.keys()].indexOf(market!.id) + 1;
  await sandbox.rule({ match: "SEND distribution", silent: true });
  await sandbox.run("odd", { event: event!.id, market: place, odd: 9.5 });
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(() => toldOf(states, outcome!.id)?.newOutcome.odd).toBe(9.5);
});

test("after a gap, daily-bonus lists that cannot be had stay as they were until they can", async () => {
  const { cubit } = await load();
  const [before, names] = [cubit.dailyBonusLists.value, new Set<string>()];
  onTestFinished(cubit.dailyBonusLists.subscribe((lists) => void names.add(lists.map(({ name }) => name).join())));
  const api = DistributionApiDataProvider.instance;
  // The original has to be bound before the spy replaces it, or the mock would call itself.
  const getEvents = api.getEvents.bind(api);
  let failures = 3;
  vi.spyOn(api, "getEvents").mockImplementation(async (query) => {
    // The counter lets 3, 2 and 1 fail, and the fourth bonus query goes through. Other queries are
    // not touched and do not count.
    if (query.isSpecial === 1 && failures-- > 0) throw new Error("No answer");
    return getEvents(query);
  });
  await sandbox.run("drop", { feed: "distribution" });
  // Compares the lists by identity: it holds once each of the old ones has been replaced.
  await expect.poll(() => cubit.dailyBonusLists.value.filter((list) => before.includes(list))).toEqual([]);
  // The subscription also notes the names at its start, so a size of 1 means that no empty or
  // partial set of lists showed in between.
  expect(names.size).toBe(1);
});

test("a daily-bonus list shows events that the overview lacks, until they are suspended or start", async () => {
  const { cubit, states } = await load();
  const shown = () => cubit.dailyBonusLists.value[0]!.events;
  const before = shown();
  const [suspended, started] = [...before.values()] as [Event, Event];
  const hasLeft = ({ id }: Event) => states.some((state) => state.kind === "EventsSportLoaded" && state.eventId === id);
  for (const { id } of [suspended, started]) await sandbox.run("unlist", { event: id });
  await sandbox.run("drop", { feed: "distribution" });
  // Waits for both results of the gap, since the overview and the bonus lists are separate
  // requests.
  await expect.poll(() => !cubit.events.value.has(started.id) && shown() !== before).toBe(true);
  // Leaving the overview is not told as a departure while a bonus list still shows the event.
  expect([shown().has(suspended.id), shown().has(started.id), hasLeft(started)]).toEqual([true, true, false]);

  await sandbox.run("suspend", { event: suspended.id });
  await expect.poll(() => [shown().has(suspended.id), hasLeft(suspended)]).toEqual([false, true]);
  await sandbox.run("suspend", { event: suspended.id, active: true });
  await expect.poll(() => shown().has(suspended.id)).toBe(true);

  // Sets the clock to the very start of the event, which already counts as started. The clean-up
  // is called by hand, so the test need not wait for one.
  vi.setSystemTime(started.startsAt);
  cubit.removeOutdatedEvents();
  await expect.poll(() => [shown().has(started.id), hasLeft(started)]).toEqual([false, true]);
});

test("an opened event catches up even if its first fetch fails, and what it no longer offers is locked", async () => {
  const { cubit, states, homeWin } = await load();
  // Gives the listed event the page's markets, so that it has the outcome 401, whose locking is
  // awaited below.
  cubit.updateEventMarkets(first, (await cubit.fetchEvent(first, true))!.markets);
  const { id, startsAt } = cubit.events.value.get(first)!;
  cubit.follow(cubit.events.value.get(first)!);
  // Offers the home win alone, so the other outcomes of the event are no longer on offer and have
  // to be locked.
  const markets = [{ id: first * 100 + 1, active: true, outcomes: [{ id: homeWin(id)!.id, odd: 9.5, active: true }] }];
  const api = DistributionApiDataProvider.instance;
  // The first fetch gives nothing and the second gives the event, so the expectations below are
  // met only if it is asked for again.
  vi.spyOn(api, "getEventById")
    .mockResolvedValueOnce(undefined)
    .mockResolvedValueOnce(Event.fromJson({ id, active: true, startsAt: +startsAt, markets }));
  await sandbox.run("drop", { feed: "distribution" });

  await expect.poll(() => toldOf(states, first * 10_000 + 401)?.oddValueChange).toBe("locked");
  expect(homeWin(first)).toMatchObject({ odd: 9.5, active: true });
});

test("after a change of language an opened event has that language's names, and still follows the feed", async () => {
  const { cubit } = await load();
  const country = () => cubit.events.value.get(first)?.categoryName;
  expect(country()).toBe("România");
  const page = (await cubit.fetchEvent(first, true))!;
  cubit.follow(page);
  cubit.updateEventMarkets(first, page.markets);
  const over = ({ markets }: Event) => [...markets.values()][1]?.outcomes.get(first * 10_000 + 401);
  const romanian = over(page)!.name;
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  cubit.fetchMeta();
  // Fetched anew, this copy has the English name from the start and serves as the measure for the
  // two that were opened in Romanian.
  const english = over((await cubit.fetchEvent(first, true))!)!.name;
  expect(english).not.toBe(romanian);
  await expect.poll(() => [over(page)?.name, over(cubit.events.value.get(first)!)?.name]).toEqual([english, english]);
  await expect.poll(country).toBe("Romania");
  const totals = [...page.markets.values()][1]!;
  expect(totals.name).toBe("Total goals");
  // Pushes to market 2, whose outcome comes first in the merged totals: taking over the new names
  // must not break the link to the feed.
  await sandbox.run("odd", { event: first, market: 2, odd: 9.5 });
  await expect.poll(() => [...totals.outcomes.values()][0]?.odd).toBe(9.5);
  // The feed is told no language.
  expect(totals.name).toBe("Total goals");
});

test.each(["api/v1/meta", eventList])("a load whose %s fails is tried again", async (match) => {
  await sandbox.rule({ match, status: 503 });
  // `load()` waits for the selected sport, so it would time out here without a second try.
  const { cubit } = await load();
  expect([cubit.events.value.size, cubit.hasFailed.value]).toEqual([80, false]);
});

test("on returning to the app, events that have started meanwhile leave one by one", async () => {
  const { cubit, states } = await load();
  // At this moment the second event is just starting and the first has started too, so both must
  // leave, each with a state of its own.
  vi.setSystemTime(cubit.events.value.get(second)!.startsAt);
  appLifecycleSubject.next("resumed");
  await expect
    .poll(() => states.slice(3))
    .toEqual([first, second].map((eventId) => ({ kind: "EventsSportLoaded", eventId })));
});

test("top offers are read, and what cannot be read is not known", async () => {
  const api = DistributionApiDataProvider.instance;
  const { topOffers } = (await api.getTopOffers(new Date(), new Date(Date.now() + 86_400_000)))!;
  expect(topOffers[0]).toMatchObject({ name: "Liga 1", isoCode: "RO", sportId: 4 });
  // One body has no `data` and the other has a list in its place; both count as unreadable and
  // give undefined.
  for (const body of [{ items: [] }, { data: [1] }]) {
    await sandbox.rule({ match: "events/", body });
    expect(await api.getEventById(first)).toBeUndefined();
  }
  // A `data` of null is a readable answer without an event: it gives an empty record, not
  // undefined, so callers can tell the two cases apart.
  await sandbox.rule({ match: "events/", body: { data: null } });
  for (const id of [first, 7]) expect((await api.getEventById(id))?.isNotInitial).toBe(false);
});
