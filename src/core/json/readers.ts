// Tolerant readers: each takes whatever was decoded and a key, and gives its default for anything it cannot read.
import { isJson, type Json } from "./decode";

/** Stands for "no date": 1 January 1900, local time. */
export const defaultDateTime = new Date(1900, 0, 1);

const field = (json: unknown, key: string) => (isJson(json) ? json[key] : undefined);

function parseWholeNumber(text: string) {
  const [, sign, digits] = /^\s*([+-]?)(\d+|0x[\da-f]+)\s*$/i.exec(text) ?? [];
  return digits === undefined ? undefined : Number(digits) * (sign === "-" ? -1 : 1);
}

export function parseJsonToInt(json: unknown, key: string, defaultValue = -1) {
  const value = field(json, key);
  if (typeof value === "number") return Number.isFinite(value) ? Math.trunc(value) : defaultValue;
  return typeof value === "string" ? (parseWholeNumber(value) ?? defaultValue) : defaultValue;
}

export function parseJsonToString(json: unknown, key: string, defaultValue = "") {
  const value = field(json, key);
  return typeof value === "string" || typeof value === "number" ? String(value) : defaultValue;
}

export function parseJsonToBool(json: unknown, key: string, defaultValue = false) {
  const value = field(json, key);
  if (typeof value === "number") return value === 1;
  return typeof value === "boolean" ? value : defaultValue;
}

export function parseJsonToDouble(json: unknown, key: string, defaultValue = 0) {
  const value = field(json, key);
  if (typeof value === "number") return value;
  const isDecimal = typeof value === "string" && /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(value);
  return isDecimal ? Number(value) : defaultValue;
}

const isoDate =
  /^(\d{4})-?(\d\d)-?(\d\d)(?:[T ](\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d+))?)?)? ?(?:(Z)|([+-])(\d\d)(?::?(\d\d))?)?)?$/i;

/** Reads ISO 8601 only. Without a zone it is local time, also for a date alone, which `new Date` takes as UTC. */
export function parseDateTime(text: string) {
  const found = isoDate.exec(text);
  if (!found) return undefined;
  const at = (group: number) => Number(found[group] ?? 0);
  const milliseconds = Number((found[7] ?? "").padEnd(3, "0").slice(0, 3));
  const parts = [at(1), at(2) - 1, at(3), at(4), at(5), at(6), milliseconds] as const;
  if (!found[8] && !found[9]) return new Date(...parts);
  const offsetMinutes = (at(10) * 60 + at(11)) * (found[9] === "-" ? -1 : 1);
  return new Date(Date.UTC(...parts) - offsetMinutes * 60_000);
}

export function parseJsonToDateTime(json: unknown, key: string) {
  const value = field(json, key);
  const date =
    typeof value === "number" ? new Date(value) : typeof value === "string" ? parseDateTime(value) : undefined;
  return date && !Number.isNaN(date.getTime()) ? date : defaultDateTime;
}

export function parseJsonToList(json: unknown, key: string): readonly unknown[] {
  const value = field(json, key);
  return Array.isArray(value) ? value : [];
}

/** A list of records; elements that are not objects are left out. */
export function parseJsonToRecords<T>(json: unknown, key: string, fromJson: (item: Json) => T) {
  return parseJsonToList(json, key)
    .filter(isJson)
    .map((item) => fromJson(item));
}

/** A list of texts; numbers become texts and other elements are left out. */
export function parseJsonToStringList(json: unknown, key: string) {
  return parseJsonToList(json, key).flatMap((item) =>
    typeof item === "string" || typeof item === "number" ? [String(item)] : [],
  );
}

export function parseJsonToIntList(json: unknown, key: string) {
  const list = parseJsonToList(json, key);
  return list.every((item): item is number => Number.isInteger(item)) ? [...list] : [];
}

export function parseJsonToMap(json: unknown, key: string): Json {
  const value = field(json, key);
  return isJson(value) ? value : {};
}

export function parseJsonToStringMap(json: unknown, key: string): Record<string, string> {
  const asText = (value: unknown) => (typeof value === "string" ? value : JSON.stringify(value));
  return Object.fromEntries(Object.entries(parseJsonToMap(json, key)).map(([name, value]) => [name, asText(value)]));
}

/** Reads "#RRGGBB", "#AARRGGBB" or an ARGB number, and gives the CSS colour "#rrggbbaa"; white otherwise. */
export function parseJsonToColor(json: unknown, key: string) {
  const value = field(json, key);
  let argb: number | undefined;
  if (typeof value === "number") argb = Number.isInteger(value) && value >= 0 ? value : undefined;
  else if (typeof value === "string") argb = parseWholeNumber(value.replace(/^#/, "0xff"));
  const hex = ((argb ?? 0xffffffff) >>> 0).toString(16).padStart(8, "0");
  return `#${hex.slice(2)}${hex.slice(0, 2)}`;
}
