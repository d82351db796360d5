import { computed } from "@preact/signals";
import { Subscription } from "rxjs";
import { addDays, instanceOf } from "#/core";
import { Today } from "#/features/sports/kit";
import { DateTimeInterval, SportsCubit } from "#/features/sports/offer";

const shownDays = 8;
const outrightSport = "anteposturi";

/** The calendar's day chips. They are renewed when the date changes, and start over with each sport. */
export class DayFilter {
  static get instance() {
    return instanceOf(this);
  }

  readonly #listening = new Subscription();

  /** Outright bets lie far ahead, so their sport opens on all dates. */
  readonly shownIntervals = computed(() => {
    const today = new Date(Today.instance.start.value);
    const days = Array.from({ length: shownDays }, (_, day) => DateTimeInterval.ofDay(addDays(today, day)));
    const isOutright = SportsCubit.instance.selectedSport.value.name.toLowerCase() === outrightSport;
    return isOutright ? [DateTimeInterval.all(), ...days] : [...days, DateTimeInterval.all()];
  });

  readonly selectedIndex = computed(() => {
    const chosen = SportsCubit.instance.dateTimeInterval.value;
    return this.shownIntervals.value.findIndex((interval) => DateTimeInterval.isEqualTo(interval, chosen));
  });

  constructor() {
    const sportId = computed(() => SportsCubit.instance.selectedSport.value.id);
    // The offer also changes the sport by itself: after a load, and when a sport has run out of events.
    this.#listening.add(sportId.subscribe(() => this.reset()));
    this.#listening.add(Today.instance.start.subscribe(() => this.#keepChoice()));
  }

  select(index: number) {
    SportsCubit.instance.filterByDate(this.shownIntervals.peek()[index]!);
  }

  reset() {
    this.select(0);
  }

  dispose() {
    this.#listening.unsubscribe();
  }

  /** The same day, or all dates, among the new chips. */
  #keepChoice() {
    const isAll = DateTimeInterval.isAll(SportsCubit.instance.dateTimeInterval.peek());
    const kept = isAll ? this.shownIntervals.peek().findIndex(DateTimeInterval.isAll) : this.selectedIndex.peek();
    this.select(Math.max(0, kept));
  }
}
