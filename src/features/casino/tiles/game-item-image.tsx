import type { ComponentChildren } from "preact";
import { Brand } from "#/config";
import { classes, pictureAddress, RemoteImage } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import css from "./tiles.module.css";

/** A game's picture in the brand's frame, in the size of `tileStyle`. Its children lie over the picture. */
export function GameItemImage(props: { game: GameItem; eager?: boolean; children?: ComponentChildren }) {
  return (
    <span class={classes(css.frame, Brand.fromEnvironment().is("PLV") && css.square)}>
      <RemoteImage
        class={css.picture}
        src={props.game.imageUrl || pictureAddress("png/game_placeholder")}
        eager={props.eager}
      />
      {props.children}
    </span>
  );
}
