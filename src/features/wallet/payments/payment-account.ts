/*
 * Reads one of the player's payment accounts from the platform's JSON, including when it was last
 * used.
 */
import { type Json, parseJsonToBool, parseJsonToDateTime, parseJsonToInt } from "#/core";

export interface PaymentAccountResponseItem {
  /** The default date for an account that was never used. */
  readonly lastUsedTime: Date;
  /**
   * The `id` of the instrument that the account belongs to, such as 7 for Skrill.
   */
  readonly paymentInstrumentId: number;
  readonly enabledForWithdrawal: boolean;
}

export const PaymentAccountResponseItem = {
  fromJson: (json: Json): PaymentAccountResponseItem => ({
    lastUsedTime: parseJsonToDateTime(json, "lastUsedTime"),
    paymentInstrumentId: parseJsonToInt(json, "paymentInstrumentId"),
    enabledForWithdrawal: parseJsonToBool(json, "enabledForWithdrawal"),
  }),
};
