import { addDays, isSameDay, startOfDay } from "#/core";
import { compareTexts, groupBy } from "../lists";
import { offerDays } from "./days";
import type { Event } from "./records/event";
import { Meta } from "./records/meta";

const lastSecondOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 23, 59, 59);

export interface DateTimeInterval {
  readonly startTime: Date;
  readonly endTime: Date;
}

export const DateTimeInterval = {
  ofDay: (day: Date): DateTimeInterval => ({ startTime: startOfDay(day), endTime: lastSecondOf(day) }),
  today: () => DateTimeInterval.ofDay(new Date()),
  all: (): DateTimeInterval => ({
    startTime: startOfDay(new Date()),
    endTime: lastSecondOf(addDays(new Date(), offerDays)),
  }),
  isAll: ({ startTime, endTime }: DateTimeInterval) => isSameDay(addDays(startTime, offerDays), endTime),
  isEqualTo: (a: DateTimeInterval, b: DateTimeInterval) => +a.startTime === +b.startTime && +a.endTime === +b.endTime,
};

/** The hour chips in their order; no hours means the rest of the day. */
export const HourFilterItem = {
  next: { hours: 0 },
  next3h: { hours: 3 },
  next6h: { hours: 6 },
  next12h: { hours: 12 },
} as const;
export type HourFilterItem = keyof typeof HourFilterItem;

/** The hour filter counts only where the interval ends today, and never reaches into tomorrow. */
export function dateFilter({ startTime, endTime }: DateTimeInterval, hourFilter: HourFilterItem) {
  const now = new Date();
  if (!isSameDay(endTime, now)) return ({ startsAt }: Event) => startsAt >= startTime && startsAt <= endTime;
  const { hours } = HourFilterItem[hourFilter];
  const today = startOfDay(now);
  const limit = hours ? Math.min(+now + hours * 3_600_000, +addDays(today, 1)) : +lastSecondOf(now);
  return ({ startsAt }: Event) => startsAt >= today && +startsAt < limit;
}

/** One group for each tournament: favourites first, then by position, then by name. */
export function groupByTournament(events: Event[], meta: Meta) {
  return [...groupBy(events, (event) => event.tournamentId).values()]
    .map((group) => {
      const first = group[0]!;
      const { isFavourite } = Meta.getTournamentByEvent(meta, first);
      return { group, first, isFavourite, title: `${first.categoryName} ${first.tournamentName}` };
    })
    .sort(
      (a, b) =>
        Number(b.isFavourite) - Number(a.isFavourite) ||
        a.first.tournamentPosition - b.first.tournamentPosition ||
        compareTexts(a.title, b.title) ||
        a.first.tournamentId - b.first.tournamentId,
    )
    .map(({ group }) => group);
}

/** By the start of their day, in milliseconds; days and events in the order of time. */
export const groupByDay = (events: Event[]) =>
  groupBy(
    events.toSorted((a, b) => +a.startsAt - +b.startsAt),
    (event) => +startOfDay(event.startsAt),
  );
