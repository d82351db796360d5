import type { ComponentChildren } from "preact";
import { GrowingList } from "#/ui";
import css from "./lists.module.css";
import { RestingRow } from "./resting-row";

const firstScreenRows = 6;

export interface Group<Item> {
  key: string | number;
  header: ComponentChildren;
  items: readonly Item[];
}

interface Props<Item> {
  groups: readonly Group<Item>[];
  keyOf: (item: Item) => string | number;
  card: (item: Item) => ComponentChildren;
  class?: string;
}

/** Cards under their headers, in a `ListScroller`. It grows as the player scrolls: give it a new `key` for another list. */
export function GroupedList<Item>({ groups, keyOf, card, class: name }: Props<Item>) {
  // One place for each card, and one for the header of a group that has none.
  const places = groups.flatMap((group) => Array<Group<Item>>(group.items.length || 1).fill(group));

  function sections(shown: readonly Group<Item>[]) {
    let next = 0;
    return [...new Set(shown)].map(({ key, header, items }) => {
      const first = next;
      next += items.length || 1;
      return (
        <section key={key} class={css.group}>
          {header}
          {items.slice(0, shown.length - first).map((item, at) => (
            <RestingRow key={keyOf(item)} startsAwake={first + at < firstScreenRows}>
              {card(item)}
            </RestingRow>
          ))}
        </section>
      );
    });
  }

  return (
    <div class={name}>
      <GrowingList items={places} step={20}>
        {sections}
      </GrowingList>
    </div>
  );
}
