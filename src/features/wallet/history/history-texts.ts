/*
 * Turns the server's raw times, amounts, statuses and types into what a history card shows. The
 * texts are read from LumoraLocale.current within each call, so the maps are built there too and
 * not once for the module. Lookups are exact, including upper and lower case, and each function
 * has its own answer for a word that its map lacks.
 */
import { getSimpleDisplayDateFromString } from "#/core";
import { AppLanguageModel, LumoraLocale } from "#/texts";

export interface ShownStatus {
  readonly value: string;
  readonly look: "good" | "bad" | "neutral";
}

/**
 * Reads the locale's signal, so a component that calls this while rendering is drawn again when
 * the locale changes.
 */
export const displayDate = (serverTime: string) =>
  getSimpleDisplayDateFromString(serverTime, AppLanguageModel.instance.appLocale.value.dateTimeFormat);

/**
 * Two decimals in each case: 12.5 becomes "12.50" before the currency.
 */
export const displayAmount = (lei: number) => `${lei.toFixed(2)} ${LumoraLocale.current.currency}`;

export function transactionStatusOf(status: string): ShownStatus {
  const texts = LumoraLocale.current;
  const known = new Map<string, ShownStatus>([
    ["Pending", { value: texts.transactionHistoryStatusPending, look: "neutral" }],
    ["Declined", { value: texts.transactionHistoryStatusDeclined, look: "bad" }],
    ["Approved", { value: texts.transactionHistoryStatusSuccessful, look: "good" }],
    ["Paid", { value: texts.transactionHistoryStatusSuccessful, look: "good" }],
    ["Cancelled", { value: texts.transactionHistoryStatusCancelled, look: "bad" }],
    ["Unknown", { value: texts.transactionHistoryStatusUnknown, look: "neutral" }],
  ]);
  // An unlisted status leaves the pill without text: "approved" in lower case is not "Approved".
  return known.get(status) ?? { value: "", look: "neutral" };
}

/** A status that we do not know is shown in the server's words: a running bet must never read as lost. */
export function betStatusOf(status: string): ShownStatus {
  const texts = LumoraLocale.current;
  const known = new Map<string, ShownStatus>([
    ["Lost", { value: texts.betHistoryStatusLost, look: "bad" }],
    ["Won", { value: texts.betHistoryStatusWon, look: "good" }],
    ["Running", { value: texts.betHistoryStatusRunning, look: "neutral" }],
    ["Declined", { value: texts.betHistoryStatusDeclined, look: "bad" }],
    ["CashOut", { value: texts.betHistoryStatusCashOut, look: "good" }],
  ]);
  return known.get(status) ?? { value: status, look: "neutral" };
}

export function getTypeStringById(type: string) {
  const texts = LumoraLocale.current;
  const known = new Map([
    ["Deposit", texts.transactionHistoryTypeDeposit],
    ["Withdrawal", texts.transactionHistoryTypeWithdrawal],
    ["BalanceAdjustment", texts.transactionHistoryTypeCicoDeposit],
    ["Refund", texts.transactionHistoryTypeCicoWithdrawal],
  ]);
  // An unlisted type gives an empty value, not the server's word.
  return known.get(type) ?? "";
}
