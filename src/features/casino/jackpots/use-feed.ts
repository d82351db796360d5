import { useState } from "preact/hooks";
import type { Observable } from "rxjs";
import { useSubscription } from "#/core";

/** The newest value of a feed that runs while the view is mounted. */
export function useFeed<Value>(open: () => Observable<Value>, initial: Value) {
  const [feed] = useState(open);
  const [value, setValue] = useState(initial);
  useSubscription(feed, setValue);
  return value;
}
