/** Values that the browser refused to keep. They last until the app is closed. */
const unsaved = new Map<string, unknown>();

/** Preferences: small plain values in `localStorage`, as JSON. Each module owns its keys. Never a secret. */
export class StorageService {
  static readonly instance = new StorageService();

  /** The stored value; undefined when it is absent or damaged. */
  get(key: string): unknown {
    if (unsaved.has(key)) return unsaved.get(key);
    try {
      return JSON.parse(localStorage.getItem(key) ?? "null") ?? undefined;
    } catch {
      return undefined;
    }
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
      unsaved.set(key, value);
    }
  }

  remove(key: string) {
    this.save(key, undefined);
  }
}
