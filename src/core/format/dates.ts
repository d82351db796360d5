import { defaultDateTime, parseDateTime } from "../json/readers";
import { nameOf } from "./date-names";

const day = 86_400_000;

/** Local time by a pattern of y, M, d, E, H, m, s and S, such as "EEE, d MMM HH:mm". Text in '…' stays as it is. */
export function formatDate(date: Date, pattern: string, locale = "ro") {
  return pattern.replace(/'([^']*)'|([yMdEHmsS])\2*/g, ({ length }, literal?: string, letter?: string) => {
    if (literal !== undefined) return literal;
    if (letter === "E") return nameOf(date, locale, "weekday", length > 3 ? "long" : "short");
    if (letter === "M" && length > 2) return nameOf(date, locale, "month", length > 3 ? "long" : "short");
    const numbers: Record<string, number> = {
      y: length === 2 ? date.getFullYear() % 100 : date.getFullYear(),
      M: date.getMonth() + 1,
      d: date.getDate(),
      H: date.getHours(),
      m: date.getMinutes(),
      s: date.getSeconds(),
      S: date.getMilliseconds(),
    };
    return String(numbers[letter!]).padStart(length, "0");
  });
}

/** ISO 8601 in local time, without a zone. */
export const toLocalIsoString = (date: Date) => formatDate(date, "yyyy-MM-dd'T'HH:mm:ss.SSS");

/** Shows a server's UTC time in local time; whatever follows the seconds is ignored. "" when it cannot be read. */
export function getSimpleDisplayDateFromString(text: string, pattern: string) {
  const date = parseDateTime(`${text.slice(0, 19)}Z`);
  return date ? formatDate(date, pattern) : "";
}

/** The same time of day, some calendar days later, also across a change to or from summer time. */
export function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(date.getDate() + days);
  return moved;
}

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
export const endOfDay = (date: Date) => new Date(addDays(startOfDay(date), 1).getTime() - 1);
export const isSameDay = (a: Date, b: Date) => startOfDay(a).getTime() === startOfDay(b).getTime();
export const isDefaultDate = (date: Date) => date.getTime() === defaultDateTime.getTime();

/** Older than six days. */
export const isAtLeastXDaysInPast = (date: Date) => date.getTime() < Date.now() - 6 * day;

export function isYesterday(date: Date) {
  const seconds = Math.trunc((startOfDay(new Date()).getTime() - date.getTime()) / 1000);
  return seconds >= 2 && seconds <= 86_398;
}

/**
 * From the start of the day `days` ago to the end of today; one day means today alone. A period that ended now would
 * leave out what was just done on a phone whose clock is a little behind.
 */
export function getLastXDaysInterval(days: number, now = new Date()) {
  const write = (date: Date) => formatDate(date, "yyyy-MM-dd HH:mm:ss.SSS");
  return { from: write(startOfDay(days === 1 ? now : addDays(now, -days))), to: write(endOfDay(now)) };
}
