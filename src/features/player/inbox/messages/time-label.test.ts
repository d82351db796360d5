/*
 * Checks the Romanian wordings around their limits, including a message dated an hour ahead, which
 * reads as less than a minute old.
 */
import { expect, test, vi } from "vitest";
import { timeLabel } from "./time-label";

test.each([
  ["11T12:00", "11T11:59:30", "mai puțin de un minut"],
  ["11T12:00", "11T13:00", "mai puțin de un minut"],
  ["11T12:00", "11T11:59", "acum 1 minut"],
  ["11T12:00", "11T11:01", "acum 59 minute"],
  ["11T12:00", "11T10:00", "acum 2 ore"],
  ["11T12:00", "10T14:05", "Ieri, 14:05"],
  ["11T00:10", "09T23:40", "acum 24 ore"],
  ["11T12:00", "08T12:00", "Duminică, 08/03/2026"],
  ["11T12:00", "01T12:00", "01/03/2026"],
])("on March %s a message of %s reads %s", (now, created, label) => {
  // Without a zone suffix, both strings are read as local time.
  vi.setSystemTime(new Date(`2026-03-${now}`));
  expect(timeLabel(new Date(`2026-03-${created}`))).toBe(label);
});
