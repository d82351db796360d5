/** Holds back changes until the player has paused for half a second; only the last one is delivered. */
export class TypingPause {
  onChanged?: (text: string) => unknown;
  #waiting?: { text: string; timer: ReturnType<typeof setTimeout> };

  change(text: string) {
    this.drop();
    this.#waiting = { text, timer: setTimeout(() => this.deliver(), 500) };
  }

  /** At once, if a change waits: a stake typed just before "place" must count. */
  deliver() {
    const waiting = this.#waiting;
    this.drop();
    if (waiting) this.onChanged?.(waiting.text);
  }

  drop() {
    clearTimeout(this.#waiting?.timer);
    this.#waiting = undefined;
  }
}
