/*
 * Sends the wallet's payment requests to the platform and turns the answers into typed records.
 * The public methods put together a path, a body or query, and a reader for the answer. They share
 * one private method, which sends the request and reads the answer within the base class's call
 * handling.
 */
import { demandRecords, type HttpRequestMethod, instanceOf, type Json, type RequestOptions } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { type DepositRequest, DepositResponse, type WithdrawalRequest, WithdrawalResponse } from "./money-movements";
import { PaymentAccountResponseItem } from "./payment-account";
import { PaymentInstrumentItem } from "./payment-instrument";
import { TransactionHistoryRequestData, TransactionHistoryResponse } from "./transaction-history";

/** Every failure is thrown, and the caller tells it. */
export class PaymentRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  getPaymentInstruments() {
    const read = (json: Json) => demandRecords(json, "paymentInstruments", PaymentInstrumentItem.fromJson);
    return this.#call("get", "/payment/instruments", {}, read);
  }

  getPaymentAccounts() {
    const read = (json: Json) => demandRecords(json, "items", PaymentAccountResponseItem.fromJson);
    return this.#call("get", "/payment/accounts", {}, read);
  }

  deposit({ amount, paymentInstrumentId, paymentInstrumentType }: DepositRequest) {
    // Amounts are in lei, hence the fixed "RON"; the body of a withdrawal names no currency.
    const body = { amount, currency: "RON", paymentInstrumentId, paymentInstrumentType, paymentAccountId: 1 };
    return this.#call("post", "/payment/deposit", { body }, DepositResponse.fromJson);
  }

  withdraw({ amount, paymentInstrumentId }: WithdrawalRequest) {
    const body = { amount, paymentInstrumentId };
    return this.#call("post", "/payment/withdrawal", { body }, WithdrawalResponse.fromJson);
  }

  cancelPendingWithdrawal(transactionId: string) {
    const body = { transactionId, cancelReason: "cancel", testMode: true };
    // The answer's content is ignored, so resolving is the only sign of success. After a lost
    // answer the caller has to look the withdrawal up in the history.
    return this.#call("put", "/payment/withdrawal/cancel", { body }, () => undefined);
  }

  getTransactionHistory(request: TransactionHistoryRequestData) {
    const queryParams = TransactionHistoryRequestData.toQueryJson(request);
    return this.#call("get", "/balance/transactions-extended", { queryParams }, TransactionHistoryResponse.fromJson);
  }

  /** One that was refused for its session has booked nothing, so it is sent again after the renewal. */
  #call<T>(method: HttpRequestMethod, path: string, options: RequestOptions, read: (json: Json) => T) {
    // `read` runs inside the callback, so an answer that cannot be read goes through `handleCall`
    // just like a failed request. `isRepeatable` follows the spread, so the given options cannot
    // switch it off.
    return this.handleCall(async () => read(await this.api.send(method, path, { ...options, isRepeatable: true })));
  }
}
