import { expect, test, vi } from "vitest";
import { frameActivity } from "#/platform";
import { BrowserHistory } from "./browser-history";

// What Chromium does is in the journeys.
function start(length: number, state: object = {}) {
  const window = new EventTarget();
  const pushState = vi.fn((): number => history.length++);
  const history = { length, state, pushState, replaceState: vi.fn(), forward: vi.fn() };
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
  // The steps that the browser tells: the app's top has step 1, and the climb should have ended there.
  const [press, climb] = [0, 0];
  for (const step of [press, climb, press]) arriveAt(step);
  expect(onBack).toHaveBeenCalledTimes(2);
});

test.each([
  { why: "a frame has added none", length: 5, before: 5, added: 0 },
  { why: "a frame has added two", length: 7, before: 5, added: 1 },
  { why: "a full history tells nothing", length: 50, before: 50, added: 1 },
])("a reload adds $added entries when $why", ({ length, before, added }) => {
  const { history } = start(length, { step: 2, floor: 0, length: before });
  expect(history.pushState).toHaveBeenCalledTimes(added);
});
