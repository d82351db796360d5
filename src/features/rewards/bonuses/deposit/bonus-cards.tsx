/*
 * Draws a bonus as a tile, a list row or a joined row, with the same three lines of text in each.
 * The cards keep no state: the selection comes in with the offer, and a tap is only reported
 * through `onTap`.
 */
import { AnimatedPicture, classes, CustomizedRadioButton, panelTheme, SvgIcon } from "#/ui";
import css from "./bonus-cards.module.css";
import type { BonusOffer } from "./deposit-bonus-model";
import { SelectableBonusItem } from "./selectable-bonus-item";

type CardProps = BonusOffer & { onTap: () => unknown };

function Lines({ item }: { item: SelectableBonusItem }) {
  return (
    <span class={css.lines}>
      <b>{SelectableBonusItem.title(item)}</b>
      <span>{SelectableBonusItem.subtitle(item)}</span>
      <span>{SelectableBonusItem.minimumDepositText(item)}</span>
    </span>
  );
}

const CountBadge = ({ count }: { count: number }) => <span class={css.count}>x{count}</span>;

/** A card of the deposit page's strip. */
export function DepositNewSelectableBonusWidget({ item, count, isSelected, onTap }: CardProps) {
  // The count takes the place of the check mark: three copies show "x3" whether selected or not,
  // and then only `aria-pressed` and its styling can tell the selection.
  return (
    <button type="button" class={css.tile} aria-pressed={isSelected} onClick={() => onTap()}>
      <Lines item={item} />
      {count > 1 ? (
        <CountBadge count={count} />
      ) : (
        isSelected && <SvgIcon name="ui/check_circle" size={20} class={css.check} />
      )}
      <AnimatedPicture name="37_treasure_chest_opened" size={32} class={css.chest} />
    </button>
  );
}

/** A row of the cash deposit's list. */
export function DepositBonusItemWidget({ item, count, isSelected, onTap }: CardProps) {
  // A single copy shows its radio button even when unselected, unlike the tile, which then shows
  // no mark.
  return (
    <button type="button" class={css.row} data-theme={panelTheme} aria-pressed={isSelected} onClick={() => onTap()}>
      <SvgIcon name="ui/gift_card" class={css.gift} />
      <Lines item={item} />
      {count > 1 ? <CountBadge count={count} /> : <CustomizedRadioButton isSelected={isSelected} color="inherit" />}
    </button>
  );
}

/** The row of a bonus that the player has joined. */
export function ActiveBonusItemWidget({ item }: { item: SelectableBonusItem }) {
  // A plain `div`, because a joined bonus cannot be tapped or unselected here.
  return (
    <div class={classes(css.row, css.joined)} data-testid="activeDepositBonus">
      <SvgIcon name="ui/gift_card" />
      <Lines item={item} />
    </div>
  );
}
