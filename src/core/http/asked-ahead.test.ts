/*
 * Checks how long an early request can be claimed and by whom, with promises that settle in a
 * known order.
 */
import { expect, test, vi } from "vitest";
import { AskedAhead } from "./asked-ahead";

test("an early answer is handed over once, at once if it is there, and never when it is old", async () => {
  vi.useFakeTimers();
  const ahead = AskedAhead.instance;
  ahead.keep("list", Promise.resolve([1]));
  // The promise is already resolved, but the callback that stores its value runs only after the
  // next await.
  expect(ahead.takeIfThere("list")).toBeUndefined();
  await Promise.resolve();
  expect(ahead.takeIfThere("list")).toEqual([1]);
  expect(ahead.take("list")).toBeUndefined();

  ahead.keep("list", Promise.resolve([2]));
  await Promise.resolve();
  // An age of exactly 10,000 ms is already too old, as the comparison is strict.
  vi.advanceTimersByTime(10_000);
  expect(ahead.takeIfThere("list") ?? ahead.take("list")).toBeUndefined();
});

test("a failure is heard by whoever has taken the request, and the next one asks anew", async () => {
  const ahead = AskedAhead.instance;
  const failure = new Error("No connection");
  const fails = () => Promise.resolve().then(() => Promise.reject(failure));
  ahead.keep("list", fails());
  await expect(ahead.take("list")).rejects.toBe(failure);

  const lost = fails();
  ahead.keep("list", lost);
  // `keep` attached its own handler first, so the entry is gone before this wait ends.
  await lost.catch(() => undefined);
  expect(ahead.take("list")).toBeUndefined();
});
