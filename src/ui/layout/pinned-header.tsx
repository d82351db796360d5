import type { ComponentChildren } from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { scrollerOf } from "../lists/list-end";
import css from "./pinned-header.module.css";

interface Props {
  height: number;
  children: (overlapsContent: boolean) => ComponentChildren;
}

/** Sticks to the top of its scroller, and knows when content passes beneath it. */
export function PinnedHeader({ height, children }: Props) {
  const restingPlace = useRef<HTMLDivElement>(null!);
  const [overlapsContent, setOverlaps] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setOverlaps(entries.at(-1)?.isIntersecting === false), {
      root: scrollerOf(restingPlace.current),
      rootMargin: "0px 0px 1000% 0px",
    });
    observer.observe(restingPlace.current);
    return () => observer.disconnect();
  }, []);
  return (
    <>
      <div ref={restingPlace} />
      <div class={css.header} style={{ height: `${height}px` }}>
        {children(overlapsContent)}
      </div>
    </>
  );
}
