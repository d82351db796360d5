/*
 * Checks the countdown's wording with the clock held at 0, so the end date alone sets the time
 * left.
 */
import { expect, test } from "vitest";
import { countdownText } from "./countdown";

test.each([
  [2 * 1440 + 330, "Expiră în  2z :5h :30m"],
  [1440, "Expiră în  1z :0h :0m"],
  [45.9, "Expiră în  45m"],
  [0.5, "Expiră în  "],
  [-0.5, undefined],
])("%d minutes before the end it reads %j", (minutes, text) => {
  expect(countdownText(new Date(minutes * 60_000), 0)).toBe(text);
});
