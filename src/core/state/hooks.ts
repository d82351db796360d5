import { useLayoutEffect, useRef, useState } from "preact/hooks";
import type { Observable } from "rxjs";
import { log } from "#/platform";
import { latestWins, succeeds } from "./calls";

export type Loadable<T> = { status: "loading" } | { status: "failed"; error: unknown } | { status: "ready"; value: T };

/**
 * Asks a model for something when the view opens and whenever `key` changes; only the newest answer counts.
 * During `reload` what was loaded stays on screen, and after a `renew` that failed (it answers false) too. What is
 * `atHand` when the view opens is drawn at once, unasked.
 */
export function useLoad<T>(
  load: () => Promise<T>,
  key?: unknown,
  atHand?: () => T | undefined,
): [Loadable<T>, reload: () => Promise<void>, renew: () => Promise<boolean>] {
  const [answer, setAnswer] = useState<{ key: unknown; state: Loadable<T> } | undefined>(() => {
    const value = atHand?.();
    return value === undefined ? undefined : { key, state: { status: "ready", value } };
  });
  const mustAsk = useRef(!answer);
  const [newest] = useState(() => latestWins());
  const state: Loadable<T> = answer && answer.key === key ? answer.state : { status: "loading" };

  const ask = () => newest(load(), (value) => setAnswer({ key, state: { status: "ready", value } }));
  const reload = async () => {
    if (state.status === "failed") setAnswer(undefined);
    try {
      await ask();
    } catch (error) {
      log.warn("A load failed", error);
      setAnswer({ key, state: { status: "failed", error } });
    }
  };
  const latest = useRef(reload);
  latest.current = reload;
  useLayoutEffect(() => {
    if (mustAsk.current) void latest.current();
    mustAsk.current = true;
  }, [key]);
  return [state, reload, () => succeeds(ask())];
}

/** Listens to a stream while the view is mounted. */
export function useSubscription<T>(source: Observable<T>, listener: (value: T) => void) {
  const latest = useRef(listener);
  latest.current = listener;
  useLayoutEffect(() => {
    const subscription = source.subscribe((value) => latest.current(value));
    return () => subscription.unsubscribe();
  }, [source]);
}
