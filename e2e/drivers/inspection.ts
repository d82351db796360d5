import { expect, type Page } from "@playwright/test";
import axe from "axe-core";

/** Looks a screen over for what no screen may have. */
export class Inspection {
  readonly #lostPictures: string[] = [];

  constructor(private readonly page: Page) {
    page.on("response", (response) => {
      const isPicture = response.request().resourceType() === "image" || response.url().includes("/pictures/");
      const isPage = response.headers()["content-type"]?.includes("html");
      if (isPicture && (response.status() >= 400 || isPage)) this.#lostPictures.push(response.url());
    });
  }

  /** Waits until nothing in view has been loading or moving for a few frames. */
  async settle() {
    await expect.poll(() => this.page.evaluate(unsettled), { timeout: 45_000, intervals: [100] }).toEqual([]);
  }

  /** What is wrong with the screen, whatever its theme. */
  async layoutFaults() {
    const lost = this.#lostPictures.splice(0).map((address) => `missing picture: ${address}`);
    return [...lost, ...(await this.page.evaluate(layoutFaults))];
  }

  /** The controls and frames that reach into the margins of a phone on its side. */
  underTheNotch(margin: number) {
    return this.page.evaluate(underTheNotch, margin);
  }

  /** The serious and critical findings of axe-core, by all its rules or by one. */
  async accessibilityFaults(runOnly?: string) {
    if (!(await this.page.evaluate(() => "axe" in window))) await this.page.evaluate(axe.source);
    return this.page.evaluate(async (rule) => {
      const engine = (window as unknown as { axe: typeof axe }).axe;
      // Frames hold the pages of outside parties.
      const options = { iframes: false, preload: false, resultTypes: ["violations" as const] };
      const { violations } = await engine.run(
        { exclude: ["[inert]"] },
        { ...options, ...(rule && { runOnly: [rule] }) },
      );
      return violations
        .filter(({ impact }) => impact === "serious" || impact === "critical")
        .flatMap(({ id, nodes }) =>
          nodes.map(({ html, any }) => `${id}: ${html.slice(0, 140)} ${any[0]?.message ?? ""}`),
        );
    }, runOnly);
  }
}

async function unsettled() {
  const waiting =
    '[aria-busy="true"], span[role="progressbar"]:empty, [class*="skeleton"], [data-state="loading"], [data-state="leaving"]';
  const isInView = (element: Element) => {
    const { top, left, right, bottom } = element.getBoundingClientRect();
    const isShown = element.checkVisibility({ visibilityProperty: true }) && !element.parentElement?.closest("[inert]");
    return isShown && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
  };
  for (let frame = 0; frame < 3; frame++) {
    const moving = document.getAnimations().filter((each) => each instanceof CSSTransition);
    const found = [...document.querySelectorAll(waiting)].filter(isInView);
    // A lazy picture whose place lies behind a bar would never come.
    for (const each of found) each.querySelector("img")?.setAttribute("loading", "eager");
    if (found.length + moving.length)
      return [...found.map((each) => each.outerHTML.slice(0, 140)), ...moving.map((each) => each.transitionProperty)];
    await new Promise(requestAnimationFrame);
  }
  return [];
}

function layoutFaults() {
  const faults: string[] = [];
  for (const element of document.querySelectorAll("*")) {
    if (element.closest("[inert]")) continue;
    const start = () => element.outerHTML.slice(0, 140);
    const isBroken = element instanceof HTMLImageElement && element.complete && !element.naturalWidth;
    if (isBroken || element.matches('span[data-state="failed"], use[href*="svg_placeholder"]'))
      faults.push(`missing picture: ${start()}`);
    const isField = element.matches('select, textarea, input:not([type="checkbox"], [type="radio"], [hidden])');
    if (isField && Number.parseFloat(getComputedStyle(element).fontSize) < 16)
      faults.push(`so small that iOS zooms the page: ${start()}`);

    // Rows of chips and cards scroll sideways on purpose; what fills most of the screen's height must not.
    if (element.clientHeight < innerHeight * 0.6 || element.scrollWidth <= element.clientWidth + 1) continue;
    const { overflowX, overflowY } = getComputedStyle(element);
    const isRow = overflowY === "hidden" || element.scrollWidth > 1.5 * element.clientWidth;
    if (element === document.documentElement || (/auto|scroll/.test(overflowX) && !isRow))
      faults.push(`scrolls sideways: ${start()}`);
  }
  return faults;
}

function underTheNotch(margin: number) {
  const found = new Set<string>();
  for (let y = 4; y < innerHeight; y += 12)
    for (const x of [margin - 16, innerWidth - margin + 16]) {
      const control = document.elementFromPoint(x, y)?.closest("button, a, input, select, iframe");
      if (!control || control.ariaHidden) continue;
      // A control's ground may reach the edge; what it shows may not.
      const { left, right } = (control.querySelector("svg") ?? control).getBoundingClientRect();
      if (left < margin - 1 || right > innerWidth - margin + 1) found.add(control.outerHTML.slice(0, 140));
    }
  return [...found];
}
