import type { ComponentChildren } from "preact";
import { UtilsLocale } from "#/texts";
import { OutlinedButton } from "../buttons/buttons";
import { classes } from "../classes";
import { AnimatedPicture } from "../pictures/animated-picture";
import css from "./placeholders.module.css";

interface EmptyProps {
  title?: string;
  message?: string;
  animation?: string;
  topSpacing?: number;
  /** The way out, under the message. */
  children?: ComponentChildren;
  class?: string;
}

/** Fills the place of a list that has nothing to show. */
export function EmptyPlaceHolderWidget({ title, message, animation, topSpacing = 0, ...props }: EmptyProps) {
  return (
    <div class={classes(css.placeholder, props.class)} style={{ marginTop: `${topSpacing}px` }}>
      <AnimatedPicture name={animation || "assets/animations/29_cactus_warning.json"} />
      {title && <h2 class={css.title}>{title}</h2>}
      <p class={css.message}>{message || UtilsLocale.current.emptyPlaceholderWidgetMessage}</p>
      {props.children}
    </div>
  );
}

export function NoDataPlaceholder(props: { message: string; animation?: string; textColor?: string }) {
  return (
    <div class={css.placeholder}>
      <AnimatedPicture name={props.animation || "assets/animations/28_coffee_cup.json"} />
      <p class={classes(css.message, css.large)} style={{ color: props.textColor }}>
        {props.message}
      </p>
    </div>
  );
}

/** Fills the place of something that could not be loaded. */
export function ErrorState({ message, onRetry }: { message?: string; onRetry: () => unknown }) {
  return (
    <div class={css.placeholder} role="alert">
      <AnimatedPicture name="assets/animations/35_identity_validation_error.json" />
      <p class={css.message}>{message || UtilsLocale.current.loadFailed}</p>
      <OutlinedButton size="medium" class={css.retry} onPressed={onRetry}>
        {UtilsLocale.current.tryAgain}
      </OutlinedButton>
    </div>
  );
}
