import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { ListEnd } from "./list-end";

interface Props<Item> {
  items: readonly Item[];
  /** How many items it starts with, and adds at a time. */
  step?: number;
  /** Draws the first items of the list, as rows or in groups. */
  children: (shown: readonly Item[]) => ComponentChildren;
}

/** A long list that mounts only what the player has come near. Give it a new `key` for another list. */
export function GrowingList<Item>({ items, step = 15, children }: Props<Item>) {
  const [count, setCount] = useState(step);
  return (
    <>
      {children(items.slice(0, count))}
      {count < items.length && <ListEnd key={count} margin="200%" onReached={() => setCount(count + step)} />}
    </>
  );
}
