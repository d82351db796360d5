import { demandRecords, type HttpRequestMethod, instanceOf, type Json, type RequestOptions } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { type DepositRequest, DepositResponse, type WithdrawalRequest, WithdrawalResponse } from "./money-movements";
import { PaymentAccountResponseItem } from "./payment-account";
import { PaymentInstrumentItem } from "./payment-instrument";
import { TransactionHistoryRequestData, TransactionHistoryResponse } from "./transaction-history";

/** Every failure is thrown. Only what the player does shows the platform's error dialog first. */
export class PaymentRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  getPaymentInstruments() {
    const read = (json: Json) => demandRecords(json, "paymentInstruments", PaymentInstrumentItem.fromJson);
    return this.#call("get", "/payment/instruments", {}, read, "silent");
  }

  getPaymentAccounts() {
    const read = (json: Json) => demandRecords(json, "items", PaymentAccountResponseItem.fromJson);
    return this.#call("get", "/payment/accounts", {}, read, "silent");
  }

  deposit({ amount, paymentInstrumentId, paymentInstrumentType }: DepositRequest) {
    const body = { amount, currency: "RON", paymentInstrumentId, paymentInstrumentType, paymentAccountId: 1 };
    return this.#call("post", "/payment/deposit", { body }, DepositResponse.fromJson);
  }

  withdraw({ amount, paymentInstrumentId }: WithdrawalRequest) {
    const body = { amount, paymentInstrumentId };
    return this.#call("post", "/payment/withdrawal", { body }, WithdrawalResponse.fromJson);
  }

  /** Only a refusal shows its dialog: after a lost answer, ask what became of the request. */
  cancelPendingWithdrawal(transactionId: string) {
    const body = { transactionId, cancelReason: "cancel", testMode: true };
    return this.#call("put", "/payment/withdrawal/cancel", { body }, () => undefined, "refusals");
  }

  /** With `isSilent` a failure is thrown without its dialog. */
  getTransactionHistory(request: TransactionHistoryRequestData, { isSilent = false } = {}) {
    const queryParams = TransactionHistoryRequestData.toQueryJson(request);
    return this.#call(
      "get",
      "/balance/transactions-extended",
      { queryParams },
      TransactionHistoryResponse.fromJson,
      isSilent ? "silent" : "shown",
    );
  }

  async #call<T>(
    method: HttpRequestMethod,
    path: string,
    options: RequestOptions,
    read: (json: Json) => T,
    dialogs: "shown" | "refusals" | "silent" = "shown",
  ) {
    const call = async () => read(await this.api.send(method, path, options));
    try {
      return await this.handleCall(call, { callExceptionHandler: dialogs === "shown" });
    } catch (failure) {
      if (dialogs === "refusals") this.showRefusal(failure);
      throw failure;
    }
  }
}
