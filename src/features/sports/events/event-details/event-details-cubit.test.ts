import { expect, test, vi } from "vitest";
import { Event, FavoriteMarketDataProvider, SportsCubit } from "#/features/sports/offer";
import { withSandbox } from "#test";
import { EventDetailsCubit } from "./event-details-cubit";

const sandbox = withSandbox({ stopped: true });
const football = 100_001;

async function offered(isWanted = (event: Event) => event.id === football) {
  const offer = SportsCubit.instance;
  if (!offer.isLoaded.value) offer.fetchMeta();
  await expect.poll(() => offer.isLoaded.value).toBe(true);
  return [...offer.events.value.values()].find(isWanted)!;
}

async function open(event: Event) {
  const details = new EventDetailsCubit(event);
  await details.fetchMetaData();
  const openPlaces = () => details.eventMarkets.value.flatMap(({ id }, at) => (details.opened.has(id) ? [at] : []));
  return { details, openPlaces };
}

test("three markets are open, favourites first; one opened by hand stays until a chip is tapped", async () => {
  const { details, openPlaces } = await open(await offered());
  const [fifth, sixth] = details.eventMarkets.value.slice(4);
  details.toggleFavorite(fifth!);
  details.opened.toggle(sixth!.id);
  expect([details.eventMarkets.value[0], openPlaces()]).toEqual([fifth, [0, 1, 2, 3, 5]]);
  details.filterMarketsByEventGroup(0);
  expect(openPlaces()).toEqual([0, 1, 2]);

  details.filterMarketsByEventGroup(2);
  const { id } = details.eventMarketGroups.value[2]!;
  expect(new Set(details.eventMarkets.value.map((it) => it.marketGroups.includes(id)))).toEqual(new Set([true]));

  const other = await open(await offered((event) => event.id === football + 1));
  expect(FavoriteMarketDataProvider.instance.isFavoritePrematchMarket(fifth!.marketId)).toBe(true);
  expect([other.details.eventMarkets.value[0]?.marketId, other.openPlaces()]).toEqual([fifth!.marketId, [0, 1, 2]]);
});

test("pushes reach the page's markets", async () => {
  const { details } = await open(await offered());
  const [, second] = details.eventMarkets.value;
  await sandbox.run("odd", { event: football, market: 2, odd: 9.5 });
  await expect.poll(() => [...second!.outcomes.values()][0]?.odd).toBe(9.5);
  await sandbox.run("suspend", { event: football, market: 2, outcome: 1 });
  await expect.poll(() => [...second!.outcomes.values()][0]?.active).toBe(false);
});

test("a page that was left takes no answer, and one whose load failed can try again", async () => {
  const event = await offered();
  const [left, markets] = [new EventDetailsCubit(event), event.markets];
  const loading = left.fetchMetaData();
  left.close();
  await loading;
  expect(event.markets).toBe(markets);

  await sandbox.rule({ match: `api/v1/events/${football}`, status: 500, times: 1 });
  const { details } = await open(event);
  expect([details.status.value, details.eventMarkets.value, details.event.value.name]).toEqual([
    "failed",
    [],
    event.name,
  ]);
  await details.fetchMetaData();
  expect(details.eventMarkets.value.length).toBeGreaterThan(3);
});

test("a page that a link opens before the offer has loaded fetches its own chips", async () => {
  const { details } = await open(Event.fromJson({ id: football, sportId: 4 }));
  expect(details.sport.value.name).toBe("Fotbal");
  expect(details.eventMarketGroups.value.length).toBeGreaterThan(2);
});

test.each([
  ["MRL", 4, false, ["cote", "h2h"], 0],
  ["CRB", 4, false, ["cote", "builder", "h2h"], 1],
  ["CRB", 4, true, ["cote", "builder", "h2h"], 1],
  ["CRB", 5, false, ["cote", "h2h"], 0],
  ["CRB", 88, false, ["cote"], 0],
])("%s, sport %i, builder failing: %s: the tabs are %j", async (brand, sportId, isFailing, tabs, requests) => {
  vi.stubGlobal("BRAND", brand);
  if (isFailing) await sandbox.rule({ match: "custombet/selections", status: 500 });
  // Football is the selected sport throughout: it is the event's own that counts.
  const { details } = await open(await offered((event) => event.sportId === sportId));
  expect(details.matchDetailTypes.value).toEqual(tabs);
  expect(await sandbox.calls("custombet/selections")).toHaveLength(requests);
  expect(details.hasBuilderFailed.value).toBe(isFailing);
});
