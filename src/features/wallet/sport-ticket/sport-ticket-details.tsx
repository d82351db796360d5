import { useEffect, useRef } from "preact/hooks";
import { formatDate, useLoad } from "#/core";
import { type Closable, useIsOnTop } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { BottomSheet, CenteredSpinner, ErrorState, IconButton, showBottomSheet, showCustomDialog, SvgIcon } from "#/ui";
import { displayDate } from "../history/history-texts";
import { TransactionHistoryModel } from "../history/transaction-history-model";
import type { SportTicket, TicketBet } from "./sport-ticket";
import css from "./sport-ticket.module.css";
import { getTicketStatus } from "./ticket-status";
import { TicketSummary } from "./ticket-summary";

function TicketHeader({ ticket }: { ticket: SportTicket }) {
  const texts = LumoraLocale.current;
  const status = getTicketStatus(ticket.status);
  const amounts = [
    [texts.sportTicketWins, ticket.paidOutWinningAmount],
    [texts.sportTicketPayment, ticket.paidOutAmount],
  ] as const;
  return (
    <div class={css.facts}>
      <div class={css.line}>
        <span>{ticket.type}</span>
        <b class={css.status} style={{ "--status": status.color }}>
          {status.displayName.toUpperCase()}
        </b>
        {status.isWon &&
          amounts.map(([label, amount]) => (
            <span key={label} class={css.won}>
              {label}
              <b>{amount.toFixed(2)}</b>
            </span>
          ))}
      </div>
      <div class={css.line}>
        <span>
          {texts.sportTicketTicketID} {ticket.id}
        </span>
        <span>{displayDate(ticket.createdAt)}</span>
      </div>
    </div>
  );
}

function TicketBetCard({ bet }: { bet: TicketBet }) {
  const status = getTicketStatus(bet.combineResolutionStatus);
  const scores = bet.eventResults.filter(({ resultTypeShortName }) => ["HT", "FT"].includes(resultTypeShortName));
  // The platform has a name of its own for a built bet, and gives it twice. Ours is the same in both languages: to take it
  // from the sportsbook's texts would bring them all into the first download.
  const isBuilt = /custom bet/i.test(bet.marketOutcomeName);
  return (
    <div class={css.box} data-testid="sportTicketBet">
      <p class={css.caption}>
        <span>{formatDate(new Date(bet.startsAt), "dd-MM-yyyy HH:mm")}</span>
        <span class="cut">{bet.tournamentName}</span>
      </p>
      <div class={css.event}>
        <SvgIcon name={status.icon} size={20} color={status.color} label={status.displayName} />
        <b>{bet.eventName}</b>
        <span class={css.scores}>{scores.map(({ value }) => value).join("\n")}</span>
      </div>
      <p class={css.pick}>
        <span>{isBuilt ? "Bet Builder" : bet.marketName}</span>
        {!isBuilt && <span>{bet.marketOutcomeName}</span>}
        <b>{bet.odd.toFixed(2)}</b>
      </p>
    </div>
  );
}

function tellTicketCannotBeProcessed() {
  const texts = LumoraLocale.current;
  return showCustomDialog("sportTicketCannotBeProcessedDialog", texts.sportTicketCannotBeProcessedMessage, "error", {
    title: texts.sportTicketCannotBeProcessedTitle,
    hideCloseButton: true,
  });
}

function SportTicketDetails({ ticketId, close }: Closable & { ticketId: string }) {
  const [state, reload] = useLoad(() => TransactionHistoryModel.instance.getSportTicket(ticketId), ticketId);
  const ticket = state.status === "ready" ? state.value : undefined;

  // A sheet that is leaving is no longer on top, and has nothing more to say.
  const mustTell = useIsOnTop() && state.status === "ready" && !ticket;
  const hasTold = useRef(false);
  useEffect(() => {
    if (!mustTell || hasTold.current) return;
    hasTold.current = true;
    void tellTicketCannotBeProcessed().then(() => close());
  }, [mustTell, close]);

  const header = (
    <header class={css.header}>
      {ticket && <TicketHeader ticket={ticket} />}
      <IconButton icon="ui/close" class={css.close} label={UtilsLocale.current.close} onPressed={() => close()} />
    </header>
  );
  return (
    <BottomSheet
      header={header}
      maxHeight={90}
      isExpanded
      isDismissible={false}
      enableDrag={false}
      testId="sportTicketDetails"
    >
      {ticket ? (
        <div class={css.body}>
          {ticket.ticketBets.map((bet, at) => (
            <TicketBetCard key={at} bet={bet} />
          ))}
          <TicketSummary ticket={ticket} />
        </div>
      ) : state.status === "failed" ? (
        <ErrorState onRetry={reload} />
      ) : (
        <CenteredSpinner />
      )}
    </BottomSheet>
  );
}

export function showSportTicketDetails(ticketId: string) {
  const label = `${LumoraLocale.current.sportTicketTicketID} ${ticketId}`;
  return showBottomSheet(label, ({ close }) => <SportTicketDetails ticketId={ticketId} close={close} />);
}
