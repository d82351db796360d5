// Strict readers for the parts of an answer that must have their shape. What they throw fails the whole answer.
import { isJson, type Json, parseJsonToList } from "#/core";

export function demandObject(value: unknown): Json {
  if (!isJson(value)) throw new TypeError("The content holds something else in place of an object");
  return value;
}

export function demandText(value: unknown) {
  if (typeof value !== "string") throw new TypeError("The content holds something else in place of a text");
  return value;
}

/** The key may be missing, but not hold anything else than an object. */
export const objectIfPresent = (json: Json, key: string) => (key in json ? demandObject(json[key]) : undefined);

/** Anything but a list is an empty list; every element of a list must be an object. */
export const demandRecords = <T>(json: Json, key: string, fromJson: (item: Json) => T) =>
  parseJsonToList(json, key).map((item) => fromJson(demandObject(item)));
