import { beforeEach, describe, expect, test, vi } from "vitest";
import { FavoriteMarketDataProvider, LiveCubit, LiveFullState, LiveMatch } from "#/features/sports/offer";
import { withSandbox } from "#test";
import { MatchDetailsCubit } from "./match-details-cubit";

const sandbox = withSandbox({ stopped: true });

/** A market of the type that its letter names; the number is its position. */
const market = (name: string, mbSpecialValue = "") => ({
  idMb: `1/${name}`,
  idBet: name[0],
  mbPosition: Number(name.slice(1)),
  mbSpecialValue,
  mbOutcomes: ["over", "under", "even"].map((id) => ({ idMbo: `${name} ${id}` })),
});
const match = (matchBets: object[]) => ({ idMatch: "1", idTournament: "7", activeBets: 5, matchBets });
const five = ["a1", "b2", "c3", "d4", "e5"].map((name) => market(name));

function offer(matches: object) {
  const types = ["a", "b", "c", "d", "e"].map((idBet) => ({
    idBet,
    betName: idBet.toUpperCase(),
    betGroupingEnabled: false,
  }));
  types.push({ idBet: "t", betName: "A", betGroupingEnabled: true });
  const bets = { 4: Object.fromEntries(types.map((type) => [type.idBet, type])) };
  const betGroups = [
    { idBetGroup: "20", betGroupName: "Goluri", bets: ["c", "d"] },
    { idBetGroup: "10", betGroupName: "Principale", bets: ["a", "b"] },
  ];
  LiveCubit.instance.handleLiveEvent({ type: "state", record: LiveFullState.fromJson({ matches, bets, betGroups }) });
}

function sendMatchState(markets: object[]) {
  const record = { match: LiveMatch.fromJson(match(markets)), bets: new Map([["a", held().bets[0]!]]) };
  LiveCubit.instance.handleLiveEvent({ type: "matchState", record });
}

const held = () => LiveCubit.instance.liveFullState.value;

async function open(markets = five) {
  offer([match(markets.slice(0, 1))]);
  const details = new MatchDetailsCubit(held().getMatchById("1"));
  details.screenInit();
  sendMatchState(markets);
  await vi.advanceTimersByTimeAsync(0);
  /** Open groups in brackets. */
  const shown = () =>
    details.sortedBetGroup.value
      .map((it) => (details.opened.has(it.key) ? `[${it.groupName}]` : it.groupName))
      .join(" ");
  return { details, shown };
}

describe("with messages given by hand", () => {
  beforeEach(() => void vi.useFakeTimers());

  test.each([
    [[], "[A] [B] [C] D E"],
    [["e5", "c3"], "[C] [E] [A] B D"],
    [["b2", "c3", "d4", "e5"], "[B] [C] [D] E A"],
  ])("with the favourites %j of another match, it opens as %s", async (favourites, expected) => {
    for (const name of favourites) FavoriteMarketDataProvider.instance.toggleFavoriteLiveMarket(`9/${name}`, true);
    expect((await open()).shown()).toBe(expected);
  });

  test("a starred market is a favourite in a match with other lines too, until its star is taken there", async () => {
    FavoriteMarketDataProvider.instance.toggleFavoriteLiveMarket("9/t/201.5", true);
    const { details, shown } = await open([market("b2"), { ...market("t3", "158.5"), idMb: "1/t/158.5" }]);
    expect(shown()).toBe("[A] [B]");
    details.toggleFavorite(details.sortedBetGroup.value[0]!);
    expect(shown()).toBe("[B] [A]");
  });

  test("namesakes share a group only if the later one's type allows it", async () => {
    const { details } = await open([market("a1"), market("t2", "2.5"), market("a3"), market("unknown4")]);
    expect(details.betGroups.value.map(({ bets }) => bets.map(({ idMb }) => idMb))).toEqual([
      ["1/a1", "1/t2"],
      ["1/a3"],
    ]);
  });

  test("what the player has opened, closed and chosen outlasts the match's updates", async () => {
    const { details, shown } = await open();
    details.opened.toggle(details.sortedBetGroup.value[2]!.key);
    details.toggleFavorite(details.sortedBetGroup.value[4]!);
    sendMatchState(five);
    expect(shown()).toBe("[E] [A] [B] C D");

    expect(details.betGroupFilters.value.map((it) => it.betGroupName)).toEqual(["Toate", "Principale", "Goluri"]);
    details.filter(2);
    sendMatchState(five.slice(2));
    expect([details.selectedFilterIndex.value, shown()]).toEqual([1, "[C] [D]"]);
    sendMatchState(five.slice(0, 2));
    expect([details.selectedFilterIndex.value, shown()]).toEqual([0, "[A] [B]"]);
  });

  test("the builder gets copies with its own outcomes, and the offer keeps all", async () => {
    const { details } = await open();
    // The chips belong to the other tab.
    details.filter(2);
    const markets = new Map([["1/b2", { id: "1/b2", outcomes: [{ id: "b2 over" }, { id: "b2 under" }] }]]);
    const groups = details.getBetsForLiveBetBuilder({ markets });
    expect(groups.map(({ bets }) => [...bets[0]!.mbOutcomes.keys()])).toEqual([["b2 over", "b2 under"]]);
    expect(details.match.value.matchBets.get("1/b2")?.mbOutcomes.size).toBe(3);
  });

  test.each([
    [0, 0],
    [5, 4000],
  ])("without the match's state, and with %i active bets, it waits %i ms", async (activeBets, wait) => {
    offer([{ ...match([]), activeBets }]);
    const details = new MatchDetailsCubit(held().getMatchById("1"));
    details.screenInit();
    expect(details.isLoading.value).toBe(wait > 0);
    await vi.advanceTimersByTimeAsync(wait);
    expect(details.isLoading.value).toBe(false);
  });

  test.each([
    [
      "another match ends",
      () => LiveCubit.instance.handleLiveEvent({ type: "removeMatches", record: { idMatch: "2" } }),
      false,
    ],
    [
      "its tournament goes",
      () => LiveCubit.instance.handleLiveEvent({ type: "removeTournament", record: { idTournament: "7" } }),
      true,
    ],
    ["a new connection does not list it", () => offer([]), true],
  ])("when %s", async (_, happen, isGone) => {
    const { details } = await open();
    happen();
    await vi.advanceTimersByTimeAsync(0);
    expect(details.isGone.value).toBe(isGone);
  });
});

test("the feed is asked for all markets, again after news of the match, and let go at the end", async () => {
  LiveCubit.instance.connect();
  await expect.poll(() => LiveCubit.instance.isLoading.value).toBe(false);
  const { id } = await sandbox.run<{ id: number }>("start");
  await expect.poll(() => held().matches.has(String(id))).toBe(true);
  const details = new MatchDetailsCubit(held().getMatchById(String(id)));
  const close = details.screenInit();
  await expect.poll(() => details.match.value.matchBets.size).toBeGreaterThan(7);

  const sent = async () => (await sandbox.calls("HEAR live/socket.io message")).map(({ body }) => body);
  const subscription = { type: "subscribeMatches", data: { requireState: true, matches: [String(id)] } };
  await sandbox.run("goal", { event: id });
  await expect.poll(sent).toEqual([subscription, subscription]);
  close();
  await expect.poll(sent).toContainEqual({ type: "unsubscribeMatches", data: { matches: [String(id)] } });
});
