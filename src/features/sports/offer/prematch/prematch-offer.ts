import { batch, signal } from "@preact/signals";
import { delay, oneInFlight } from "#/core";
import { keyedBy } from "../lists";
import { Markers } from "../odds/markers";
import { hasMoved } from "../odds/price";
import { WriteBundles } from "../odds/write-bundles";
import { DailyBonuses } from "./daily-bonuses";
import { daysFromNow, offerDays } from "./days";
import { DistributionApiDataProvider, type EventQueryParams } from "./distribution-api";
import type { Event } from "./records/event";
import type { OddValueChangeData } from "./records/market";
import { Meta } from "./records/meta";
import type { WsEvent } from "./records/ws-event";
import type { SportsState } from "./sports-state";

const markerTime = 5000;
export const retryPause = (failures: number) => Math.min(1000 * 2 ** failures, 30_000);
const api = () => DistributionApiDataProvider.instance;
const isOnOffer = (pushed: WsEvent) => pushed.active && pushed.startsAt.getTime() > Date.now();
const marketIdsOf = (event: Event) => [...event.markets.values()].flatMap((market) => market.lineIds).join();
const pricesOf = (event: Event) =>
  [...event.markets.values()]
    .flatMap((market) => [market.active, ...[...market.outcomes.values()].flatMap(({ odd, active }) => [odd, active])])
    .join();

/** The prematch events and their tree, kept equal to the service's by fetches and pushes. */
export class PrematchOffer {
  readonly meta = signal<Meta>(Meta.initial);
  readonly events = signal<ReadonlyMap<number, Event>>(new Map());
  readonly dailyBonuses = new DailyBonuses((fresh, held) => this.#adopt(fresh, held));

  /** Copies that pages fetched for themselves. */
  readonly followed = new Set<{ event: Event }>();
  /** Events that were given all their markets, which the list does not bring. By id: they may leave and return. */
  readonly #detailed = new Set<number>();
  /** One list for each fetch under way. */
  readonly #pushesMeanwhile = new Set<WsEvent[]>();
  readonly #arriving = new Set<number>();
  readonly #markers = new Markers<OddValueChangeData>(markerTime, (cleared) =>
    this.#tell({ kind: "BetChangedOddsState", changes: keyedBy(cleared, (each) => each.newOutcome.id) }),
  );
  readonly #tell: (state: SportsState) => void;
  readonly #onSportEmptied: (sportId: number) => void;
  #hasList = false;
  #listRequests = 0;

  constructor(tell: (state: SportsState) => void, onSportEmptied: (sportId: number) => void) {
    this.#tell = tell;
    this.#onSportEmptied = onSportEmptied;
  }

  /** An empty answer leaves the tree as it is. */
  keepMeta(meta: Meta) {
    if (meta.sports.size) this.meta.value = meta;
  }

  readonly #reloadMeta = oneInFlight(async () => {
    const before = this.meta.peek();
    const meta = await api().getMeta();
    if (before === this.meta.peek()) this.keepMeta(meta);
    this.#tell({ kind: "EventsSportLoaded", eventId: 0 });
  });

  async fetchEvent(id: number, mergeMarkets: boolean) {
    const { events } = await this.#caughtUp(async () => new Map([[id, await api().getEventById(id, mergeMarkets)]]));
    return events.get(id)!;
  }

  get allEvents(): ReadonlyMap<number, Event> {
    return new Map([...this.dailyBonuses.events, ...this.events.peek()]);
  }

  /** They are queries of their own, and may hold events that the list lacks. */
  async loadDailyBonuses(onLateList: () => void) {
    const fetchEvents = async (query: EventQueryParams) => (await this.#caughtUp(() => api().getEvents(query))).events;
    const before = this.dailyBonuses.events;
    await this.dailyBonuses.load(this.meta.peek(), fetchEvents, onLateList);
    this.#tellLeft([...before.keys()].filter((id) => !this.#holds(id)));
    for (const event of this.dailyBonuses.events.values()) {
      if (!before.has(event.id) && !this.events.peek().has(event.id)) this.#tellStored(event);
    }
  }

  /** Events that are held already stay the same objects, so that nothing redraws for which nothing has changed. */
  async loadList(isWanted: () => boolean) {
    const isFirst = this.#listRequests++ === 0;
    const query = { from: new Date(), to: daysFromNow(offerDays), offerTemplate: "MOBILE_OVERVIEW" };
    const { events, pushes } = await this.#caughtUp(() => api().getEvents(query));
    if (!isWanted()) return;
    const before = this.events.peek();
    batch(() => {
      for (const [id, fresh] of events) {
        const held = before.get(id);
        if (held) held.tournamentPosition = fresh.tournamentPosition;
        if (fresh.active !== 1 && pushes.has(id)) events.delete(id);
        else events.set(id, held && this.#detailed.has(id) ? held : this.#adopt(fresh, held));
      }
      this.events.value = events;
    });
    this.#tellLeft([...before.keys()].filter((id) => !this.#holds(id)));
    if (this.#hasList) for (const event of events.values()) if (before.get(event.id) !== event) this.#tellStored(event);
    this.#hasList = true;
    for (const pushed of pushes.values()) if (!events.has(pushed.id)) void this.#welcome(pushed);

    // No gap lies before the first list: what was fetched beside it has heard every push.
    if (isFirst) return;
    const withAllMarkets = [...this.#detailed].filter((id) => events.has(id));
    const ids = new Set([...withAllMarkets, ...[...this.followed].map(({ event }) => event.id)]);
    for (const id of ids) void this.#refresh(id, isWanted);
  }

  setMarkets(id: number, markets: Event["markets"]) {
    const event = this.events.peek().get(id);
    if (!event) return;
    event.markets = markets;
    this.#detailed.add(id);
  }

  removeStarted() {
    this.#remove([...this.allEvents.values()].filter((event) => event.hasStarted).map(({ id }) => id));
  }

  hear(pushed: WsEvent) {
    for (const pushes of this.#pushesMeanwhile) pushes.push(pushed);
    const held = this.events.peek().get(pushed.id);
    const hadBonus = this.dailyBonuses.has(pushed.id);
    const stays = held && !held.hasStarted && pushed.active;
    if (stays) this.#tell({ kind: "UpdateEventDetails", pushedEvent: pushed });
    const changes = this.#merge(pushed);
    if (stays || (changes.size && isOnOffer(pushed))) this.#tell({ kind: "BetChangedOddsState", changes });
    if (held && !stays) this.#drop(pushed);
    if (!held && hadBonus && !isOnOffer(pushed)) this.#remove([pushed.id]);
    if (!held && this.#hasList) void this.#welcome(pushed);
  }

  dispose() {
    this.#markers.dispose();
  }

  /** An answer may be older than a push that overtook it: such pushes are applied to it before anybody sees it. */
  async #caughtUp(fetch: () => Promise<Map<number, Event>>) {
    const pushes: WsEvent[] = [];
    this.#pushesMeanwhile.add(pushes);
    try {
      const events = await fetch();
      WriteBundles.instance.flush();
      for (const pushed of pushes) {
        const event = events.get(pushed.id);
        if (!event?.isNotInitial) continue;
        for (const { newOutcome } of event.updateWithWsData(pushed).values()) {
          newOutcome.price.clearMarker(newOutcome.price.quote);
        }
      }
      for (const event of events.values()) event.setTournamentPosition(this.meta.peek());
      return { events, pushes: keyedBy(pushes, ({ id }) => id) };
    } finally {
      this.#pushesMeanwhile.delete(pushes);
    }
  }

  #adopt(fresh: Event, held: Event | undefined) {
    if (!held) return fresh;
    if (marketIdsOf(held) !== marketIdsOf(fresh) || !held.isNamedAs(fresh)) return fresh;
    this.#lockWithdrawn(held, fresh);
    const prices = pricesOf(held);
    const changes = held.updateWithWsData(fresh.toWsEvent());
    this.#markers.show(changes.values());
    if (prices !== pricesOf(held)) this.#tell({ kind: "BetChangedOddsState", changes });
    return held;
  }

  /** Nothing else brings these markets up to date, so it is tried until it works. */
  async #refresh(id: number, isWanted: () => boolean, failures = 0) {
    const fresh = await this.fetchEvent(id, false);
    if (!isWanted()) return;
    if (!fresh.isNotInitial) {
      await delay(retryPause(failures));
      if (isWanted() && this.events.peek().has(id)) void this.#refresh(id, isWanted, failures + 1);
      return;
    }
    batch(() => {
      this.hear(fresh.toWsEvent());
      for (const copy of [this.events.peek().get(id), ...this.#followedCopies(id)]) {
        if (copy) this.#lockWithdrawn(copy, fresh);
      }
      this.#rename(fresh);
    });
  }

  /** After a change of language an opened event takes the fresh markets, and so does a page that shares them. */
  #rename(fresh: Event) {
    const held = this.events.peek().get(fresh.id);
    if (!held || !this.#detailed.has(held.id) || held.isNamedAs(fresh)) return;
    fresh.mergeMarkets();
    const sharing = this.#followedCopies(held.id).filter((copy) => copy.markets === held.markets);
    for (const copy of [held, ...sharing]) copy.markets = fresh.markets;
  }

  #lockWithdrawn(held: Event, fresh: Event) {
    const changes = held.lockWithdrawn(fresh);
    if (changes.size) this.#tell({ kind: "BetChangedOddsState", changes });
  }

  #followedCopies(id: number) {
    return [...this.followed].filter(({ event }) => event.id === id).map(({ event }) => event);
  }

  /** Into every copy of the event. Copies may share their markets: the first to take the push tells what moved. */
  #merge(pushed: WsEvent) {
    const copies = [
      this.events.peek().get(pushed.id),
      ...this.dailyBonuses.lists.peek().map((list) => list.events.get(pushed.id)),
      ...this.#followedCopies(pushed.id),
    ];
    const all = new Map<number, OddValueChangeData>();
    for (const copy of copies) {
      const changes = copy?.updateWithWsData(pushed) ?? new Map<number, never>();
      this.#markers.show(changes.values());
      for (const [id, change] of changes) if (!all.has(id) || hasMoved(change.oddValueChange)) all.set(id, change);
    }
    return all;
  }

  #holds(id: number) {
    return this.events.peek().has(id) || this.dailyBonuses.has(id);
  }

  #remove(ids: number[]) {
    if (ids.length) this.events.value = new Map([...this.events.peek()].filter(([id]) => !ids.includes(id)));
    this.dailyBonuses.removeStarted(ids);
    this.#tellLeft(ids);
  }

  /** Closes the pages' copies too: an event may leave without a push, and the service may no longer answer for it. */
  #tellLeft(ids: number[]) {
    for (const { event } of this.followed) {
      if (ids.includes(event.id)) event.updateWithWsData({ ...event.toWsEvent(), active: false, markets: new Map() });
    }
    for (const eventId of ids) this.#tell({ kind: "EventsSportLoaded", eventId });
  }

  #drop({ id, sportId }: WsEvent) {
    // The slip hears at once; the tree may take its time.
    this.#remove([id]);
    if ([...this.events.peek().values()].some((event) => event.sportId === sportId)) return;
    void this.#reloadMeta().then(() => this.#onSportEmptied(sportId));
  }

  async #welcome(pushed: WsEvent) {
    const { id } = pushed;
    if (!isOnOffer(pushed) || this.#arriving.has(id)) return this.#tell({ kind: "EventsSportLoaded", eventId: 0 });
    this.#arriving.add(id);
    if (!this.meta.peek().sports.has(pushed.sportId)) await this.#reloadMeta();
    const event = await this.fetchEvent(id, false);
    this.#arriving.delete(id);
    if (event.active !== 1 || event.hasStarted || this.events.peek().has(id)) {
      return this.#tell({ kind: "EventsSportLoaded", eventId: 0 });
    }
    event.tournamentName ||= pushed.tournamentName;
    event.categoryName ||= pushed.categoryName;
    this.events.value = new Map(this.events.peek()).set(id, event);
    this.#tellStored(event);
  }

  #tellStored({ id, markets }: Event) {
    this.#tell({ kind: "EventsSportLoaded", eventId: 0, storedEventId: id });
    this.#tell({ kind: "EventMarketsUpdated", id, markets });
  }
}
