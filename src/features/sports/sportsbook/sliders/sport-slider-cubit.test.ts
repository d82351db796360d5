import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { PlayerDataModel } from "#/features/content";
import { SportsCubit } from "#/features/sports/offer";
import { appLifecycleSubject } from "#/platform";
import { logIn, withSandbox } from "#test";
import { boostedOutcomesOf } from "./promoted-outcome";
import { SportSliderCubit } from "./sport-slider-cubit";

const sandbox = withSandbox({ stopped: true });
afterEach(() => void vi.useRealTimers());

async function load() {
  const holder = SportSliderCubit.instance;
  SportsCubit.instance.loads.next({ isQuiet: false });
  await expect.poll(() => holder.sliders.value).toBeDefined();
  return holder;
}

test("keeps the sport page's sliders for whoever is looking, without those whose event is gone", async () => {
  await sandbox.rule({ match: "api/v1/events/", status: 404, times: 1 });
  const holder = await load();
  const eventCount = (type: "slider" | "story") =>
    holder.getSlidersByType(type).filter(({ event }) => event.isNotInitial).length;
  expect([eventCount("slider"), eventCount("story")]).toEqual([2, 3]);
  expect(holder.sliders.value?.filter(({ slider }) => !slider.pages.includes("sport"))).toEqual([]);
  const offersFirstDeposit = () =>
    holder.getSlidersByType("story").some(({ slider }) => slider.id.endsWith("bun-venit"));
  expect(offersFirstDeposit()).toBe(true);
  const { playerId } = await logIn();
  await PlayerDataModel.instance.load(playerId.value);
  expect(offersFirstDeposit()).toBe(false);
});

test("a failed call leaves no sliders and no wait, and is made again; in a quiet load it changes nothing", async () => {
  await sandbox.rule({ match: "api/v1/sliders", status: 500 });
  const holder = await load();
  expect(holder.sliders.value).toEqual([]);
  await sandbox.rule({ match: "api/v1/events/", status: 500 });
  appLifecycleSubject.next("resumed");
  await expect.poll(() => holder.sliders.value?.filter(({ event }) => event.isNotInitial)).toHaveLength(9);

  const before = holder.sliders.value;
  await sandbox.rule({ match: "api/v1/sliders", status: 500 });
  SportsCubit.instance.loads.next({ isQuiet: true });
  await expect.poll(() => sandbox.calls("api/v1/sliders")).toHaveLength(3);
  expect(holder.sliders.value).toBe(before);
});

test("the check drops the sliders of started events, and only those", async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval", "Date"] });
  const holder = await load();
  const before = holder.sliders.value!;
  vi.advanceTimersByTime(120_000);
  expect(holder.sliders.value).toBe(before);

  const [next] = before
    .filter(({ event }) => event.isNotInitial)
    .toSorted((a, b) => +a.event.startsAt - +b.event.startsAt);
  vi.setSystemTime(+next!.event.startsAt - 90_000);
  vi.advanceTimersByTime(120_000);
  expect(holder.sliders.value).toEqual(before.filter((each) => each !== next));
});

test("when the offer catches up after a night away, the new day's sliders come without a wait", async () => {
  const [offer, holder] = [SportsCubit.instance, SportSliderCubit.instance];
  const events = () => holder.sliders.value?.map(({ event }) => event).filter((event) => event.isNotInitial);
  offer.fetchMeta();
  await expect.poll(() => offer.isLoaded.value && events()).toHaveLength(9);
  const last = Math.max(...events()!.map(({ startsAt }) => +startsAt));
  const shown: unknown[] = [];
  onTestFinished(holder.sliders.subscribe((sliders) => void shown.push(sliders)));

  await sandbox.rule({ match: "SEND distribution", silent: true, times: 9999 });
  await sandbox.run("advance", { ms: last - Date.now() + 60_000 });
  vi.setSystemTime(last + 60_000);
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(() => events()!.filter((event) => !event.hasStarted)).not.toEqual([]);
  expect(shown).not.toContain(undefined);
});

test("after a gap, a slider with an event's main market is brought up to date by the list's query", async () => {
  const [offer, holder] = [SportsCubit.instance, SportSliderCubit.instance];
  offer.fetchMeta();
  await expect.poll(() => offer.isLoaded.value && holder.sliders.value).toBeTruthy();
  const { event } = holder.getSlidersByType("slider").find((each) => each.event.isNotInitial)!;
  const homeWin = () => [...[...event.markets.values()][0]!.outcomes.values()][0]!.odd;
  await sandbox.rule({ match: "SEND distribution", silent: true });
  await sandbox.run("odd", { event: event.id, odd: 9.5 });
  await sandbox.run("drop", { feed: "distribution" });
  await expect.poll(homeWin).toBe(9.5);
  expect(await sandbox.calls(`api/v1/events/${event.id}`)).toHaveLength(1);
});

test("boosted outcomes come in the listed order, and unknown ones are left out", async () => {
  const { slider, event } = (await load()).getSlidersByType("zentra")[0]!;
  const [home, draw] = [event.id * 10_000 + 101, event.id * 10_000 + 102];
  const marketOutcomes = [{ marketId: "1", outcomeIds: [String(draw), "5", "x", String(home)] }];
  const cards = boostedOutcomesOf([{ slider: { ...slider, marketOutcomes }, event }]);
  expect(cards.map(({ outcome }) => outcome.id)).toEqual([draw, home]);
});
