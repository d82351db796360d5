import { useState } from "preact/hooks";
import { DepositBonusModel, SelectableBonusItem } from "#/features/rewards/bonuses";
import { LumoraLocale } from "#/texts";
import css from "./bonus-choice.module.css";

/** How many bonuses already wait for a deposit; a tap names them. */
export function NewDepositActiveBonusesCountWidget() {
  const active = DepositBonusModel.instance.activeBonuses.value;
  const [isOpen, setOpen] = useState(false);
  const texts = LumoraLocale.current;
  if (active.length === 0) return null;
  return (
    <div class={css.active}>
      <button
        type="button"
        class="tap"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        onBlur={() => setOpen(false)}
      >
        {texts.newDepositScreenYouHave}
        <b class={css.count}>{active.length}</b>
        {texts.newDepositScreenActiveBonus}
      </button>
      {isOpen && (
        <ul class={css.tooltip} role="tooltip">
          {active.map((item) => (
            <li key={item}>
              <b>{SelectableBonusItem.title(item)}</b>
              <span>{SelectableBonusItem.subtitle(item)}</span>
              <span>{SelectableBonusItem.minimumDepositText(item)}</span>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}
