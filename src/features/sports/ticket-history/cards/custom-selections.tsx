import type { Bet, SelectionResolution } from "#/features/sports/tickets";
import { SelectionResolutionIcon } from "../statuses/status-marks";
import css from "./cards.module.css";

interface Line {
  text: string;
  resolution?: SelectionResolution;
}

const liveLines = ({ liveCustomSelections }: Bet): Line[] =>
  liveCustomSelections
    .filter(({ matchId }) => matchId !== -1)
    .map(({ bet, betOutcome, status }) => ({
      text: `${bet.betDisplayName} ${betOutcome.betOutcomeDisplayName}`,
      resolution: status === "open" ? undefined : status,
    }));

const prematchLines = ({ prematchCustomSelections }: Bet): Line[] =>
  prematchCustomSelections
    .filter(({ ticketBetId }) => ticketBetId !== -1)
    .map((it) => ({
      text: `${it.marketName} ${it.eventMarketCompetitor || it.marketOutcomeName} ${it.eventMarketSpecialValue}`.trim(),
      resolution: it.resolutionStatus,
    }));

/** The parts of a bet-builder selection, live or prematch. */
export function TicketHistoryCustomSelectionList({ bet }: { bet: Bet }) {
  return [...liveLines(bet), ...prematchLines(bet)].map(({ text, resolution }, at) => (
    <span key={at} class={css.part}>
      {`• ${text}`}
      {resolution && <SelectionResolutionIcon resolution={resolution} />}
    </span>
  ));
}
