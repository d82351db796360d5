import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { classes, SvgIcon } from "#/ui";
import css from "./information-pair-container.module.css";

interface Props {
  leftText: ComponentChildren;
  rightText: ComponentChildren;
  /** Follows the value, in normal weight: a currency. */
  secondRightText?: string;
  /** On a rounded ground of its own. */
  isRounded?: boolean;
  /** Always shown beneath: another pair. */
  children?: ComponentChildren;
  /** Makes the row open and close on a tap. */
  expandedContent?: ComponentChildren;
  class?: string;
  testId?: string;
}

/** A label and its value in a ticket's summary. */
export function InformationPairContainer({ expandedContent, secondRightText, ...props }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const pair = (
    <>
      <span class={css.label}>
        {props.leftText}
        {expandedContent && <SvgIcon name={isExpanded ? "ui/chevron_down" : "ui/chevron_up"} size={14} />}
      </span>
      <span class={css.value}>
        <b>{props.rightText}</b>
        {secondRightText && ` ${secondRightText}`}
      </span>
    </>
  );
  return (
    <div class={classes(css.container, props.isRounded && css.rounded, props.class)} data-testid={props.testId}>
      {expandedContent ? (
        <button type="button" class={css.pair} aria-expanded={isExpanded} onClick={() => setExpanded(!isExpanded)}>
          {pair}
        </button>
      ) : (
        <div class={css.pair}>{pair}</div>
      )}
      {props.children}
      {isExpanded && expandedContent}
    </div>
  );
}
