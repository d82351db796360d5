import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import css from "./paginated-list.module.css";

interface Props {
  /** Answers true when nothing more is to be loaded. */
  onLoadMore: (pageSize: number, page: number) => Promise<boolean>;
  children: ComponentChildren;
}

const pageSize = 20;
const nearEnd = 350;

/** Asks for pages 1, 2, 3 … when the scroller around or inside it nears its end. A new `key` counts afresh. */
export function PaginatedListView({ onLoadMore, children }: Props) {
  const wrapper = useRef<HTMLDivElement>(null!);
  const latest = useRef(onLoadMore);
  latest.current = onLoadMore;

  useEffect(() => {
    const list = wrapper.current;
    let page = 0;
    let isLoading = false;
    async function loadMore() {
      isLoading = true;
      try {
        page = (await latest.current(pageSize, page + 1)) ? 1 : page + 1;
      } finally {
        isLoading = false;
      }
    }
    function onScroll({ target }: Event) {
      if (isLoading || !(target instanceof Element) || !(target.contains(list) || list.contains(target))) return;
      if (target.scrollTop > 0 && target.scrollHeight - target.clientHeight - target.scrollTop <= nearEnd) {
        void loadMore();
      }
    }
    document.addEventListener("scroll", onScroll, true);
    return () => document.removeEventListener("scroll", onScroll, true);
  }, []);

  return (
    <div ref={wrapper} class={css.wrapper}>
      {children}
    </div>
  );
}
