import type { Json } from "../json/decode";
import { instanceOf } from "../state/model";

/** Requests that left at the very start, before the code that reads their answers had come. */
export class AskedAhead {
  static get instance() {
    return instanceOf(this);
  }

  readonly #answers = new Map<string, Promise<Json>>();

  /** The name holds all that the answer depends on, such as the language. */
  keep(name: string, answer: Promise<Json>) {
    answer.catch(() => undefined); // Whoever takes it hears of the failure.
    this.#answers.set(name, answer);
  }

  /** Once: the next caller asks anew. */
  take(name: string) {
    const answer = this.#answers.get(name);
    this.#answers.delete(name);
    return answer;
  }
}
