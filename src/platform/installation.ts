import { filter } from "rxjs";
import { appLifecycleSubject } from "./lifecycle";
import { log } from "./log";

/** The worker downloads the whole app when it is told to, so the first screen's own requests go first. */
const headStart = 3000;

/** Absent outside a secure origin. */
const workers = () => globalThis.navigator?.serviceWorker as ServiceWorkerContainer | undefined;

/** Starts the service worker, which keeps the app on the phone, and looks for a new release at each return. */
export function keepAppOnDevice() {
  const container = workers();
  if (!container || import.meta.env.DEV) return;
  const warn = (error: unknown) => log.warn("The app could not be kept on the device", error);

  container.register("/service-worker.js").catch(warn);
  void container.ready.then((registration) => {
    const loaded = () => performance.getEntriesByType("resource").map(({ name }) => name);
    setTimeout(() => registration.active?.postMessage({ loaded: loaded() }), headStart);
    appLifecycleSubject
      .pipe(filter((state) => state === "resumed"))
      .subscribe(() => void registration.update().catch(warn));
  });
}

/** Fetches the newest release, if there is one, and starts the app anew. */
export async function restartWithNewestRelease() {
  try {
    const registration = await workers()?.getRegistration();
    await registration?.update();
    // Once it is installed, the old worker starts it too. The new one waits until the app is closed.
    const coming = registration?.installing;
    if (coming) await new Promise((done) => coming.addEventListener("statechange", done));
  } catch (error) {
    log.warn("The newest release could not be fetched", error);
  }
  location.reload();
}
