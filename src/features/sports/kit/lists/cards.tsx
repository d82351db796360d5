import type { ComponentChildren } from "preact";
import { classes } from "#/ui";
import css from "./cards.module.css";

export function CardFrameWidget(props: { children: ComponentChildren; class?: string; testId?: string }) {
  return (
    <div class={classes(css.card, props.class)} data-testid={props.testId}>
      {props.children}
    </div>
  );
}

/** A white disc behind a small icon, whose cut-outs would otherwise show the card. */
export function StatusIcon({ children, withMargin }: { children: ComponentChildren; withMargin?: boolean }) {
  return <span class={classes(css.status, withMargin && css.withMargin)}>{children}</span>;
}

export function ListViewTitleHeaderWidget({ title }: { title: string }) {
  return <h2 class={css.title}>{title}</h2>;
}

const topOfferColors = [
  ...["#d51b1b", "#175030", "#8a1f1f", "#bf812d", "#f2c708", "#07c0f2"],
  ...["#34a22c", "#996f36", "#3246a2", "#a3a3ae", "#27336a", "#282b36"],
];

export const getTopOfferCardColor = (index: number) => topOfferColors.at(index % topOfferColors.length)!;
