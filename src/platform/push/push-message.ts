import { createStore, del, get, set } from "idb-keyval";
import { log } from "../log";

export interface PushMessage {
  readonly id: string;
  readonly title: string;
  readonly body: string;
  /** Where its button leads, if anywhere. */
  readonly url: string;
  readonly cta: string;
}

/** The service worker hands messages over, and keeps them, as a list of five texts. */
export function pushMessageOf(list: unknown): PushMessage | undefined {
  if (!Array.isArray(list) || list.length === 0) return undefined;
  const text = (at: number) => (typeof list[at] === "string" ? list[at] : "");
  return { id: text(0), title: text(1), body: text(2), url: text(3), cta: text(4) };
}

// The service worker writes the same records, and cannot use `localStorage`.
const store = () => createStore("push", "records");
const keys = { background: "background_push_notification_text", launch: "launch_push_notification_text" };

/** The last message that came while the app was not in front, and the one whose notification started the app. */
export const keptPushMessages = {
  async keep({ id, title, body, url, cta }: PushMessage) {
    await set(keys.background, [id, title, body, url, cta], store());
  },

  /** Reads and removes it; with `id`, only if it is that message. */
  async take(kind: keyof typeof keys, id?: string) {
    try {
      const records = store();
      const message = pushMessageOf(await get(keys[kind], records));
      if (!message || message.id !== (id ?? message.id)) return undefined;
      await del(keys[kind], records);
      return message;
    } catch (error) {
      log.warn("A kept push message could not be read", error);
      return undefined;
    }
  },
};
