import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { copyToClipBoard } from "#/features/sports/kit";
import {
  LiveBetBuilderTicketResponseSelection,
  Selection,
  type TicketPlacementBet,
  TicketPlacementResult,
} from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { classes } from "#/ui";
import cards from "../sheet/cards.module.css";
import { PotentialWin, SummaryRow, systemLabel, taxLine, withCurrency } from "../sheet/slip-card";
import css from "./result.module.css";

export function TicketSerial({ serial }: { serial: string }) {
  return (
    <button type="button" class={classes(cards.card, css.serial)} onClick={() => void copyToClipBoard(serial)}>
      {SportsbookLocale.current.ticketSerial}
      <b data-testid="ticketSerial">{serial}</b>
    </button>
  );
}

export function PlacedBet({
  outcomeName,
  odd,
  children,
}: {
  outcomeName: string;
  odd: number;
  children: ComponentChildren;
}) {
  return (
    <li class={css.bet}>
      <p class={css.pick}>
        <span>{outcomeName}</span>
        <span>{odd.toFixed(2)}</span>
      </p>
      {children}
    </li>
  );
}

function SelectionLines({ lines, isExpanded, onTap }: { lines: string[]; isExpanded: boolean; onTap: () => void }) {
  const isCut = lines.length >= 4 && !isExpanded;
  return (
    <button type="button" class={css.selections} aria-expanded={!isCut} onClick={onTap}>
      {(isCut ? lines.slice(0, 2) : lines).join("\n")}
      {isCut && <b>{`  +${lines.length - 2} ${SportsbookLocale.current.moreSelections}`}</b>}
    </button>
  );
}

const selectionLines = (bet: TicketPlacementBet) => [
  ...bet.preMatchSelections.map(Selection.toStringUI),
  ...bet.selections.map(LiveBetBuilderTicketResponseSelection.toStringUI),
];

interface Props {
  result: TicketPlacementResult;
  /** A picture cannot be scrolled or tapped, so it shows everything. */
  isForScreenShot?: boolean;
}

function BetDetails({ result, isForScreenShot = false }: Props) {
  const texts = SportsbookLocale.current;
  const [isExpanded, setExpanded] = useState(isForScreenShot);
  const bets = [...result.bets.values()].flat();
  const isSystem = TicketPlacementResult.isSystem(result);
  if (bets.length === 0) return <p class={css.message}>Something went wrong</p>;
  return (
    <section class={cards.card}>
      <h2 class={cards.heading}>
        {isSystem ? texts.system : texts.simple}
        <span class={cards.atEnd}>{isSystem ? result.numberOfCombinations : result.oddMax.toFixed(2)}</span>
      </h2>
      <ul class={isForScreenShot || bets.length === 1 ? undefined : css.bets}>
        {bets.map((bet, at) => {
          const lines = selectionLines(bet);
          return (
            <PlacedBet key={at} outcomeName={bet.outcomeName} odd={bet.odd}>
              <p>
                {lines.length === 0 && bet.marketName}
                {bet.banker && isSystem && <b>{` (${texts.fix})`}</b>}
              </p>
              <p>{bet.eventName}</p>
              {lines.length > 0 && (
                <SelectionLines lines={lines} isExpanded={isExpanded} onTap={() => setExpanded(!isExpanded)} />
              )}
            </PlacedBet>
          );
        })}
      </ul>
      {isSystem && result.systems.length > 0 && (
        <>
          <p>{texts.selectedSystems}</p>
          <ul class={classes(css.systems, isForScreenShot && css.wrapping)}>
            {result.systems.map(({ selectedSystem, nonBanker, banker }) => (
              <li key={selectedSystem}>{systemLabel(selectedSystem, nonBanker, banker)}</li>
            ))}
          </ul>
        </>
      )}
    </section>
  );
}

function TicketDetails({ result }: Props) {
  const isAgency = result.placementMode === "agency";
  const hasMinimum = result.numberOfCombinations > 1 || TicketPlacementResult.isSystem(result);
  return (
    <section class={cards.card}>
      <SummaryRow
        label={SportsbookLocale.current.bet}
        value={withCurrency(result.paymentAmount.toFixed(2))}
        testId="stake"
      />
      <PotentialWin
        win={(isAgency ? result.agencyWinningAmountMax : result.winningAmountMax).toFixed(2)}
        minimumWin={hasMinimum ? result.winningAmountMin.toFixed(2) : undefined}
      >
        {isAgency && <p class={cards.fine}>{taxLine(result.taxValue.toFixed(2))}</p>}
      </PotentialWin>
    </section>
  );
}

/** The bets and the amounts of a ticket, as the bookmaker has taken it. */
export const PlacedTicket = (props: Props) => (
  <>
    <BetDetails {...props} />
    <TicketDetails {...props} />
  </>
);
