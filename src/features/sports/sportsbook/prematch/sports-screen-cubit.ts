import { signal } from "@preact/signals";
import { filter, merge, Subject } from "rxjs";
import { instanceOf } from "#/core";
import { NavigationCubit } from "#/features/sports/kit";
import { type DailyBonusEvents, SportsCubit } from "#/features/sports/offer";
import { DayFilter } from "../calendar/day-filter";

/** What the sports screen remembers: its page, and the categories that are open in the competitions list. */
export class SportsScreenCubit {
  static get instance() {
    return instanceOf(this);
  }

  /** 0 is the calendar, 1 the competitions. */
  readonly currentTab = signal(0);
  /** The category that the last link asked for; a new object for each link. */
  readonly linkedCategory = signal<{ id: number } | undefined>(undefined);

  readonly #openedCategoryIds = new Set<number>();
  readonly #sportChoices = new Subject<void>();

  /** The player has selected the sports tab while it was shown. */
  readonly tabReselected = NavigationCubit.instance.states$.pipe(
    filter((state) => state.kind === "NavigationNewScreenLoaded" && state.screen === "sports" && state.isSameScreen),
  );
  readonly calendarRestarts = merge(this.tabReselected, this.#sportChoices);

  changeScreenTab(index: number) {
    this.currentTab.value = index;
  }

  /** Also when it is the sport that is shown already, the calendar starts again from its first chip. */
  chooseSport(sportId: number, list?: DailyBonusEvents) {
    SportsCubit.instance.selectSport(sportId, list);
    DayFilter.instance.reset();
    this.#sportChoices.next();
  }

  isSportCompetitionOpened(categoryId: number) {
    return this.#openedCategoryIds.has(categoryId);
  }

  updateOpenedMetaCategoriesSportCompetitions(categoryId: number, isOpened: boolean) {
    if (isOpened) this.#openedCategoryIds.add(categoryId);
    else this.#openedCategoryIds.delete(categoryId);
  }

  /** Opens this category alone, and has the list scroll to it. */
  showCategory(id: number) {
    this.#openedCategoryIds.clear();
    this.#openedCategoryIds.add(id);
    this.linkedCategory.value = { id };
  }
}
