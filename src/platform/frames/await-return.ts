import { StorageService } from "../storage/storage-service";
import { uuid } from "../uuid";
import { awaitedReturns, isMarked, type Return, returnEvents, returnKeys, saveAwaited } from "./returns";

/**
 * Hears each address with one of the markers that loads on our origin in a pop-up or in another tab; that window then
 * closes. All tabs that wait hear it, and anybody can make one: it is a hint, and no more. Answers the way to stop.
 */
export function awaitReturn(markers: readonly string[], onReturn: (address: string) => void) {
  const storage = StorageService.instance;
  const id = uuid();
  const claim = () => saveAwaited([...awaitedReturns(id), { id, markers }]);
  const release = () => saveAwaited(awaitedReturns(id));

  function hearWindow(event: Event) {
    const { address } = (event as CustomEvent<Return>).detail;
    if (!isMarked(address, markers)) return;
    event.preventDefault();
    onReturn(address);
  }
  function hearTab({ key, newValue }: StorageEvent) {
    const address = key === returnKeys.left && newValue ? String(JSON.parse(newValue)) : "";
    if (!address || !isMarked(address, markers)) return;
    storage.remove(returnKeys.left);
    onReturn(address);
  }

  const waiting = new AbortController();
  const { signal } = waiting;
  addEventListener(returnEvents.window, hearWindow, { signal });
  addEventListener("storage", hearTab, { signal });
  addEventListener("pagehide", release, { signal });
  // A tab that was frozen may have been taken for gone.
  document.addEventListener("visibilitychange", () => document.hidden || claim(), { signal });
  claim();
  return () => {
    waiting.abort();
    release();
  };
}
