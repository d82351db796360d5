import type { ComponentChildren, FunctionComponent } from "preact";
import { useRef } from "preact/hooks";
import { type Closable, NavigatorService, useLayer } from "#/navigation";
import { classes } from "../classes";
import { useDragAway } from "../gestures/use-pull-down";
import css from "./bottom-sheet.module.css";
import { useTapBeside } from "./use-tap-beside";

interface Props {
  children: ComponentChildren;
  /** Stays in place above the scrolling content. */
  header?: ComponentChildren;
  /** Stays in place below it. */
  footer?: ComponentChildren;
  /** In per cent of the screen. */
  maxHeight?: number;
  /** Takes `maxHeight` even when the content needs less. */
  isExpanded?: boolean;
  showHandle?: boolean;
  /** Whether a tap beside the sheet closes it. */
  isDismissible?: boolean;
  enableDrag?: boolean;
  class?: string;
  testId?: string;
}

/** The frame of every layer of the kind "sheet". */
export function BottomSheet({ maxHeight = 95, isDismissible = true, enableDrag = true, ...props }: Props) {
  const { close } = useLayer();
  const sheet = useRef<HTMLDivElement>(null);
  useDragAway(sheet, { isEnabled: enableDrag, threshold: 100, onPulled: () => close() });
  useTapBeside(sheet, isDismissible);

  return (
    <div
      ref={sheet}
      class={classes(css.sheet, props.class)}
      style={{ [props.isExpanded ? "height" : "maxHeight"]: `${maxHeight}%` }}
      data-testid={props.testId}
    >
      {props.showHandle && <div class={css.handle} />}
      {props.header}
      <div class={css.body}>{props.children}</div>
      {props.footer}
    </div>
  );
}

/** `View` draws a `BottomSheet`; `label` names the sheet for screen readers. */
export function showBottomSheet<Result = never>(label: string, View: FunctionComponent<Closable<Result>>) {
  return NavigatorService.instance.push<Result>({ kind: "sheet", label, View });
}
