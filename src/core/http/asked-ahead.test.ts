import { expect, test, vi } from "vitest";
import { AskedAhead } from "./asked-ahead";

test("an early answer is handed over once, at once if it is there, and never when it is old", async () => {
  vi.useFakeTimers();
  const ahead = AskedAhead.instance;
  ahead.keep("list", Promise.resolve([1]));
  expect(ahead.takeIfThere("list")).toBeUndefined();
  await Promise.resolve();
  expect(ahead.takeIfThere("list")).toEqual([1]);
  expect(ahead.take("list")).toBeUndefined();

  ahead.keep("list", Promise.resolve([2]));
  await Promise.resolve();
  vi.advanceTimersByTime(10_000);
  expect(ahead.takeIfThere("list") ?? ahead.take("list")).toBeUndefined();
});
