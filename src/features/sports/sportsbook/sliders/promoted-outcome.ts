import { useComputed } from "@preact/signals";
import { TicketCubit } from "#/features/sports/betslip";
import type { Event, Market, Outcome } from "#/features/sports/offer";
import type { SportSlider } from "./sport-slider-cubit";

export interface PromotedOutcome {
  readonly event: Event;
  readonly market: Market;
  readonly outcome: Outcome;
}

/** The outcomes that boosted-odds sliders name, in their order. One that the event lacks is left out. */
export const boostedOutcomesOf = (sliders: readonly SportSlider[]): PromotedOutcome[] =>
  sliders.flatMap(({ slider, event }) =>
    slider.marketOutcomes
      .flatMap(({ outcomeIds }) => outcomeIds.map(Number))
      .flatMap((id) => {
        const market = [...event.markets.values()].find(({ outcomes }) => outcomes.has(id));
        return market ? [{ event, market, outcome: market.outcomes.get(id)! }] : [];
      }),
  );

/** What an outcome's button shows. The button must be keyed by its outcome. */
export function useStanding({ event, market, outcome }: PromotedOutcome) {
  const isSelected = useComputed(() => TicketCubit.instance.isOutcomeSelected(outcome.id, event.id)).value;
  return { isSelected, isLocked: !outcome.active || !market.active || event.active !== 1 };
}
