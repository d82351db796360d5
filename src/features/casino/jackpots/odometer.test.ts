import { expect, test } from "vitest";
import { odometerColumns, rollTiming } from "./odometer";

test.each([
  [1_234_567.89, "1 234 567.89"],
  [0, "_.00"],
  [0.5, "_.50"],
  [0.125, "_.13"],
  [-1, "_1.00"],
  [999.99, "_ 999.99"],
])("%d shows as %s, where _ is a faded zero", (amount, expected) => {
  const shown = odometerColumns(amount).map(
    ({ separator, isFaded, value }) => separator + (isFaded ? "_" : value % 10),
  );
  expect(shown.join("")).toBe(expected);
});

test.each([
  [12.34, 13.34, [0, 1, 10, 100]],
  [999.99, 1000, [1, 1, 1, 1, 1, 1]],
  [9.25, 10.25, [undefined, 1, 102 - 925, undefined]],
])("from %d to %d the columns turn %j steps", (from, to, steps) => {
  const before = new Map(odometerColumns(from).map(({ key, value }) => [key, value]));
  const turned = odometerColumns(to).map(({ key, value }) => (before.has(key) ? value - before.get(key)! : undefined));
  expect(turned).toEqual(steps);
});

test("a strip starts at the digit that it shows, in both directions", () => {
  expect(rollTiming(1232, 1257, 10_000)).toEqual({
    iterationStart: 0.2,
    iterations: 2.5,
    duration: 4000,
    direction: "normal",
  });
  expect(rollTiming(12, 7, 6000)).toEqual({
    iterationStart: 0.8,
    iterations: 0.5,
    duration: 12_000,
    direction: "reverse",
  });
});
