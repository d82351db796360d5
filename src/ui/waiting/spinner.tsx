import type { ReadonlySignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import { UtilsLocale } from "#/texts";
import { classes } from "../classes";
import css from "./waiting.module.css";

/** Takes the colour of the text around it. */
export function Spinner({ size = 24, class: name }: { size?: number; class?: string }) {
  return (
    <span
      class={classes(css.spinner, name)}
      style={{ width: `${size}px`, height: `${size}px` }}
      // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- a progress element cannot be drawn as a ring
      role="progressbar"
      aria-label={UtilsLocale.current.loading}
    />
  );
}

/** A spinner in the middle of the room that is left. */
export function CenteredSpinner() {
  return (
    <div class={css.centered}>
      <Spinner size={32} />
    </div>
  );
}

interface BaseWidgetProps<Model> {
  model: Model;
  onModelReady?: (model: Model) => unknown;
  showBusyIndicator?: boolean;
  children: ComponentChildren;
}

/** Calls `onModelReady` once after the first frame, and shows a spinner in place of its content while the model is busy. */
export function BaseWidget<Model extends { isBusy: ReadonlySignal<boolean> }>(props: BaseWidgetProps<Model>) {
  const { model, onModelReady, showBusyIndicator = true } = props;
  const ready = useRef(() => void onModelReady?.(model));
  useEffect(() => ready.current(), []);
  return showBusyIndicator && model.isBusy.value ? <CenteredSpinner /> : <>{props.children}</>;
}
