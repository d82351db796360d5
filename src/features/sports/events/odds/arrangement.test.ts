import { expect, test } from "vitest";
import { liveButtonsPerRow, prematchButtonsPerRow } from "./arrangement";

const long = (...lengths: number[]) => lengths.map((length) => "a".repeat(length));

test.each([
  // names, screen width, prematch, live
  [["1", "X", "2"], 320, 3, 3],
  [long(8, 20, 1, 1), 360, 2, 2],
  [long(20, 8, 1, 1), 360, 1, 1],
  [long(6, 6, 6, 6), 360, 3, 3],
  [long(6, 6, 6, 6), 349, 2, 2],
  [long(8, 8, 8, 8), 400, 3, 3],
  [long(7, 1, 1), 360, 1, 1],
  [long(40, 40, 40, 40), 600, 3, 3],
  [["Sub 2.5 goluri marcate", "PESTE 2.5"], 360, 1, 3],
  [["Sub 1", "Peste 1", "Sub 2", "Peste 2"], 800, 2, 3],
])("%j at %i px: %i prematch and %i live buttons in a row", (names, width, prematch, live) => {
  expect(prematchButtonsPerRow(names, names.length, width)).toBe(prematch);
  expect(liveButtonsPerRow(names, names, width)).toBe(live);
});

test("the names of outcomes that were cut off take no room", () => {
  expect(prematchButtonsPerRow(long(1, 1, 1, 30, 30), 3, 360)).toBe(3);
});
