import { parseJsonToBool, parseJsonToInt, parseJsonToString } from "#/core";

const fieldsOf =
  <Value>(read: (json: unknown, key: string) => Value) =>
  <Key extends string>(json: unknown, ...keys: Key[]) => {
    const fields = {} as Record<Key, Value>;
    for (const key of keys) fields[key] = read(json, key);
    return fields as Readonly<typeof fields>;
  };

// The offer's records have many fields that are named as their keys: `{ ...texts(json, "name", "shortName") }`.
export const texts = fieldsOf(parseJsonToString);
export const integers = fieldsOf(parseJsonToInt);
export const flags = fieldsOf(parseJsonToBool);
