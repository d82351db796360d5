import type { ComponentChildren } from "preact";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import { Spinner } from "../waiting/spinner";
import css from "./buttons.module.css";

interface PressProps {
  onPressed?: () => unknown;
  isEnabled?: boolean;
  testId?: string;
  class?: string;
}

export interface ButtonProps extends PressProps {
  children: ComponentChildren;
  /** Shows a spinner in place of the label and takes no press; size and colour stay. */
  isBusy?: boolean;
  type?: "button" | "submit";
  /** 56, 44 or 34 px high. */
  size?: "large" | "medium" | "small";
  /** The corners of dialogs and sheets. */
  isRound?: boolean;
  /** The id of what a screen reader says after the label. */
  describedBy?: string;
}

function LabelledButton({ isEnabled = true, isBusy = false, type = "button", size, ...props }: ButtonProps) {
  return (
    <button
      type={isBusy ? "button" : type}
      class={classes(props.class, size && css[size], props.isRound && css.round)}
      disabled={!isEnabled && !isBusy}
      aria-busy={isBusy}
      aria-describedby={props.describedBy}
      data-testid={props.testId}
      onClick={() => isBusy || props.onPressed?.()}
    >
      <span class={css.label}>{props.children}</span>
      {isBusy && <Spinner class={css.spinner} />}
    </button>
  );
}

/** The one main action of a screen. With `looksInactive` it is grey and still takes a press. */
export function CustomElevationButton({ looksInactive, ...props }: ButtonProps & { looksInactive?: boolean }) {
  return <LabelledButton {...props} class={classes(css.button, looksInactive && css.inactive, props.class)} />;
}

/** The second choice beside the main action. */
export function OutlinedButton(props: ButtonProps) {
  return <LabelledButton {...props} class={classes(css.button, css.outlined, props.class)} />;
}

/** An action that reads like a link. */
export function TextButton(props: ButtonProps) {
  return <LabelledButton {...props} class={classes(css.text, props.class)} />;
}

interface IconButtonProps extends PressProps {
  icon: string;
  /** What a screen reader says. */
  label: string;
  size?: number;
}

export function IconButton({ icon, label, size = 24, isEnabled = true, ...props }: IconButtonProps) {
  return (
    <button
      type="button"
      class={classes(css.icon, props.class)}
      aria-label={label}
      disabled={!isEnabled}
      data-testid={props.testId}
      onClick={() => props.onPressed?.()}
    >
      <SvgIcon name={icon} size={size} />
    </button>
  );
}
