import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { delay } from "#/core";
import { FieldValidation, type ValidationOptions } from "./field-validation";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function fieldWith(options: ValidationOptions) {
  const [field, reports] = [new FieldValidation(), [] as unknown[]];
  field.options = { ...options, onChanged: (...report) => reports.push(report) };
  return { field, reports };
}

test("quick keys are validated once, 300 ms after the last, and a submit meanwhile rides on that report", async () => {
  const { field, reports } = fieldWith({ debounce: true, validator: () => "" });
  for (const text of ["a", "ab", "abc"]) {
    field.change(text);
    await vi.advanceTimersByTimeAsync(299);
  }
  field.submit();
  expect(reports).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(reports).toEqual([["", "abc", true, true]]);

  field.change("abcd");
  await vi.runAllTimersAsync();
  field.submit();
  expect(reports.slice(1)).toEqual([
    ["", "abcd", false, false],
    ["", "abcd", true, true],
  ]);
});

test("a slow approval does not count for the text typed after it", async () => {
  const { field, reports } = fieldWith({ validator: (text) => (text === "123" ? delay(900).then(() => "") : "short") });
  field.change("123");
  await vi.advanceTimersByTimeAsync(100);
  field.change("12");
  await vi.runAllTimersAsync();
  expect(reports).toEqual([["short", "12", false, false]]);
  expect(field.message.value).toBe("short");
});

test("a submit waits for a check that is under way", async () => {
  const { field, reports } = fieldWith({ validator: () => delay(900).then(() => "taken") });
  field.change("ioana");
  await vi.advanceTimersByTimeAsync(100);
  field.submit();
  await vi.runAllTimersAsync();
  expect(reports).toEqual([["taken", "ioana", true, true]]);
});
