import { signal } from "@preact/signals";
import { interval, Subscription } from "rxjs";
import { instanceOf } from "#/core";
import { PlexeonRestApiDataProvider, type PlexeonSlider, type PlexeonSliderType } from "#/features/content";
import { Event, SportsCubit } from "#/features/sports/offer";

const checkInterval = 120_000;

/** A slider of the sport page. Its event is the empty one when it names none. */
export interface SportSlider {
  readonly slider: PlexeonSlider;
  readonly event: Event;
}

/** The content platform's sliders for the sport page, each with its event, which is kept current until it starts. */
export class SportSliderCubit {
  static get instance() {
    return instanceOf(this);
  }

  /** Undefined while they load. */
  readonly sliders = signal<readonly SportSlider[] | undefined>(undefined);

  readonly #loads = SportsCubit.instance.eventsLoaded.subscribe(({ isQuiet }) =>
    queueMicrotask(() => void this.#getSliders(isQuiet)),
  );
  /** What the latest load keeps running; a newer load ends it. */
  #load = new Subscription();

  getSlidersByType(isLoggedIn: boolean, type: PlexeonSliderType) {
    return (this.sliders.value ?? []).filter(
      ({ slider }) => slider.type === type && slider.conditions[isLoggedIn ? "loggedIn" : "notLoggedIn"],
    );
  }

  dispose() {
    this.#loads.unsubscribe();
    this.#load.unsubscribe();
  }

  /** A quiet load leaves the sliders on the screen meanwhile, and keeps the events that are followed already. */
  async #getSliders(isQuiet: boolean) {
    this.#load.unsubscribe();
    const load = (this.#load = new Subscription());
    if (!isQuiet) this.sliders.value = undefined;
    this.#dropStarted();
    const held = new Map(this.sliders.peek()?.map(({ event }) => [event.id, event]));
    for (const event of held.values()) load.add(SportsCubit.instance.follow(event));

    const { list } = await PlexeonRestApiDataProvider.instance.getSliders();
    const sliders = list.filter(({ pages }) => pages.includes("sport"));
    const events = new Map([[-1, Event.initial]]);
    for (const eventId of new Set(sliders.map((slider) => slider.eventId))) {
      if (eventId === -1 || load.closed) continue;
      const event = held.get(eventId) ?? (await SportsCubit.instance.fetchEvent(eventId));
      if (!event.isNotInitial || event.hasStarted) continue;
      events.set(eventId, event);
      if (!held.has(eventId)) load.add(SportsCubit.instance.follow(event));
    }
    if (load.closed) return;

    this.sliders.value = sliders.flatMap((slider) => {
      const event = events.get(slider.eventId);
      return event ? [{ slider, event }] : [];
    });
    load.add(interval(checkInterval).subscribe(() => this.#dropStarted()));
  }

  #dropStarted() {
    const held = this.sliders.peek() ?? [];
    const coming = held.filter(({ event }) => !event.isNotInitial || !event.hasStarted);
    if (coming.length < held.length) this.sliders.value = coming;
  }
}
