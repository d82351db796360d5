import { useEffect } from "preact/hooks";
import { formatSportDate } from "#/features/sports/kit";
import { type Event, SportsCubit } from "#/features/sports/offer";
import type { Stack } from "#/navigation";
import { classes } from "#/ui";
import { openEventDetails } from "../details/open-details";
import { BetButtonsWidget } from "../odds/bet-buttons-widget";
import { sportOf } from "../sport-of";
import css from "./cards.module.css";
import { DailyBonusIconWidget } from "./daily-bonus-icon-widget";

interface Props {
  event: Event;
  /** Where a tap opens the details, if not on the current tab. */
  stack?: Stack;
  class?: string;
}

/** A prematch event in a list. It has no margin, and costs no layout while it is out of sight. */
export function EventCard({ event, stack, class: name }: Props) {
  const [firstMarket] = event.markets.values();
  useEffect(() => SportsCubit.instance.follow(event), [event]);
  return (
    <article class={classes(css.card, name)} data-event={event.id}>
      <button type="button" class={css.open} onClick={() => void openEventDetails(event, stack)}>
        <span class={css.path}>{[sportOf(event).name, event.categoryName, event.tournamentName].join(" • ")}</span>
        <span class={css.time}>
          <span>{formatSportDate(event.startsAt, { toUpperCase: true })}</span>
          <span>{event.displayId}</span>
        </span>
        <span class={css.teams}>
          <span>{event.competitors.map((competitor) => competitor.name).join(" - ") || event.name}</span>
          <DailyBonusIconWidget event={event} />
        </span>
      </button>
      {firstMarket?.name && firstMarket.outcomes.size > 0 && (
        <div class={css.bets}>
          <BetButtonsWidget market={firstMarket} event={event} moreMarketsCount={event.totalMarkets - 1} />
        </div>
      )}
    </article>
  );
}
