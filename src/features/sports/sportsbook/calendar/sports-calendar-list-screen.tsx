import { useLayoutEffect, useState } from "preact/hooks";
import { isSameDay } from "#/core";
import { ChipListWidget, formatSportDate } from "#/features/sports/kit";
import { DateTimeInterval, type Event, HourFilterItem, Meta, SportsCubit } from "#/features/sports/offer";
import { nextPaint } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner } from "#/ui";
import { announceLength } from "../lists/announce-length";
import { EventList, PrematchScroller } from "../lists/offer-lists";
import { NoItems } from "../lists/no-items";
import { RestingRow } from "../lists/resting-row";
import { SportsScreenCubit } from "../prematch/sports-screen-cubit";
import { SportSliderCubit } from "../sliders/sport-slider-cubit";
import { SportSliderWidget } from "../sliders/sport-slider-widget";
import css from "./calendar.module.css";
import { DayFilter } from "./day-filter";
import { EventGroupHeader } from "./event-group-header";

/** The events of the selected sport on one day, by tournament. */
export function SportsCalendarListScreen() {
  return (
    <>
      <DayFilterWidget />
      <PrematchScroller testId="sportsCalendar" backToTop={SportsScreenCubit.instance.calendarRestarts}>
        <RestingRow startsAwake>
          <SportSliderWidget />
        </RestingRow>
        <HourChips />
        <EventGroups />
      </PrematchScroller>
    </>
  );
}

function DayFilterWidget() {
  const days = DayFilter.instance;
  const labels = days.shownIntervals.value.map((interval) =>
    DateTimeInterval.isAll(interval)
      ? SportsbookLocale.current.all
      : formatSportDate(interval.startTime, { includeTime: false, dateTemplate: "E, d MMM" }),
  );
  return (
    <ChipListWidget
      isDayBar
      labels={labels}
      selectedIndex={days.selectedIndex.value}
      onSelected={(at) => {
        days.select(at);
        announceLength();
      }}
    />
  );
}

const endsToday = ({ endTime }: DateTimeInterval) => isSameDay(endTime, new Date());

function HourChips() {
  const [offer, texts] = [SportsCubit.instance, SportsbookLocale.current];
  if (!endsToday(offer.dateTimeInterval.value)) return null;
  return (
    <ChipListWidget
      class={css.hours}
      labels={[texts.hourFilterNext, texts.hourFilterNext3h, texts.hourFilterNext6h, texts.hourFilterNext12h]}
      selectedIndex={Object.keys(HourFilterItem).indexOf(offer.hourFilter.value)}
      onSelected={(at) => {
        offer.filterByHour(at);
        announceLength();
      }}
    />
  );
}

const byStart = (events: readonly Event[]) => events.toSorted((a, b) => +a.startsAt - +b.startsAt);

/** Sliders that are there when the page opens fill its screen, so they are painted before the list is built. */
function useTurnAfterSliders() {
  const [isItsTurn, setItsTurn] = useState(() => !SportSliderCubit.instance.sliders.peek()?.length);
  useLayoutEffect(() => void nextPaint().then(() => setItsTurn(true)), []);
  return isItsTurn;
}

function EventGroups() {
  const { hasEvents, prematchEvents, meta, selectedSport, dateTimeInterval } = SportsCubit.instance;
  const isItsTurn = useTurnAfterSliders();
  if (!hasEvents.value || !isItsTurn) return <CenteredSpinner />;
  const groups = prematchEvents.value.map((events) => {
    const first = events[0]!;
    const header = <EventGroupHeader event={first} tournament={Meta.getTournamentByEvent(meta.value, first)} />;
    return { key: first.tournamentId, header, items: byStart(events) };
  });
  if (!groups.length) return <NoItems topSpacing={30} />;
  return (
    <>
      <EventList key={`${selectedSport.value.id} ${+dateTimeInterval.value.endTime}`} groups={groups} />
      {groups.length === 1 && <div class={css.filler} />}
    </>
  );
}
