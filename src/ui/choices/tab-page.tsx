import type { ComponentChildren } from "preact";
import { classes } from "../classes";
import { useSwipe } from "../gestures/use-swipe";
import css from "./tab-page.module.css";

interface Props {
  /** The same three values as the `Tabs` above it have. */
  labels: readonly string[];
  selectedIndex: number;
  onSelected: (index: number) => unknown;
  children: ComponentChildren;
  class?: string;
}

/** The scrolling page of the selected tab, which starts afresh for each. A swipe selects the tab beside it. */
export function TabPage({ labels, selectedIndex, onSelected, children, class: name }: Props) {
  const swipe = useSwipe((step) => selectedIndex + step in labels && onSelected(selectedIndex + step));
  return (
    <div
      key={selectedIndex}
      role="tabpanel"
      aria-label={labels[selectedIndex]}
      class={classes(css.page, name)}
      {...swipe}
    >
      {children}
    </div>
  );
}
