import { type ComponentChildren, createContext } from "preact";
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { NEVER, type Observable } from "rxjs";
import { useSubscription } from "#/core";
import { useScrollDirection } from "#/features/sports/kit";
import { classes } from "#/ui";
import css from "./lists.module.css";
import { NearRows } from "./near-rows";

export const OwnRows = createContext<Record<"near" | "inSight", NearRows> | undefined>(undefined);

interface Props {
  children: ComponentChildren;
  /** Hears where the player scrolls: "reverse" is towards the end. */
  onDirection?: (direction: "forward" | "reverse") => void;
  backToTop?: Observable<unknown>;
  class?: string;
  testId?: string;
}

/** The scrolling body of a sportsbook page. */
export function ListScroller({ children, onDirection, backToTop = NEVER, ...props }: Props) {
  const box = useRef<HTMLDivElement>(null!);
  const [rows] = useState(() => ({
    near: new NearRows(() => box.current, { screens: 2 }),
    inSight: new NearRows(() => box.current, { screens: 0.2 }),
  }));
  const takeOver = useScrollDirection(box, onDirection);
  useLayoutEffect(() => () => Object.values(rows).forEach((each) => each.dispose()), [rows]);

  useSubscription(backToTop, () => {
    takeOver();
    box.current.scrollTo({
      top: 0,
      behavior: matchMedia("(prefers-reduced-motion: reduce)").matches ? "auto" : "smooth",
    });
  });

  return (
    <div
      ref={box}
      class={classes(css.scroller, props.class)}
      data-testid={props.testId}
      onScroll={() => Object.values(rows).forEach((each) => each.followScroll())}
    >
      <OwnRows value={rows}>{children}</OwnRows>
    </div>
  );
}
