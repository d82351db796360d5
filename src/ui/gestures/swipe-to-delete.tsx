import type { ComponentChildren } from "preact";
import { useRef, useState } from "preact/hooks";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import css from "./gestures.module.css";

function SwipeToDeleteBackground({ direction }: { direction: "startToEnd" | "endToStart" }) {
  const isPrimary = direction === "startToEnd";
  return (
    <div
      class={classes(css.bin, !isPrimary && css.binAtEnd)}
      data-testid={isPrimary ? "TrashActionButtonPrimary" : "TrashActionButtonSecondary"}
    >
      <span data-testid="_TrashActionButtonIcon">
        <SvgIcon name="icons/delete" size={22} />
      </span>
    </div>
  );
}

const slop = 10;
const deletingShare = 0.4;

/** A row that is deleted by a swipe to either side. It returns to its place unless the owner removes it. */
export function SwipeToDelete({ onDelete, children }: { onDelete: () => unknown; children: ComponentChildren }) {
  const [shift, setShift] = useState(0);
  const start = useRef<number>(undefined);

  function move(event: PointerEvent) {
    const across = event.clientX - (start.current ?? event.clientX);
    if (shift === 0 && Math.abs(across) < slop) return;
    // With the pointer captured, the release is no tap on what lies inside.
    (event.currentTarget as Element).setPointerCapture(event.pointerId);
    setShift(across);
  }
  function reset() {
    start.current = undefined;
    setShift(0);
  }
  function release(event: PointerEvent) {
    const across = event.clientX - (start.current ?? event.clientX);
    reset();
    if (Math.abs(across) > (event.currentTarget as Element).clientWidth * deletingShare) onDelete();
  }

  return (
    <div
      class={css.swipeable}
      onPointerDown={(event) => (start.current = event.clientX)}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={reset}
      onPointerLeave={reset}
    >
      {shift !== 0 && <SwipeToDeleteBackground direction={shift > 0 ? "startToEnd" : "endToStart"} />}
      <div class={shift === 0 ? css.settling : undefined} style={{ translate: `${shift}px` }}>
        {children}
      </div>
    </div>
  );
}
