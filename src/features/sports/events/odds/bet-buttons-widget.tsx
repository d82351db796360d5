import type { Event, Market } from "#/features/sports/offer";
import { prematchButtonsPerRow } from "./arrangement";
import { NoBetAvailable, OddsButtons, screenWidth } from "./odds-buttons";
import { builderChoice, slipChoice } from "./prematch-choices";

interface Props {
  market: Market;
  event: Event;
  moreMarketsCount?: number;
  showAllOutcomes?: boolean;
  limitToThreeOutcomes?: boolean;
  /** Makes them the bet builder's buttons, for these outcomes only. */
  betBuilderOutcomeIds?: ReadonlySet<number>;
}

/** The odds of one prematch market. */
export function BetButtonsWidget({ market, event, moreMarketsCount = 0, betBuilderOutcomeIds, ...props }: Props) {
  const stored = [...market.outcomes.values()];
  const sorted = market.sortOutcomes ? stored.toSorted((a, b) => a.position - b.position) : stored;
  const offered = sorted.filter(({ id }) => betBuilderOutcomeIds?.has(id) ?? true);
  const isCut = props.limitToThreeOutcomes || (!props.showAllOutcomes && offered.length > 4);
  const shown = isCut ? offered.slice(0, 3) : offered;
  const hasMore = moreMarketsCount > 0;
  if (!shown.length || !(hasMore || (market.active && event.active === 1))) return <NoBetAvailable />;

  const names = stored.map(({ name }) => name);
  const choiceOf = betBuilderOutcomeIds ? builderChoice : slipChoice;
  return (
    <OddsButtons
      choices={shown.map((outcome) => choiceOf(outcome, market, event))}
      perRow={hasMore ? shown.length : prematchButtonsPerRow(names, shown.length, screenWidth.value)}
      moreCount={moreMarketsCount}
    />
  );
}
