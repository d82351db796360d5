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

interface Props {
  onDelete: () => unknown;
  /** A swipe to the right does nothing. */
  isLeftOnly?: boolean;
  children: ComponentChildren;
}

/** A row that is deleted by a swipe to either side. It returns to its place unless the owner removes it. */
export function SwipeToDelete({ onDelete, isLeftOnly, children }: Props) {
  const [shift, setShift] = useState(0);
  const start = useRef<number>(undefined);

  function distance({ clientX }: PointerEvent) {
    const across = clientX - (start.current ?? clientX);
    return isLeftOnly ? Math.min(across, 0) : across;
  }
  function move(event: PointerEvent) {
    const across = distance(event);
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
    const across = distance(event);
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
