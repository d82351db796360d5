import { hasMoved, type OddValueChange, type Price } from "./price";
import { WriteBundles } from "./write-bundles";

/** Takes the rise and fall markers of odds off again after their time, with one timer for all of them. */
export class Markers<Change extends { oddValueChange: OddValueChange; newOutcome: { price: Price } }> {
  readonly #shown: { until: number; change: Change; quote: Price["quote"] }[] = [];
  readonly #lifetime: number;
  readonly #onCleared: (changes: Change[]) => void;
  #timer: ReturnType<typeof setTimeout> | undefined;

  /** `onCleared` hears only of markers that were still the latest of their outcome. */
  constructor(lifetime: number, onCleared: (changes: Change[]) => void) {
    this.#lifetime = lifetime;
    this.#onCleared = onCleared;
  }

  show(changes: Iterable<Change>) {
    const until = performance.now() + this.#lifetime;
    for (const change of changes) {
      if (hasMoved(change.oddValueChange)) this.#shown.push({ until, change, quote: change.newOutcome.price.quote });
    }
    if (this.#timer === undefined) this.#wait();
  }

  dispose() {
    clearTimeout(this.#timer);
  }

  #wait() {
    const [next] = this.#shown;
    const clear = () => WriteBundles.instance.add(() => this.#clearUpTo(Math.max(next!.until, performance.now())));
    this.#timer = next && setTimeout(clear, next.until - performance.now());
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
