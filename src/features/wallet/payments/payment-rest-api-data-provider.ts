import { demandRecords, type HttpRequestMethod, instanceOf, type Json, type RequestOptions } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { type DepositRequest, DepositResponse, type WithdrawalRequest, WithdrawalResponse } from "./money-movements";
import { PaymentAccountResponseItem } from "./payment-account";
import { PaymentInstrumentItem } from "./payment-instrument";
import { TransactionHistoryRequestData, TransactionHistoryResponse } from "./transaction-history";

/** Every failure shows the platform's error dialog and is then thrown, unless a call says otherwise. */
export class PaymentRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  getPaymentInstruments() {
    return this.#call("get", "/payment/instruments", {}, (json) =>
      demandRecords(json, "paymentInstruments", PaymentInstrumentItem.fromJson),
    );
  }

  /** After a failure and its dialog: none. */
  getPaymentAccounts() {
    return this.#call("get", "/payment/accounts", {}, (json) =>
      demandRecords(json, "items", PaymentAccountResponseItem.fromJson),
    ).catch((): PaymentAccountResponseItem[] => []);
  }

  deposit({ amount, paymentInstrumentId, paymentInstrumentType }: DepositRequest) {
    const body = { amount, currency: "RON", paymentInstrumentId, paymentInstrumentType, paymentAccountId: 1 };
    return this.#call("post", "/payment/deposit", { body }, DepositResponse.fromJson);
  }

  withdraw({ amount, paymentInstrumentId }: WithdrawalRequest) {
    const body = { amount, paymentInstrumentId };
    return this.#call("post", "/payment/withdrawal", { body }, WithdrawalResponse.fromJson);
  }

  cancelPendingWithdrawal(transactionId: string) {
    const body = { transactionId, cancelReason: "cancel", testMode: true };
    return this.#call("put", "/payment/withdrawal/cancel", { body }, () => undefined);
  }

  /** With `isSilent` a failure is thrown without its dialog. */
  getTransactionHistory(request: TransactionHistoryRequestData, { isSilent = false } = {}) {
    const queryParams = TransactionHistoryRequestData.toQueryJson(request);
    return this.#call(
      "get",
      "/balance/transactions-extended",
      { queryParams },
      TransactionHistoryResponse.fromJson,
      isSilent,
    );
  }

  #call<T>(
    method: HttpRequestMethod,
    path: string,
    options: RequestOptions,
    read: (json: Json) => T,
    isSilent = false,
  ) {
    return this.handleCall(async () => read(await this.api.send(method, path, options)), {
      callExceptionHandler: !isSilent,
    });
  }
}
