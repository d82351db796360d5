/*
 * Checks the date filter, the test for the full interval and the grouping by tournament.
 */
import { expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { openBox } from "#/platform";
import { FavoriteTournamentDataProvider } from "../favourites/favourites";
import { dateFilter, DateTimeInterval, groupByTournament } from "./calendar";
import { Event } from "./records/event";
import { Meta } from "./records/meta";

// Limits are exclusive: at 10:00 three hours end before 13:00. At 20:00 twelve hours are cut at
// midnight. "all" ends 60 days on, so its hour filter is ignored.
test.each([
  ["10:00", "today", "next3h", "09-14T12:00", true],
  ["10:00", "today", "next3h", "09-14T13:00", false],
  ["10:00", "today", "next", "09-14T23:59", true],
  ["10:00", "today", "next", "09-15T00:00", false],
  ["20:00", "today", "next12h", "09-15T01:00", false],
  ["10:00", "all", "next3h", "11-13T23:59:59", true],
  ["10:00", "all", "next3h", "11-14T00:00", false],
] as const)("at %s, %s with %s shows %s: %s", (now, interval, hourFilter, start, isShown) => {
  vi.setSystemTime(`2026-09-14T${now}`);
  expect(dateFilter(DateTimeInterval[interval](), hourFilter)(Event.fromJson({ startsAt: `2026-${start}` }))).toBe(
    isShown,
  );
});

test.each(["2026-02-20T23:30", "2026-09-14T00:30"])(
  "sixty days from %s are all, across the change of the clocks",
  (now) => {
    // Sixty times 24 hours from 23:30 in February would end a day late where the clocks go forward
    // in between.
    vi.setSystemTime(now);
    expect([DateTimeInterval.all(), DateTimeInterval.today()].map(DateTimeInterval.isAll)).toEqual([true, false]);
  },
);

test("groups go by position, then name; twins both stay; a favourite comes first, also after a restart", async () => {
  const meta = Meta.fromJson({ sports: [{ categories: [{ tournaments: [{ id: 1 }] }] }] });
  const rows = [
    [1, 9, "A"],
    [2, 1, "a"],
    [4, 1, "Z"],
    [3, 1, "Z"],
    [2, 1, "a"],
  ] as const;
  const events = rows.map(([tournamentId, tournamentPosition, categoryName]) =>
    Event.fromJson({ tournamentId, tournamentPosition, categoryName }),
  );
  const order = () => groupByTournament(events, meta).map((group) => group.map((event) => event.tournamentId).join());
  // Position 9 puts 1 last despite its "A". Capital Z sorts before small a, and the tie between 3
  // and 4 falls to the lower id.
  expect(order()).toEqual(["3", "4", "2,2", "1"]);

  FavoriteTournamentDataProvider.instance.toggleFavoritePrematchTournament(1, true);
  expect(order()[0]).toBe("1");
  // The choice must be stored before the instances are dropped, or the new ones could not find it.
  await vi.waitFor(async () => expect((await openBox("favoriteTournaments")).entries()).toEqual([["1", true]]), 15_000);
  resetInstances();
  await expect.poll(() => order()[0]).toBe("1");
});
