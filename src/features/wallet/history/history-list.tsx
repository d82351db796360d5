import type { ComponentChildren, FunctionComponent } from "preact";
import { useLayoutEffect } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import {
  CenteredSpinner,
  classes,
  CustomDropdownWidget,
  ErrorState,
  ListEnd,
  NoDataPlaceholder,
  ResponsiveGridView,
  SvgIcon,
  useRenewal,
} from "#/ui";
import { BalanceModel } from "../balance/balance-model";
import type { HistoryPager } from "./history-pager";
import css from "./history.module.css";

export interface HistoryHeader {
  icon: string;
  title: string;
}

/** A history's heading over its filters and its list. It scrolls by itself, so that each tab keeps its place. */
export function HistoryPage({ icon, title, children }: HistoryHeader & { children: ComponentChildren }) {
  return (
    <div class={css.page}>
      <h2 class={css.heading}>
        <SvgIcon name={icon} />
        {title}
      </h2>
      {children}
    </div>
  );
}

export function PeriodDropdown(props: { days: number; onChanged: (days: number) => void; testId: string }) {
  const texts = LumoraLocale.current;
  const items = [
    { label: texts.transactionHistoryPeriodDropdownAllOption, value: 10_000 },
    { label: texts.transactionHistoryPeriodDropdownOneDayOption, value: 1 },
    ...[7, 30, 60, 90].map((value) => ({
      label: texts.transactionHistoryPeriodDropdownMultipleDaysOption(value),
      value,
    })),
  ];
  return (
    <CustomDropdownWidget
      items={items}
      hintText={texts.transactionHistoryPeriodDropdownHintText}
      initialValue={items.find(({ value }) => value === props.days)}
      testId={props.testId}
      onChanged={({ value }) => props.onChanged(value)}
    />
  );
}

interface ListProps<Item> {
  /** A new pager starts the list anew; the former rows stay until its first page has come. */
  pager: HistoryPager;
  items: readonly Item[];
  Card: FunctionComponent<{ item: Item }>;
  /** What the history is of, for the text of an empty one. */
  subject: string;
}

/** Fills whole rows of a grid of one to six columns. */
const blockSize = 60;

const blocksOf = <Item,>(items: readonly Item[]) =>
  Array.from({ length: Math.ceil(items.length / blockSize) }, (_, at) =>
    items.slice(at * blockSize, (at + 1) * blockSize),
  );

export function HistoryList<Item>({ pager, items, Card, subject }: ListProps<Item>) {
  useLayoutEffect(() => void pager.loadNext(), [pager]);
  useRenewal(() => pager.renew(), BalanceModel.instance.moves$);
  const [status, pagesLoaded] = [pager.status.value, pager.pagesLoaded.value];
  const loadNext = () => pager.loadNext();
  // What is left from the former filters must not pass for the answer to the new ones.
  const shown = status === "failed" && pagesLoaded === 0 ? [] : items;

  return (
    <>
      {shown.length > 0 && (
        <div class={classes(css.blocks, pagesLoaded === 0 && css.outdated)}>
          {blocksOf(shown).map((block, blockAt) => (
            <ResponsiveGridView key={blockAt}>
              {block.map((item, at) => (
                <Card key={at} item={item} />
              ))}
            </ResponsiveGridView>
          ))}
        </div>
      )}
      {status === "loading" && (pagesLoaded > 0 || shown.length === 0) && <CenteredSpinner />}
      {status === "failed" && <ErrorState onRetry={loadNext} />}
      {status === "idle" && pagesLoaded > 0 && <ListEnd key={pagesLoaded} margin="350px" onReached={loadNext} />}
      {(status === "complete" || status === "renewing") && shown.length === 0 && (
        <NoDataPlaceholder message={LumoraLocale.current.noHistoryText(subject)} />
      )}
    </>
  );
}
