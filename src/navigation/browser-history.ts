import { frameActivity } from "#/platform";

interface Entry {
  /** Rises with each entry of ours; the lowest has 0. */
  step: number;
  /** Where the lowest stands in the tab's history. */
  floor: number;
  /** The length of that history when this entry was its last. */
  length: number;
}

/** From here on a browser may drop the oldest entry for each new one, so that the length tells nothing. */
const fullLength = 50;
const blindPeriod = 1000;
const climbPeriod = 150;
const climbTries = 20;

function currentEntry() {
  const state = history.state as Partial<Entry> | null;
  return typeof state?.step === "number" ? (state as Entry) : undefined;
}

const isPlayerInFrame = () => document.activeElement instanceof HTMLIFrameElement && navigator.userActivation?.isActive;

/**
 * Makes one press of the browser's back button one call of `onBack`. An entry of ours is kept on top of the tab's
 * history, also of what frames add to it, and a fall to any lower one is a press.
 */
export class BrowserHistory {
  #top: Entry = currentEntry() ?? { step: 0, floor: history.length - 1, length: history.length };
  /** The step that the browser is at. */
  #at = this.#top.step;
  #address = location.href;
  /** Browsers skip entries that were made, or left, without a tap. So the next tap adds one that counts. */
  #wantsTap = true;
  /** The player has asked to leave: presses are the system's until the next tap. */
  #isReleased = false;
  #coveredAt = 0;
  #climbing?: ReturnType<typeof setInterval>;

  constructor(private readonly onBack: () => void) {
    if (this.#at === 0) {
      history.replaceState(this.#top, "", "/");
      this.#add();
    } else if (history.length !== this.#top.length || history.length >= fullLength) {
      // The page was reloaded, perhaps before it could cover what a frame had added.
      this.#add();
    }
    addEventListener("popstate", () => this.#moved());
    addEventListener("click", ({ isTrusted }) => isTrusted && this.#tapped(), { capture: true });
    addEventListener("pageshow", ({ persisted }) => persisted && this.#returned());
    frameActivity.subscribe((activity) => this.#followFrames(activity));
  }

  showAddress(address: string) {
    this.#address = address;
    if (this.#isOnTop) history.replaceState(this.#top, "", address);
  }

  /** Goes to the page before the app. Without one it goes to the tab's first entry, where a press is the system's. */
  leave() {
    this.#isReleased = this.#wantsTap = true;
    clearInterval(this.#climbing);
    history.go(Math.max(this.#top.floor - 1, 0) - (history.length - 1));
  }

  get #isOnTop() {
    return this.#at === this.#top.step && !this.#isReleased;
  }

  #add(floor = this.#top.floor) {
    const before = history.length;
    clearInterval(this.#climbing);
    this.#top = { step: ++this.#at, floor, length: before };
    history.pushState(this.#top, "", this.#address);
    const { length } = history;
    const hasDroppedOldest = length === before && length >= fullLength;
    this.#top = { step: this.#at, floor: hasDroppedOldest ? floor - 1 : floor, length };
    history.replaceState(this.#top, "");
  }

  #tapped() {
    if (!this.#wantsTap) return;
    this.#isReleased = this.#wantsTap = false;
    this.#add();
  }

  #returned() {
    this.#isReleased = false;
    this.#wantsTap = true;
    this.#at = currentEntry()?.step ?? this.#at;
    if (!this.#isOnTop) this.#climb();
  }

  #followFrames(activity: "navigated" | "running" | "removed") {
    // A page that has replaced another adds no entry, but a fall to the entry beneath would turn it back.
    if (activity !== "running") this.#wantsTap = true;
    if (!this.#isOnTop) return;
    const isFull = history.length >= fullLength;
    const isDue = performance.now() - this.#coveredAt > blindPeriod;
    const mayHaveAdded = isFull && (activity === "navigated" || (isDue && isPlayerInFrame()));
    // Firefox drops the oldest entry a moment after ours was added: that is no frame's doing.
    const hasChanged = isFull ? history.length > this.#top.length : history.length !== this.#top.length;
    if (!hasChanged && !mayHaveAdded) return;
    this.#wantsTap = true;
    this.#coveredAt = performance.now();
    // How many entries the frame has pushed out is not known.
    this.#add(isFull ? 0 : undefined);
  }

  #moved() {
    const entry = currentEntry();
    // An address that differs only after its "#" makes an entry by itself.
    if (!entry) this.#top = { ...this.#top, step: this.#at + 1, length: history.length };
    else if (entry.step > this.#top.step) this.#top = entry;
    const before = this.#at;
    this.#at = (entry ?? this.#top).step;
    if (this.#isReleased) return;
    if (this.#isOnTop) {
      clearInterval(this.#climbing);
      return this.showAddress(this.#address);
    }
    if (this.#at === before) {
      // Past the entries of a removed frame WebKit tells the same step again, and never our top: a press would be lost.
      this.#wantsTap = true;
      return this.#add();
    }
    this.#climb();
    if (this.#at < before) this.onBack();
  }

  /**
   * Not by a new entry: Chromium would leave the app at the next press. A press may have skipped entries, and a step
   * between two of a frame's is silent, so this goes on until the top is reached or proves to be gone.
   */
  #climb() {
    let tries = 0;
    clearInterval(this.#climbing);
    this.#climbing = setInterval(() => (++tries < climbTries ? history.forward() : this.#add()), climbPeriod);
    history.forward();
  }
}
