import { expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { DistributionApiDataProvider } from "./distribution-api";
import { OfferClock } from "./offer-clock";

const [noon, hour] = [Date.parse("2026-09-14T12:00:00+03:00"), 3_600_000];
const sandbox = withSandbox({ at: noon });

test.each([
  ["a phone that is right", 0, 0, 900, 0],
  ["a phone that is an hour fast", 0, hour, hour + 900, -hour],
  ["a phone that is an hour slow", 900, -hour, 900 - hour, hour],
  ["a phone that has slept before it read the answer", 900, 0, hour, 0],
  ["an answer without its time", NaN, hour, hour, 0],
])("%s", (_, sentAt, askedAt, readAt, ahead) => {
  vi.useFakeTimers({ now: noon + readAt });
  const clock = OfferClock.instance;
  clock.hear(String(new Date(noon + sentAt)), noon + askedAt);
  expect(clock.ahead).toBeCloseTo(ahead, -4);
});

test("a tree that was asked for by a wrong clock is asked for again by the right one", async () => {
  vi.useFakeTimers({ toFake: ["Date"], now: noon + hour });
  const api = DistributionApiDataProvider.instance;
  for (const _ of [1, 2]) await api.getMeta();
  const asked = (await sandbox.calls("api/v1/meta")).map(({ query }) => JSON.stringify(query).match(/T(\d\d):/)![1]);
  expect(asked).toEqual(["13", "12", "12"]);
});
