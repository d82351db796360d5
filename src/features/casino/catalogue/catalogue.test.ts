/*
 * Checks the catalogue from parsing up to whole requests: picture addresses, layout names,
 * provider ids, and the client against a sandbox that can record calls and return set answers. The
 * brand is stubbed per test, and the client is fetched inside each test rather than once for the
 * group.
 */
import { describe, expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { GameCmsRestApiDataProvider } from "./game-cms-rest-api-data-provider";
import { GameGroupLayoutType } from "./game-group";
import { GameItem } from "./game-item";
import { GameProvider } from "./game-provider";

// The type is compared without regard to case, so "ThumbNail" counts. The resize path goes in
// right after the brand's domain, and an address on another domain stays as it is.
test.each([
  [
    [{ type: "ThumbNail", url: "https://cdn.marleth.example/a.png" }],
    "https://cdn.marleth.example/cdn-cgi/image/width=180,quality=100/a.png",
  ],
  [
    [
      { type: "background", url: "b.png" },
      { type: "thumbnail", url: "https://other.example/a.png" },
    ],
    "https://other.example/a.png",
  ],
  [[{ type: "background", url: "b.png" }], ""],
])("the picture of a game with %j", (images, expected) =>
  expect(GameItem.fromJson({ images }).imageUrl).toBe(expected),
);

test("a layout is read letter for letter", () => {
  expect(["hourly-hot", "Hourly-hot"].map(GameGroupLayoutType.fromString)).toEqual(["hourlyHot", "none"]);
});

// These pairs follow the production columns: 90 stands in column 1 and 89 in column 0, where 90
// belongs to nobody.
test.each([
  ["MRL", "90", "nsoft"],
  ["CRB", "90", undefined],
  ["CRB", "89", "nsoft"],
  ["MRL", "", undefined],
])("for %s the provider %j is %s", (brand, id, studio) => {
  vi.stubGlobal("BRAND", brand);
  expect(GameProvider.getProviderEnumById(id)).toBe(studio);
});

describe("the catalogue's client", () => {
  const sandbox = withSandbox();
  const catalogue = () => GameCmsRestApiDataProvider.instance;

  test("a language holds for its one request", async () => {
    // Both requests are under way before either is awaited, so a language kept in shared state
    // would show up in the second list.
    const lists = [catalogue().getGameCategories("live-casino", "en"), catalogue().getGameCategories("live-casino")];
    expect((await Promise.all(lists)).map((list) => list[1]?.name)).toEqual(["Roulette", "Ruletă"]);
  });

  test("Tindral names itself TDW", async () => {
    // The stub must come before the client is built, because the brand code is a field set at
    // construction.
    vi.stubGlobal("BRAND", "TNL");
    await expect(catalogue().getGameGroups("casino")).rejects.toThrow(); // The sandbox has another brand.
    expect(await sandbox.calls("/groups")).toMatchObject([{ query: { brand: "TDW" }, headers: { portal: "7" } }]);
  });

  test("an answer without its lists reads as empty, and a failure is no answer", async () => {
    // Neither 3 nor "x" is a list. The rule serves both calls below, one reading "data" and the
    // other "games".
    await sandbox.rule({ match: "gamecms", times: 2, body: { games: 3, data: "x" } });
    expect(await catalogue().getGameGroups("casino")).toEqual([]);
    expect(await catalogue().search({ strictSearch: false })).toEqual({ games: [], hits: 0 });
    await sandbox.rule({ match: "gamecms", status: 500 });
    await expect(catalogue().getGameGroups("casino")).rejects.toThrow("500");
  });

  test("wins come highest first, and jackpots in lei without the empty ones", async () => {
    await sandbox.rule({ match: "/top10", body: { data: [300, 1200, 50].map((win_value) => ({ win_value })) } });
    // The amount is in hundredths, so 1234567 is expected as 12,345.67.
    await sandbox.rule({ match: "/jackpot", body: { list: [{ data: { level4: 0 } }, { data: { level3: 1234567 } }] } });
    const wins = await catalogue().getTop10UserItems("winnersMultiplier");
    expect(wins.map(({ winValue }) => winValue)).toEqual([1200, 300, 50]);
    expect(await catalogue().getAllJackpotData()).toMatchObject([{ levels: [0, 12_345.67, 0, 0] }]);
  });
});
