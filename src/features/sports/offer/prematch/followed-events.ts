import { interval } from "rxjs";
import { delay, untilAnswered } from "#/core";
import { pauses, retryPause } from "./pauses";
import type { Event } from "./records/event";

/** Odds that are behind for longer are locked until they are right again. */
const patience = 4000;
/** An answer that takes longer may be lost. It is asked for again, and the first to come counts. */
const longestAnswer = 10_000;
/** The rows of a screen come one by one, and are asked for together. */
const gatherTime = 20;

interface Remedies {
  /** Asks for all these events at once. Gives for each of them the answer that it waits for. */
  readonly refresh: (behind: readonly Event[]) => (event: Event) => Promise<unknown>;
  readonly lock: (event: Event) => void;
}

/** Brings one event up to date, with questions and pauses of its own. */
class CatchUp {
  readonly #refresh: () => Promise<unknown>;
  readonly #late;
  #round = 0;
  #failures = 0;

  constructor(refresh: () => Promise<unknown>, lock: () => void) {
    this.#refresh = refresh;
    this.#late = interval(patience).subscribe(lock);
  }

  /** At once, whatever becomes of an earlier question. */
  async ask() {
    const round = ++this.#round;
    const isWanted = () => round === this.#round;
    const pause = { first: retryPause(this.#failures), longest: pauses.longest };
    await untilAnswered(
      async () => {
        await Promise.race([this.#refresh().catch(() => undefined), delay(longestAnswer)]);
        if (!isWanted()) return true;
        this.#failures++;
        return undefined;
      },
      isWanted,
      pause,
    );
  }

  end() {
    this.#round++;
    this.#late.unsubscribe();
  }
}

/**
 * What is on the screen and on the slip. A gap in the feed leaves every event behind; those that are followed are
 * refreshed at once, and again until it has worked.
 */
export class FollowedEvents {
  /** By the event's id, since every pushed odd asks for it. */
  readonly #followers = new Map<number, readonly { readonly event: Event }[]>();
  readonly #remedies: Remedies;
  /** One for each followed event that is behind. */
  readonly #catchUps = new Map<Event, CatchUp>();
  /** What was brought up to date since the last gap; undefined before the first. */
  #current: WeakSet<Event> | undefined;
  #gathered: Event[] = [];
  #asking: Promise<(event: Event) => Promise<unknown>> | undefined;

  constructor(remedies: Remedies) {
    this.#remedies = remedies;
  }

  /** Until the returned function is called. */
  follow(event: Event) {
    const follower = { event };
    const others = () => this.#followersOf(event.id).filter((each) => each !== follower);
    this.#followers.set(event.id, [...others(), follower]);
    if (this.isBehind(event) && !this.#catchUps.has(event)) this.#catchUp(event);
    return () => {
      const left = others();
      if (left.length) this.#followers.set(event.id, left);
      else this.#followers.delete(event.id);
      if (!left.some((each) => each.event === event)) this.#endCatchUp(event);
    };
  }

  withId(id: number) {
    return this.#followersOf(id).map(({ event }) => event);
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
    if (!this.#current) return;
    for (const event of events) {
      this.#current.add(event);
      this.#endCatchUp(event);
    }
  }

  noteGap() {
    this.#current = new WeakSet();
    for (const event of new Set([...this.#followers.values()].flat().map((each) => each.event))) this.#catchUp(event);
  }

  /** Has them refreshed, as after a gap. */
  doubt(events: readonly Event[]) {
    for (const event of events) if (this.#current?.delete(event)) this.#catchUp(event);
  }

  dispose() {
    for (const event of this.#catchUps.keys()) this.#endCatchUp(event);
  }

  #followersOf(id: number) {
    return this.#followers.get(id) ?? [];
  }

  #catchUp(event: Event) {
    const lock = () => this.#remedies.lock(event);
    const catchUp = this.#catchUps.get(event) ?? new CatchUp(() => this.#refresh(event), lock);
    this.#catchUps.set(event, catchUp);
    void catchUp.ask();
  }

  #endCatchUp(event: Event) {
    this.#catchUps.get(event)?.end();
    this.#catchUps.delete(event);
  }

  async #refresh(event: Event) {
    this.#gathered.push(event);
    this.#asking ??= delay(gatherTime).then(() => {
      this.#asking = undefined;
      return this.#remedies.refresh([...new Set(this.#gathered.splice(0))]);
    });
    const answerFor = await this.#asking;
    await answerFor(event);
  }
}
