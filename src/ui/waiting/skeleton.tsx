import type { ComponentChildren } from "preact";
import { classes } from "../classes";
import css from "./waiting.module.css";

/** A number of pixels, or any CSS length. */
type Length = number | string;
const cssLength = (length?: Length) => (typeof length === "number" ? `${length}px` : length);

/** A shimmering box in the size and place of what will come. */
export function Skeleton(props: { width?: Length; height?: Length; radius?: Length; class?: string }) {
  const [width, height, borderRadius] = [props.width, props.height, props.radius].map(cssLength);
  return <div class={classes(css.skeleton, props.class)} style={{ width, height, borderRadius }} aria-hidden />;
}

/** While loading, a shimmering box of the size of its content. */
export function ShimmerLoadingWidget(props: { isLoading: boolean; children?: ComponentChildren; class?: string }) {
  if (!props.isLoading) return <>{props.children}</>;
  return (
    <div class={classes(css.skeleton, props.class)} aria-busy>
      <div class={css.unseen}>{props.children}</div>
    </div>
  );
}
