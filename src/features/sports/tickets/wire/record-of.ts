// Tickets come in many long, flat forms. A record here is the table of its fields: each name with its reader.
import {
  demandRecords,
  fieldsOf,
  type Json,
  parseJsonToBool,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToString,
} from "#/core";

type Field<T> = (json: unknown, key: string) => T;
type Fields = Record<string, Field<unknown>>;
type Values<F extends Fields> = { readonly [Name in keyof F]: ReturnType<F[Name]> };
interface Reader<T> {
  fromJson: (json: Json) => T;
}

/** The type of what a companion reads. */
export type Read<Companion extends Reader<unknown>> = ReturnType<Companion["fromJson"]>;

/** Each field is read from the key of its own name, unless `under` names another. */
export function recordOf<F extends Fields>(fields: F): Reader<Values<F>> {
  const entries = Object.entries(fields);
  return {
    fromJson: (json) => Object.fromEntries(entries.map(([name, read]) => [name, read(json, name)])) as Values<F>,
  };
}

/** Gives several names the same reader: what `fieldsOf` finds for each name is the reader itself. */
const alike =
  <T>(read: Field<T>) =>
  <Name extends string>(...names: Name[]) =>
    fieldsOf(() => read)({}, ...names);

export const texts = alike(parseJsonToString);
export const integers = alike(parseJsonToInt);
export const decimals = alike(parseJsonToDouble);
export const flags = alike(parseJsonToBool);
export const dates = alike(parseJsonToDateTime);
/** Lists that are kept as they were sent. */
export const rawLists = alike(parseJsonToList);

/** Reads another key; "event.id" is the key "id" of the object under "event". */
export function under<T>(path: string, read: Field<T>) {
  const outer = path.split(".");
  const key = outer.pop()!;
  return (json: unknown) => read(outer.reduce(parseJsonToMap, json), key);
}

export const one =
  <T>(reader: Reader<T>): Field<T> =>
  (json, key) =>
    reader.fromJson(parseJsonToMap(json, key));

/** Throws at an element that is no object: a ticket must never be shown with one of its bets left out. */
export const many =
  <T>(reader: Reader<T>): Field<readonly T[]> =>
  (json, key) =>
    demandRecords(json, key, reader.fromJson);
