import type { ComponentChildren } from "preact";
import { FavoriteWidget } from "#/features/sports/kit";
import css from "./lists.module.css";

interface Props {
  /** The flag and the names. */
  children: ComponentChildren;
  /** A second line that stays with the header. */
  detail?: string;
  isFavourite: boolean;
  onToggle: () => void;
}

/** Sticks to the top while its tournament's cards scroll beneath it. */
export function TournamentHeader({ children, detail, isFavourite, onToggle }: Props) {
  return (
    <header class={css.header}>
      <h2>{children}</h2>
      <FavoriteWidget isFavorite={isFavourite} onTap={onToggle} />
      {detail && <p>{detail}</p>}
    </header>
  );
}
