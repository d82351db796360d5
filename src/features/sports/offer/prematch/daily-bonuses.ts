import { computed, signal } from "@preact/signals";
import { delay, startOfDay } from "#/core";
import { haveSameItems } from "../lists";
import { daysFromNow } from "./days";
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
    from: startOfDay(new Date()),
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

  /** Never fails: a list that cannot be had is left out. One that comes empty is asked for again, unwaited. */
  async load(
    meta: Meta,
    fetchEvents: (query: EventQueryParams) => Promise<Map<number, Event>>,
    onLateList: () => void,
  ) {
    const round = ++this.#round;
    const groups = [...meta.marketGroups.values()].filter((group) => group.isSpecial === 1);
    const put = (groupId: number, ...list: DailyBonusEvents[]) => {
      if (round !== this.#round) return;
      const others = this.lists
        .peek()
        .filter((each) => each.groupId !== groupId && meta.marketGroups.has(each.groupId));
      this.lists.value = [...others, ...list].sort((a, b) => a.position - b.position);
    };
    const loadGroup = async (group: MetaMarketGroup, isRepeat = false) => {
      const { id: groupId, sportId, position, name } = group;
      const events = await fetchEvents(queryFor(group, meta)).catch(() => put(groupId));
      if (!events || round !== this.#round) return;
      const before = this.lists.peek().find((each) => each.groupId === groupId);
      for (const [id, fresh] of events) events.set(id, this.#adopt(fresh, before?.events.get(id)));
      if (events.size || isRepeat) put(groupId, { groupId, sportId, position, name, events });
      else void delay(100).then(() => loadGroup(group, true).then(onLateList));
    };
    if (!groups.length) put(-1);
    await Promise.all(groups.map((group) => loadGroup(group)));
  }
}
