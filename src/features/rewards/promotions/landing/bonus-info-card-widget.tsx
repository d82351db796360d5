/*
 * Draws one card of the landing pages, with a title, a text with optional bold segments and an
 * optional corner icon.
 */
import { classes, SvgIcon, TextWithCustomSegments } from "#/ui";
import css from "./landing.module.css";

interface Props {
  title: string;
  text: string;
  boldSegments?: readonly string[];
  icon?: string;
  /** Stands on a golden plaque in place of the white card. */
  isOnPlaque?: boolean;
  onTap?: () => unknown;
  testId?: string;
}

export function BonusInfoCardWidget({ title, text, boldSegments = [], icon, isOnPlaque, onTap, testId }: Props) {
  // With a handler the card is a real button, which the keyboard can reach; without one it is a
  // plain div.
  const Tag = onTap ? "button" : "div";
  return (
    <Tag class={classes(css.card, isOnPlaque && css.plaque)} data-testid={testId} onClick={onTap}>
      {icon && <SvgIcon name={icon} size={36} class={css.corner} />}
      <b class={css.cardTitle}>{title}</b>
      <TextWithCustomSegments text={text} segments={boldSegments} />
    </Tag>
  );
}
