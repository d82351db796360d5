import { batch } from "@preact/signals";
import { instanceOf } from "#/core";
import { reportError } from "#/platform";

/** Longer than the worker gathers, so that under a busy feed its hand-overs alone set the pace. */
const bundleTime = 200;

/**
 * Applies what the feeds bring in bundles, in order, so that a busy feed costs five redraws a second and not hundreds.
 * After a quiet spell the first write goes through at once.
 */
export class WriteBundles {
  static get instance() {
    return instanceOf(this);
  }

  #waiting: (() => void)[] = [];
  readonly #timed = new Map<() => void, number>();
  #isGathering = false;
  #timer: ReturnType<typeof setTimeout> | undefined;

  add(write: () => void) {
    this.#waiting.push(write);
    if (!this.#isGathering) this.#turn();
  }

  /** Goes with the first bundle from `time` on, which is on the clock of `performance.now()`. */
  addAt(time: number, write: () => void) {
    this.#timed.set(write, time);
    if (!this.#isGathering) this.#rest();
  }

  /** For messages that were gathered elsewhere and have waited enough. */
  asOneBundle(addWrites: () => void) {
    this.#gather();
    addWrites();
    this.#takeDue();
    this.flush();
  }

  flush() {
    const writes = this.#waiting;
    this.#waiting = [];
    batch(() => {
      for (const write of writes) {
        try {
          write();
        } catch (error) {
          reportError(error);
        }
      }
    });
  }

  dispose() {
    clearTimeout(this.#timer);
  }

  #turn() {
    this.#takeDue();
    if (!this.#waiting.length) return this.#rest();
    this.#gather();
    this.flush();
  }

  #takeDue() {
    const now = performance.now();
    for (const [write, time] of this.#timed) if (time <= now && this.#timed.delete(write)) this.#waiting.push(write);
  }

  #gather() {
    this.#isGathering = true;
    this.#turnAfter(bundleTime);
  }

  #rest() {
    this.#isGathering = false;
    if (this.#timed.size) this.#turnAfter(Math.ceil(Math.min(...this.#timed.values()) - performance.now()));
  }

  #turnAfter(ms: number) {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#turn(), ms);
  }
}
