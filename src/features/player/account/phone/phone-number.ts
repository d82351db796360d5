export const romanianDialCode = "+40";

/** Only these numbers are sent a code; the others are verified by a call from support. */
export const isRomanian = (phone: string) => phone.startsWith(romanianDialCode) || phone.startsWith("07");

/** The 0 that Romanians dial at home is no part of the international number. */
export const fullNumber = (dialCode: string, digits: string) =>
  dialCode + (dialCode === romanianDialCode ? digits.replace(/^0/, "") : digits);
