import { useEffect, useRef, useState } from "preact/hooks";
import { type Loadable, untilAnswered, useLoad } from "#/core";

/**
 * A list of the catalogue, asked for anew when `key` changes; undefined while it is on its way. After a failure it is
 * empty, and asked for until it comes.
 */
export function useCatalogue<Item>(
  load: () => Promise<readonly Item[]>,
  key?: unknown,
  atHand?: () => readonly Item[] | undefined,
) {
  const [state, reload, renew] = useLoad(load, key, atHand);
  const latest = useRef(load);
  latest.current = load;
  const [late, setLate] = useState<{ after: Loadable<readonly Item[]>; items: readonly Item[] }>();
  useEffect(() => {
    if (state.status !== "failed") return;
    let isWanted = true;
    void untilAnswered(latest.current, () => isWanted).then((items) => items && setLate({ after: state, items }));
    return () => void (isWanted = false);
  }, [state]);

  if (state.status === "loading") return [undefined, reload, false, renew] as const;
  if (state.status === "ready") return [state.value, reload, false, renew] as const;
  const isLate = late?.after === state;
  return [isLate ? late.items : [], reload, !isLate, renew] as const;
}
