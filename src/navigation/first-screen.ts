import { signal } from "@preact/signals";
import { delay, instanceOf } from "#/core";
import { nextPaint } from "#/platform";

/** What waits for the first screen does not wait for a slow service. */
const longestWait = 3000;
const waitForLink = 10;
const lookPause = 50;

const isLoading = () => document.querySelector(':is([role="progressbar"], [aria-busy="true"]):not([inert] *)') !== null;

/** The screen that the app was opened for, whichever it is. It has the network and the processor to itself. */
export class FirstScreen {
  static get instance() {
    return instanceOf(this);
  }

  readonly isShown = signal(false);
  readonly whenShown = new Promise<void>((done) => void this.isShown.subscribe((isShown) => isShown && done()));
  /** The first link is still being followed: the page in front may be about to be covered. */
  isUndecided = false;

  /** Settles once the first link has chosen its page, or has had the time to put up its spinner. */
  follow(link: Promise<void>) {
    this.isUndecided = true;
    return Promise.race([link.finally(() => (this.isUndecided = false)), delay(waitForLink)]);
  }

  /** Settles once `login` has and nothing in front is loading, or as soon as the player does something. */
  async wait(login: Promise<unknown>) {
    const touched = new Promise((done) => {
      for (const type of ["pointerdown", "keydown"]) addEventListener(type, done, { once: true, capture: true });
    });
    // The first screen does not slide in: there is nothing beneath it yet.
    document.documentElement.toggleAttribute("data-starting", true);
    await Promise.race([login.then(() => this.#untilLoaded()), touched, delay(longestWait)]);
    document.documentElement.removeAttribute("data-starting");
    this.isShown.value = true;
  }

  /** Two looks in a row, as a screen may begin to load only after its first frame. */
  async #untilLoaded() {
    for (let calmLooks = 0; calmLooks < 2 && !this.isShown.peek(); calmLooks = isLoading() ? 0 : calmLooks + 1) {
      await delay(lookPause);
      await nextPaint();
    }
  }
}
