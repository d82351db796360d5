import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useState } from "preact/hooks";
import type { Observable } from "rxjs";
import { classes } from "../classes";
import { PullToRefresh } from "../gestures/pull-to-refresh";
import { EmptyPlaceHolderWidget, ErrorState } from "../waiting/placeholders";
import { CenteredSpinner } from "../waiting/spinner";
import { ListEnd } from "./list-end";
import { type PageSource, Pager } from "./pager";
import css from "./paginated-list.module.css";
import { useRenewal } from "./use-renewal";

export interface PaginatedListProps<Item> extends PageSource<Item> {
  /** Draws one row, with its `key`. */
  itemBuilder: (item: Item, index: number) => ComponentChildren;
  /** Each event loads the list anew from its first page. */
  refreshOn?: Observable<unknown>;
  /** Each event, and each return to the list, asks anew for what it shows. It stays on the screen meanwhile. */
  renewOn?: Observable<unknown>;
  canPullToRefresh?: boolean;
  emptyWidget?: ComponentChildren;
  /** Between rows, in pixels. */
  gap?: number;
  /** Of the box around the rows. */
  class?: string;
}

/** Loads pages of 100 (or `pageSize`) as the player scrolls. It stands inside a scroller. */
export function PaginatedList<Item>(props: PaginatedListProps<Item>) {
  const { items, refreshOn, canPullToRefresh = false, gap = 0 } = props;
  const [pager] = useState(() => new Pager(props));
  pager.source = props;
  useLayoutEffect(() => void pager.loadNext(), [pager]);
  useEffect(() => {
    const subscription = refreshOn?.subscribe(() => void pager.refresh());
    return () => subscription?.unsubscribe();
  }, [pager, refreshOn]);

  useRenewal(() => pager.renew(), props.renewOn);

  const [status, offset] = [pager.status.value, pager.offset.value];
  const loadNext = () => pager.loadNext();
  return (
    <PullToRefresh isEnabled={canPullToRefresh} onRefresh={() => pager.refresh()}>
      {items.value.length > 0 && (
        <div class={classes(css.rows, props.class)} style={{ gap: `${gap}px` }}>
          {items.value.map(props.itemBuilder)}
        </div>
      )}
      {status === "complete" && items.value.length === 0 && (props.emptyWidget ?? <EmptyPlaceHolderWidget />)}
      {status === "loading" && <CenteredSpinner />}
      {status === "failed" && <ErrorState onRetry={loadNext} />}
      {status === "idle" && offset > 0 && (
        <ListEnd key={offset} margin={`${Math.round(innerWidth * 0.3)}px`} onReached={loadNext} />
      )}
    </PullToRefresh>
  );
}
