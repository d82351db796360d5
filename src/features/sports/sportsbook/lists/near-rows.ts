import { batch, type Signal } from "@preact/signals";

/** Tells the rows of one scroller whether they are within a distance of its view. */
export class NearRows {
  readonly #scroller: () => Element;
  readonly #screens: number;
  readonly #rows = new Map<Element, Signal<boolean>>();
  #observer: IntersectionObserver | undefined;
  #top = 0;

  constructor(scroller: () => Element, { screens }: { screens: number }) {
    this.#scroller = scroller;
    this.#screens = screens;
  }

  watch(row: Element, isNear: Signal<boolean>) {
    this.#observer ??= new IntersectionObserver((entries) => this.#tell(entries), {
      root: this.#scroller(),
      rootMargin: `${this.#screens * 100}% 0px`,
    });
    this.#rows.set(row, isNear);
    this.#observer.observe(row);
    return () => {
      this.#rows.delete(row);
      this.#observer?.unobserve(row);
    };
  }

  /** The observer tells a few frames late. When a fling outruns that, the rows in view are woken before the paint. */
  followScroll() {
    const scroller = this.#scroller();
    const isFling = Math.abs(scroller.scrollTop - this.#top) > scroller.clientHeight / 3;
    this.#top = scroller.scrollTop;
    if (!isFling) return;
    const view = scroller.getBoundingClientRect();
    // Until its card is drawn, a woken row may be lower than it was, and let the next ones into the view.
    const end = view.bottom + view.height / 5;
    for (const [row, isNear] of this.#rows) {
      if (isNear.peek()) continue;
      const { top, bottom } = row.getBoundingClientRect();
      if (bottom > view.top && top < end) isNear.value = true;
    }
  }

  dispose() {
    this.#observer?.disconnect();
  }

  #tell(entries: IntersectionObserverEntry[]) {
    // On a covered page every row seems far away. They stay as they are, so that the page comes back complete.
    const isCovered = this.#scroller().checkVisibility?.() === false;
    batch(() => {
      for (const { target, isIntersecting } of entries) {
        const isNear = this.#rows.get(target);
        if (isNear && (isIntersecting || !isCovered)) isNear.value = isIntersecting;
      }
    });
  }
}
