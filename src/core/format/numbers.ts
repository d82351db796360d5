function twoDecimals(value: number, thousands: string, point: string) {
  const [whole = "", cents = ""] = value.toFixed(2).split(".");
  return whole.replace(/\B(?=(\d{3})+$)/g, thousands) + point + cents;
}

/** As balances are shown: 1234567.891 → "1 234 567.89" */
export const formatDouble = (value: number) => twoDecimals(value, " ", ".");

/** The shortest form with at least one decimal: 12.5, 150.0 */
export const formatPlainDouble = (value: number) => (Number.isInteger(value) ? value.toFixed(1) : String(value));

/** At most two decimals, without trailing zeros: 12.5, 12, 0.05 */
export const doublePrettified = (value: number) => value.toFixed(2).replace(/\.?0+$/, "");

/** "50 lei" → "50.00 LEI" */
export const formatAmount = (text: string) => `${text.split(" ")[0]}.00 LEI`;

/** "1 234.50 LEI" → 1234.5; NaN for a text that is no amount. */
export const toDoubleValue = (text: string) => Number(text.replaceAll(" ", "").split("LEI")[0] || NaN);

/** The amount in a field: "1.234,56 LEI" or "12.50". Decimals count only when there are exactly two. */
export function parseNumberFromInputField(text: string) {
  if (!text.includes(",")) return Number(/\d+(\.\d{2})?/.exec(text)?.[0] ?? 0);
  const amount = /\d{1,3}(?:\.\d{3})*,\d{2}/.exec(text)?.[0] ?? "0";
  return Number(amount.replaceAll(".", "").replace(",", "."));
}

/** "5.000" is five thousand to a Romanian, and five with a decimal too many to a field. Neither may be guessed. */
export const hasThousandsPoint = (typed: string) => /[.,]\d{3}/.test(typed);

export function extractLargestNumberFromString(text: string) {
  const words = text.replace(/[^\d., ]/g, "").split(" ");
  return Math.max(0, ...words.map(Number).filter(Number.isFinite));
}

/** An amount field whose digits fill from the right: the keys 1 2 3 show 0,01 then 0,12 then 1,23. */
export const CustomAmountInputFormatter = {
  formatEditUpdate(_old: string, typed: string) {
    const cents = Number(typed.replace(/\D/g, "").replace(/^0+/, "").slice(0, 15));
    return twoDecimals(cents / 100, ".", ",");
  },
  formatFromString: (text: string) => twoDecimals(parseNumberFromInputField(text), ".", ","),
};

/** Takes up to five digits and two decimals; anything else leaves the old text. */
export const DecimalTextInputFormatter = {
  formatEditUpdate: (old: string, typed: string) => (/^(\d{1,5}(\.\d{0,2})?)?$/.test(typed) ? typed : old),
};
