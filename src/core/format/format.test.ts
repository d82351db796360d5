/*
 * Pins what the format helpers return for ordinary and awkward input, mostly by mapping a list
 * through one function and comparing the results in order. The date cases run on a frozen clock,
 * because the interval and the yesterday check count from now.
 */
import { expect, test, vi } from "vitest";
import { formatDate, getLastXDaysInterval, getSimpleDisplayDateFromString, isYesterday } from "./dates";
import {
  CustomAmountInputFormatter,
  DecimalTextInputFormatter,
  doublePrettified,
  formatDouble,
  parseNumberFromInputField,
} from "./numbers";
import { transformToUrlParamStyle } from "./text";

test("amounts are written and read back", () => {
  expect([0, 999.999, -1234567.891].map(formatDouble)).toEqual(["0.00", "1 000.00", "-1 234 567.89"]);
  expect([12.5, 100, 0, 2.499].map(doublePrettified)).toEqual(["12.5", "100", "0", "2.5"]);
  // With a comma exactly two decimals must follow, so "12,5" matches nothing and gives 0; "12.5"
  // merely loses its single decimal.
  expect(["1.234,56 LEI", "12,5", "12.50", "12.5", "lei"].map(parseNumberFromInputField)).toEqual([
    1234.56, 0, 12.5, 12, 0,
  ]);
});

test("amount fields shape or refuse what is typed", () => {
  const cents = (typed: string) => CustomAmountInputFormatter.formatEditUpdate("", typed);
  expect(["1", "0,012", "1234567", ""].map(cents)).toEqual(["0,01", "0,12", "12.345,67", "0,00"]);
  const decimal = (typed: string) => DecimalTextInputFormatter.formatEditUpdate("old", typed);
  expect(["12345.67", "5.", "", "123456", "1.234", ".5"].map(decimal)).toEqual([
    "12345.67",
    "5.",
    "",
    "old",
    "old",
    "old",
  ]);
});

test("names become link segments", () => {
  // The ţ with a cedilla lies within À-ž and becomes t; the ț with a comma below lies outside,
  // stays, and is then dropped by the filter.
  expect(["Ştiinţa  Cluj!", "Bistrița", "Køge Æ"].map(transformToUrlParamStyle)).toEqual([
    "stiinta-cluj",
    "bistria",
    "koge-ae",
  ]);
});

test("dates are local", () => {
  vi.useFakeTimers({ now: new Date(2026, 8, 14, 9, 5) });
  expect(formatDate(new Date(), "EEE, d MMM HH:mm")).toBe("lun., 14 sept. 09:05");
  // The cut at 19 characters drops "+05:00", so 22:30 counts as UTC; 01:30 the next day holds only
  // where local time is three hours ahead.
  expect(getSimpleDisplayDateFromString("2026-09-14T22:30:00.5+05:00", "dd/MM/yy HH:mm")).toBe("15/09/26 01:30");
  expect(getLastXDaysInterval(7)).toEqual({ from: "2026-09-07 00:00:00.000", to: "2026-09-14 23:59:59.999" });
  // Midnight comes 3 seconds after 23:59:57 but 1 second after 23:59:59, and the check needs at
  // least 2.
  expect([57, 59].map((second) => isYesterday(new Date(2026, 8, 13, 23, 59, second)))).toEqual([true, false]);
});
