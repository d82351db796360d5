import { createStore, set } from "idb-keyval";

interface Payload {
  fcmMessageId?: string;
  notification?: { title?: string; body?: string };
  data?: { url?: string; cta?: string };
}

/** The app reads these records, and takes the messages handed to it, as id, title, body, address and button text. */
const keep = (key: "background" | "launch", message: unknown) =>
  set(`${key}_push_notification_text`, message, createStore("push", "records")).catch(() => undefined);

/** A message goes to the app when that is in front. Otherwise the system shows it, and it is kept for the app. */
export function receivePushMessages(worker: ServiceWorkerGlobalScope) {
  const windows = async () =>
    (await worker.clients.matchAll({ type: "window", includeUncontrolled: true })).filter(
      ({ frameType }) => frameType !== "nested",
    );

  async function receive({ fcmMessageId: id = "", notification, data }: Payload) {
    const { title = "", body = "" } = notification ?? {};
    if (!title || !body) return;
    const pushMessage = [id, title, body, data?.url ?? "", data?.cta ?? ""];
    const inFront = (await windows()).find(({ visibilityState }) => visibilityState === "visible");
    if (inFront) return inFront.postMessage({ pushMessage });
    await keep("background", pushMessage);
    await worker.registration.showNotification(title, { body, tag: id, data: pushMessage });
  }

  async function openApp(notification: Notification) {
    notification.close();
    const [app] = await windows();
    await keep(app ? "background" : "launch", notification.data);
    await (app ? app.focus() : worker.clients.openWindow("/"));
  }

  worker.addEventListener("push", (event) => event.waitUntil(receive((event.data?.json() ?? {}) as Payload)));
  worker.addEventListener("notificationclick", (event) => event.waitUntil(openApp(event.notification)));
}
