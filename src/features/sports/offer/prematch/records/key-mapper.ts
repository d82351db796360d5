import { type Json, parseJsonToMap, parseJsonToString } from "#/core";

/** Gives the key under which an answer holds a property: the short one of its `_mapping`, or else the long name. */
export type KeyMapper = (name: string) => string;

export function keyMapper(mapping: Json, kind: "event" | "market" | "outcome" | "competitor"): KeyMapper {
  const shortKeys = parseJsonToMap(mapping, kind);
  return (name) => parseJsonToString(shortKeys, name, name);
}
