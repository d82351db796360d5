import { effect, untracked } from "@preact/signals";
import { dequal } from "dequal";
import { useLayoutEffect, useState } from "preact/hooks";
import { nextPaint } from "#/platform";

/** What `read` gives, one frame behind: the frame of a tap then has only the tapped button to draw. */
export function useAfterPaint<Value>(read: () => Value) {
  const [shown, setShown] = useState(() => ({ value: untracked(read) }));
  useLayoutEffect(() => {
    let isBehind = false;
    return effect(() => {
      // Once behind it reads nothing, and so sleeps through the further states of the same tap.
      if (isBehind || dequal(read(), shown.value)) return;
      isBehind = true;
      void nextPaint().then(() => setShown({ value: read() }));
    });
  }, [read, shown]);
  return shown.value;
}
