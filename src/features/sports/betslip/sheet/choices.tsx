import { Brand } from "#/config";
import { Button } from "#/features/sports/kit";
import type { BetPlacementMode } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import type { BetCombination } from "../slip/slip-values";
import cards from "./cards.module.css";
import css from "./controls.module.css";
import { systemLabel } from "./slip-card";

interface SystemProps {
  combinations: readonly BetCombination[];
  numberOfFixBets: number;
  isSelected: (index: number) => boolean;
  onSelect: (index: number) => unknown;
}

export function BetCombinationWidget({ combinations, numberOfFixBets, isSelected, onSelect }: SystemProps) {
  if (combinations.length === 0) return null;
  return (
    <section class={classes(cards.card, css.systems)} data-testid="slipSystems">
      {combinations.map(({ numberOfWins, numberOfBets, possibleCombinations }, index) => (
        <Button key={numberOfWins} class={css.choice} selected={isSelected(index)} onTap={() => onSelect(index)}>
          {`${systemLabel(numberOfWins, numberOfBets, numberOfFixBets)} (${possibleCombinations})`}
        </Button>
      ))}
    </section>
  );
}

interface ModeProps {
  betMode: BetPlacementMode;
  onChanged: (mode: BetPlacementMode) => unknown;
}

/** Online or in an agency; only the brands with agencies offer the choice. */
export function BetPlacementModeSelectorWidget({ betMode, onChanged }: ModeProps) {
  const [texts, brand] = [SportsbookLocale.current, Brand.fromEnvironment()];
  if (!brand.is("CRB", "TNL")) return null;
  const choice = (mode: BetPlacementMode, icon: string, label: string) => (
    <button type="button" class={css.mode} aria-pressed={mode === betMode} onClick={() => onChanged(mode)}>
      <SvgIcon name={icon} size={20} />
      {label}
    </button>
  );
  return (
    <section class={cards.card}>
      <div class={css.modes}>
        {choice("online", "globe", texts.makeOnlineBet)}
        {choice("agency", "agency", texts.makeOfflineBet(brand.cageCode))}
      </div>
    </section>
  );
}
