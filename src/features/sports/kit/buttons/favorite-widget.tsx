import { UtilsLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import css from "./favorite-widget.module.css";

/** The star of a tournament or a market. It stands beside, never inside, another button. */
export function FavoriteWidget(props: { isFavorite: boolean; onTap: () => unknown; color?: string }) {
  return (
    <button
      type="button"
      class={css.star}
      style={{ color: props.color }}
      aria-label={UtilsLocale.current.favorite}
      aria-pressed={props.isFavorite}
      onClick={() => props.onTap()}
    >
      <SvgIcon name={`packages/sportsbook/assets/svg/widget_icons/favorite${props.isFavorite ? "_filled" : ""}.svg`} />
    </button>
  );
}
