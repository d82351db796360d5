import { useEffect, useRef } from "preact/hooks";
import { merge, type Observable, skip } from "rxjs";
import { untilAnswered } from "#/core";
import { useIsOnTop } from "#/navigation";
import { appLifecycleSubject, isForeground } from "#/platform";

/**
 * Asks anew at each of the `causes` that comes while the view is in front, and at each return to it. What `ask` could not
 * have (it answers false) is asked for again.
 */
export function useRenewal(ask: () => Promise<boolean>, causes?: Observable<unknown>) {
  const isOnTop = useIsOnTop();
  const latest = useRef(ask);
  latest.current = ask;
  const isNew = useRef(true);
  useEffect(() => {
    const isReturn = !isNew.current;
    isNew.current = false;
    if (!isOnTop || !causes) return undefined;
    let last: object | undefined;
    function renew() {
      const own = (last = {});
      void untilAnswered(
        async () => (await latest.current()) || undefined,
        () => own === last,
      );
    }
    if (isReturn) renew();
    const subscription = merge(causes, appLifecycleSubject.pipe(skip(1))).subscribe(() => isForeground() && renew());
    return () => {
      last = undefined;
      subscription.unsubscribe();
    };
  }, [causes, isOnTop]);
}
