import { computed } from "@preact/signals";

/** By character code, whatever the language. */
export const compareTexts = (a: string, b: string) => (a < b ? -1 : Number(a > b));

/** The groups keep the order in which their first items come. */
export function groupBy<Item, Key>(items: Iterable<Item>, keyOf: (item: Item) => Key) {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    if (!groups.get(key)?.push(item)) groups.set(key, [item]);
  }
  return groups;
}

/** Of two items with one key, the later takes the place of the earlier. */
export const keyedBy = <Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) =>
  new Map(items.map((item) => [keyOf(item), item]));

/** Of two items with one id, the earlier stays. */
export function firstById<Item extends { id: number }>(items: readonly Item[]) {
  const byId = new Map<number, Item>();
  for (const item of items) if (!byId.has(item.id)) byId.set(item.id, item);
  return byId;
}

export const haveSameItems = <Item>(a: readonly Item[], b: readonly Item[]) =>
  a.length === b.length && a.every((item, at) => item === b[at]);

/** A computed list of groups that stays the same object, as does each group, while it holds the same items. */
export function stableGroups<Item>(compute: () => Item[][]) {
  let last: readonly (readonly Item[])[] = [];
  return computed(() => {
    const known = keyedBy(last, (group) => group[0]);
    const next = compute().map((group) => {
      const before = known.get(group[0]);
      return before && haveSameItems(before, group) ? before : group;
    });
    if (!haveSameItems(last, next)) last = next;
    return last;
  });
}
