import { BehaviorSubject, first, Subject } from "rxjs";

export type AppLifecycleState = "resumed" | "paused";

/** Replays the current state. */
export const appLifecycleSubject = new BehaviorSubject<AppLifecycleState>("resumed");

/** True while the device has a network. Replays the current state. */
export const connectivitySubject = new BehaviorSubject(globalThis.navigator?.onLine !== false);

/** Another tab has written a preference. `StorageService.changedElsewhere` and `writtenElsewhere` tell of one. */
export const otherTabWrites = new Subject<{ key?: string | null; newValue?: string | null }>();

/** Periodic refreshes do their work only while this holds. */
export const isForeground = () => appLifecycleSubject.value === "resumed";

/** Tells once that the player sees the page. What it shows in the background may never be seen: it may be closed there. */
export const nextSeen = appLifecycleSubject.pipe(first((state) => state === "resumed"));

export function watchLifecycle() {
  const follow = <T>(subject: BehaviorSubject<T>, value: T) => subject.value === value || subject.next(value);
  const readVisibility = () => follow(appLifecycleSubject, document.hidden ? "paused" : "resumed");
  const readNetwork = () => follow(connectivitySubject, navigator.onLine);

  document.addEventListener("visibilitychange", readVisibility);
  addEventListener("pageshow", readVisibility);
  addEventListener("pagehide", () => follow(appLifecycleSubject, "paused"));
  addEventListener("storage", (write) => otherTabWrites.next(write));
  addEventListener("online", readNetwork);
  addEventListener("offline", readNetwork);
  readVisibility();
  readNetwork();
}
