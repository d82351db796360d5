import { reportError } from "../telemetry/telemetry";
import { type Box, openBox } from "./boxes";

const keyName = "encryptionKey";

interface Vault {
  box: Box;
  key: CryptoKey;
}

async function openVault(): Promise<Vault | undefined> {
  // Without WebCrypto (a page over plain HTTP) nothing is kept, rather than kept in the clear.
  if (!crypto.subtle) return undefined;
  const box = await openBox("secureStorage");
  const stored = box.get(keyName);
  if (stored instanceof CryptoKey) return { box, key: stored };
  const key = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
  await box.put(keyName, key);
  return { box, key };
}

/** Secrets, encrypted in IndexedDB under a key that cannot be exported. Operations run in order and never fail. */
export class SecureStorageService {
  static instance = new SecureStorageService();

  #vault: Promise<Vault | undefined> | undefined;
  #queue: Promise<unknown> = Promise.resolve();

  /** "" when the value is absent or cannot be decrypted. */
  async read(name: string) {
    const text = await this.#inTurn(async ({ box, key }) => {
      const sealed = box.get(name) as { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer } | undefined;
      if (!sealed) return "";
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.data),
      );
    });
    return text ?? "";
  }

  async write(name: string, value: string) {
    await this.#inTurn(async ({ box, key }) => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
      await box.put(name, { iv, data });
    });
  }

  async delete(name: string) {
    await this.#inTurn(({ box }) => box.delete(name));
  }

  #inTurn<T>(work: (vault: Vault) => Promise<T>) {
    const done = this.#queue
      .then(() => (this.#vault ??= openVault()))
      .then((vault) => vault && work(vault))
      .catch((error: unknown) => {
        reportError(error);
        return undefined;
      });
    this.#queue = done;
    return done;
  }
}
