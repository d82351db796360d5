import type { ComponentChildren } from "preact";
import type { OddValueChange } from "#/features/sports/offer";
import { classes, CustomElevationButton, type ButtonProps as ActionProps } from "#/ui";
import css from "./button.module.css";

/** Marks a corner of its positioned parent: green at the top for a rise, red at the bottom otherwise. */
export function CornerIndicator({ oddChange, selected }: { oddChange: OddValueChange; selected?: boolean }) {
  if (oddChange === "none") return null;
  return <span class={classes(css.corner, selected && css.edged)} data-odd-change={oddChange} />;
}

interface ButtonProps {
  /** Laid out in one row. A leading `span` is cut where room is short; a `b` is the odd. */
  children: ComponentChildren;
  onTap?: () => unknown;
  locked?: boolean;
  selected?: boolean;
  oddChange?: OddValueChange;
  /** What a screen reader says, where the content alone is not enough. */
  label?: string;
  /** Whose price it is. */
  outcomeId?: number | string;
  class?: string;
  testId?: string;
}

/** The frame of a price. In a row, such buttons share the width equally. */
export function Button({ locked, selected, oddChange = "none", ...props }: ButtonProps) {
  return (
    <button
      type="button"
      class={classes(css.button, props.class)}
      disabled={locked}
      aria-pressed={selected}
      aria-label={props.label}
      data-odd={props.outcomeId}
      data-testid={props.testId}
      onClick={() => props.onTap?.()}
    >
      {props.children}
      {!locked && <CornerIndicator oddChange={oddChange} selected={selected} />}
    </button>
  );
}

/** The main action of a slip or a sheet, written in capitals. */
export function SimpleButton(props: ActionProps) {
  return <CustomElevationButton {...props} class={classes(css.simple, props.class)} />;
}

/** Rows of `perRow` buttons; the last row shares its width among the rest. */
export function buildBetButtonGrid(buttons: readonly ComponentChildren[], perRow: number) {
  return (
    <div class={css.grid}>
      {Array.from({ length: Math.ceil(buttons.length / perRow) }, (_, row) => (
        <div key={row}>{buttons.slice(row * perRow, (row + 1) * perRow)}</div>
      ))}
    </div>
  );
}
