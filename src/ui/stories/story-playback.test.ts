import { expect, test, vi } from "vitest";
import { storyAt, StoryPlayback } from "./story-playback";

test("each page gets five seconds; a hold keeps what is left and a move starts anew", () => {
  vi.useFakeTimers();
  const playback = new StoryPlayback();
  const pageAfter = (ms: number) => {
    vi.advanceTimersByTime(ms);
    return playback.page.value;
  };
  playback.toggleStoryPause(false);
  expect([pageAfter(4999), pageAfter(1), pageAfter(3000)]).toEqual([0, 1, 1]);

  playback.toggleStoryPause(true);
  expect(pageAfter(60_000)).toBe(1);
  playback.toggleStoryPause(false);
  expect([pageAfter(1999), pageAfter(1), pageAfter(4000)]).toEqual([1, 2, 2]);

  playback.toggleStoryPause(true);
  playback.move(-1);
  playback.toggleStoryPause(false);
  expect([pageAfter(4999), pageAfter(1)]).toEqual([1, 2]);
});

test("the row is endless in both directions", () => {
  expect([-4, -1, 0, 2, 3].map((page) => storyAt(page, 3))).toEqual([2, 2, 0, 2, 0]);
  expect(storyAt(7, 1)).toBe(0);
});
