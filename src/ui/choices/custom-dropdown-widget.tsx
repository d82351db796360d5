import { dequal } from "dequal";
import { useState } from "preact/hooks";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import css from "./custom-dropdown-widget.module.css";

export interface DropdownItem<Value> {
  label: string;
  value: Value;
}

interface Props<Value> {
  items: readonly DropdownItem<Value>[];
  /** Shown while nothing is chosen; also the field's name for screen readers. */
  hintText: string;
  initialValue?: DropdownItem<Value>;
  onChanged: (item: DropdownItem<Value>) => unknown;
  /** Of the opened menu, in pixels. */
  maxHeight?: number;
  /** A value of the `autocomplete` attribute. */
  autofillHints?: string;
  class?: string;
  testId?: string;
}

/** Keeps its own choice; a new `key` starts it afresh. */
export function CustomDropdownWidget<Value>({ items, hintText, maxHeight = 320, ...props }: Props<Value>) {
  const [selected, setSelected] = useState(props.initialValue);
  const selectedAt = selected ? items.findIndex(({ value }) => dequal(value, selected.value)) : -1;

  function pick(at: number) {
    const item = items[at];
    if (!item) return;
    setSelected(item);
    props.onChanged(item);
  }

  return (
    <div class={classes(css.dropdown, props.class)} style={{ "--menu-height": `${maxHeight}px` }}>
      <select
        value={selectedAt}
        autocomplete={props.autofillHints}
        aria-label={hintText}
        data-testid={props.testId}
        onChange={(event) => pick(Number(event.currentTarget.value))}
      >
        {selectedAt < 0 && (
          <option value={-1} disabled hidden>
            {hintText}
          </option>
        )}
        {items.map(({ label }, at) => (
          <option key={at} value={at}>
            {label}
          </option>
        ))}
      </select>
      <span class={css.arrow}>
        <SvgIcon name="ui/chevron_down" size={20} />
      </span>
    </div>
  );
}
