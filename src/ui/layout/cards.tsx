import type { ComponentChildren } from "preact";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import { panelTheme } from "../theme/panel-theme";
import css from "./cards.module.css";

interface BoxProps {
  children?: ComponentChildren;
  class?: string;
  testId?: string;
}

export function Card({ children, class: name, testId }: BoxProps) {
  return (
    <div class={classes(css.card, name)} data-testid={testId}>
      {children}
    </div>
  );
}

/** A card whose children are rows with a line between them. */
export function ListViewWithSeparator({ children, class: name, testId }: BoxProps) {
  return (
    <div class={classes(css.rows, name)} data-theme={panelTheme} data-testid={testId}>
      {children}
    </div>
  );
}

interface ListRowProps {
  title: ComponentChildren;
  subtitle?: ComponentChildren;
  /** An icon's name, or any view. */
  leading?: ComponentChildren;
  /** A row that takes a tap ends in an arrow unless this is given; `null` leaves the end empty. */
  trailing?: ComponentChildren;
  onTap?: () => unknown;
  /** For a row that opens something beneath it. */
  isExpanded?: boolean;
  class?: string;
  testId?: string;
}

export function ListRow({ title, subtitle, leading, trailing, onTap, ...props }: ListRowProps) {
  const shared = { class: classes(css.row, props.class), "data-testid": props.testId };
  const content = (
    <>
      {typeof leading === "string" ? <SvgIcon name={leading} /> : leading}
      <span class={css.texts}>
        <span class={css.title}>{title}</span>
        {subtitle && <span class={css.subtitle}>{subtitle}</span>}
      </span>
      {trailing === undefined ? onTap && <SvgIcon name="ui/chevron_right" size={16} /> : trailing}
    </>
  );
  if (!onTap) return <div {...shared}>{content}</div>;
  return (
    <button type="button" {...shared} aria-expanded={props.isExpanded} onClick={() => onTap()}>
      {content}
    </button>
  );
}

/** As many columns as it takes to keep each within 500 px. */
export function ResponsiveGridView({ itemHeight, children, class: name }: BoxProps & { itemHeight?: number }) {
  return (
    <div class={classes(css.grid, name)} style={{ gridAutoRows: itemHeight && `minmax(${itemHeight}px, auto)` }}>
      {children}
    </div>
  );
}

/** The full width on a phone, the middle of a wider screen: for forms and reading. */
export function ResponsiveColumn({ children, class: name }: BoxProps) {
  return <div class={classes(css.column, name)}>{children}</div>;
}

export function GradientWidget(props: BoxProps & { topColor: string; bottomColor: string }) {
  return (
    <div
      class={classes(css.gradient, props.class)}
      style={{ background: `linear-gradient(${props.topColor}, ${props.bottomColor})` }}
    >
      {props.children}
    </div>
  );
}
