import { computed, type ReadonlySignal } from "@preact/signals";
import { createContext } from "preact";
import { useContext, useMemo } from "preact/hooks";
import { useWhileOnTop } from "#/navigation";

/** False inside a tab or a page that is kept behind another. Its rows then rest, and the feeds draw nothing there. */
export const IsShown = createContext(true);

/** Given by a row of a long list: false while the row is built, but above or below the screen. */
export const IsInSight = createContext<ReadonlySignal<boolean> | undefined>(undefined);

/** A field that a feed moves. Out of sight or behind another page the view rests, and catches up when it returns. */
export function useWhileInSight<Source, Key extends keyof Source>(source: Source, key: Key) {
  const isInSight = useContext(IsInSight);
  const seen = useMemo(() => {
    let last: Source[Key] | undefined;
    return computed(() => (isInSight?.value === false ? (last ??= source[key]) : (last = source[key])));
  }, [source, key, isInSight]);
  return useWhileOnTop(() => seen.value);
}
