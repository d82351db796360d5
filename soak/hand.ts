import { setTimeout as pause } from "node:timers/promises";
import type { Locator } from "@playwright/test";
import type { Random } from "../sandbox/core/random";

interface Touch {
  /** Chooses among the controls that a finger can reach: from 0 up to 1. */
  lot: number;
  taps: number;
  text?: string;
}

/** Runs in the page, so that a step is one round trip. Answers the control's test key and label. */
async function touch(found: Element[], { lot, taps, text }: Touch) {
  const usable = (found as HTMLElement[])
    .filter((each) => !each.closest("[inert], :disabled") && each.checkVisibility({ visibilityProperty: true }))
    .slice(0, 40);
  const isUnderFinger = (control: Element) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    return control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  const control = usable[Math.floor(lot * usable.length)];
  if (!control) return undefined;
  if (!isUnderFinger(control)) control.scrollIntoView({ block: "center", inline: "center", behavior: "instant" });
  if (!isUnderFinger(control)) return undefined;

  const label = (control.ariaLabel ?? (control.textContent || (control.querySelector("img")?.alt ?? "")))
    .trim()
    .slice(0, 40);
  const name = `${control.ariaBusy === "true" ? "busy " : ""}${control.dataset.testid ?? ""} "${label}"`.trim();
  if (text !== undefined) {
    control.focus();
    Object.assign(control, { value: text }).dispatchEvent(new InputEvent("input", { bubbles: true }));
  }
  for (let tap = 0; tap < taps && isUnderFinger(control); tap++) {
    control.click();
    await Promise.resolve();
  }
  return name;
}

/** The answer, or nothing if the page goes away or takes too long. */
export const orNothing = <T>(asked: Promise<T>, ms = 10_000) =>
  Promise.race([asked.catch(() => undefined), pause(ms, undefined, { ref: false })]);

/** Looks for a button that has just come up: one that costs money may take no taps for most of a second. */
export const pastDeafness = 15;

/** Taps and types like an impatient player: often twice, and without waiting long for a control. */
export class Hand {
  constructor(
    private readonly random: Random,
    /** Whether the app is still at work, so that the control may yet come. */
    private readonly isWorthWaiting: () => boolean,
  ) {}

  tap(controls: Locator, { mayDouble = false, looks = 6 } = {}) {
    const taps = mayDouble && this.random.chance(0.4) ? 2 : 1;
    return this.#reach(controls, { lot: this.random.next(), taps }, looks);
  }

  type(field: Locator, text: string) {
    return this.#reach(field, { lot: 0, taps: 0, text }, 6);
  }

  async #reach(controls: Locator, how: Touch, looks: number) {
    for (let left = looks; ; left -= this.isWorthWaiting() ? 0.25 : 1) {
      const name = await orNothing(controls.evaluateAll(touch, how));
      if (name !== undefined || left <= 1) return name;
      how.lot = (how.lot + 0.37) % 1;
      await pause(80);
    }
  }
}
