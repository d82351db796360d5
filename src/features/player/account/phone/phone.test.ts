import { expect, onTestFinished, test, vi } from "vitest";
import { CountDownModel } from "./count-down-model";
import { fullNumber, isRomanian } from "./phone-number";

test.each([
  ["+40", "712345678", "+40712345678"],
  ["+40", "0712345678", "+40712345678"],
  ["+39", "0612345", "+390612345"],
])("%s and %s make %s", (dialCode, digits, full) => {
  expect(fullNumber(dialCode, digits)).toBe(full);
});

test("only numbers that start with +40 or 07 get a code", () => {
  expect(["+40712345678", "0712345678", "712345678", "+447123456"].map(isRomanian)).toEqual([true, true, false, false]);
});

test("the countdown restarts without doubling, catches up after a rest, and ends", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const model = new CountDownModel();
  function labelAfter(ms: number) {
    vi.advanceTimersByTime(ms);
    return model.resendLabel.value;
  }
  model.startTimer();
  expect([labelAfter(0), labelAfter(1000)]).toEqual(["Retrimite cod", "Retrimite cod (0:59)"]);
  model.startTimer();
  vi.setSystemTime(Date.now() + 54_000);
  expect([labelAfter(1000), labelAfter(5000)]).toEqual(["Retrimite cod (0:05)", "Retrimite cod"]);
  expect(vi.getTimerCount()).toBe(0);
});
