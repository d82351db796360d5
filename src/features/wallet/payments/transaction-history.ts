/*
 * Describes the platform's transaction history in both directions: what a request for it asks and
 * what comes back. A request names one of four kinds, which a table translates into the platform's
 * query values. The answer is read into a page of rows and a total count, and some instruments get
 * a fixed name on the way.
 */
import {
  demandRecords,
  getLastXDaysInterval,
  type Json,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToString,
} from "#/core";

/** "CICO" is cash in and cash out at an agency. */
const historyTypes = {
  deposit: { wireValue: "Deposit", isCredited: true },
  withdrawal: { wireValue: "Withdrawal", isCredited: false },
  cicoDeposit: { wireValue: "CICO", isCredited: true },
  cicoWithdrawal: { wireValue: "CICO", isCredited: false },
};

export type TransactionHistoryType = keyof typeof historyTypes;

export interface TransactionHistoryRequestData {
  readonly pageSize: number;
  /** From 1. */
  readonly pageNumber: number;
  /** Local time without a zone. */
  readonly fromDate: string;
  readonly toDate: string;
  readonly transactionType: TransactionHistoryType;
  /** As the platform spells it; "" for all. */
  readonly status: string;
}

export const TransactionHistoryRequestData = {
  // The caller looks only at the total count, so one page is enough. The period reaches back 3650
  // days, about ten years.
  hasUserDeposited(transactionType: TransactionHistoryType): TransactionHistoryRequestData {
    const { from: fromDate, to: toDate } = getLastXDaysInterval(3650);
    return { pageSize: 20, pageNumber: 1, fromDate, toDate, transactionType, status: "Approved" };
  },

  // The type alone does not tell the two agency kinds apart, as both are sent as "CICO".
  // `CreditedPayments` does: true for `cicoDeposit`, false for `cicoWithdrawal`.
  toQueryJson: (request: TransactionHistoryRequestData) => ({
    TransactionType: historyTypes[request.transactionType].wireValue,
    Status: request.status,
    CreditedPayments: historyTypes[request.transactionType].isCredited,
    WithManualTransactions: true,
    RetrieveChildTransactions: true,
    FromDate: request.fromDate,
    ToDate: request.toDate,
    PageSize: request.pageSize,
    PageNumber: request.pageNumber,
  }),
};

export interface TransactionHistoryItem {
  /**
   * Cancelling a pending withdrawal takes this as its transaction id.
   */
  readonly id: string;
  readonly type: string;
  readonly status: string;
  /**
   * Kept as the platform's text. The matching of cash withdrawals reads its first 19 characters,
   * down to the second, as UTC.
   */
  readonly createTime: string;
  /** In lei; of a deposit, what is left after the tax. */
  readonly amount: number;
  readonly paymentInstrument: string;
  readonly paymentInstrumentId: number;
}

/**
 * An id that is not listed gives undefined, and the row then keeps the platform's own name. Both
 * 15 and 16 read "Aircash".
 */
const instrumentNames: Partial<Record<number, string>> = { 14: "Abon", 15: "Aircash", 16: "Aircash" };

export const TransactionHistoryItem = {
  fromJson(json: Json): TransactionHistoryItem {
    const paymentInstrumentId = parseJsonToInt(json, "paymentInstrumentId");
    return {
      id: parseJsonToString(json, "id"),
      type: parseJsonToString(json, "type"),
      status: parseJsonToString(json, "status"),
      createTime: parseJsonToString(json, "createTime"),
      amount: parseJsonToDouble(json, "amount", -1),
      paymentInstrument: instrumentNames[paymentInstrumentId] ?? parseJsonToString(json, "paymentInstrument"),
      paymentInstrumentId,
    };
  },

  // This compares the platform's own name for the instrument, which works because only the ids in
  // the table above are renamed.
  isInstantCicoWithdrawalDeclined: (item: TransactionHistoryItem) =>
    item.paymentInstrument === "Cash In Cash Out Instant" && item.status === "Declined",
};

export interface TransactionHistoryResponse {
  readonly transactions: readonly TransactionHistoryItem[];
  /** Of all pages; -1 when the platform does not say. */
  readonly recordCount: number;
}

export const TransactionHistoryResponse = {
  fromJson: (json: Json): TransactionHistoryResponse => ({
    transactions: demandRecords(json, "transactions", TransactionHistoryItem.fromJson),
    recordCount: parseJsonToInt(json, "recordcount"),
  }),
};
