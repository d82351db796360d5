import { filter, merge } from "rxjs";
import { demandObject, type Json, parseJsonToInt } from "#/core";
import { isForeground, log, StorageService } from "#/platform";

export interface SlipForm<State> {
  readonly initial: State;
  fromJson(json: Json): State;
  toJson(state: State): object;
  /** One key for each bet. */
  picksOf(state: State): string[];
}

const revisionOf = (stored: unknown) => parseJsonToInt(stored, "revision", 0);

/**
 * The one slip that all tabs of a device share. Its revision rises with the player's edits, and only those make other tabs
 * follow: each of them gets odds and figures by itself.
 */
export class SlipStore<State> {
  readonly #key: string;
  readonly #form: SlipForm<State>;
  #revision = 0;

  constructor(key: string, form: SlipForm<State>) {
    this.#key = key;
    this.#form = form;
  }

  /** An edit that this tab has written over before it heard of it is put back. */
  get changes$() {
    const [storage, key] = [StorageService.instance, this.#key];
    const lostEdits = storage.writtenElsewhere(key).pipe(
      filter((written) => {
        const isLost = revisionOf(written) > this.#storedRevision;
        if (isLost) storage.save(key, written);
        return isLost;
      }),
    );
    return merge(storage.changedElsewhere(key), lostEdits);
  }

  /** The player has edited the slip in another tab since this one read or wrote it. */
  get isBehind() {
    return this.#storedRevision > this.#revision;
  }

  read() {
    this.#revision = this.#storedRevision;
    try {
      const stored = StorageService.instance.get(this.#key);
      return stored === undefined ? this.#form.initial : this.#form.fromJson(demandObject(stored));
    } catch (error) {
      log.warn(`The slip stored as ${this.#key} is damaged`, error);
      return this.#form.initial;
    }
  }

  /** A tab in the background keeps moving odds to itself: it might write them over an edit of this very moment. */
  write(state: State, isEdit: boolean) {
    if (this.isBehind || !(isEdit || isForeground())) return;
    if (isEdit) this.#revision = Math.max(this.#revision + 1, Date.now());
    StorageService.instance.save(this.#key, { ...this.#form.toJson(state), revision: this.#revision });
  }

  get #storedRevision() {
    return revisionOf(StorageService.instance.get(this.#key));
  }
}
