import { expect, test } from "vitest";
import { decodeJson } from "./decode";
import * as read from "./readers";

test.each<[keyof typeof read, unknown, unknown]>([
  ["parseJsonToInt", " 42 ", 42],
  ["parseJsonToInt", "-0x10", -16],
  ["parseJsonToInt", "4.2", -1],
  ["parseJsonToInt", 4.9, 4],
  ["parseJsonToInt", true, -1],
  ["parseJsonToString", 7, "7"],
  ["parseJsonToString", false, ""],
  ["parseJsonToBool", 1, true],
  ["parseJsonToBool", "true", false],
  ["parseJsonToDouble", "12.50", 12.5],
  ["parseJsonToDouble", "12,50", 0],
  ["parseJsonToDateTime", "2024-03-01", new Date(2024, 2, 1)],
  ["parseJsonToDateTime", "2024-03-01 10:00:00.123456+02:00", new Date("2024-03-01T08:00:00.123Z")],
  ["parseJsonToDateTime", "March 1, 2024", read.defaultDateTime],
  ["parseJsonToDateTime", 9e15, read.defaultDateTime],
  ["parseJsonToIntList", [1, 2.5], []],
  ["parseJsonToStringMap", { a: 1, b: null }, { a: "1", b: "null" }],
  ["parseJsonToColor", "#FF0000", "#ff0000ff"],
  ["parseJsonToColor", "#801E88E5", "#1e88e580"],
  ["parseJsonToColor", 4278190335, "#0000ffff"],
  ["parseJsonToColor", "red", "#ffffffff"],
])("%s reads %j", (name, value, expected) => {
  const reader = { ...read }[name] as (json: unknown, key: string) => unknown;
  expect(reader({ value }, "value")).toEqual(expected);
  expect(reader(null, "value")).toEqual(reader({}, "value"));
});

test("ids beyond 2^53 stay exact, and everything else stays as it is", () => {
  expect(decodeJson('{"id":9007199254740993,"note":"a\\":9007199254740993","odd":1.2345678901234567}')).toEqual({
    id: "9007199254740993",
    note: 'a":9007199254740993',
    odd: 1.2345678901234567,
  });
});
