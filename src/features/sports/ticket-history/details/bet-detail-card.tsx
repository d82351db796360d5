/*
 * Draws one event of a ticket: a caption with day, sport and time, then the score, then a line for
 * each selection made on that event. The event's own data comes from the first bet, while status,
 * market and odds come from each bet in turn. A live match still in the feed replaces the stored
 * result and is also what a tap opens.
 */
import { useRef } from "preact/hooks";
import { capitalizeFirstLetter } from "#/core";
import { MatchScoreDetailsWidget } from "#/features/sports/events";
import { formatSportDate } from "#/features/sports/kit";
import { insertMbSpecialValuesForTicket } from "#/features/sports/offer";
import { type Bet, TicketHistoryItem } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { classes } from "#/ui";
import { TicketHistoryCustomSelectionList } from "../cards/custom-selections";
import { StatusMark } from "../statuses/status-marks";
import { competitorsOf, isStatusUnknown, liveMatchOf, openEventOf, sportNameOf } from "./bet-event";
import css from "./details.module.css";

interface Props {
  /** The ticket's selections on one event. */
  bets: readonly Bet[];
  ticket: TicketHistoryItem;
  isModalSheet: boolean;
}

export function BetDetailCard({ bets, ticket, isModalSheet }: Props) {
  // The list must not be empty, and its bets must share one event, since the caption, the score
  // and the navigation read this one alone.
  const first = bets[0]!;
  // In the sheet this stays undefined even for a live ticket, so the score comes from the bet's
  // own results.
  const liveMatch = isModalSheet ? undefined : liveMatchOf(first, ticket);
  // A ref changes at once and without a render, so a second tap is ignored while the first is
  // still awaited. openEventOf settles when the opened page has closed, so the block lasts as long
  // as that page.
  const canNavigate = useRef(true);
  async function navigate() {
    if (!canNavigate.current) return;
    canNavigate.current = false;
    await openEventOf(first, liveMatch);
    canNavigate.current = true;
  }

  const day = capitalizeFirstLetter(formatSportDate(first.startAt, { dateTemplate: "E, dd MMM", includeTime: false }));
  // An unknown sport has an empty name, which the filter drops so that no dash is left hanging
  // after the day.
  const dayAndSport = [day, sportNameOf(first, ticket)].filter(Boolean).join(" - ");
  const content = (
    <>
      <span class={classes(css.row, css.caption)}>
        <span>{`${dayAndSport}, ${formatSportDate(first.startAt, { onlyTime: true })}`}</span>
        {first.eventDisplayId !== -1 && first.eventDisplayId}
      </span>
      {liveMatch ? <MatchScoreDetailsWidget match={liveMatch} location="ticketDetails" /> : <Score bet={first} />}
      {bets.map((bet, at) => (
        <Selection key={at} bet={bet} ticket={ticket} />
      ))}
    </>
  );
  // The sheet and a prepared ticket get the same content in a plain box, so navigate is reachable
  // from the button alone.
  return isModalSheet || ticket.status === "prepared" ? (
    <div class={css.card} data-testid="betDetailCard">
      {content}
    </div>
  ) : (
    <button type="button" class={css.card} data-testid="betDetailCard" onClick={() => void navigate()}>
      {content}
    </button>
  );
}

function Score({ bet }: { bet: Bet }) {
  // For "2:1" side 0 reads at(-0), the first part "2", and side 1 reads at(-1), the last part "1".
  // A name beyond the second gets no goals.
  const goals = bet.results.ft.split(":");
  return (
    <span class={css.score}>
      {competitorsOf(bet).map((name, side) => (
        <span key={side} class={css.row}>
          <span>{name}</span>
          {side < 2 && <b>{goals.at(-side)}</b>}
        </span>
      ))}
    </span>
  );
}

function Selection({ bet, ticket }: { bet: Bet; ticket: TicketHistoryItem }) {
  const texts = SportsbookLocale.current;
  const isUnknown = isStatusUnknown(bet, ticket);
  // A prematch selection without a known status shows its resolution odd beside the struck-out
  // original: odd 2.5 with resolutionOdd 1 reads "1.00", then "2.50" crossed out. A live one keeps
  // its plain odd.
  const isRepriced = isUnknown && ticket.ticketHistoryItemType === "prematch";
  return (
    <span class={css.selection}>
      <span class={css.row}>
        <span class={css.market}>
          <StatusMark status={isUnknown ? "undefined" : bet.resolutionStatus} withMargin />
          {bet.customBet ? texts.betBuilder : insertMbSpecialValuesForTicket(bet.marketName, bet.specialValue)}
          {bet.banker === 1 && TicketHistoryItem.isSystemTicket(ticket) && <b class={css.fix}>{texts.fix}</b>}
        </span>
        {!bet.customBet && <span class={css.outcome}>{bet.marketOutcomeName}</span>}
        {isRepriced && bet.resolutionOdd.toFixed(2)}
        <b>{isRepriced ? <s>{bet.odd.toFixed(2)}</s> : bet.odd.toFixed(2)}</b>
      </span>
      {bet.customBet && <TicketHistoryCustomSelectionList bet={bet} />}
    </span>
  );
}
