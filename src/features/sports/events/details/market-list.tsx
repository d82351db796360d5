import type { ComponentChildren } from "preact";
import { ChipListWidget, FavoriteWidget } from "#/features/sports/kit";
import { SportsbookLocale } from "#/texts";
import { EmptyPlaceHolderWidget, SvgIcon } from "#/ui";
import css from "./market-list.module.css";

export function FilterBar(props: { labels: string[]; selectedIndex: number; onSelected: (index: number) => unknown }) {
  return <ChipListWidget {...props} class={css.filters} />;
}

export function MarketList({ children }: { children: ComponentChildren }) {
  return <div class={css.list}>{children}</div>;
}

export function NoMarkets() {
  return <EmptyPlaceHolderWidget class={css.none} message={SportsbookLocale.current.noBetAvailableForThisMatchText} />;
}

interface FoldingCardProps {
  title: string;
  /** After the title. */
  marks?: ComponentChildren;
  isOpened: boolean;
  onToggle: () => unknown;
  isFavorite: boolean;
  onFavorite: () => unknown;
  /** Shown while it is open. */
  children: ComponentChildren;
}

/** The card of a market or of a group of markets. */
export function FoldingCard({ title, isOpened, children, ...props }: FoldingCardProps) {
  return (
    <section class={css.card} aria-label={title}>
      <div class={css.heading}>
        <h2>
          <button type="button" aria-expanded={isOpened} onClick={() => props.onToggle()}>
            {title}
            {props.marks}
          </button>
        </h2>
        <FavoriteWidget isFavorite={props.isFavorite} onTap={props.onFavorite} />
        <SvgIcon name={isOpened ? "up" : "down"} size={20} />
      </div>
      {isOpened && children && <div class={css.content}>{children}</div>}
    </section>
  );
}

/** Opens the list of a bet-builder tab. */
export function BetBuilderInfo({ warning }: { warning?: string }) {
  return (
    <>
      <p class={css.info}>
        <SvgIcon name="info" size={20} />
        {SportsbookLocale.current.betBuilderInfoText}
      </p>
      {warning && (
        <p class={css.warning} role="alert">
          <SvgIcon name="info" size={20} />
          {warning}
        </p>
      )}
    </>
  );
}
