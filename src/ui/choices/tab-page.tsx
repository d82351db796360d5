import type { ComponentChildren } from "preact";
import { useRef } from "preact/hooks";
import { classes } from "../classes";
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
  const start = useRef<PointerEvent | undefined>(undefined);

  function begin(event: PointerEvent) {
    // In a field, and with a mouse, the same movement selects text.
    const selectsText = event.pointerType === "mouse" || event.target instanceof HTMLInputElement;
    start.current = selectsText ? undefined : event;
  }
  function end({ clientX, clientY }: PointerEvent) {
    if (!start.current) return;
    const [across, down] = [clientX - start.current.clientX, clientY - start.current.clientY];
    const next = selectedIndex - Math.sign(across);
    if (Math.abs(across) > Math.max(60, 2 * Math.abs(down)) && next in labels) onSelected(next);
  }

  return (
    <div
      key={selectedIndex}
      role="tabpanel"
      aria-label={labels[selectedIndex]}
      class={classes(css.page, name)}
      onPointerDown={begin}
      onPointerUp={end}
    >
      {children}
    </div>
  );
}
