import { effect } from "@preact/signals";
import { afterEach, expect, test, vi } from "vitest";
import { formatSportDate } from "./format-sport-date";

afterEach(() => void vi.useRealTimers());

// The night before the clocks go forward: 24 hours on is already the day after tomorrow.
test.each([
  ["2026-03-28T09:05", {}, "Astăzi, 09:05"],
  ["2026-03-27T23:59", { toUpperCase: true }, "IERI, 23:59"],
  ["2026-03-29T18:00", { includeTime: false }, "Mâine"],
  ["2026-03-30T00:10", {}, "lun., 30 mar. 2026, 00:10"],
  ["2026-03-28T18:00", { onlyTime: true }, "18:00"],
  ["2026-03-28T18:00", { dateTemplate: "E, d MMM", convertToYesterdayTodayTomorrow: false }, "sâm., 28 mar., 18:00"],
])("%s with %j", (time, options, text) => {
  vi.setSystemTime(new Date("2026-03-28T23:30"));
  expect(formatSportDate(new Date(time), options)).toBe(text);
});

test("what was drawn before midnight is drawn again after it", () => {
  vi.useFakeTimers({ now: new Date("2026-09-14T23:59") });
  const drawn: string[] = [];
  const stop = effect(() => void drawn.push(formatSportDate(new Date("2026-09-15T00:30"))));
  vi.advanceTimersByTime(60_000);
  stop();
  expect(drawn).toEqual(["Mâine, 00:30", "Astăzi, 00:30"]);
});
