import { expect, onTestFinished, test, vi } from "vitest";
import { buildSnackBar, SnackBars } from "./snack-bar";

test("a new snack bar dismisses the old one and gets its full time; an empty text changes nothing", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const dismissed: string[] = [];
  const show = (text: string) => buildSnackBar(text, "success", { onDismiss: () => dismissed.push(text) });
  show("first");
  vi.advanceTimersByTime(3000);
  show("second");
  show("");
  vi.advanceTimersByTime(3999);
  expect([SnackBars.instance.current.value?.text, dismissed]).toEqual(["second", ["first"]]);
  vi.advanceTimersByTime(1);
  expect([SnackBars.instance.current.value, dismissed]).toEqual([undefined, ["first", "second"]]);
});
