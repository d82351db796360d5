import { batch } from "@preact/signals";
import { instanceOf } from "#/core";
import { reportError } from "#/platform";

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
  #timer: ReturnType<typeof setTimeout> | undefined;

  add(write: () => void) {
    this.#waiting.push(write);
    if (this.#timer === undefined) this.#turn();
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
    this.#timer = this.#waiting.length ? setTimeout(() => this.#turn(), bundleTime) : undefined;
    this.flush();
  }
}
