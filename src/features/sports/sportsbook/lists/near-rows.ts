import { batch, type Signal } from "@preact/signals";

/** Tells the rows of one scroller whether they are within two screens of its view. */
export class NearRows {
  readonly #scroller: () => Element;
  readonly #rows = new WeakMap<Element, Signal<boolean>>();
  #observer: IntersectionObserver | undefined;

  constructor(scroller: () => Element) {
    this.#scroller = scroller;
  }

  watch(row: Element, isNear: Signal<boolean>) {
    this.#observer ??= new IntersectionObserver((entries) => this.#tell(entries), {
      root: this.#scroller(),
      rootMargin: "200% 0px",
    });
    this.#rows.set(row, isNear);
    this.#observer.observe(row);
    return () => this.#observer?.unobserve(row);
  }

  dispose() {
    this.#observer?.disconnect();
  }

  #tell(entries: IntersectionObserverEntry[]) {
    // On a covered page every row seems far away. They stay as they are, so that the page comes back complete.
    const isCovered = this.#scroller().checkVisibility?.() === false;
    batch(() => {
      for (const { target, isIntersecting } of entries) {
        if (isIntersecting || !isCovered) this.#rows.get(target)!.value = isIntersecting;
      }
    });
  }
}
