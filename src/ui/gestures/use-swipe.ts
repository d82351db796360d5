import { useRef } from "preact/hooks";

/** Pixels sideways from which a drag turns the page. */
const turnAt = 60;

/**
 * The handlers of an element whose page a finger turns: `step` is 1 towards the next and -1 towards the one before.
 * The element needs `touch-action: pan-y`.
 */
export function useSwipe(onSwipe: (step: number) => unknown) {
  const start = useRef<PointerEvent>(undefined);
  return {
    onPointerDown: (event: PointerEvent) => {
      // With a mouse and in a field the same movement selects text, and a carousel turns its own slides.
      const isTaken = event.pointerType === "mouse" || (event.target as Element).closest("input, [data-align]");
      start.current = isTaken ? undefined : event;
    },
    onPointerUp: ({ clientX, clientY }: PointerEvent) => {
      if (!start.current) return;
      const [across, down] = [start.current.clientX - clientX, start.current.clientY - clientY];
      start.current = undefined;
      if (Math.abs(across) > Math.max(turnAt, 2 * Math.abs(down))) onSwipe(Math.sign(across));
    },
  };
}
