import type { RefObject } from "preact";
import { useEffect, useRef } from "preact/hooks";

interface Pull {
  isEnabled?: boolean;
  /** The finger's distance below where it came down; 0 once it is lifted. */
  onMove: (distance: number) => void;
  /** A release further down than this ends in `onPulled`. */
  threshold: number;
  onPulled: () => void;
}

const slop = 8;
/** Where pulls are nested (a list in a sheet), the innermost takes the touch. */
const claimed = new WeakSet<Event>();

function isScrolled(element: Element | null): boolean {
  return element !== null && (element.scrollTop > 0 || isScrolled(element.parentElement));
}

/** Follows a finger that drags down where there is nothing left to scroll. */
export function usePullDown(target: RefObject<HTMLElement | null>, pull: Pull) {
  const latest = useRef(pull);
  latest.current = pull;
  const { isEnabled = true } = pull;

  useEffect(() => {
    if (!isEnabled) return undefined;
    const listening = new AbortController();
    const on = (type: "touchstart" | "touchmove" | "touchend" | "touchcancel", act: (event: TouchEvent) => void) =>
      target.current?.addEventListener(type, act, { passive: true, signal: listening.signal });
    let start: Touch | undefined;
    let distance: number | undefined;

    function release() {
      if (distance !== undefined) latest.current.onMove(0);
      start = distance = undefined;
    }
    on("touchstart", (event) => {
      release();
      if (claimed.has(event) || event.touches.length > 1 || isScrolled(event.target as Element)) return;
      claimed.add(event);
      start = event.touches[0];
    });
    on("touchmove", ({ touches: [finger] }) => {
      if (!start || !finger) return;
      const [across, down] = [Math.abs(finger.clientX - start.clientX), finger.clientY - start.clientY];
      if (distance === undefined) {
        if (Math.hypot(across, down) < slop) return;
        if (down < across) return release();
      }
      distance = Math.max(down, 0);
      latest.current.onMove(distance);
    });
    on("touchend", () => {
      const isPulled = (distance ?? 0) > latest.current.threshold;
      release();
      if (isPulled) latest.current.onPulled();
    });
    on("touchcancel", release);
    return () => listening.abort();
  }, [target, isEnabled]);
}

/** The element follows a finger downwards, and springs back unless it is let go far enough. */
export function useDragAway(target: RefObject<HTMLElement | null>, pull: Omit<Pull, "onMove">) {
  usePullDown(target, {
    ...pull,
    onMove(distance) {
      const style = target.current?.style;
      style?.setProperty("transition", distance > 0 ? "none" : null);
      style?.setProperty("translate", distance > 0 ? `0 ${distance}px` : null);
    },
  });
}
