import { signal } from "@preact/signals";
import { delay, untilAnswered } from "#/core";
import { VexaroSportsbookRestApiDataProvider } from "#/features/sports/tickets";

/** A slow answer does not keep the tickets from the player. */
const longestWait = 3000;
const pauses = { first: 5000, longest: 60_000 };

/** Which tickets hold bonus money. */
export class BonusMoney {
  readonly #flags = signal<ReadonlyMap<string, boolean>>(new Map());
  /** Asked for, and not known yet. */
  readonly #open = new Set<string>();
  #question: readonly string[] = [];

  /** Undefined until it is known. */
  isIn(code: string) {
    return this.#flags.value.get(code);
  }

  /** Settles with the first answer, or without one. What is then still open is asked again until it is known. */
  lookUp(codes: readonly string[]) {
    if (!codes.length) return undefined;
    for (const code of codes) this.#open.add(code);
    const question = [...this.#open];
    this.#question = question;
    return new Promise<void>((done) => {
      const ask = async () => {
        const flags = await VexaroSportsbookRestApiDataProvider.instance.getBonusMoney(question);
        if (flags) this.#learn(flags);
        done();
        return flags;
      };
      void untilAnswered(ask, () => this.#question === question, pauses);
      void delay(longestWait).then(done);
    });
  }

  forget() {
    this.#question = [];
    this.#open.clear();
    this.#flags.value = new Map();
  }

  #learn(flags: ReadonlyMap<string, boolean>) {
    const news = [...flags].filter(([code]) => this.#open.delete(code));
    this.#flags.value = new Map([...this.#flags.peek(), ...news]);
  }
}
