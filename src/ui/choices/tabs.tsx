import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import { classes } from "../classes";
import css from "./tabs.module.css";

/** A row that scrolls sideways and keeps its child at `index` in the middle. */
function useCenteredChild(index: number) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const [box, child] = [row.current, row.current?.children[index]];
    if (!box || !(child instanceof HTMLElement) || box.scrollWidth <= box.clientWidth) return;
    box.scrollTo({ left: child.offsetLeft - (box.clientWidth - child.offsetWidth) / 2 });
  }, [index]);
  return row;
}

interface TabsProps {
  labels: readonly ComponentChildren[];
  selectedIndex: number;
  onSelected: (index: number) => unknown;
  /** For tabs on a dark or coloured bar. */
  isOnBar?: boolean;
  /** The selected tab's name takes the colour of its line. */
  isAccented?: boolean;
  testIds?: readonly string[];
  class?: string;
}

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/** The tabs share the width, and scroll when they need more. */
export function Tabs({ labels, selectedIndex, onSelected, ...props }: TabsProps) {
  const row = useCenteredChild(selectedIndex);
  function step(event: KeyboardEvent, from: number) {
    const by = steps[event.key];
    if (by) row.current?.querySelectorAll("button")[(from + by + labels.length) % labels.length]?.focus();
  }
  const look = classes(css.row, css.tabs, props.isOnBar && css.onBar, props.isAccented && css.accented, props.class);
  return (
    <div ref={row} role="tablist" class={look}>
      {labels.map((label, at) => (
        <button
          key={at}
          type="button"
          role="tab"
          class={css.tab}
          aria-selected={at === selectedIndex}
          data-testid={props.testIds?.[at]}
          onClick={() => onSelected(at)}
          onKeyDown={(event) => step(event, at)}
        >
          {label}
        </button>
      ))}
    </div>
  );
}

interface ChipProps {
  children: ComponentChildren;
  isSelected?: boolean;
  onPressed: () => unknown;
  testId?: string;
  class?: string;
}

export function Chip({ children, isSelected, onPressed, testId, class: name }: ChipProps) {
  return (
    <button
      type="button"
      class={classes(css.chip, name)}
      aria-pressed={isSelected}
      data-testid={testId}
      onClick={() => onPressed()}
    >
      {children}
    </button>
  );
}

/** Chips in one line that scrolls sideways; the one at `selectedIndex` is brought into view. */
export function ChipRow(props: { children: ComponentChildren; selectedIndex?: number; class?: string }) {
  return (
    <div ref={useCenteredChild(props.selectedIndex ?? -1)} class={classes(css.row, css.chips, props.class)}>
      {props.children}
    </div>
  );
}
