import type { ComponentChildren } from "preact";
import { formatDate } from "#/core";
import { BottomSheet, classes, showBottomSheet, SvgIcon } from "#/ui";
import css from "./alternate-matches-sheet.module.css";

interface Sheet<Choice> {
  title: string;
  iconName?: string;
  content: (choose: (choice: Choice) => void) => ComponentChildren;
}

/** Offers other events in place of the open one; answers the player's choice, if any, once it has closed. */
export function showDraggableBottomSheet<Choice>({ title, iconName, content }: Sheet<Choice>) {
  const header = (
    <h2 class={css.title}>
      {iconName && <SvgIcon name={iconName} size={16} />}
      <span class="cut">{title}</span>
    </h2>
  );
  return showBottomSheet<Choice>(title, ({ close }) => (
    <BottomSheet showHandle maxHeight={75} header={header} class={classes("sportsbook", css.sheet)}>
      {content(close)}
    </BottomSheet>
  ));
}

interface AlternateMatchData {
  title: string;
  startsAt: Date;
}

export function AlternateMatchesListItem(props: AlternateMatchData & { isSelected: boolean; onTap: () => unknown }) {
  return (
    <button type="button" class={css.item} aria-current={props.isSelected} onClick={() => props.onTap()}>
      <span class={css.start}>{`${formatDate(props.startsAt, "HH:mm")}\n${formatDate(props.startsAt, "MM.dd")}`}</span>
      <span class={css.name}>{props.title}</span>
      {props.isSelected && <SvgIcon name="ui/check_circle" color="var(--accent)" />}
    </button>
  );
}
