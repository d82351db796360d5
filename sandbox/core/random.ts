import { hash } from "node:crypto";

/** A sequence of random numbers that follows from its seed. */
export class Random {
  #state: number;

  constructor(seed: string | number) {
    this.#state = Number.parseInt(hash("sha1", String(seed)).slice(0, 8), 16) | 1;
  }

  /** From 0 up to, but without, 1. */
  next() {
    this.#state ^= this.#state << 13;
    this.#state ^= this.#state >>> 17;
    this.#state ^= this.#state << 5;
    return (this.#state >>> 0) / 2 ** 32;
  }

  /** A whole number; both ends count. */
  int(from: number, to: number) {
    return from + Math.floor(this.next() * (to - from + 1));
  }

  chance(probability: number) {
    return this.next() < probability;
  }

  pick<T>(list: readonly T[]) {
    return list[this.int(0, list.length - 1)]!;
  }

  shuffled<T>(list: readonly T[]) {
    const ranked = list.map((item) => ({ item, rank: this.next() }));
    return ranked.sort((a, b) => a.rank - b.rank).map(({ item }) => item);
  }

  code(length: number, letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789") {
    return Array.from({ length }, () => letters.charAt(this.int(0, letters.length - 1))).join("");
  }

  uuid() {
    return "xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx".replace(/x/g, () => this.int(0, 15).toString(16));
  }
}
