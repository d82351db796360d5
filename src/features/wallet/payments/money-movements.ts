import { type Json, parseJsonToString } from "#/core";

/** The kind of a cash withdrawal at an agency; the platform takes it in capitals. */
export type WithdrawalType = "instant" | "regular";

export interface WithdrawalRequest {
  /** In lei. */
  readonly amount: number;
  readonly paymentInstrumentId: number;
}

export interface DepositRequest extends WithdrawalRequest {
  readonly paymentInstrumentType: string;
}

/** A payment that the player goes on with on its provider's page. */
export interface Checkout {
  /** The provider's payment page. */
  readonly redirectURL: string;
  /** What the answer calls the payment, if anything. The history may call it otherwise. */
  readonly transactionId: string;
}

export const DepositResponse = {
  fromJson: (json: Json): Checkout => ({
    redirectURL: parseJsonToString(json, "redirectURL"),
    transactionId: parseJsonToString(json, "transactionId"),
  }),
};

export const WithdrawalResponse = {
  fromJson(json: Json): Checkout {
    const redirectURL = json.redirectURL ?? "";
    if (typeof redirectURL !== "string") throw new TypeError("The address of the withdrawal page is no text");
    return { ...DepositResponse.fromJson(json), redirectURL };
  },
};
