import type { ComponentChildren } from "preact";
import { Button, CornerIndicator } from "#/features/sports/kit";
import type { OddValueChange } from "#/features/sports/offer";
import { viewport } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { IconButton, SvgIcon } from "#/ui";
import type { BetOddValueChange } from "../slip/slip-values";
import css from "./bet-card.module.css";

export interface BetLineProps {
  marketName: string;
  outcomeName: string;
  /** Absent while a builder bet has too few selections for a price. */
  odd: number | undefined;
  oddValueChange?: OddValueChange;
  betOddValueChange?: BetOddValueChange;
  isAvailable: boolean;
  onRemove: () => unknown;
}

export interface Banker {
  isFix: boolean;
  onFixTap: () => unknown;
}

export function FixButton({ isFix, onFixTap }: Banker) {
  return (
    <Button class={css.fix} selected={isFix} onTap={onFixTap}>
      {SportsbookLocale.current.fix}
    </Button>
  );
}

/** Whether market and outcome need a line each. On a phone of 338 px or less, a line is at most 300 px wide. */
export function isLong({ marketName, outcomeName }: BetLineProps, limitWhenWide: number) {
  return marketName.length + outcomeName.length >= (viewport.value.width <= 338 ? 29 : limitWhenWide);
}

function OddChangeLine({ oddValueChange, previousValue, newValue }: BetOddValueChange) {
  const texts = SportsbookLocale.current;
  // A lock is told as a change too, also when the odd has stayed.
  if (oddValueChange === "none" || previousValue === newValue) return null;
  return (
    <p class={css.change} data-testid="oddChange">
      {oddValueChange === "increase" && <SvgIcon name="arrow-up" size={20} color="var(--odds-up)" />}
      {oddValueChange === "decrease" && <SvgIcon name="arrow-down" size={20} color="var(--odds-down)" />}
      <span>
        {texts.oddsChange1} <b>{previousValue.toFixed(2)}</b> {texts.oddsChange2} <b>{newValue.toFixed(2)}</b>
      </span>
    </p>
  );
}

const BetNotAvailableWidget = () => <p class={css.notAvailable}>{SportsbookLocale.current.betNotAvailable}</p>;

/** One selection with its price and whatever has happened to it. */
export function BetLine(props: BetLineProps & { isLong: boolean; banker?: Banker; children?: ComponentChildren }) {
  const market = <p class={css.market}>{props.marketName}</p>;
  return (
    <div class={css.bet} data-testid="slipBet">
      {props.isLong && market}
      <div class={css.pick}>
        {props.banker && <FixButton {...props.banker} />}
        {!props.isLong && market}
        <p class={css.outcome}>{props.outcomeName}</p>
        <b class={css.odd} data-testid="slipOdd">
          {props.odd?.toFixed(2) ?? "-"}
          <CornerIndicator oddChange={props.oddValueChange ?? "none"} />
        </b>
        <IconButton
          icon="trash"
          size={18}
          class={css.remove}
          label={SportsbookLocale.current.removeSelectionLabel}
          onPressed={props.onRemove}
        />
      </div>
      {props.betOddValueChange && <OddChangeLine {...props.betOddValueChange} />}
      {props.children}
      {!props.isAvailable && <BetNotAvailableWidget />}
    </div>
  );
}
