import { Brand } from "#/config";
import { nameCharacter } from "./validators";

export interface InputFormatter {
  /** Answers the text to show after an edit; answering `old` refuses the edit. */
  formatEditUpdate: (old: string, typed: string) => string;
}

/** Drops every character that `allowed` does not match. */
export const allowCharacters = (allowed: RegExp): InputFormatter => ({
  formatEditUpdate: (_old, typed) => typed.replace(/./gsu, (it) => (it.search(allowed) < 0 ? "" : it)),
});

export const digitsOnly = allowCharacters(/\d/);

/** For e-mail addresses: keyboards put a blank after a suggestion. */
export const noBlanks = allowCharacters(/\S/);

/**
 * One rule for new and known passwords: a sign that only one of the fields drops would lock the player out. Corbello and
 * Tindral have passwords from before today's rule, with anything but blanks in them; there, a new one is refused for it.
 */
export const passwordFormatters = () => [
  allowCharacters(Brand.fromEnvironment().is("CRB", "TNL") ? /[^ ]/ : /[A-Za-z0-9!@#$%]/),
];

/** Some keyboards and address books write ș and ț with a cedilla, or the mark as a character of its own. */
export const romanianLetters = (text: string) => text.normalize("NFD").replaceAll("\u0327", "\u0326").normalize();

export const nameFormatters: readonly InputFormatter[] = [
  { formatEditUpdate: (_old, typed) => romanianLetters(typed) },
  allowCharacters(nameCharacter),
];

export const lengthLimit = (limit: number): InputFormatter => ({
  formatEditUpdate: (old, typed) => (typed.length > limit && old.length === limit ? old : typed.slice(0, limit)),
});

/**
 * Romanians write 0 or +40 before the nine digits. Within the limit, that would cost the last digits. Without the 7 that
 * follows, it is what is left of a number whose first digit is being corrected.
 */
const withoutHomePrefix: InputFormatter = {
  formatEditUpdate: (_old, typed) => typed.replace(/^(?:(?:00)?40|0)(?=7)/, ""),
};

export const phoneFormatters = (dialCode: string) =>
  dialCode === "+40" ? [digitsOnly, withoutHomePrefix, lengthLimit(9)] : [digitsOnly, lengthLimit(15)];

/** Runs the formatters over an edit and answers the result. The cursor keeps its distance from the end. */
export function formatEdit(input: HTMLInputElement, old: string, formatters: readonly InputFormatter[] = []) {
  const text = formatters.reduce((typed, formatter) => formatter.formatEditUpdate(old, typed), input.value);
  if (text !== input.value) {
    const cursor = Math.max(text.length - (input.value.length - (input.selectionEnd ?? input.value.length)), 0);
    input.value = text;
    input.setSelectionRange(cursor, cursor);
  }
  return text;
}
