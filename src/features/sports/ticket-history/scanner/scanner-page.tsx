import type { ComponentProps } from "preact";
import { BackButton, SportPage } from "#/features/sports/kit";
import { classes } from "#/ui";
import css from "./scanner.module.css";

/** A page of the sportsbook that lies over the app's bars. */
export const ScannerPage = (props: ComponentProps<typeof SportPage>) => (
  <div class={classes("sportsbook", css.page)}>
    <SportPage leading={<BackButton />} {...props} />
  </div>
);
