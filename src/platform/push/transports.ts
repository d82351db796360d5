import { defer, filter, fromEvent, map, Observable, switchMap } from "rxjs";
import { firebaseApp, type FirebaseSettings } from "../firebase";
import { viaGateway } from "../gateway";
import { isForeground } from "../lifecycle";
import { log } from "../log";
import { StorageService } from "../storage/storage-service";
import { uuid } from "../uuid";
import { notificationPermission } from "./notification-permission";
import { keptPushMessages, type PushMessage, pushMessageOf } from "./push-message";

interface PushTransport {
  /** This device's address for messages, made when it has none. */
  getToken(): Promise<string | undefined>;
  deleteToken(): Promise<void>;
  /** Those that come while the app is in front. The others are kept, and shown by the system. */
  readonly messages: Observable<PushMessage>;
}

interface Payload {
  messageId?: unknown;
  notification?: { title?: unknown; body?: unknown };
  data?: { url?: unknown; cta?: unknown };
}

async function keepAndAnnounce(message: PushMessage) {
  const { id, title, body, url, cta } = message;
  if (!title || !body) return;
  await keptPushMessages.keep(message);
  const registration = await navigator.serviceWorker?.getRegistration();
  await registration?.showNotification(title, { body, tag: id, data: [id, title, body, url, cta] });
}

/** Server-sent events. They reach the app for as long as it is open, in front or not. */
export function eventStreamPush(host: string): PushTransport {
  const tokenKey = "push_token";
  function token() {
    const held = StorageService.instance.getString(tokenKey) ?? uuid();
    StorageService.instance.save(tokenKey, held);
    return held;
  }
  return {
    getToken: () => Promise.resolve(token()),
    deleteToken: () => Promise.resolve(StorageService.instance.remove(tokenKey)),
    messages: new Observable((listener) => {
      const events = new EventSource(viaGateway(`https://${host}/v1/messages?token=${encodeURIComponent(token())}`));
      events.onmessage = (event: MessageEvent<string>) => {
        const { messageId, notification, data } = JSON.parse(event.data) as Payload;
        const message = pushMessageOf([messageId, notification?.title, notification?.body, data?.url, data?.cta])!;
        if (isForeground()) listener.next(message);
        else keepAndAnnounce(message).catch((error: unknown) => log.warn("A push message was not announced", error));
      };
      // The browser reconnects a broken stream by itself, but not one that was refused.
      events.onerror = () => events.readyState === events.CLOSED && listener.complete();
      return () => events.close();
    }),
  };
}

/** Firebase makes the subscription; its messages come to our own service worker, also while the app is closed. */
export function firebasePush(settings: FirebaseSettings): PushTransport {
  async function open() {
    const [app, sdk] = await Promise.all([firebaseApp(settings), import("firebase/messaging")]);
    return notificationPermission.isGranted() && (await sdk.isSupported())
      ? { sdk, messaging: sdk.getMessaging(app) }
      : undefined;
  }
  async function getToken() {
    const opened = await open();
    const { vapidKey } = settings;
    return opened?.sdk.getToken(opened.messaging, {
      vapidKey,
      serviceWorkerRegistration: await navigator.serviceWorker.ready,
    });
  }
  return {
    getToken,
    async deleteToken() {
      const opened = await open();
      await opened?.sdk.deleteToken(opened.messaging);
    },
    messages: defer(getToken).pipe(
      switchMap(() => fromEvent<MessageEvent<{ pushMessage?: unknown } | null>>(navigator.serviceWorker, "message")),
      map(({ data }) => pushMessageOf(data?.pushMessage)),
      filter((message) => message !== undefined),
    ),
  };
}
