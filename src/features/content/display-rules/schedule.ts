import { isDefaultDate, type Json, parseJsonToDateTime, parseJsonToList } from "#/core";

/** When a piece of content is shown. */
export interface Schedule {
  readonly startDate: Date;
  readonly endDate: Date;
  /** 1 is Monday, 7 is Sunday. */
  readonly selectDays: readonly number[];
}

export const Schedule = {
  fromJson: (json: Json = {}): Schedule => ({
    startDate: parseJsonToDateTime(json, "startDate"),
    endDate: parseJsonToDateTime(json, "endDate"),
    selectDays: parseJsonToList(json, "selectDays").filter((day): day is number => Number.isInteger(day)),
  }),
};

/** What is never shown may have no end. */
export const isOver = ({ endDate }: Schedule) => !isDefaultDate(endDate) && endDate <= new Date();

/** Without a start, an end or a weekday nothing is shown. The weekday is the device's. */
export function checkSchedule(schedule: Schedule) {
  const now = new Date();
  if (isDefaultDate(schedule.startDate) || isDefaultDate(schedule.endDate)) return false;
  return schedule.startDate <= now && !isOver(schedule) && schedule.selectDays.includes(now.getDay() || 7);
}

/** Lower priorities first; equal ones keep their order. */
export const byPriority = <T>(items: readonly T[], priorityOf: (item: T) => number) =>
  [...items].sort((a, b) => priorityOf(a) - priorityOf(b));
