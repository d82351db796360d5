import { delay, oneInFlight, untilAnswered } from "#/core";
import { pauses } from "./pauses";
import type { Event } from "./records/event";

/** Odds that are behind for longer are locked until they are right again. */
const patience = 4000;

interface Remedies {
  /** Brings the events up to date as far as it can. */
  readonly refresh: (behind: readonly Event[]) => Promise<unknown>;
  readonly lock: (behind: readonly Event[]) => void;
}

/**
 * What is on the screen and on the slip. A gap in the feed leaves every event behind; those that are followed are
 * refreshed at once, and again until it has worked.
 */
export class FollowedEvents {
  /** By the event's id, since every pushed odd asks for it. */
  readonly #followers = new Map<number, readonly { readonly event: Event }[]>();
  readonly #remedies: Remedies;
  /** What was brought up to date since the last gap; undefined before the first. */
  #current: WeakSet<Event> | undefined;
  #late: ReturnType<typeof setInterval> | undefined;

  constructor(remedies: Remedies) {
    this.#remedies = remedies;
  }

  /** Until the returned function is called. */
  follow(event: Event) {
    const follower = { event };
    const others = () => (this.#followers.get(event.id) ?? []).filter((each) => each !== follower);
    this.#followers.set(event.id, [...others(), follower]);
    if (this.isBehind(event)) void this.#catchUp();
    return () => {
      const left = others();
      if (left.length) this.#followers.set(event.id, left);
      else this.#followers.delete(event.id);
    };
  }

  withId(id: number) {
    return (this.#followers.get(id) ?? []).map(({ event }) => event);
  }

  /** Gives a function that tells whether there has been another gap since. */
  watchGaps() {
    const current = this.#current;
    return () => current !== this.#current;
  }

  isBehind(event: Event) {
    return this.#current?.has(event) === false;
  }

  setCurrent(events: Iterable<Event>) {
    if (this.#current) for (const event of events) this.#current.add(event);
  }

  noteGap() {
    this.#current = new WeakSet();
    void this.#catchUp();
  }

  /** Has them refreshed, as after a gap. */
  doubt(events: readonly Event[]) {
    for (const event of events) this.#current?.delete(event);
    if (events.length) void this.#catchUp();
  }

  dispose() {
    clearInterval(this.#late);
  }

  get #behind() {
    return [...new Set([...this.#followers.values()].flat().map(({ event }) => event))].filter((event) =>
      this.isBehind(event),
    );
  }

  readonly #catchUp = oneInFlight(async () => {
    this.#late = setInterval(() => this.#remedies.lock(this.#behind), patience);
    await untilAnswered(() => this.#refresh(), undefined, pauses);
    clearInterval(this.#late);
  });

  /** Undefined when some are still behind. */
  async #refresh(): Promise<true | undefined> {
    await delay(0); // The rows of a screen come one by one.
    const behind = this.#behind;
    if (!behind.length) return true;
    await this.#remedies.refresh(behind);
    return this.#behind.some((event) => behind.includes(event)) ? undefined : this.#refresh();
  }
}
