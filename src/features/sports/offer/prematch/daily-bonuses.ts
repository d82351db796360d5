import { computed, signal } from "@preact/signals";
import { delay, startOfDay, untilAnswered } from "#/core";
import { haveSameItems } from "../lists";
import { daysFromNow } from "./days";
import { pauses } from "./pauses";
import type { EventQueryParams } from "./distribution-api";
import type { Event } from "./records/event";
import { Meta, type MetaMarketGroup } from "./records/meta";

/** The kinds of daily bonus in their order, each with the text that its markets carry in their name. */
export const DailyBonusTypes = { veltoCota: "velto cota", plus4: "plus 4", veltoAvantaj: "velto avantaj" } as const;
export type DailyBonusTypes = keyof typeof DailyBonusTypes;

export const dailyBonusTypesOf = (marketName: string) =>
  (Object.keys(DailyBonusTypes) as DailyBonusTypes[]).filter((type) =>
    marketName.toLowerCase().includes(DailyBonusTypes[type]),
  );

/** The events of one special market group, each with that group's market. */
export interface DailyBonusEvents {
  readonly groupId: number;
  readonly sportId: number;
  readonly position: number;
  readonly name: string;
  readonly events: ReadonlyMap<number, Event>;
}

export const DailyBonusEvents = {
  initial: { groupId: -1, sportId: -1, position: -1, name: "", events: new Map() } as DailyBonusEvents,
};

function queryFor(group: MetaMarketGroup, meta: Meta): EventQueryParams {
  const { markets } = Meta.getSportById(meta, group.sportId);
  const marketId = markets.find((market) => market.marketGroups.includes(group.id))?.id ?? -1;
  return {
    from: startOfDay(daysFromNow(0)),
    to: daysFromNow(7),
    sportIds: [String(group.sportId)],
    marketGroupIds: [String(group.id)],
    marketIds: [markets.length ? String(marketId) : ""],
    isSpecial: 1,
  };
}

function only(list: DailyBonusEvents, stays: (event: Event) => boolean): DailyBonusEvents {
  const events = [...list.events].filter(([, event]) => stays(event));
  return events.length === list.events.size ? list : { ...list, events: new Map(events) };
}

export class DailyBonuses {
  readonly lists = signal<readonly DailyBonusEvents[]>([]);

  /** Without the events that were pushed inactive. The lists keep those, as they may return. */
  readonly openLists = computed(() => this.lists.value.map((list) => only(list, ({ active }) => active === 1)));

  readonly idsByType = computed(() => {
    const ids = new Map<DailyBonusTypes, Set<number>>();
    for (const event of this.lists.value.flatMap((list) => [...list.events.values()])) {
      for (const market of event.markets.values()) {
        const [type] = dailyBonusTypesOf(market.name);
        if (type) ids.set(type, (ids.get(type) ?? new Set<number>()).add(event.id));
      }
    }
    return ids as ReadonlyMap<DailyBonusTypes, ReadonlySet<number>>;
  });

  readonly #adopt: (fresh: Event, held: Event | undefined) => Event;
  #round = 0;

  /** `adopt` chooses between a fetched event and the one that its list held before. */
  constructor(adopt: (fresh: Event, held: Event | undefined) => Event) {
    this.#adopt = adopt;
  }

  /** The events on offer, of all lists. */
  get events(): ReadonlyMap<number, Event> {
    return new Map(this.openLists.peek().flatMap((list) => [...list.events]));
  }

  has(eventId: number) {
    return this.openLists.peek().some((list) => list.events.has(eventId));
  }

  removeStarted(eventIds: number[]) {
    const stays = (event: Event) => !eventIds.includes(event.id) || !event.hasStarted;
    const lists = this.lists.peek().map((list) => only(list, stays));
    if (!haveSameItems(lists, this.lists.peek())) this.lists.value = lists;
  }

  /** Whether this very object is in a list. */
  includes(event: Event) {
    return this.lists.peek().some((list) => list.events.get(event.id) === event);
  }

  /**
   * Ends when each group has answered or failed once. A list stays as it was until its answer has come; after a failure
   * or an empty answer it is asked for again, unwaited.
   */
  async load(
    meta: Meta,
    fetchEvents: (query: EventQueryParams) => Promise<Map<number, Event>>,
    onLateList: () => void,
  ) {
    const round = ++this.#round;
    const isWanted = () => round === this.#round;
    const groups = [...meta.marketGroups.values()].filter((group) => group.isSpecial === 1);
    const stillOffered = this.lists.peek().filter((list) => groups.some(({ id }) => id === list.groupId));
    if (stillOffered.length < this.lists.peek().length) this.lists.value = stillOffered;

    const loadGroup = async (group: MetaMarketGroup) => {
      const { id: groupId, sportId, position, name } = group;
      const ask = () => fetchEvents(queryFor(group, meta));
      const take = (events: Map<number, Event>) => {
        const before = this.lists.peek().find((each) => each.groupId === groupId);
        for (const [id, fresh] of events) events.set(id, this.#adopt(fresh, before?.events.get(id)));
        const others = this.lists.peek().filter((each) => each !== before);
        this.lists.value = [...others, { groupId, sportId, position, name, events }].sort(
          (a, b) => a.position - b.position,
        );
      };
      const events = await ask().catch(() => undefined);
      if (!isWanted()) return;
      if (events?.size) return take(events);
      const late = delay(100).then(() => untilAnswered(ask, isWanted, pauses));
      void late.then((answer) => {
        if (answer) take(answer);
        onLateList();
      });
    };
    await Promise.all(groups.map(loadGroup));
  }
}
