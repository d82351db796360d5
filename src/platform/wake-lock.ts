import { appLifecycleSubject } from "./lifecycle";

/** Keeps the screen on, where the browser can, until the answer is called. Each holder has a lock of its own. */
export function keepScreenAwake() {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  const release = () => void lock?.then((held) => held?.release());
  // The browser takes the lock away whenever the app is hidden.
  const subscription = appLifecycleSubject.subscribe((state) => {
    release();
    lock = state === "resumed" ? globalThis.navigator?.wakeLock?.request("screen").catch(() => undefined) : undefined;
  });
  return () => {
    subscription.unsubscribe();
    release();
  };
}
