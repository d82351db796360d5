import { useRef } from "preact/hooks";
import { isFling, rimDistance } from "./wheel-geometry";

export interface RimDragListener {
  onStart: () => void;
  /** With the pixels dragged so far, clockwise. */
  onMove: (distance: number) => void;
  onEnd: (distance: number, wasFlung: boolean) => void;
}

/** The speed of a release is that of its last moments. */
const speedWindow = 100;

/** Pointer handlers for a round thing that one finger can turn. */
export function useRimDrag(listener: RimDragListener) {
  const drag = useRef<{ distance: number; trail: PointerEvent[] }>(undefined);

  function onPointerDown(down: PointerEvent) {
    if (!down.isPrimary) return;
    (down.currentTarget as Element).setPointerCapture(down.pointerId);
    drag.current = { distance: 0, trail: [down] };
    listener.onStart();
  }

  function onPointerMove(event: PointerEvent) {
    if (!drag.current || !event.isPrimary) return;
    const { trail } = drag.current;
    const [last, box] = [trail.at(-1)!, (event.currentTarget as Element).getBoundingClientRect()];
    drag.current.distance += rimDistance(
      { x: event.clientX - box.x - box.width / 2, y: event.clientY - box.y - box.height / 2 },
      { x: event.clientX - last.clientX, y: event.clientY - last.clientY },
    );
    drag.current.trail = [...trail.slice(-20), event];
    listener.onMove(drag.current.distance);
  }

  function release(event: PointerEvent) {
    if (!drag.current || !event.isPrimary) return;
    const { distance, trail } = drag.current;
    drag.current = undefined;
    const from = trail.find(({ timeStamp }) => event.timeStamp - timeStamp <= speedWindow) ?? event;
    const pixels = Math.hypot(event.clientX - from.clientX, event.clientY - from.clientY);
    const speed = (1000 * pixels) / Math.max(event.timeStamp - from.timeStamp, 1);
    listener.onEnd(distance, event.type === "pointerup" && isFling(distance, speed));
  }

  return { onPointerDown, onPointerMove, onPointerUp: release, onPointerCancel: release };
}
