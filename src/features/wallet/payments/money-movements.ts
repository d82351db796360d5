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

export interface DepositResponse {
  /** The provider's payment page. */
  readonly redirectURL: string;
}

export const DepositResponse = {
  fromJson: (json: Json): DepositResponse => ({ redirectURL: parseJsonToString(json, "redirectURL") }),
};

export type WithdrawalResponse = DepositResponse;

export const WithdrawalResponse = {
  fromJson(json: Json): WithdrawalResponse {
    const redirectURL = json.redirectURL ?? "";
    if (typeof redirectURL !== "string") throw new TypeError("The address of the withdrawal page is no text");
    return { redirectURL };
  },
};
