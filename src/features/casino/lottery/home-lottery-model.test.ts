/*
 * A fixed clock and a stubbed answer check how the model filters lotteries, counts down and starts
 * a new period.
 */
import { afterEach, expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { HomeLotteryModel } from "./home-lottery-model";

const sandbox = withSandbox();
afterEach(() => vi.useRealTimers());

test("the countdowns run to zero and start again; a lottery without a period is left out", async () => {
  const data = [
    { roundPeriod: 5, offsetInMinutes: 0 },
    { roundPeriod: 0 },
    {},
    { roundPeriod: 60, offsetInMinutes: 30 },
  ];
  await sandbox.rule({ match: "home_lottery_data", body: { data } });
  // Only the date and intervals are faked, so the request's promises still settle by themselves.
  // From 14:03:20 it is 100 seconds to 14:05 and 1600 to 14:30.
  vi.useFakeTimers({ now: new Date("2026-09-14T14:03:20"), toFake: ["Date", "setInterval", "clearInterval"] });
  const model = HomeLotteryModel.instance;
  // Subscribing reports the current empty list at once, so the wait ends only with a list that has
  // entries.
  await new Promise((loaded) => model.lotteries.subscribe(({ length }) => length && loaded(length)));
  model.calculateCountdown();

  const after = (seconds: number) => vi.advanceTimersByTime(seconds * 1000) && model.countdownTexts.value;
  expect(after(1)).toEqual(["00:01:39", "00:26:39"]);
  expect(after(99)).toEqual(["00:00:00", "00:25:00"]);
  expect(after(1)).toEqual(["00:04:59", "00:24:59"]);
});
