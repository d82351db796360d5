import { maxFittingColumns, pickOutcome } from "#/features/sports/events";
import { Button } from "#/features/sports/kit";
import type { Event, Market } from "#/features/sports/offer";
import { viewport } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import { type PromotedOutcome, useStanding } from "../sliders/promoted-outcome";
import css from "./stories.module.css";

/** The first three odds of a market, large, inside a story. */
export function StoryBetButtonsWidget({ market, event }: { market: Market; event: Event }) {
  const stored = [...market.outcomes.values()];
  const outcomes = (market.sortOutcomes ? stored.sort((a, b) => a.position - b.position) : stored).slice(0, 3);
  if (!outcomes.length || !market.active || event.active !== 1) {
    return <p class={css.noBet}>{SportsbookLocale.current.noBetAvailableText}</p>;
  }
  const names = outcomes.map(({ name }) => name);
  return (
    <div class={maxFittingColumns(names, viewport.value.width) === 3 ? css.besideEachOther : css.stacked}>
      {outcomes.map((outcome) => (
        <StoryOutcome key={outcome} event={event} market={market} outcome={outcome} />
      ))}
    </div>
  );
}

function StoryOutcome(promoted: PromotedOutcome) {
  const { event, market, outcome } = promoted;
  const { isSelected, isLocked } = useStanding(promoted);
  const odd = outcome.odd.toFixed(2);
  return (
    <div class={css.outcome}>
      <span class="cut">{outcome.name}</span>
      <Button
        label={isLocked ? outcome.name : `${outcome.name} ${odd}`}
        selected={isSelected}
        locked={isLocked}
        oddChange={outcome.oddValueChange}
        onTap={() => pickOutcome(outcome, market, event)}
      >
        {isLocked ? <SvgIcon name="lock" size={22} /> : odd}
      </Button>
    </div>
  );
}
