// Many fields are named as their keys: `{ ...textFields(json, "name", "shortName") }`.
import { parseJsonToBool, parseJsonToDouble, parseJsonToInt, parseJsonToString } from "./readers";

/** Reads several keys with one reader. A plain loop, as the feeds run it for every odd. */
export const fieldsOf =
  <Value>(read: (json: unknown, key: string) => Value) =>
  <Key extends string>(json: unknown, ...keys: Key[]) => {
    const fields = {} as Record<Key, Value>;
    for (const key of keys) fields[key] = read(json, key);
    return fields as Readonly<typeof fields>;
  };

export const textFields = /* @__PURE__ */ fieldsOf(parseJsonToString);
export const intFields = /* @__PURE__ */ fieldsOf(parseJsonToInt);
export const doubleFields = /* @__PURE__ */ fieldsOf(parseJsonToDouble);
export const boolFields = /* @__PURE__ */ fieldsOf(parseJsonToBool);
