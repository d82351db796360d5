import { hasMoved, type OddValueChange, type Price } from "./price";
import { WriteBundles } from "./write-bundles";

/** Takes the rise and fall markers of odds off again after their time, in the bundles of the feeds' writes. */
export class Markers<Change extends { oddValueChange: OddValueChange; newOutcome: { price: Price } }> {
  readonly #shown: { until: number; change: Change; quote: Price["quote"] }[] = [];
  readonly #lifetime: number;
  readonly #onCleared: (changes: Change[]) => void;

  /** `onCleared` hears only of markers that were still the latest of their outcome. */
  constructor(lifetime: number, onCleared: (changes: Change[]) => void) {
    this.#lifetime = lifetime;
    this.#onCleared = onCleared;
  }

  show(changes: Iterable<Change>) {
    const until = performance.now() + this.#lifetime;
    const wasEmpty = !this.#shown.length;
    for (const change of changes) {
      if (hasMoved(change.oddValueChange)) this.#shown.push({ until, change, quote: change.newOutcome.price.quote });
    }
    if (wasEmpty) this.#wait();
  }

  dispose() {
    this.#shown.length = 0;
  }

  #wait() {
    const [next] = this.#shown;
    if (next) WriteBundles.instance.addAt(next.until, () => this.#clearUpTo(performance.now()));
  }

  #clearUpTo(now: number) {
    const firstToStay = this.#shown.findIndex(({ until }) => until > now);
    const cleared = this.#shown
      .splice(0, firstToStay < 0 ? Infinity : firstToStay)
      .filter(({ change, quote }) => change.newOutcome.price.clearMarker(quote))
      .map(({ change }) => ({ ...change, oddValueChange: "none" }));
    this.#wait();
    if (cleared.length) this.#onCleared(cleared);
  }
}
