import type { ComponentChildren } from "preact";
import { classes } from "#/ui";
import { rowTileSize, type TileSize, tileStyle } from "../tiles/tile-sizes";
import css from "./lobby.module.css";

interface Props {
  title: ComponentChildren;
  titleTestId?: string;
  /** Stands beside the title. */
  action?: ComponentChildren;
  /** Of the items: the row keeps this room while it is out of sight and not laid out. */
  height: number;
  tileSize?: TileSize;
  children: ComponentChildren;
}

/** A title over items that scroll sideways. */
export function LobbyRow({ title, titleTestId, action, height, tileSize = rowTileSize(), children }: Props) {
  return (
    <section class={css.row} style={{ ...tileStyle(tileSize), "--row-height": `${height}px` }}>
      <div class={css.header}>
        <h2 class={classes(css.title, "cut")} data-testid={titleTestId}>
          {title}
        </h2>
        {action}
      </div>
      <div class={css.items}>{children}</div>
    </section>
  );
}
