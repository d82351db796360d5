import { createStore, del, entries, set, update, type UseStore } from "idb-keyval";
import { reportError } from "../telemetry/telemetry";

/** Some browsers never answer a request for a damaged database. */
const answerLimit = 5000;
/** After a page was frozen, the limit is up at once and the answer comes right behind it. */
const graceTime = 500;

/** Named records on the device: read from memory, written through to IndexedDB. Nothing here fails or hangs. */
export class Box {
  readonly #store: UseStore;
  #records = new Map<string, unknown>();
  /** Changes that have not reached the disk; undefined is a deletion. They hold until the app is closed. */
  readonly #unsaved = new Map<string, unknown>();
  /** A request is overdue: until the database answers, nobody waits for it again. */
  #isSilent = false;
  #hasDatabase = false;

  constructor(readonly name: string) {
    this.#store = createStore(name, "records");
  }

  /** Stored values may be old or damaged: read them as you would an answer of a server. */
  get(key: string): unknown {
    return this.#records.get(key);
  }

  entries() {
    return [...this.#records];
  }

  /** Takes in what other tabs have written. */
  refresh() {
    return this.#ask(async () => {
      this.#records = new Map((await this.#findDatabase()) ? await entries<string, unknown>(this.#store) : []);
      for (const [key, value] of this.#unsaved) this.#hold(key, value);
    });
  }

  /** False when the change has not reached the disk. */
  put(key: string, value: unknown) {
    return this.#change(key, value, () => set(key, value, this.#store));
  }

  delete(key: string) {
    return this.#change(key, undefined, async () => {
      if (await this.#findDatabase()) await del(key, this.#store);
    });
  }

  /** Gives way to a value that another tab has stored first, if that one `isSound`. */
  async putFirst(key: string, value: unknown, isSound: (stored: unknown) => boolean) {
    await this.#change(key, value, () => update(key, (stored) => (isSound(stored) ? stored : value), this.#store));
    await this.refresh();
  }

  /**
   * Only a value creates the database. WebKit keeps it locked, for the next pages too, when a page is left while it
   * creates one, and a start that has nothing to store is easily left.
   */
  async #findDatabase() {
    // Not every browser can tell.
    const isListed = async () => (await indexedDB.databases?.())?.some(({ name }) => name === this.name) ?? true;
    return (this.#hasDatabase ||= await isListed());
  }

  #change(key: string, value: unknown, write: () => Promise<void>) {
    this.#hold(key, value);
    this.#unsaved.set(key, value);
    this.#hasDatabase ||= value !== undefined;
    return this.#ask(async () => {
      await write();
      if (this.#unsaved.get(key) !== value) return;
      this.#unsaved.delete(key);
      this.#hold(key, value);
    });
  }

  #hold(key: string, value: unknown) {
    if (value === undefined) this.#records.delete(key);
    else this.#records.set(key, value);
  }

  #ask(request: () => Promise<void>) {
    return new Promise<boolean>((answer) => {
      if (this.#isSilent) answer(false);
      const giveUp = () => {
        if (!this.#isSilent) reportError(new Error(`The box ${this.name} does not answer`));
        this.#isSilent = true;
        answer(false);
      };
      let timer = setTimeout(() => (timer = setTimeout(giveUp, graceTime)), answerLimit);
      void request()
        .then(() => answer(true), reportError)
        .then(() => {
          clearTimeout(timer);
          this.#isSilent = false;
          answer(false);
        });
    });
  }
}

/** Where the browser refuses its database, the box is empty and lives in memory. Its owner keeps it. */
export async function openBox(name: string) {
  const box = new Box(name);
  await box.refresh();
  return box;
}
