import { useSignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useContext, useLayoutEffect, useRef } from "preact/hooks";
import { IsInSight, IsShown } from "#/features/sports/kit";
import { OwnRows } from "./list-scroller";
import css from "./lists.module.css";

interface Props {
  children: ComponentChildren;
  /** For the rows of the first screen, which must not wait to be found near. */
  startsAwake: boolean;
}

/** Safari before 18 cannot remember a height, and the list would jump whenever a row above the view comes or goes. */
function rememberHeight(row: HTMLElement) {
  if (CSS.supports("content-visibility", "hidden")) return;
  const sizes = new ResizeObserver(() =>
    row.style.setProperty("--last-height", `${row.getBoundingClientRect().height}px`),
  );
  sizes.observe(row);
  return () => sizes.disconnect();
}

/** Holds its content only while it is near the screen. Otherwise it is an empty box of the height that it last had. */
export function RestingRow({ children, startsAwake }: Props) {
  const box = useRef<HTMLDivElement>(null!);
  const rows = useContext(OwnRows);
  const isNear = useSignal(startsAwake);
  const isInSight = useSignal(true);
  const isAwake = useContext(IsShown) && isNear.value;
  useLayoutEffect(() => rows?.near.watch(box.current, isNear), [rows, isNear]);
  useLayoutEffect(
    () => (isAwake ? rows?.inSight.watch(box.current, isInSight) : undefined),
    [rows, isAwake, isInSight],
  );
  useLayoutEffect(() => (isAwake ? rememberHeight(box.current) : undefined), [isAwake]);
  return (
    <div ref={box} class={isAwake ? css.row : css.resting}>
      {isAwake && <IsInSight value={isInSight}>{children}</IsInSight>}
    </div>
  );
}
