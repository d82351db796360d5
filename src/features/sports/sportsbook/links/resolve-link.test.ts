import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { resolveLink, segmentsOf } from "./resolve-link";

const sandbox = withSandbox({ stopped: true });
const resolve = (path: string) => resolveLink(segmentsOf(new URL(path, "https://example.ro")), () => true);

test.each([
  ["/ro/pariuri-sportive/fotbal/romania/liga-1", { kind: "DeepLinkNavigationTournament", sportId: 4 }],
  ["/en/sport-bets/soccer/england/crown-league/", { kind: "DeepLinkNavigationTournament", sportId: 4 }],
  ["/pariuri-sportive/fotbal/romania/crown-league", { kind: "DeepLinkNavigationCategory", sportId: 4 }],
  ["/pariuri-sportive/tenis-de-masa/atlantida", { kind: "DeepLinkNavigationSport", sportId: 20 }],
  ["/en/sport-bet/100001", { event: { id: 100_001 } }],
  ["/pariu-sportiv/7", { event: { id: -1 } }],
  ["/meci-live/100081", { kind: "DeepLinkNavigationLiveMatchById", matchId: "100081" }],
  ["/meci-live/sr%3Amatch%3A1", { kind: "DeepLinkNavigationLiveMatchById", matchId: "sr:match:1" }],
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

test("when the service does not answer, a sport link fails, and an event's page is left to try again", async () => {
  await sandbox.rule({ match: "api/v1/", status: 500, times: 9 });
  let attempts = 0;
  const failing = resolveLink(["pariuri-sportive", "fotbal"], () => attempts++ === 0);
  await expect(failing).rejects.toThrow();
  expect(await resolve("/pariu-sportiv/100001")).toMatchObject({ event: { id: 100_001 } });
});
