import { useEffect, useRef } from "preact/hooks";

/** The nearest ancestor that scrolls up and down. */
export function scrollerOf(element: Element): Element | null {
  const parent = element.parentElement;
  return !parent || /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : scrollerOf(parent);
}

/** Stands after a list and tells when it comes within `margin` of the view. A new `key` makes it look again. */
export function ListEnd({ margin, onReached }: { margin: string; onReached: () => unknown }) {
  const end = useRef<HTMLDivElement>(null!);
  const latest = useRef(onReached);
  latest.current = onReached;
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => entries.at(-1)?.isIntersecting && latest.current(), {
      root: scrollerOf(end.current),
      rootMargin: `${margin} 0px`,
    });
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [margin]);
  return <div ref={end} style={{ gridColumn: "1 / -1", minHeight: "1px" }} />;
}
