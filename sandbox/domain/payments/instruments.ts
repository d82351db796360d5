/** A way to move money in or out. */
export interface Instrument {
  readonly id: number;
  readonly name: string;
  /**
   * Payment rules read this: "CreditCard" selects the card bounds for deposits, and both it and
   * "Cash" may be withdrawn to without an earlier deposit.
   */
  readonly type: string;
  /**
   * "cash" has its own withdrawal bounds and its own permission; "aircash" counts as online there,
   * with an extra ceiling of 5000 lei.
   */
  readonly channel: "online" | "cash" | "aircash";
  readonly supportsDeposit: boolean;
  readonly supportsWithdrawal: boolean;
}

/**
 * `rest` is spread last so that it overrides the defaults: online, with both directions supported.
 */
const instrument = (id: number, name: string, type: string, rest: Partial<Instrument> = {}): Instrument => ({
  id,
  name,
  type,
  channel: "online",
  supportsDeposit: true,
  supportsWithdrawal: true,
  ...rest,
});

/**
 * Rules compare these objects by identity, so a payment must carry the very object from here, not
 * a copy.
 */
export const instruments = {
  visa: instrument(1, "Visa", "CreditCard"),
  mastercard: instrument(2, "Mastercard", "CreditCard"),
  paysafecard: instrument(6, "Paysafecard", "Voucher"),
  skrill: instrument(7, "Skrill", "EWallet"),
  cash: instrument(8, "Cash In Cash Out", "Cash", { channel: "cash" }),
  instantCash: instrument(9, "Cash In Cash Out Instant", "Cash", { channel: "cash", supportsDeposit: false }),
  okto: instrument(11, "OktoPay", "Voucher", { supportsWithdrawal: false }),
  neteller: instrument(12, "Neteller", "EWallet"),
  applePay: instrument(13, "Apple Pay", "MobileWallet", { supportsWithdrawal: false }),
  abon: instrument(14, "AbonVoucher", "Voucher", { supportsWithdrawal: false }),
  aircash: instrument(15, "AircashPay", "EWallet", { channel: "aircash" }),
  aircashMarket: instrument(16, "AircashMarket", "EWallet", { channel: "aircash", supportsWithdrawal: false }),
  googlePay: instrument(17, "Google Pay", "MobileWallet", { supportsWithdrawal: false }),
};
