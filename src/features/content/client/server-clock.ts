import { isDefaultDate, type Json, parseDateTime, parseJsonToDateTime, parseJsonToString } from "#/core";

export interface ServerClock {
  readonly now: Date;
  /** Whether the platform has told `now`. */
  readonly isKnown: boolean;
  /** 1 Monday to 7 Sunday. Like `minuteOfDay`, in the zone that the platform wrote its time in. */
  readonly weekday: number;
  readonly minuteOfDay: number;
}

export const ServerClock = {
  /** The device's clock, in UTC, stands in for a time that cannot be read. Epoch milliseconds are local time. */
  fromJson(json: Json): ServerClock {
    const time = parseJsonToDateTime(json, "currentServerTime");
    const isKnown = !isDefaultDate(time);
    const now = isKnown ? time : new Date();
    if (typeof json.currentServerTime === "number" && isKnown)
      return { now, isKnown, weekday: now.getDay() || 7, minuteOfDay: now.getHours() * 60 + now.getMinutes() };
    const written = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d/.exec(parseJsonToString(json, "currentServerTime"))?.[0];
    const wall = parseDateTime(`${written}Z`) ?? now;
    return {
      now,
      isKnown,
      weekday: wall.getUTCDay() || 7,
      minuteOfDay: wall.getUTCHours() * 60 + wall.getUTCMinutes(),
    };
  },
};
