import { signal } from "@preact/signals";

export type OddValueChange = "increase" | "decrease" | "locked" | "none";

interface Quote {
  readonly odd: number;
  readonly active: boolean;
  readonly marker: "increase" | "decrease" | "none";
}

/** What moves about an outcome, in one signal: a change redraws the view that read it and nothing else. */
export class Price {
  readonly #quote;

  constructor(odd: number, active: boolean) {
    this.#quote = signal<Quote>({ odd, active, marker: "none" });
  }

  get quote() {
    return this.#quote.value;
  }

  get oddValueChange(): OddValueChange {
    const { active, marker } = this.quote;
    return active ? marker : "locked";
  }

  /** The same price again leaves a marker that still shows as it is. */
  move(odd: number, active: boolean): OddValueChange {
    const held = this.#quote.peek();
    const marker = !active || odd === held.odd ? "none" : odd > held.odd ? "increase" : "decrease";
    if (odd !== held.odd || active !== held.active) this.#quote.value = { odd, active, marker };
    return active ? marker : "locked";
  }

  /** Takes the marker off, unless the price has moved on since `quote`. */
  clearMarker(quote: Quote) {
    if (quote !== this.#quote.peek() || quote.marker === "none") return false;
    this.#quote.value = { ...quote, marker: "none" };
    return true;
  }
}

export const hasMoved = (change: OddValueChange) => change === "increase" || change === "decrease";
