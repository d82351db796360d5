import type { Json } from "../json/decode";
import { instanceOf } from "../state/model";

const longestKept = 10_000;

/** Requests that left at the very start, before the code that reads their answers had come. */
export class AskedAhead {
  static get instance() {
    return instanceOf(this);
  }

  readonly #answers = new Map<string, { answer: Promise<Json>; askedAt: number }>();

  /** The name holds all that the answer depends on, such as the language. */
  keep(name: string, answer: Promise<Json>) {
    answer.catch(() => undefined); // Whoever takes it hears of the failure.
    this.#answers.set(name, { answer, askedAt: Date.now() });
  }

  /** Once, and only while it is fresh: otherwise the caller asks anew. */
  take(name: string) {
    const kept = this.#answers.get(name);
    this.#answers.delete(name);
    return kept && Date.now() - kept.askedAt < longestKept ? kept.answer : undefined;
  }
}
