/*
 * Draws the closing card of a ticket: heading with code and time, amounts, cash-out, status,
 * actions and barcode. Nothing is loaded here; the ticket comes in as a prop, and its status and
 * isModalSheet decide which parts appear. Amounts takes its first lines from amountRows and adds
 * the extra bonus and the win itself. Recreating and saving run through a shared button that stays
 * busy until the action has settled.
 */
import { useState } from "preact/hooks";
import { Brand } from "#/config";
import { LocateAgencyButton } from "#/features/sports/betslip";
import { copyToClipBoard, formatSportDate } from "#/features/sports/kit";
import { AuthenticationCubit } from "#/features/sports/offer";
import { TicketHistoryItem } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { classes, OutlinedButton, SvgIcon } from "#/ui";
import { CashoutInformationButtonWidget } from "../cash-out/cashout-information-button-widget";
import { hasShopTickets } from "../lists/ticket-screen-type";
import { canRecreate, recreateTicket } from "../play-again/recreate-ticket";
import { isPaying, isUndecided, money } from "../statuses/status-look";
import { StatusWithText } from "../statuses/status-marks";
import { TicketScreenCubit } from "../ticket-screen-cubit";
import { amountRows, hasChanceBonus } from "./amount-rows";
import css from "./details.module.css";
import { TicketBarcode } from "./ticket-barcode";

interface Props {
  ticket: TicketHistoryItem;
  /**
   * In the sheet the cash-out button is left out, saving may be offered and the barcode is shown
   * whatever the status. Elsewhere the barcode is for prepared tickets.
   */
  isModalSheet: boolean;
}

/** The last card of a ticket: its code, amounts and status, and what can be done with it. */
export function TicketBettingDetails({ ticket, isModalSheet }: Props) {
  const texts = SportsbookLocale.current;
  // The same code identifies the ticket for cash-out and for saving, and is what the barcode
  // draws.
  const { normalTicketHash: code, status } = ticket;
  // Saving needs a logged-in player, and is offered for a looked-up ticket but not for one opened
  // from the history.
  const canSave = isModalSheet && hasShopTickets() && AuthenticationCubit.instance.isUserAuthenticated;
  return (
    <section class={css.card} data-testid="ticketBettingDetails">
      <Heading ticket={ticket} />
      <Amounts ticket={ticket} />
      {TicketHistoryItem.isCashoutable(ticket) && !isModalSheet && <CashoutInformationButtonWidget ticketHash={code} />}
      <div class={css.row}>
        <div>
          <p class={css.caption}>{texts.ticketScannerStatus}</p>
          <StatusWithText status={status} />
        </div>
        <div class={css.actions}>
          {canRecreate(ticket) && (
            <ButtonWithLoadingIndicator
              label={texts.recreateTicketText}
              icon="widget_icons/ticket_recreation"
              action={() => recreateTicket(ticket)}
            />
          )}
          {canSave && (
            <ButtonWithLoadingIndicator
              label={texts.retailTicketSaveButtonText}
              icon="widget_icons/save_icon"
              action={() => TicketScreenCubit.instance.saveRetailTicket(code)}
            />
          )}
        </div>
      </div>
      {ticket.hasBonus && hasChanceBonus(ticket) && (
        <p>
          {texts.bonusWonAmount}
          <b>{ticket.bonusWonAmount}</b> {texts.currencySportsBook}
        </p>
      )}
      {(isModalSheet || status === "prepared") && <TicketBarcode code={code} />}
      {status === "prepared" && (
        <>
          <p class={css.notice}>{texts.preparedTicketAgencyInfo(Brand.fromEnvironment().cageCode)}</p>
          <LocateAgencyButton />
        </>
      )}
    </section>
  );
}

/**
 * The code is itself a button that copies it. Day and time are formatted separately, because the
 * day alone is put in upper case, and are then joined with a dash.
 */
function Heading({ ticket }: Pick<Props, "ticket">) {
  const { createdAt, normalTicketHash: code } = ticket;
  const day = formatSportDate(createdAt, { dateTemplate: "dd MMM yyyy", includeTime: false, toUpperCase: true });
  return (
    <div class={classes(css.row, css.heading)}>
      <p class={css.code}>
        <button type="button" class={classes(css.code, "tap")} onClick={() => void copyToClipBoard(code)}>
          {code}
          <SvgIcon name="ui/copy" size={14} />
        </button>
        {`• ${TicketHistoryItem.typeFormatted(ticket)}`}
      </p>
      <time>{`${day} - ${formatSportDate(createdAt, { onlyTime: true })}`}</time>
    </div>
  );
}

/**
 * The order is fixed: the rows of amountRows, the extra bonus, then the win. Each label serves as
 * the key of its row, so amountRows must not give the same label twice for one ticket. The bonus
 * percentage is rounded to a whole number, 12.4 to "12%", and at 0 the line is left out. An
 * undecided ticket shows its possible win, with the minimum beside it when there is more than one
 * combination, as with 4 combinations that can win from 2 to 35. A paying ticket shows its actual
 * winnings.
 */
function Amounts({ ticket }: Pick<Props, "ticket">) {
  const texts = SportsbookLocale.current;
  return (
    <>
      {amountRows(ticket).map(([label, value]) => (
        <p key={label} class={classes(css.row, css.amount)}>
          {label}
          <b>{value}</b>
        </p>
      ))}
      {ticket.hasBonus && ticket.minBonusPercentage > 0 && (
        <p class={classes(css.row, css.amount)}>
          <span>
            {texts.extraBonusText.trim()} <b class={css.percent}>{`${ticket.minBonusPercentage.toFixed(0)}%`}</b>
          </span>
          <b>{money(ticket.maxBonus)}</b>
        </p>
      )}
      {isUndecided(ticket.status) && (
        <div class={css.win}>
          <p class={css.row}>
            {texts.ticketScannerPossibleWinning}
            <b>{money(ticket.maxWinnings)}</b>
          </p>
          {TicketHistoryItem.totalCombinations(ticket) > 1 && (
            <p class={css.row}>
              {texts.potentialMinimumWinShort}
              <b>{money(ticket.minWinnings)}</b>
            </p>
          )}
        </div>
      )}
      {isPaying(ticket.status) && (
        <div class={css.win}>
          <p class={css.row}>
            {texts.ticketDetailScreenPaymentLabel}
            <b>{money(ticket.winnings)}</b>
          </p>
        </div>
      )}
    </>
  );
}

/**
 * Each button holds its own busy state, so recreating a ticket does not make the save button look
 * busy.
 */
function ButtonWithLoadingIndicator(props: { label: string; icon: string; action: () => Promise<unknown> }) {
  const [isLoading, setLoading] = useState(false);
  function run() {
    setLoading(true);
    // The busy state ends after a failure too. The promise is handed back to the button, and a
    // rejection still passes through it.
    return props.action().finally(() => setLoading(false));
  }
  return (
    <OutlinedButton size="medium" class={css.action} isBusy={isLoading} onPressed={run}>
      <SvgIcon name={props.icon} size={20} />
      {props.label}
    </OutlinedButton>
  );
}
