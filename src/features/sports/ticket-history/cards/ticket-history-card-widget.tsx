import { Brand } from "#/config";
import { formatDate } from "#/core";
import { showSimpleDialog } from "#/features/sports/kit";
import { insertMbSpecialValuesForTicket } from "#/features/sports/offer";
import { type Bet, TicketHistoryItem } from "#/features/sports/tickets";
import { AppLanguageModel, SportsbookLocale, UtilsLocale } from "#/texts";
import { IconButton, SvgIcon } from "#/ui";
import { CashoutInformationButtonWidget } from "../cash-out/cashout-information-button-widget";
import { openTicketDetails } from "../details/open-ticket";
import { monetaryInfo, money } from "../statuses/status-look";
import { PrognosticResultIcon, StatusMark } from "../statuses/status-marks";
import { TicketScreenCubit } from "../ticket-screen-cubit";
import css from "./cards.module.css";
import { TicketHistoryCustomSelectionList } from "./custom-selections";

interface Props {
  ticket: TicketHistoryItem;
}

const shownSelections = 2;

export function TicketHistoryCardWidget({ ticket }: Props) {
  const more = ticket.bets.length - shownSelections;
  return (
    <article class={css.card} data-ticket={ticket.normalTicketHash}>
      <Header ticket={ticket} />
      {ticket.bets.slice(0, shownSelections).map((bet, at) => (
        <Selection key={at} bet={bet} />
      ))}
      {more > 0 && (
        <p class={css.more}>
          {SportsbookLocale.current.otherSelections(more)}
          <SvgIcon name="ui/chevron_right" size={12} />
        </p>
      )}
      <Footer ticket={ticket} />
      {TicketHistoryItem.isCashoutable(ticket) && (
        <CashoutInformationButtonWidget ticketHash={ticket.normalTicketHash} />
      )}
    </article>
  );
}

/** Its tap reaches over the whole card. */
function Header({ ticket }: Props) {
  const { status, bets } = ticket;
  const isLive = ticket.ticketHistoryItemType === "live" && status === "open";
  const results = (["won", "lost"] as const)
    .map((result) => ({ result, count: bets.filter((bet) => bet.resolutionStatus === result).length }))
    .filter(({ count }) => count > 0 && status !== "open");
  const language = AppLanguageModel.instance.appLocale.value.name;
  return (
    <button type="button" class={css.header} onClick={() => openTicketDetails(ticket)}>
      <span class={css.ticket}>
        <SvgIcon name="ticket" size={20} />
        <StatusMark status={status} numberOfEvents={bets.length} />
      </span>
      <span>{`• ${formatDate(ticket.createdAt, "dd MMMM yyyy – HH:mm", language)}`}</span>
      {(isLive || results.length > 0) && "•"}
      {isLive && <span class={css.live}>{SportsbookLocale.current.live.toUpperCase()}</span>}
      {results.map(({ result, count }) => (
        <PrognosticResultIcon key={result} status={result} count={count} />
      ))}
      <span class={css.chevron}>
        <SvgIcon name="ui/chevron_right" size={12} />
      </span>
    </button>
  );
}

function Selection({ bet }: { bet: Bet }) {
  const pick = bet.customBet
    ? SportsbookLocale.current.betBuilder
    : `${insertMbSpecialValuesForTicket(bet.marketName, bet.specialValue)} - ${bet.marketOutcomeName}`;
  return (
    <div>
      <p class="strong">{bet.eventName}</p>
      <p class={css.pick}>
        <StatusMark status={bet.resolutionStatus} withMargin />
        {`${pick} @ ${bet.odd}`}
      </p>
      <TicketHistoryCustomSelectionList bet={bet} />
    </div>
  );
}

function Footer({ ticket }: Props) {
  const texts = SportsbookLocale.current;
  const columns = [
    TicketHistoryItem.isSystemTicket(ticket)
      ? { label: texts.numberOfCombinations, amount: TicketHistoryItem.totalCombinations(ticket) }
      : { label: texts.ticketScannerTotalOdd, amount: ticket.oddMax.toFixed(2) },
    { label: texts.betTextCapitalLetters, amount: money(ticket.stake) },
    monetaryInfo(ticket),
  ];
  return (
    <div class={css.footer}>
      {columns.map((column, at) => (
        <p key={at}>
          {column?.label}
          <b>{column?.amount}</b>
        </p>
      ))}
      {["prepared", "retail"].includes(ticket.ticketHistoryItemType) && (
        <IconButton
          class={css.delete}
          icon="ui/delete"
          size={20}
          label={UtilsLocale.current.delete}
          onPressed={() => askToDelete(ticket)}
        />
      )}
    </div>
  );
}

function askToDelete({ ticketHistoryItemType, ticketId, normalTicketHash }: TicketHistoryItem) {
  const [holder, texts] = [TicketScreenCubit.instance, SportsbookLocale.current];
  const isPrepared = ticketHistoryItemType === "prepared";
  const question = isPrepared
    ? texts.deletePreparedTicketConfirmationQuestion
    : texts.deleteRetailTicketConfirmationQuestion(Brand.fromEnvironment().cageCode);
  return showSimpleDialog(
    <>
      {`${question.trimEnd()} `}
      <b class="strong">{normalTicketHash}</b>?
    </>,
    () => (isPrepared ? holder.deletePreparedTicket(ticketId) : holder.deleteRetailTicket(ticketId)),
    texts.genericDialogConfirmationTitle,
  );
}
