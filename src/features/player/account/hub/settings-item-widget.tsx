import type { ComponentChildren } from "preact";
import { ListRow, SvgIcon } from "#/ui";
import css from "./hub.module.css";

interface Props {
  /** Without one, the title still lines up with those that have one. */
  icon?: string;
  title: string;
  trailing?: ComponentChildren;
  onTap: () => unknown;
  testId?: string;
}

export function SettingsItemWidget({ icon, trailing = null, ...row }: Props) {
  const leading = icon ? <SvgIcon name={icon} /> : <span class={css.blank} />;
  return <ListRow {...row} class={css.row} leading={leading} trailing={trailing} />;
}
