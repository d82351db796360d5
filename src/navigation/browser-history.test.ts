import { expect, test, vi } from "vitest";
import { frameActivity } from "#/platform";
import { BrowserHistory } from "./browser-history";

// What Chromium does is in the journeys.
function start(length: number) {
  const window = new EventTarget();
  const pushState = vi.fn((): number => history.length++);
  const history = { length, state: {}, pushState, replaceState: vi.fn(), forward: vi.fn() };
  const addEventListener = window.addEventListener.bind(window);
  const page = { history, addEventListener, document: {}, HTMLIFrameElement: Map };
  for (const [name, value] of Object.entries(page)) vi.stubGlobal(name, value);
  const onBack = vi.fn();
  new BrowserHistory(onBack).showAddress("/");
  function arriveAt(step: number) {
    history.state = { step };
    window.dispatchEvent(new Event("popstate"));
  }
  return { history, onBack, arriveAt };
}

test("Firefox: a full history that drops its oldest entry late is not filled anew while a frame runs", () => {
  const { history } = start(50);
  for (const activity of ["running", "running", "navigated", "running"] as const) {
    history.length = 50;
    frameActivity.next(activity);
  }
  // One at the start, and one over the frame's new page.
  expect(history.pushState).toHaveBeenCalledTimes(2);
});

test("WebKit: a climb that ends on the step it began at does not swallow the next press", () => {
  vi.useFakeTimers();
  const { onBack, arriveAt } = start(1);
  const [press, climb] = [0, 0];
  for (const step of [press, climb, press]) arriveAt(step);
  expect(onBack).toHaveBeenCalledTimes(2);
});
