import { reportError } from "../telemetry/telemetry";
import { Box } from "./boxes";

const keyName = "encryptionKey";
const isKey = (value: unknown) => value instanceof CryptoKey;

/**
 * Secrets, encrypted in IndexedDB under a key that cannot be exported. Operations run in order and never fail, and
 * each begins with what is stored now, which another tab may have written.
 */
export class SecureStorageService {
  static instance = new SecureStorageService();

  readonly #box = new Box("secureStorage");
  #queue: Promise<unknown> = Promise.resolve();

  /** "" when the value is absent or cannot be decrypted. */
  read(name: string) {
    return this.#inTurn("", async () => {
      const key = await this.#storedKey();
      const sealed = this.#box.get(name) as { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer } | undefined;
      if (!key || !sealed) return "";
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.data),
      );
    });
  }

  /** False when the value will not outlast this page, and an older one may. */
  write(name: string, value: string) {
    return this.#inTurn(false, async () => {
      const key = (await this.#storedKey()) ?? (await this.#newKey());
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
      return this.#box.put(name, { iv, data });
    });
  }

  /** False when the value may still be on the disk. */
  delete(name: string) {
    return this.#inTurn(false, () => this.#box.delete(name));
  }

  async #storedKey() {
    await this.#box.refresh();
    const key = this.#box.get(keyName);
    return isKey(key) ? key : undefined;
  }

  async #newKey() {
    const key = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
    await this.#box.putFirst(keyName, key, isKey);
    return this.#box.get(keyName) as CryptoKey;
  }

  async #inTurn<T>(failed: T, work: () => Promise<T>) {
    // Without WebCrypto (a page over plain HTTP) nothing is kept, rather than kept in the clear.
    if (!crypto.subtle) return failed;
    const done = this.#queue.then(work).catch((error: unknown) => {
      reportError(error);
      return failed;
    });
    this.#queue = done;
    return done;
  }
}
