import { effect } from "@preact/signals";
import { Observable, take } from "rxjs";

/** Tells once, in a microtask, as soon as the question holds. It follows the signals that the question reads. */
export const becomesTrue = (holds: () => boolean) =>
  new Observable<void>((listener) =>
    effect(() => {
      if (holds()) queueMicrotask(() => listener.next());
    }),
  ).pipe(take(1));
