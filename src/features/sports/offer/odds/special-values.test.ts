/*
 * Checks how a market's special values get into its name, live and on a ticket, and how lines are
 * sorted by them. One table feeds both naming functions, so each row also shows where the two
 * differ.
 */
import { expect, test } from "vitest";
import { compareSpecialValues, insertMbSpecialValues, insertMbSpecialValuesForTicket } from "./special-values";

test.each([
  // name, value, grouping, bet id, placeholders of the rules → live name, name on a ticket
  ["Handicap [X]", "1.5", false, "", [], "Handicap 1.5", "Handicap 1.5"],
  ["Total", "2.5", false, "", [], "Total (2.5)", "Total (2.5)"],
  ["Total", "2.5", true, "", [], "Total", "Total (2.5)"],
  ["Total 2.5", "2.5", false, "", [], "Total 2.5", "Total 2.5 (2.5)"],
  ["Set [X] game [Y]", "1|2", false, "", [], "Set 1 game 2", "Set 1 game 2"],
  ["Set [X] game [Y]", "1|2", false, "", [" [Y]", "[X] "], "Set 2 game 1", "Set 1 game 2"],
  ["Set [X]", "1|2", false, "", ["[X]"], "Set [X]", "Set 1"],
  ["Total", "1|2", false, "", [], "Total", "Total"],
  ["Total", "*", false, "", [], "Total", "Total"],
  ["Total", "*", true, "a/setnr/c", [], "Total (*)", "Total"],
  ["Total [X]", "", false, "", [], "Total [X]", "Total [X]"],
])("%s with %s (grouping: %s, %s, %j)", (name, value, grouping, betId, specialValuesOrder, live, onTicket) => {
  // The rules' placeholders are trimmed and matched to the parts by place: with [Y] before [X],
  // "1|2" gives "Set 2 game 1". The ticket knows no rules and keeps X before Y.
  expect(insertMbSpecialValues(name, value, { specialValuesOrder }, grouping, betId)).toBe(live);
  expect(insertMbSpecialValuesForTicket(name, value)).toBe(onTicket);
});

test("lines are ordered by their parts as numbers, the empty one last", () => {
  const lines = ["", "3", "1|2", "x", "1.5", "2|3", "10", "2", "2|1"];
  // "x" counts as -1 and so leads.
  expect(lines.sort(compareSpecialValues)).toEqual(["x", "1.5", "2", "3", "10", "1|2", "2|1", "2|3", ""]);
});
