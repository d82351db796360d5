import { useSignal } from "@preact/signals";
import { useState } from "preact/hooks";
import type { Observable } from "rxjs";
import { useSubscription } from "#/core";
import { useWhileOnTop } from "#/navigation";

/** The newest value of a feed that runs while the view is mounted. Behind another page it redraws nothing. */
export function useFeed<Value>(open: () => Observable<Value>, initial: Value) {
  const [feed] = useState(open);
  const newest = useSignal(initial);
  useSubscription(feed, (value) => (newest.value = value));
  return useWhileOnTop(() => newest.value);
}
