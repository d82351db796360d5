import { StorageService } from "../storage/storage-service";
import { uuid } from "../uuid";
import { awaitedReturns, type Return, returnEvents, returnKeys, saveAwaited } from "./returns";

/** A bank's window may end after the page that opened it, and must not start a second app for that. */
const grace = 60_000;

/**
 * Hears each address with one of the markers that loads on our origin in a pop-up or in another tab; that window then
 * closes. Of several tabs that wait for it, the one that the player saw last hears it. Answers the way to stop: for a
 * minute more it hears what nobody else waits for.
 */
export function awaitReturn(markers: readonly string[], onReturn: (address: string) => void) {
  const storage = StorageService.instance;
  const id = uuid();
  let isOver = false;
  const claim = () => saveAwaited([{ id, markers }, ...awaitedReturns(id)]);
  const release = () => saveAwaited(awaitedReturns(id));

  function hearWindow(event: Event) {
    const { address } = (event as CustomEvent<Return>).detail;
    if (!markers.some((marker) => address.includes(marker))) return;
    event.preventDefault();
    onReturn(address);
  }
  function collect() {
    const left = storage.get(returnKeys.left) as { id?: string; address?: unknown } | undefined;
    if (left?.id !== id) return;
    storage.remove(returnKeys.left);
    onReturn(String(left.address));
  }
  function wake() {
    collect();
    if (!document.hidden && !isOver) claim();
  }

  const waiting = new AbortController();
  const { signal } = waiting;
  addEventListener(returnEvents.window, hearWindow, { signal });
  addEventListener("storage", collect, { signal });
  addEventListener("pagehide", release, { signal });
  document.addEventListener("visibilitychange", wake, { signal });
  claim();
  return () => {
    isOver = true;
    saveAwaited([...awaitedReturns(id), { id, markers }]);
    setTimeout(() => {
      waiting.abort();
      release();
    }, grace);
  };
}
