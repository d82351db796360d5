import type { ComponentChildren, ComponentProps } from "preact";
import { useState } from "preact/hooks";
import type { MetaTournament } from "#/features/sports/offer";
import { classes, ListRow, SvgIcon } from "#/ui";
import { CardFrameWidget } from "./cards";
import css from "./openable-list-view-item-widget.module.css";

/** The app's list row in the type of the sports pages. */
export function CustomListViewItem(props: ComponentProps<typeof ListRow>) {
  return <ListRow {...props} class={classes(css.row, props.class)} />;
}

interface Props {
  title: string;
  icon: ComponentChildren;
  tournaments: readonly MetaTournament[];
  initiallyOpen?: boolean;
  onOpenChanged: (isOpen: boolean) => unknown;
  onChildTap: (ids: { categoryId: number; tournamentId: number }) => unknown;
}

/** A category that opens to its tournaments. */
export function OpenableListViewItemWidget({ title, icon, tournaments, initiallyOpen = false, ...props }: Props) {
  const [isOpen, setOpen] = useState(initiallyOpen);
  return (
    <CardFrameWidget class={css.card}>
      <CustomListViewItem
        class={css.header}
        title={title}
        leading={icon}
        trailing={<SvgIcon name={isOpen ? "ui/chevron_up" : "ui/chevron_down"} size={16} />}
        isExpanded={isOpen}
        onTap={() => {
          setOpen(!isOpen);
          props.onOpenChanged(!isOpen);
        }}
      />
      {isOpen && (
        <div class={css.tournaments}>
          {tournaments.map(({ id, name, categoryId }) => (
            <CustomListViewItem
              key={id}
              title={name}
              onTap={() => props.onChildTap({ categoryId, tournamentId: id })}
            />
          ))}
        </div>
      )}
    </CardFrameWidget>
  );
}
