import type { ComponentChildren, ComponentProps } from "preact";
import { InformationPairContainer } from "#/features/sports/kit";
import { SportsbookLocale } from "#/texts";
import { BottomSheet, classes } from "#/ui";
import css from "./cards.module.css";

/** Neither dragged nor tapped away: a stray touch must not hide a ticket. */
export function SlipSheetFrame({ isDismissible = false, ...props }: ComponentProps<typeof BottomSheet>) {
  return (
    <BottomSheet {...props} class={classes("sportsbook", css.sheet)} isDismissible={isDismissible} enableDrag={false} />
  );
}

export const withCurrency = (amount: string) => `${amount} ${SportsbookLocale.current.currencySportsBook}`;

export function SummaryRow({ label, value, testId }: { label: string; value: string | number; testId?: string }) {
  return <InformationPairContainer class={css.row} leftText={label} rightText={value} testId={testId} />;
}

interface WinProps {
  win: string;
  minimumWin?: string;
  /** Always shown. */
  children?: ComponentChildren;
  /** Shown after a tap. */
  details?: ComponentChildren;
}

export function PotentialWin({ win, minimumWin, children, details }: WinProps) {
  const texts = SportsbookLocale.current;
  return (
    <InformationPairContainer
      isRounded
      class={css.win}
      leftText={texts.potentialWinCapitalLetters}
      rightText={
        <span class={css.amount} data-testid="potentialWin">
          {withCurrency(win)}
        </span>
      }
      expandedContent={details}
    >
      {children}
      {minimumWin !== undefined && (
        <InformationPairContainer
          class={css.fine}
          leftText={texts.potentialMinimumWin.toUpperCase()}
          rightText={withCurrency(minimumWin)}
          testId="minimumWin"
        />
      )}
    </InformationPairContainer>
  );
}

export const taxLine = (tax: string) => `${SportsbookLocale.current.taxDeductionDescription} - ${withCurrency(tax)}`;

/** "2/4", or "1F + 2/3" with one banker. */
export const systemLabel = (size: number, selections: number, bankers: number) =>
  `${bankers > 0 ? `${bankers}F + ` : ""}${size}/${selections}`;
