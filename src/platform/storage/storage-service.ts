import { filter, map, Observable, Subject } from "rxjs";
import { appLifecycleSubject, otherTabWrites } from "../lifecycle";

/** Values that the browser refused to keep. They last until the app is closed. */
const unsaved = new Map<string, unknown>();
const ownWrites = new Subject<string>();

function decoded(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? "null") ?? undefined;
  } catch {
    return undefined;
  }
}

function storedText(key: string) {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** Preferences: small plain values in `localStorage`, as JSON. Each module owns its keys. Never a secret. */
export class StorageService {
  static readonly instance = new StorageService();

  /** The stored value; undefined when it is absent or damaged. */
  get(key: string): unknown {
    return unsaved.has(key) ? unsaved.get(key) : decoded(storedText(key));
  }

  getBoolean(key: string) {
    const value = this.get(key);
    return typeof value === "boolean" ? value : undefined;
  }

  getString(key: string) {
    const value = this.get(key);
    return typeof value === "string" ? value : undefined;
  }

  getNumber(key: string) {
    const value = this.get(key);
    return typeof value === "number" ? value : undefined;
  }

  save(key: string, value: unknown) {
    try {
      if (value === undefined) localStorage.removeItem(key);
      else localStorage.setItem(key, JSON.stringify(value));
      unsaved.delete(key);
    } catch {
      // The value before must not come back at the next start.
      if (value !== undefined) this.remove(key);
      unsaved.set(key, value);
    }
    ownWrites.next(key);
  }

  remove(key: string) {
    this.save(key, undefined);
  }

  /**
   * What another tab has written. The news takes a moment, so this tab may have written over it meanwhile, and would
   * read its own value again.
   */
  writtenElsewhere(key: string) {
    return otherTabWrites.pipe(
      filter((write) => write.key === key),
      map(({ newValue }) => decoded(newValue)),
    );
  }

  /** Another tab has changed this preference. A page that slept through the news hears it on its return to the front. */
  changedElsewhere(key: string) {
    return new Observable<void>((listener) => {
      let known = storedText(key);
      const check = () => {
        const text = storedText(key);
        if (text === known) return;
        known = text;
        unsaved.delete(key);
        listener.next();
      };
      listener.add(ownWrites.subscribe((written) => written === key && (known = storedText(key))));
      listener.add(otherTabWrites.subscribe(check));
      listener.add(appLifecycleSubject.subscribe(check));
    });
  }
}
