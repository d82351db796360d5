import { batch, type Signal, signal } from "@preact/signals";

/** A flag for each key, false at first. Whoever reads one follows that one alone. */
export class Flags<Key> {
  readonly #flags = new Map<Key, Signal<boolean>>();

  has(key: Key) {
    return this.#flagOf(key).value;
  }

  set(key: Key, isSet: boolean) {
    this.#flagOf(key).value = isSet;
  }

  toggle(key: Key) {
    this.set(key, !this.#flagOf(key).peek());
  }

  /** Sets the first three of `keys` and clears the rest of them. */
  setFirstThree(keys: readonly Key[]) {
    batch(() => keys.forEach((key, at) => this.set(key, at < 3)));
  }

  #flagOf(key: Key) {
    if (!this.#flags.has(key)) this.#flags.set(key, signal(false));
    return this.#flags.get(key)!;
  }
}
