import { useLoad } from "#/core";

/** A list of the catalogue, asked for anew when `key` changes; undefined while it is on its way. */
export function useCatalogue<Item>(
  load: () => Promise<readonly Item[]>,
  key?: unknown,
  atHand?: () => readonly Item[] | undefined,
) {
  const [state, reload] = useLoad(load, key, atHand);
  const items = state.status === "loading" ? undefined : state.status === "ready" ? state.value : [];
  return [items, reload] as const;
}
