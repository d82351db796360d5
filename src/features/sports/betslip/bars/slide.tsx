import type { ComponentChildren } from "preact";
import css from "./bars.module.css";

/** Rises from the lower edge of the page, and sinks below it again. */
export function Slide({ isIn, children }: { isIn: boolean; children: ComponentChildren }) {
  return (
    <div class={css.slide} inert={!isIn} aria-hidden={!isIn}>
      {children}
    </div>
  );
}
