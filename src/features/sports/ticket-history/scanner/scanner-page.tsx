import type { ComponentProps } from "preact";
import { BackButton, SportPage } from "#/features/sports/kit";
import css from "./scanner.module.css";

/** A page of the sportsbook that lies over the app's bars. */
export const ScannerPage = (props: ComponentProps<typeof SportPage>) => (
  <div class={css.page}>
    <SportPage leading={<BackButton />} {...props} />
  </div>
);
