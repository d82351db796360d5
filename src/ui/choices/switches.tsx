import { useLayoutEffect, useState } from "preact/hooks";
import { classes } from "../classes";
import css from "./switches.module.css";

interface SwitchProps {
  value: boolean;
  onChanged: (value: boolean) => unknown;
  testId?: string;
  class?: string;
}

function Track({ isOn, isThumbOn, testId }: { isOn: boolean; isThumbOn: boolean; testId?: string }) {
  return <span class={classes(css.track, isOn && css.on, isThumbOn && css.thumbOn)} data-testid={testId} />;
}

/** The thumb answers a tap at once; the track's colour follows `value`. */
export function CustomSwitchButton({ value, onChanged, label, ...props }: SwitchProps & { label: string }) {
  const [isThumbOn, setThumbOn] = useState(value);
  useLayoutEffect(() => setThumbOn(value), [value]);
  return (
    <button
      type="button"
      role="switch"
      class={classes(css.switch, props.class)}
      aria-checked={value}
      aria-label={label}
      data-testid={props.testId}
      onClick={() => {
        setThumbOn(!value);
        onChanged(!value);
      }}
    >
      <Track isOn={value} isThumbOn={isThumbOn} />
    </button>
  );
}

/** A row of settings, whose switch moves only when `value` does. */
export function SwitchItemWidget({ title, value, onChanged, ...props }: SwitchProps & { title: string }) {
  return (
    <button
      type="button"
      role="switch"
      class={classes(css.item, props.class)}
      aria-checked={value}
      data-testid={props.testId}
      onClick={() => onChanged(!value)}
    >
      <span data-testid="switchItemTitleText">{title}</span>
      <Track isOn={value} isThumbOn={value} testId="switchItemSwitchButton" />
    </button>
  );
}
