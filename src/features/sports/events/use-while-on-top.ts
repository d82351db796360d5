import { untracked } from "@preact/signals";
import { useIsOnTop } from "#/navigation";

/** Follows what `read` reads only while the view's page is in front, so that the feeds draw nothing behind it. */
export const useWhileOnTop = <Value>(read: () => Value) => (useIsOnTop() ? read() : untracked(read));
