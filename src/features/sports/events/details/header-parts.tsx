import type { ComponentChildren } from "preact";
import { Flag } from "#/ui";
import css from "./header-parts.module.css";

/** The top line of the expanded header. */
export function HeaderStrip(props: { isoCode: string; texts: readonly string[]; children?: ComponentChildren }) {
  return (
    <div class={css.strip}>
      <Flag code={props.isoCode} size={24} />
      <p>{`${props.texts.filter(Boolean).join(" • ")}\u00A0›`}</p>
      {props.children}
    </div>
  );
}

export function CollapsedHeader(props: { label: string; home?: string; score?: string; away?: string }) {
  return (
    <>
      {props.label && <p class={css.label}>{props.label}</p>}
      <p class={css.sides}>
        <span class="cut">{props.home}</span>
        <b>{props.score}</b>
        <span class="cut">{props.away}</span>
      </p>
    </>
  );
}
