// An outside page has sent the player to our origin, and this window is where that address has loaded.
import { StorageService } from "../storage/storage-service";

/** DOM events rather than messages: only our own origin can send them, and they are answered at once. */
export const returnEvents = { frame: "frame-returned", window: "window-returned" };
export const returnKeys = { awaited: "awaited_returns", left: "left_return" };

export interface Return {
  address: string;
  source: Window;
}

/** A tab waits for an address that contains one of the markers. */
interface AwaitedReturn {
  id: string;
  markers: readonly string[];
}

/** A tab in the background may be frozen, or gone. */
const patience = 1500;
const closingTime = 500;

export const isMarked = (address: string, markers: readonly string[]) =>
  markers.some((marker) => address.includes(marker));

/** Those of all tabs but `id`. */
export function awaitedReturns(id?: string) {
  const stored = StorageService.instance.get(returnKeys.awaited);
  const all = (Array.isArray(stored) ? stored : []) as (Partial<AwaitedReturn> | null)[];
  return all.filter((each): each is AwaitedReturn => Array.isArray(each?.markers) && each.id !== id);
}

export const saveAwaited = (all: AwaitedReturn[]) =>
  StorageService.instance.save(returnKeys.awaited, all.length ? all : undefined);

const isAwaited = ({ markers }: AwaitedReturn) => isMarked(location.href, markers);

function isOurs(other: Window) {
  try {
    return other.location.origin === location.origin;
  } catch {
    return false;
  }
}

/** Our own windows among those that led to this one. A bank's window may have opened another. */
function openers() {
  const chain = new Set<Window>();
  const openerOf = (each: Window | null) => (each?.opener as Window | null | undefined)?.top;
  for (let each = openerOf(window.top); each && !chain.has(each); each = openerOf(each)) chain.add(each);
  return [...chain].filter(isOurs);
}

/** True when it has been taken. */
function tell(app: Window, type: string) {
  const detail: Return = { address: location.href, source: window };
  return !app.dispatchEvent(new CustomEvent(type, { detail, cancelable: true }));
}

/** To every tab that waits. True when one has taken it. */
async function tellTabs() {
  if (!awaitedReturns().some(isAwaited)) return false;
  const isTaken = await new Promise<boolean>((answer) => {
    addEventListener("storage", ({ key, newValue }) => key === returnKeys.left && !newValue && answer(true));
    setTimeout(() => answer(false), patience);
    StorageService.instance.save(returnKeys.left, location.href);
  });
  if (isTaken) return true;
  StorageService.instance.remove(returnKeys.left);
  // A frozen tab waits anew when it wakes; one that has crashed must not hold up the next return.
  saveAwaited(awaitedReturns().filter((each) => !isAwaited(each)));
  return false;
}

/** False at every ordinary start. */
export const mayBeReturn = () => window.parent !== window || openers().length > 0 || awaitedReturns().some(isAwaited);

/**
 * Hands the address to the running app, and answers whether this window is done with. A frame always is, also a
 * stranger's: the app never starts in one.
 */
export async function handOverReturn() {
  const top = window.top!;
  if (top !== window && isOurs(top)) {
    tell(top, returnEvents.frame);
    return true;
  }
  const isTaken = openers().some((app) => tell(app, returnEvents.window));
  if (top !== window) {
    if (isTaken) top.close();
    return true;
  }
  if (!isTaken && !(await tellTabs())) return false;
  window.close();
  // A tab that may not close itself shows the app rather than nothing.
  await new Promise((done) => setTimeout(done, closingTime));
  return window.closed;
}
