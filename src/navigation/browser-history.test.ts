import { expect, test, vi } from "vitest";
import { frameActivity } from "#/platform";
import { BrowserHistory } from "./browser-history";

test("a full history that drops its oldest entry late is not filled anew while a frame runs", () => {
  const history = { length: 50, replaceState: vi.fn(), pushState: vi.fn((): number => history.length++) };
  const page = { history, location: { href: "/" }, document: {}, addEventListener: vi.fn(), HTMLIFrameElement: Map };
  for (const [name, value] of Object.entries(page)) vi.stubGlobal(name, value);
  new BrowserHistory(vi.fn()).showAddress("/");

  for (const activity of ["running", "running", "navigated", "running"] as const) {
    history.length = 50;
    frameActivity.next(activity);
  }
  // One at the start, and one over the frame's new page.
  expect(history.pushState).toHaveBeenCalledTimes(2);
});
