import { expect, onTestFinished, test, vi } from "vitest";
import { TypingPause } from "./typing-pause";

test("the last change of a burst arrives after the pause, or once and at once when the field is left", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const [pause, delivered] = [new TypingPause(), [] as string[]];
  pause.onChanged = (text) => delivered.push(text);
  for (const text of ["0,01", "0,12", "1,23"]) {
    pause.change(text);
    vi.advanceTimersByTime(499);
  }
  expect(delivered).toEqual([]);
  vi.advanceTimersByTime(1);
  pause.change("12,34");
  pause.deliver();
  expect(delivered).toEqual(["1,23", "12,34"]);
  pause.deliver();
  vi.runAllTimers();
  expect(delivered).toHaveLength(2);
});
