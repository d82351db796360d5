// Strict readers, for what must never be read in part: money, tickets, a stored slip. What they throw fails the whole.
import { isJson, type Json } from "./decode";
import { parseJsonToList } from "./readers";

export function demandObject(value: unknown): Json {
  if (!isJson(value)) throw new TypeError("A value is not an object");
  return value;
}

export function demandText(value: unknown) {
  if (typeof value !== "string") throw new TypeError("A value is not a text");
  return value;
}

/** The key may be missing, but not hold anything else than an object. */
export const objectIfPresent = (json: Json, key: string) => (key in json ? demandObject(json[key]) : undefined);

/** Anything but a list is an empty list; every element of a list must be an object. */
export function demandRecords<T>(json: unknown, key: string, fromJson: (item: Json) => T) {
  return parseJsonToList(json, key).map((item) => {
    if (!isJson(item)) throw new TypeError(`"${key}" holds more than objects`);
    return fromJson(item);
  });
}

/** Anything but a list is an empty list; every element of a list must be a text. */
export function demandTexts(json: unknown, key: string): readonly string[] {
  const list = parseJsonToList(json, key);
  if (!list.every((item) => typeof item === "string")) throw new TypeError(`"${key}" holds more than texts`);
  return list;
}
