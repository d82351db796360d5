import type { RefObject } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";

/**
 * Tells where the player scrolls, once for each turn: "reverse" is towards the end. The app's own scrolling is not
 * told; where it may cut into the player's, call the returned function first.
 */
export function useScrollDirection(
  box: RefObject<HTMLElement>,
  onDirection?: (direction: "forward" | "reverse") => unknown,
) {
  const gesture = useRef({ isPlayers: false, top: 0, direction: "", onDirection }).current;
  gesture.onDirection = onDirection;

  useLayoutEffect(() => {
    const scroller = box.current;
    const begin = () => Object.assign(gesture, { isPlayers: true, direction: "" });
    function follow() {
      const top = Math.max(0, scroller.scrollTop);
      const direction = top > gesture.top ? "reverse" : "forward";
      if (gesture.isPlayers && top !== gesture.top && direction !== gesture.direction) {
        gesture.direction = direction;
        gesture.onDirection?.(direction);
      }
      gesture.top = top;
    }
    // The browser cancels the pointer when it takes a touch over for scrolling.
    const listeners = {
      wheel: begin,
      pointercancel: begin,
      scroll: follow,
      scrollend: () => (gesture.isPlayers = false),
    };
    const mounted = new AbortController();
    for (const [name, listener] of Object.entries(listeners)) {
      scroller.addEventListener(name, listener, { passive: true, signal: mounted.signal });
    }
    return () => mounted.abort();
  }, [box, gesture]);

  return () => void (gesture.isPlayers = false);
}
