import { batch, computed, signal } from "@preact/signals";
import { Subscription } from "rxjs";
import { addDays, instanceOf, startOfDay } from "#/core";
import { DateTimeInterval, SportsCubit } from "#/features/sports/offer";
import { appLifecycleSubject } from "#/platform";

const shownDays = 8;
const outrightSport = "anteposturi";

/** The calendar's day chips. They are renewed when the date changes, and start over with each sport. */
export class DayFilter {
  static get instance() {
    return instanceOf(this);
  }

  readonly #today = signal(+startOfDay(new Date()));
  readonly #listening = new Subscription();
  #midnight: ReturnType<typeof setTimeout> | undefined;

  /** Outright bets lie far ahead, so their sport opens on all dates. */
  readonly shownIntervals = computed(() => {
    const today = new Date(this.#today.value);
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
    // Timers stand still in the background.
    this.#listening.add(appLifecycleSubject.subscribe(() => this.#followDate()));
    this.#followDate();
  }

  select(index: number) {
    SportsCubit.instance.filterByDate(this.shownIntervals.peek()[index]!);
  }

  reset() {
    this.select(0);
  }

  dispose() {
    this.#listening.unsubscribe();
    clearTimeout(this.#midnight);
  }

  #followDate() {
    const today = startOfDay(new Date());
    clearTimeout(this.#midnight);
    this.#midnight = setTimeout(() => this.#followDate(), +addDays(today, 1) - Date.now());
    if (+today === this.#today.peek()) return;
    batch(() => {
      const wasAll = DateTimeInterval.isAll(SportsCubit.instance.dateTimeInterval.peek());
      this.#today.value = +today;
      const kept = wasAll ? this.shownIntervals.peek().findIndex(DateTimeInterval.isAll) : this.selectedIndex.peek();
      this.select(Math.max(0, kept));
    });
  }
}
