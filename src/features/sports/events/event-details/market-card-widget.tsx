import type { Market } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import { DailyBonusIconWidget } from "../cards/daily-bonus-icon-widget";
import { FoldingCard } from "../details/market-list";
import { BetButtonsWidget } from "../odds/bet-buttons-widget";
import type { EventDetailsCubit } from "./event-details-cubit";
import css from "./event-details.module.css";

interface Props {
  details: EventDetailsCubit;
  market: Market;
  isBetBuilder?: boolean;
}

export function MarketCardWidget({ details, market, isBetBuilder }: Props) {
  const event = details.event.value;
  return (
    <FoldingCard
      title={market.name}
      marks={!isBetBuilder && <DailyBonusIconWidget event={event} market={market} />}
      isOpened={details.opened.has(market.id)}
      onToggle={() => details.opened.toggle(market.id)}
      isFavorite={market.favourite}
      onFavorite={() => details.toggleFavorite(market)}
    >
      {market.outcomes.size > 0 && (
        <>
          <BetButtonsWidget
            market={market}
            event={event}
            showAllOutcomes
            betBuilderOutcomeIds={isBetBuilder ? details.betBuilderOutcomeIds.value : undefined}
          />
          {!isBetBuilder && <MarketInfoWidget details={details} market={market} />}
        </>
      )}
    </FoldingCard>
  );
}

function MarketInfoWidget({ details: { infoOpened }, market }: Props) {
  const described = [...market.outcomes.values()].filter((outcome) => outcome.description);
  if (!described.length) return null;
  const isOpened = infoOpened.has(market.id);
  return (
    <button type="button" class={css.info} aria-expanded={isOpened} onClick={() => infoOpened.toggle(market.id)}>
      <span class={css.infoTitle}>
        <SvgIcon name="info" size={18} />
        {SportsbookLocale.current.infoPariere}
      </span>
      {isOpened && described.map(({ id, name, description }) => <span key={id}>{`${name} - ${description}`}</span>)}
    </button>
  );
}
