import { isJson, type Json, parseJsonToList } from "#/core";

/** A list about money is never read in part: an element that is no object fails it. */
export function parseStrictRecords<T>(json: Json, key: string, fromJson: (item: Json) => T) {
  return parseJsonToList(json, key).map((item) => {
    if (!isJson(item)) throw new TypeError(`"${key}" holds something that is no object`);
    return fromJson(item);
  });
}
