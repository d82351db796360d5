import { signal } from "@preact/signals";
import { interval, Subscription } from "rxjs";
import { instanceOf, untilAnswered } from "#/core";
import {
  PlexeonRestApiDataProvider,
  type PlexeonSlider,
  type PlexeonSliderType,
  slidersByPage,
} from "#/features/content";
import { Event, type Market, SportsCubit } from "#/features/sports/offer";

const checkInterval = 120_000;

/** A slider of the sport page. Its event is the empty one when it names none. */
export interface SportSlider {
  readonly slider: PlexeonSlider;
  readonly event: Event;
}

const outcomeIdsOf = ({ marketOutcomes }: PlexeonSlider) =>
  marketOutcomes.flatMap(({ outcomeIds }) => outcomeIds.map(Number));

/** The content platform's sliders for the sport page, each with its event, which is kept current until it starts. */
export class SportSliderCubit {
  static get instance() {
    return instanceOf(this);
  }

  /** Undefined while they load. */
  readonly sliders = signal<readonly SportSlider[] | undefined>(undefined);
  /** Those of the first carousel, which do not wait for the events of the others. */
  readonly #top = signal<readonly SportSlider[] | undefined>(undefined);

  readonly #loads = SportsCubit.instance.loads.subscribe(({ isQuiet }) =>
    queueMicrotask(() => void this.#getSliders(isQuiet)),
  );
  /** What the latest load keeps running; a newer load ends it. */
  #load = new Subscription();

  get hasTop() {
    return this.#top.value !== undefined;
  }

  /** Those meant for whoever is looking. */
  getSlidersByType(type: PlexeonSliderType) {
    return (this.sliders.value ?? this.#top.value ?? []).filter(
      ({ slider }) => slider.type === type && slidersByPage([slider], "sport").length > 0,
    );
  }

  dispose() {
    this.#loads.unsubscribe();
    this.#load.unsubscribe();
  }

  /**
   * A quiet load leaves the sliders on the screen until it has an answer, and keeps the events that are followed. What
   * cannot be had is left out, and joins the others once it can.
   */
  async #getSliders(isQuiet: boolean) {
    this.#load.unsubscribe();
    const load = (this.#load = new Subscription());
    if (!isQuiet) this.sliders.value = this.#top.value = undefined;
    this.#dropStarted();
    const held = new Map(this.sliders.peek()?.map(({ event }) => [event.id, event]));
    for (const event of held.values()) load.add(SportsCubit.instance.follow(event));

    const isWanted = () => !load.closed;
    const answer = await untilAnswered(async () => {
      const sliders = await PlexeonRestApiDataProvider.instance.getSliders();
      if (!sliders && !isQuiet && isWanted()) this.sliders.value = this.#top.value = [];
      return sliders;
    }, isWanted);
    const sliders = answer?.list.filter(({ pages }) => pages.includes("sport")) ?? [];
    await SportsCubit.instance.whenListening();
    if (load.closed) return;

    const events = new Map([[-1, Event.initial]]);
    const promotedOf = (eventId: number) => sliders.filter((each) => each.eventId === eventId).flatMap(outcomeIdsOf);
    const take = (event: Event | undefined) => {
      if (!event?.isNotInitial || load.closed) return;
      events.set(event.id, event);
      if (held.get(event.id) === event) return;
      // Of perhaps hundreds of markets, only those that are shown are kept current.
      const promoted = promotedOf(event.id);
      const isShown = (market: Market, at: number) => at === 0 || promoted.some((id) => market.outcomes.has(id));
      event.markets = new Map([...event.markets].filter(([, market], at) => isShown(market, at)));
      load.add(SportsCubit.instance.follow(event));
    };
    const unknown = new Set<number>();
    const fetchEvent = async (eventId: number) => {
      const before = held.get(eventId);
      const isComplete =
        before &&
        promotedOf(eventId).every((id) => [...before.markets.values()].some(({ outcomes }) => outcomes.has(id)));
      const event = isComplete ? before : await SportsCubit.instance.fetchEvent(eventId);
      if (event) take(event);
      else unknown.add(eventId);
    };
    const fetches = new Map([[-1, Promise.resolve()]]);
    const withEvents = (wanted: readonly PlexeonSlider[]) =>
      wanted.flatMap((slider) => {
        const event = events.get(slider.eventId);
        return event && !(event.isNotInitial && event.hasStarted) ? [{ slider, event }] : [];
      });
    const whenFetched = async (wanted: readonly PlexeonSlider[]) => {
      for (const { eventId } of wanted) if (!fetches.has(eventId)) fetches.set(eventId, fetchEvent(eventId));
      await Promise.all(wanted.map(({ eventId }) => fetches.get(eventId)!));
      return withEvents(wanted);
    };
    const [top, all] = [whenFetched(sliders.filter(({ type }) => type === "slider")), whenFetched(sliders)];
    for (const [shown, coming] of [
      [this.#top, top],
      [this.sliders, all],
    ] as const) {
      const value = await coming;
      if (load.closed) return;
      shown.value = value;
    }
    for (const id of unknown) {
      void SportsCubit.instance.untilFetched(id, isWanted).then((event) => {
        take(event);
        if (event?.isNotInitial) this.sliders.value = withEvents(sliders);
      });
    }
    load.add(interval(checkInterval).subscribe(() => this.#dropStarted()));
  }

  #dropStarted() {
    const held = this.sliders.peek() ?? [];
    const coming = held.filter(({ event }) => !event.isNotInitial || !event.hasStarted);
    if (coming.length < held.length) this.sliders.value = coming;
  }
}
