/*
 * Turns the platform's JSON for a way to pay into a typed record, and swaps some of its names for
 * those that players know.
 */
import { type Json, parseJsonToBool, parseJsonToInt, parseJsonToString } from "#/core";

export interface PaymentInstrumentItem {
  readonly id: number;
  readonly name: string;
  /** Sent back unchanged with a deposit. */
  readonly paymentInstrumentType: string;
  /** 3 is cash at an agency, 4 is Aircash, anything else online. */
  readonly paymentProviderId: number;
  readonly supportsDeposit: boolean;
  readonly supportsWithdrawal: boolean;
}

/**
 * The first two names must match exactly, while anything that starts with "Abon" is cut down to
 * that, so "Abon 50" becomes "Abon". Letter case counts, and other names, such as "Skrill", pass
 * unchanged.
 */
function displayName(name: string) {
  if (name === "OktoPay") return "OktoCash";
  if (name === "AircashPay") return "Aircash";
  return name.startsWith("Abon") ? "Abon" : name;
}

export const PaymentInstrumentItem = {
  fromJson: (json: Json): PaymentInstrumentItem => ({
    id: parseJsonToInt(json, "id"),
    name: displayName(parseJsonToString(json, "name")),
    paymentInstrumentType: parseJsonToString(json, "paymentInstrumentType"),
    paymentProviderId: parseJsonToInt(json, "paymentProviderId"),
    supportsDeposit: parseJsonToBool(json, "supportsDeposit"),
    supportsWithdrawal: parseJsonToBool(json, "supportsWithdrawal"),
  }),
};
