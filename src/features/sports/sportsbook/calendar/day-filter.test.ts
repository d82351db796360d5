import { afterEach, expect, test, vi } from "vitest";
import { formatDate } from "#/core";
import { DateTimeInterval, SportsCubit } from "#/features/sports/offer";
import { DayFilter } from "./day-filter";

afterEach(() => void vi.useRealTimers());

const nameOf = (interval: DateTimeInterval) =>
  DateTimeInterval.isAll(interval) ? "all" : formatDate(interval.startTime, "d");

function startAt(time: Date) {
  vi.useFakeTimers({ now: time });
  return DayFilter.instance;
}

test.each([
  ["the spring", new Date(2026, 2, 27, 23, 30), "27 28 29 30 31 1 2 3 all"],
  ["the autumn", new Date(2026, 9, 23, 0, 30), "23 24 25 26 27 28 29 30 all"],
])("every day has one chip around %s change of the clocks", (_season, now, chips) => {
  expect(startAt(now).shownIntervals.value.map(nameOf).join(" ")).toBe(chips);
});

test.each([
  { chip: 0, day: "15", index: 0 },
  { chip: 2, day: "16", index: 1 },
  { chip: 8, day: "all", index: 8 },
])("at midnight chip $chip becomes chip $index", ({ chip, day, index }) => {
  const days = startAt(new Date(2026, 8, 14, 23, 59));
  days.select(chip);
  vi.advanceTimersByTime(60_000);
  expect([nameOf(SportsCubit.instance.dateTimeInterval.value), days.selectedIndex.value]).toEqual([day, index]);
});
