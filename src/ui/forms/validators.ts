import { LumoraLocale } from "#/texts";

// Each validator answers the error text, "" when the value is valid.

export const minimalPassword = /^(?=.*\d)[0-9a-zA-Z!@#$%]{6,}$/;

/** From this an iPhone suggests a password that fits; its own idea of one has hyphens. */
export const passwordRules = "minlength: 12; required: lower; required: upper; required: digit; required: [!@#$%];";

const word = "[\\w!#$%&'*+/=?^`{|}~\\u0080-\\uffff-]+";
const quoted = '"(?:[^"\\\\]|\\\\.)*"';
const letter = "a-z\\u0080-\\uffff";
const label = `[${letter}\\d](?:[${letter}\\d-]{0,61}[${letter}\\d])?`;
const emailAddress = new RegExp(`^(?:${word}(?:\\.${word})*|${quoted})@(?:${label}\\.)+(?=[${letter}].)${label}$`, "i");

/** International letters are allowed; the domain needs two labels at least. */
export function isEmailAddress(value: string) {
  return value.length < 255 && value.lastIndexOf("@") <= 64 && emailAddress.test(value);
}

export function nonEmptyValidator(value: string) {
  return value.trim() === "" ? LumoraLocale.current.snackBarFieldCannotBeEmptyText : "";
}

export const nameCharacter = /[a-zA-ZĂăÂâÎîȘșȚțÁáÉéÍíÓóÖöŐőÚúÜüŰű -]/;

export function firstAndLastNameValidator(value: string) {
  const hasIllegalCharacter = value
    .trim()
    .split("")
    .some((character) => !nameCharacter.test(character));
  return hasIllegalCharacter ? LumoraLocale.current.snackBarFieldNameTextIllegalCharacter : nonEmptyValidator(value);
}

/** An empty text passes. */
export function passwordValidator(value: string) {
  return value === "" || minimalPassword.test(value)
    ? ""
    : LumoraLocale.current.snackBarMinimalPasswordRequirementsNotMetText;
}

export function passwordIsUsernameCheck(password: string, username: string) {
  const texts = LumoraLocale.current;
  if (!minimalPassword.test(password)) return texts.snackBarMinimalPasswordRequirementsNotMetText;
  return password.toLowerCase() === username.toLowerCase() ? texts.snackBarPasswordCanNotMatchUsernameText : "";
}

export function emailOfflineValidator(value: string) {
  if (value === "") return LumoraLocale.current.snackBarEmailCannotBeEmptyText;
  return isEmailAddress(value) ? "" : LumoraLocale.current.snackBarInvalidEmailFormatText;
}

export function amountValidator(value: string) {
  return value === "0" || value === "0.00" ? LumoraLocale.current.snackBarIncorrectDoubleValueText : "";
}

export function phoneValidator(value: string, dialCode: string) {
  if (value === "") return LumoraLocale.current.snackBarPhoneCannotBeEmptyText;
  const isValid = dialCode === "+40" ? /^0?7.{8}$/.test(value) : value.length >= 7;
  return isValid ? "" : LumoraLocale.current.snackBarIncorrectPhoneNumberFormatText;
}
