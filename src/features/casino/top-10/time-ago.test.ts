import { expect, test } from "vitest";
import { getTimeAgo } from "./time-ago";

const won = new Date(2026, 8, 7, 9, 5, 3);

test.each([
  [30, "acum 30 secunde"],
  [119, "acum un minut"],
  [7200, "acum 2 ore"],
  [86_400, "acum o zi"],
  [6 * 86_400, "2026-09-07 09:05:03.000"],
  [-5, "2026-09-07 09:05:03.000"],
])("%d s after a win: %s", (seconds, text) => expect(getTimeAgo(won, won.getTime() + seconds * 1000)).toBe(text));
