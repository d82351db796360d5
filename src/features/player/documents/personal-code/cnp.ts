import { LumoraLocale } from "#/texts";

const weights = [2, 7, 9, 1, 4, 6, 3, 5, 8, 2, 7, 9];
/** By the first digit. Foreign residents, with 7 and 8, have no century in their code. */
const centuries: Record<number, number | undefined> = { 1: 1900, 2: 1900, 3: 1800, 4: 1800, 5: 2000, 6: 2000 };

/** The Romanian personal numeric code: sex and century, year, month, day, county, serial, check digit. */
export class Cnp {
  constructor(readonly value: string) {}

  /** "1995-03-07"; empty while the code is too short to tell. */
  get birthDayString() {
    return this.value.length < 7 ? "" : `${this.#year}-${this.value.slice(3, 5)}-${this.value.slice(5, 7)}`;
  }

  /** As the player-account platform spells it. */
  get genderString() {
    return this.#number(0, 1) % 2 === 1 ? "Male" : "Female";
  }

  /** Empty when the code is valid, else the reason why it is not. */
  get isValid() {
    const texts = LumoraLocale.current;
    const [month, day] = [this.#number(3, 5), this.#number(5, 7)];
    if (!/^\d{13}$/.test(this.value)) return texts.snackBarCnpMustHaveExactly13DigitsText;
    if (/^[09]/.test(this.value)) return texts.snackBarCnpSexIdentifierErrorText;
    if (month > 12) return texts.snackBarCnpMonthErrorText;
    if (this.#century && day > new Date(this.#year, month, 0).getDate()) return texts.snackBarCnpDayErrorText;
    if (this.#number(9, 12) < 1) return texts.snackBarCnpPersonalSerialErrorText;
    const remainder = weights.reduce((sum, weight, at) => sum + weight * this.#number(at, at + 1), 0) % 11;
    return (remainder === 10 ? 1 : remainder) === this.#number(12, 13) ? "" : texts.snackBarCnpErrorText;
  }

  get #century() {
    return centuries[this.#number(0, 1)];
  }

  get #year() {
    const year = this.#number(1, 3);
    const isToCome = 2000 + year > new Date().getFullYear();
    return (this.#century ?? (isToCome ? 1900 : 2000)) + year;
  }

  #number(from: number, to: number) {
    return Number(this.value.slice(from, to));
  }
}

/** A validator that asks no server, and gives one text for every reason. */
export const validateCnpLocally = (value: string) =>
  new Cnp(value).isValid ? LumoraLocale.current.snackBarCnpErrorText : "";
