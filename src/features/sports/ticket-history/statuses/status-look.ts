/*
 * Gives ticket statuses and selection resolutions their colour, icon and text, and picks the
 * amount a ticket shows. Both tables share four base looks; an entry that differs spreads one of
 * them and overrides a single field.
 */
import type { SelectionResolution, TicketHistoryItem, TicketHistoryItemStatus } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";

export interface Look {
  readonly color: string;
  readonly icon: string;
}

const won = { color: "var(--status-accepted)", icon: "ui/check_circle" };
const lost = { color: "var(--status-refused)", icon: "ui/cancel" };
const waiting = { color: "var(--status-waiting)", icon: "ui/clock" };
const unknown = { color: "var(--status-unknown)", icon: "ui/error" };

const statusLooks: Partial<Record<TicketHistoryItemStatus, Look>> = {
  cashouted: { ...waiting, icon: "ui/money" },
  open: { ...waiting, color: "var(--status-open)" },
  prepared: waiting,
  paidout: won,
  payedout: won,
  won,
  undefined: unknown,
};

/**
 * A status without an entry takes the look of a lost ticket: "lost" itself, "rejected" and
 * "closed" all depend on this fallback.
 */
export const statusLook = (status: TicketHistoryItemStatus) => statusLooks[status] ?? lost;

export const resolutionLooks: Record<SelectionResolution, Look> = {
  won,
  lost,
  canceled: { ...unknown, icon: "ui/cancel" },
  voided: unknown,
  open: waiting,
};

/**
 * The texts are read on each call and not once for the module, so the table follows the current
 * locale. "closed" shares its text with "cancelled".
 */
export function statusText(status: TicketHistoryItemStatus) {
  const texts = SportsbookLocale.current;
  const named: Partial<Record<TicketHistoryItemStatus, string>> = {
    cancelled: texts.ticketScannerCancelledStatus,
    cashouted: texts.ticketScannerCashedOutStatus,
    closed: texts.ticketScannerCancelledStatus,
    lost: texts.ticketScannerLostStatus,
    open: texts.ticketScannerOpenStatus,
    paidout: texts.ticketScannerPaidOutStatus,
    payedout: texts.ticketScannerPaidOutStatus,
    prepared: texts.ticketScannerPreparedStatus,
    rejected: texts.ticketScannerRejectedStatus,
    won: texts.ticketScannerWonStatus,
  };
  // "accepted", for one, has no text of its own and shows as "-".
  return named[status] ?? "-";
}

/**
 * Resolutions spell "canceled" with one l and statuses with two, so it has to be translated before
 * the lookup; "voided" borrows the same text.
 */
export const resolutionText = (resolution: SelectionResolution) =>
  statusText(resolution === "canceled" || resolution === "voided" ? "cancelled" : resolution);

export const isPaying = (status: TicketHistoryItemStatus) =>
  ["paidout", "payedout", "cashouted", "won"].includes(status);
export const isUndecided = (status: TicketHistoryItemStatus) => status === "open" || status === "prepared";

/**
 * Two decimals at all times: 12.5 becomes "12.50", followed by the currency.
 */
export const money = (amount: number) => `${amount.toFixed(2)} ${SportsbookLocale.current.currencySportsBook}`;

/** What a ticket has paid or may pay, if anything. */
export function monetaryInfo({ status, winnings, maxWinnings }: TicketHistoryItem) {
  const texts = SportsbookLocale.current;
  if (isPaying(status)) return { label: texts.ticketDetailScreenPaymentLabel, amount: money(winnings) };
  return status === "open" ? { label: texts.potentialWinCapitalLetters, amount: money(maxWinnings) } : undefined;
}
