import { type ComponentChildren, createContext } from "preact";
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { NEVER, type Observable } from "rxjs";
import { useSubscription } from "#/core";
import { classes } from "#/ui";
import css from "./lists.module.css";
import { NearRows } from "./near-rows";

export const OwnRows = createContext<NearRows | undefined>(undefined);

interface Props {
  children: ComponentChildren;
  /** Hears where the player scrolls: "reverse" is towards the end. The app's own scrolling is not told. */
  onDirection?: (direction: "forward" | "reverse") => void;
  backToTop?: Observable<unknown>;
  class?: string;
  testId?: string;
}

/** The scrolling body of a sportsbook page. */
export function ListScroller({ children, onDirection, backToTop = NEVER, ...props }: Props) {
  const box = useRef<HTMLDivElement>(null!);
  const [rows] = useState(() => new NearRows(() => box.current));
  const gesture = useRef({ isPlayers: false, top: 0, direction: "" }).current;

  useLayoutEffect(() => {
    const scroller = box.current;
    const begin = () => Object.assign(gesture, { isPlayers: true, direction: "" });
    // The browser cancels the pointer when it takes a touch over for scrolling.
    const starts = ["wheel", "pointercancel"];
    for (const name of starts) scroller.addEventListener(name, begin, { passive: true });
    return () => {
      for (const name of starts) scroller.removeEventListener(name, begin);
      rows.dispose();
    };
  }, [gesture, rows]);

  useSubscription(backToTop, () => {
    gesture.isPlayers = false;
    box.current.scrollTo({
      top: 0,
      behavior: matchMedia("(prefers-reduced-motion: reduce)").matches ? "auto" : "smooth",
    });
  });

  function followScroll() {
    const top = Math.max(0, box.current.scrollTop);
    const direction = top > gesture.top ? "reverse" : "forward";
    if (gesture.isPlayers && top !== gesture.top && direction !== gesture.direction) {
      gesture.direction = direction;
      onDirection?.(direction);
    }
    gesture.top = top;
  }

  return (
    <div
      ref={box}
      class={classes(css.scroller, props.class)}
      data-testid={props.testId}
      onScroll={followScroll}
      onScrollEnd={() => (gesture.isPlayers = false)}
    >
      <OwnRows value={rows}>{children}</OwnRows>
    </div>
  );
}
