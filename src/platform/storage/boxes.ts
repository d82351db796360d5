import { createStore, del, entries, set, type UseStore } from "idb-keyval";
import { reportError } from "../telemetry/telemetry";

/** Some browsers never answer a request for a damaged database. */
const openingLimit = 5000;

/** Named records on the device: read from memory, written through to IndexedDB. */
export class Box {
  readonly #records: Map<string, unknown>;
  readonly #store: UseStore | undefined;

  constructor(records: Iterable<[string, unknown]>, store?: UseStore) {
    this.#records = new Map(records);
    this.#store = store;
  }

  /** Stored values may be old or damaged: read them as you would an answer of a server. */
  get(key: string): unknown {
    return this.#records.get(key);
  }

  entries() {
    return [...this.#records];
  }

  async put(key: string, value: unknown) {
    this.#records.set(key, value);
    if (this.#store) await set(key, value, this.#store).catch(reportError);
  }

  async delete(key: string) {
    this.#records.delete(key);
    if (this.#store) await del(key, this.#store).catch(reportError);
  }
}

/** Never fails: where the browser refuses its database, the box is empty and lives in memory. Its owner keeps it. */
export async function openBox(name: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const store = createStore(name, "records");
    const tooLate = new Promise<never>((_, fail) => {
      timer = setTimeout(() => fail(new Error(`The box ${name} did not open`)), openingLimit);
    });
    return new Box(await Promise.race([entries<string, unknown>(store), tooLate]), store);
  } catch (error) {
    reportError(error);
    return new Box([]);
  } finally {
    clearTimeout(timer);
  }
}
