import { useRef } from "preact/hooks";

/** Brings the rows of an opened tile into view: the further down the finger was, the further the list scrolls. */
export function useScrollToItem() {
  const scroller = useRef<HTMLDivElement>(null);
  const touchedAt = useRef(0);
  return {
    scroller,
    notePointer: ({ clientY }: PointerEvent) => {
      touchedAt.current = clientY - (scroller.current?.getBoundingClientRect().top ?? 0);
    },
    scrollToItem: (isExpanded: boolean) => {
      if (isExpanded) setTimeout(() => scroller.current?.scrollTo({ top: touchedAt.current }), 250);
    },
  };
}
