/*
 * Wraps the content of the wheel's dialogs in one themed frame. The design comes from the wheel
 * model and sets both the theme attributes and the picture, so the frame is drawn anew when the
 * design changes.
 */
import type { ComponentChildren } from "preact";
import { Brand } from "#/config";
import { classes, DialogBuilder } from "#/ui";
import { picturesOf } from "../look/wheel-pictures";
import { wheelLocale } from "../look/wheel-texts";
import { themeClass, themeOf } from "../look/wheel-theme";
import { WheelOfFortuneModel } from "../spin/wheel-of-fortune-model";
import css from "./results.module.css";

interface Props {
  testId: string;
  onClosedTap?: () => unknown;
  children: ComponentChildren;
}

/** The frame of the wheel's dialogs: the season's picture, or Marleth's slate. */
export function WheelDialog({ testId, onClosedTap, children }: Props) {
  const design = WheelOfFortuneModel.instance.currentDesign.value;
  // Handed to the style sheet as the variable `--picture`, hence the `url(...)` form, with "none"
  // as the CSS value for no picture.
  const picture = Brand.fromEnvironment().is("MRL") ? "none" : `url("${picturesOf(design).dialogBackground}")`;
  return (
    <div class={classes(themeClass, css.frame)} {...themeOf(design)} style={{ "--picture": picture }}>
      <DialogBuilder class={css.dialog} testId={testId} onClosedTap={onClosedTap}>
        <div class={css.column} lang={wheelLocale().name}>
          {children}
        </div>
      </DialogBuilder>
    </div>
  );
}
