import type { Json } from "../json/decode";
import { instanceOf } from "../state/model";

const longestKept = 10_000;

interface Kept {
  answer: Promise<unknown>;
  askedAt: number;
  /** Once it has come. */
  value?: unknown;
}

/** Requests that left at the very start, before the code that reads their answers had come. */
export class AskedAhead {
  static get instance() {
    return instanceOf(this);
  }

  readonly #answers = new Map<string, Kept>();

  /** The name holds all that the answer depends on, such as the language. */
  keep(name: string, answer: Promise<unknown>) {
    const kept: Kept = { answer, askedAt: Date.now() };
    this.#answers.set(name, kept);
    answer.then(
      (value) => (kept.value = value),
      // Whoever has taken it hears of the failure, after its second try. The next one asks anew.
      () => this.#answers.get(name) === kept && this.#answers.delete(name),
    );
  }

  /** Once, and only while it is fresh: otherwise the caller asks anew. */
  take<T = Json>(name: string) {
    const kept = this.#answers.get(name);
    this.#answers.delete(name);
    return kept && Date.now() - kept.askedAt < longestKept ? (kept.answer as Promise<T>) : undefined;
  }

  /** The same, if the answer has come. */
  takeIfThere<T = Json>(name: string) {
    const value = this.#answers.get(name)?.value as T | undefined;
    return value !== undefined && this.take(name) ? value : undefined;
  }
}
