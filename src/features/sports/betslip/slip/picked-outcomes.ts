import { type Signal, signal } from "@preact/signals";

/** One signal for each outcome asked about, so that a tap redraws the buttons concerned and no other. */
export class PickedOutcomes {
  readonly #asked = new Map<string, Signal<boolean>>();
  #picked: ReadonlySet<string> = new Set();

  has(key: string) {
    if (!this.#asked.has(key)) this.#asked.set(key, signal(this.#picked.has(key)));
    return this.#asked.get(key)!.value;
  }

  replace(keys: readonly string[]) {
    const concerned = [...this.#picked, ...keys];
    this.#picked = new Set(keys);
    for (const key of concerned) {
      const isPicked = this.#asked.get(key);
      if (isPicked) isPicked.value = this.#picked.has(key);
    }
  }
}
