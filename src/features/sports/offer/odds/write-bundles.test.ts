/*
 * Floods the shared bundles under a fake clock and records each redraw.
 */
import { effect, signal } from "@preact/signals";
import { expect, test, vi } from "vitest";
import { WriteBundles } from "./write-bundles";

test("the first write shows at once, a flood in one redraw every 200 ms, and a failing write stops no other", () => {
  vi.useFakeTimers();
  const [odd, drawn] = [signal(0), [] as number[]];
  effect(() => void drawn.push(odd.value));
  for (let count = 1; count <= 80; count++) {
    WriteBundles.instance.add(() => (odd.value = count));
    if (count === 10) WriteBundles.instance.add(() => JSON.parse("{"));
    vi.advanceTimersByTime(5);
  }
  // 0 is the effect's first run, 1 goes through at once, and the timers at 200 and 400 ms bring 40
  // and 80.
  expect(drawn).toEqual([0, 1, 40, 80]);
});
