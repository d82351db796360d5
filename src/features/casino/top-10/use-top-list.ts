import { useReturn } from "#/navigation";
import { useCatalogue } from "../catalogue/use-catalogue";

/** Asked for anew when the player returns: the lobby may have been open for days, and the list is of the last hour or day. */
export function useTopList<Item>(load: () => Promise<readonly Item[]>, key?: unknown) {
  const [items, , , renew] = useCatalogue(load, key);
  useReturn(() => items && renew());
  return items;
}
