import { useSignal } from "@preact/signals";
import type { ComponentChildren, RefObject } from "preact";
import { useRef } from "preact/hooks";
import { runAlone } from "#/core";
import { classes } from "../classes";
import { Spinner } from "../waiting/spinner";
import css from "./gestures.module.css";
import { usePullDown } from "./use-pull-down";

interface Props {
  /** The spinner turns until its promise settles. */
  onRefresh: () => unknown;
  isEnabled?: boolean;
  children: ComponentChildren;
  class?: string;
}

const threshold = 96;

function Indicator({ area, onRefresh, isEnabled }: Omit<Props, "children"> & { area: RefObject<HTMLElement | null> }) {
  const [distance, isRefreshing] = [useSignal(0), useSignal(false)];
  const refresh = () => runAlone(isRefreshing, async () => onRefresh());
  usePullDown(area, { isEnabled, threshold, onMove: (now) => (distance.value = now), onPulled: () => void refresh() });

  const pulled = isRefreshing.value ? 1 : Math.min(distance.value / threshold, 1.3);
  if (pulled === 0) return null;
  return (
    <div class={classes(css.indicator, !isRefreshing.value && css.held)} style={{ "--pulled": pulled }}>
      <Spinner />
    </div>
  );
}

/** Wraps the content of a scroller (it does not scroll itself); a pull at the top refreshes. */
export function PullToRefresh({ children, class: name, ...pull }: Props) {
  const area = useRef<HTMLDivElement>(null);
  return (
    <div ref={area} class={classes(css.refreshable, name)}>
      <Indicator area={area} {...pull} />
      {children}
    </div>
  );
}
