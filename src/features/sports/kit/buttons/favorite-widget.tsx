import { UtilsLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import css from "./favorite-widget.module.css";

/**
 * The star of a tournament or a market. It stands beside, never inside, another button. What gets a star moves to the top
 * of its list, and Chrome scrolls after a focus that moves along. That is right for keys, but under a finger or a mouse
 * the list must stay where it is.
 */
export function FavoriteWidget(props: { isFavorite: boolean; onTap: () => unknown; color?: string }) {
  return (
    <button
      type="button"
      class={css.star}
      style={{ color: props.color }}
      aria-label={UtilsLocale.current.favorite}
      aria-pressed={props.isFavorite}
      onClick={({ currentTarget, detail }) => {
        if (detail) currentTarget.blur();
        props.onTap();
      }}
    >
      <SvgIcon name={`packages/sportsbook/assets/svg/widget_icons/favorite${props.isFavorite ? "_filled" : ""}.svg`} />
    </button>
  );
}
