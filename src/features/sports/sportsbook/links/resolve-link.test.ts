import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { resolveLink, segmentsOf } from "./resolve-link";

const sandbox = withSandbox({ stopped: true });
const resolve = (path: string) => resolveLink(segmentsOf(new URL(path, "https://example.ro")));

test.each([
  ["/ro/pariuri-sportive/fotbal/romania/liga-1", { kind: "DeepLinkNavigationTournament", sportId: 4 }],
  ["/en/sport-bets/soccer/england/crown-league/", { kind: "DeepLinkNavigationTournament", sportId: 4 }],
  ["/pariuri-sportive/fotbal/romania/crown-league", { kind: "DeepLinkNavigationCategory", sportId: 4 }],
  ["/pariuri-sportive/tenis-de-masa/atlantida", { kind: "DeepLinkNavigationSport", sportId: 20 }],
  ["/en/sport-bet/100001", { event: { id: 100_001 } }],
  ["/pariu-sportiv/7", { event: { id: -1 } }],
  ["/meci-live/100081", { kind: "DeepLinkNavigationLiveMatchById", matchId: "100081" }],
])("%s leads into the offer", async (path, target) => {
  expect(await resolve(path)).toMatchObject(target);
});

test.each([
  "/pariuri-sportive",
  "/pariuri-sportive/Fotbal",
  "/sport-bets/fotbal",
  "/ro/en/sport-bet/100001",
  "/sport-bet/100001/x",
  "/sport-bet/..%2Fmeta",
  "/live-match",
])("%s leads nowhere", async (path) => {
  expect(await resolve(path)).toBeUndefined();
});

test("a sport link leads nowhere when the tree cannot be had", async () => {
  await sandbox.rule({ match: "api/v1/meta", status: 500 });
  expect(await resolve("/pariuri-sportive/fotbal")).toBeUndefined();
});
