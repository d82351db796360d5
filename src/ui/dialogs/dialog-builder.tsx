import type { ComponentChildren } from "preact";
import { useRef } from "preact/hooks";
import { useBack, useLayer } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { IconButton } from "../buttons/buttons";
import { classes } from "../classes";
import css from "./dialog.module.css";
import { useTapBeside } from "./use-tap-beside";

export interface DialogFrameOptions {
  hideCloseButton?: boolean;
  /** Runs after the close button has closed the dialog. */
  onClosedTap?: () => unknown;
  /** With false, the back button and Escape do nothing while the dialog is on top. */
  canPopWithBack?: boolean;
}

interface Props extends DialogFrameOptions {
  children: ComponentChildren;
  /** Whether a tap beside the dialog closes it. */
  isDismissible?: boolean;
  backgroundColor?: string;
  class?: string;
  testId?: string;
}

/** The frame of every dialog. */
export function DialogBuilder({ canPopWithBack = true, ...props }: Props) {
  const { close } = useLayer();
  const dialog = useRef<HTMLDivElement>(null);
  useTapBeside(dialog, props.isDismissible);
  useBack(() => !canPopWithBack);
  return (
    <div
      ref={dialog}
      class={classes(css.dialog, props.class)}
      style={{ background: props.backgroundColor }}
      data-testid={props.testId}
    >
      {!props.hideCloseButton && (
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          class={css.close}
          onPressed={() => {
            close();
            props.onClosedTap?.();
          }}
        />
      )}
      {props.children}
    </div>
  );
}
