import type { PaymentInstrumentItem } from "#/features/wallet";

/** The platform's ids of the instruments that have rules of their own. */
export const methodIds = {
  card: 1,
  paysafecard: 6,
  skrill: 7,
  okto: 11,
  neteller: 12,
  abon: 14,
  aircash: 15,
  aircashMarket: 16,
  googlePay: 17,
} as const;

export type PaymentProviderType = "online" | "cash" | "airCash";

/** A way to move money. Its limits are in lei, and both are allowed. */
export interface PaymentProviderData {
  readonly id: number;
  readonly title: string;
  readonly minAmount: number;
  readonly maxAmount: number;
}

export interface DepositPaymentProviderData extends PaymentProviderData {
  readonly paymentInstrument: PaymentInstrumentItem;
}

export interface WithdrawalPaymentProviderData extends PaymentProviderData {
  readonly type: PaymentProviderType;
}

export interface ProviderLists {
  readonly depositProviders: readonly DepositPaymentProviderData[];
  readonly onlineWithdrawalProviders: readonly WithdrawalPaymentProviderData[];
  readonly cashWithdrawalProviders: readonly WithdrawalPaymentProviderData[];
  readonly aircashWithdrawalProvider?: WithdrawalPaymentProviderData;
}
