import { computed, signal } from "@preact/signals";
import { StorageService } from "./storage/storage-service";
import { uuid } from "./uuid";

const isDesk = globalThis.matchMedia?.("(hover: hover) and (pointer: fine)").matches ?? false;

/** In CSS pixels. The app fills every phone and tablet; on a desk it stands in the middle, as wide as a tablet. */
export const widestApp = isDesk ? 1180 : Infinity;

const measure = () => ({
  width: Math.min(globalThis.innerWidth ?? 390, widestApp),
  height: globalThis.innerHeight ?? 844,
});

/** The app's size in CSS pixels. Layouts prefer CSS; this is for rules that count, such as tiles in a row. */
export const viewport = signal(measure());

function follow() {
  const [before, now] = [viewport.peek(), measure()];
  // The on-screen keyboard takes height alone. It neither turns the device nor makes a phone of a tablet.
  const isTyping = document.activeElement?.matches("input, textarea, iframe");
  if (!isTyping || now.width !== before.width || now.height > before.height) viewport.value = now;
}
globalThis.addEventListener?.("resize", follow);

const shortestSide = computed(() => Math.min(viewport.value.width, viewport.value.height));
const landscape = computed(() => viewport.value.width > viewport.value.height);

export const checkIfDeviceIsPhoneOrTablet = () => (shortestSide.value < 500 ? "phone" : "tablet");
export const isPhone = () => checkIfDeviceIsPhoneOrTablet() === "phone";
export const isLargeScreen = () => shortestSide.value > 700;
export const isLandscape = () => landscape.value;

/** Settles once the coming frame has been painted. */
export const nextPaint = () => new Promise<void>((done) => requestAnimationFrame(() => setTimeout(done)));

type Orientation = "any" | "portrait-primary" | "landscape";

/** Only an installed or full-screen app may lock; elsewhere the player keeps the choice. */
export function lockOrientation(orientation: Orientation) {
  const lockable = globalThis.screen?.orientation as { lock?: (to: Orientation) => Promise<void> } | undefined;
  lockable?.lock?.(orientation).catch(() => undefined);
}

/** The usual policy: phones upright, tablets any way. */
export const setDeviceOrientations = () => lockOrientation(isPhone() ? "portrait-primary" : "any");

/** An iPhone's full screen is its video player's, of which the document knows nothing. */
export function leaveFullScreen() {
  if (document.fullscreenElement) document.exitFullscreen().catch(() => undefined);
  for (const video of document.querySelectorAll("video"))
    if (video.webkitPresentationMode === "fullscreen") video.webkitExitFullscreen?.();
}

/** A random id that stays with this installation. */
export function getDeviceID() {
  const id = StorageService.instance.getString("deviceId") ?? uuid();
  StorageService.instance.save("deviceId", id);
  return id;
}
