import { useRef } from "preact/hooks";

const leastDistance = 48;

/** Handlers for an element that answers a swipe to the left, and still scrolls up and down. */
export function useSwipeLeft(onSwipe: () => void) {
  const start = useRef<Touch | undefined>(undefined);
  return {
    onTouchStart: ({ touches }: TouchEvent) => (start.current = touches[0]),
    onTouchEnd({ changedTouches }: TouchEvent) {
      const [from, to] = [start.current, changedTouches[0]];
      if (!from || !to) return;
      if (from.clientX - to.clientX > Math.max(leastDistance, 2 * Math.abs(from.clientY - to.clientY))) onSwipe();
    },
  };
}
