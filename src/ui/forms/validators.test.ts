import { expect, test } from "vitest";
import { estimateStrength, filledBars } from "./estimate-strength";
import { digitsOnly, type InputFormatter, lengthLimit, nameFormatters, phoneFormatters } from "./input-formatters";
import { phonePrefixes } from "./phone-prefixes";
import * as validators from "./validators";

const rules = { ...validators };

const required = "Câmpul este obligatoriu.";
const weak = "Cerințele minime ale parolei nu sunt îndeplinite.";
const badPhone = "Formatul numărului de telefon este incorect.";

test.each([
  ["nonEmptyValidator", "  ", required],
  ["firstAndLastNameValidator", "  ", required],
  ["firstAndLastNameValidator", " Ștefan-Győző Ană ", ""],
  ["firstAndLastNameValidator", "Ana2", "Câmpul poate conține numai litere, numere și caracterele !@#$%"],
  ["passwordValidator", "", ""],
  ["passwordValidator", "123456", ""],
  ["passwordValidator", "abcdef", weak],
  ["passwordValidator", "abc 123", weak],
  ["amountValidator", "0.0", ""],
  ["amountValidator", "0.00", "Limita trebuie să fie mai mare de 0."],
  ["emailOfflineValidator", "", "Adresa de e-mail nu poate să lipsească."],
  ["emailOfflineValidator", "ana@posta", "Format e-mail incorect."],
] as const)("%s of %j", (rule, value, message) => expect(rules[rule](value)).toBe(message));

test("e-mail addresses follow the usual grammar, international letters included", () => {
  const valid = ["ana.pop+joc@posta.example", "ștefan@poștă.ro", '"ana pop"@a.b.ro'];
  const invalid = ["ana..pop@a.ro", ".ana@a.ro", "ana pop@a.ro", "ana@-a.ro", "ana@a.r", "ana@a.12", "a@b@c.ro"];
  expect([...valid, ...invalid].filter(rules.isEmailAddress)).toEqual(valid);
});

test.each([
  ["", "+40", "Numărul de telefon nu poate să lipsească"],
  ["712345678", "+40", ""],
  ["0712345678", "+40", ""],
  ["71234567", "+40", badPhone],
  ["812345678", "+40", badPhone],
  ["123456", "+49", badPhone],
  ["1234567", "+49", ""],
])("phone %j with %s", (value, code, message) => expect(rules.phoneValidator(value, code)).toBe(message));

test("a new password is needed, and differs from the user name in more than its case", () => {
  expect(rules.passwordIsUsernameCheck("", "ana")).toBe(weak);
  expect(rules.passwordIsUsernameCheck("Ioana1", "iOANA1")).toBe("Numele de utilizator și parola nu pot fi identice.");
  expect(rules.passwordIsUsernameCheck("Ioana2", "Ioana1")).toBe("");
});

test.each([
  ["", 0, 0],
  ["abcdefghij", 0.065, 1],
  ["abcde1", 0.269, 2],
  ["Abcdef1!", 0.55, 3],
  ["ABcde12!", 0.615, 4],
  ["ABcdefg12!", 0.841, 5],
  ["abcdefghijklm1", 0.841, 5],
  ["ABcdefgh12!!", 0.953, 5],
])("strength of %j", (password, strength, bars) => {
  expect(estimateStrength(password)).toBeCloseTo(strength);
  expect(filledBars(estimateStrength(password))).toBe(bars);
});

test("a full field refuses a key in its middle, and a paste is cut to fit", () => {
  expect(lengthLimit(4).formatEditUpdate("1234", "12934")).toBe("1234");
  expect(lengthLimit(4).formatEditUpdate("", digitsOnly.formatEditUpdate("", "07 12-34"))).toBe("0712");
});

const format = (formatters: readonly InputFormatter[], entered: string) =>
  formatters.reduce((text, { formatEditUpdate }) => formatEditUpdate("", text), entered);

test.each([
  ["Şerban-Muşat ţŢ", "Șerban-Mușat țȚ"],
  ["Ștefan Győző Ană".normalize("NFD"), "Ștefan Győző Ană"],
  ["Ana2", "Ana"],
])("the name %s is taken as %s", (entered, taken) => expect(format(nameFormatters, entered)).toBe(taken));

test.each([
  ["0722333444", "722333444"],
  ["+40 722 333 444", "722333444"],
  ["0040722333444", "722333444"],
  ["40333444", "40333444"],
])("of a home number, %s leaves %s", (entered, left) => expect(format(phoneFormatters("+40"), entered)).toBe(left));

test("dial codes start with Romania, and only the Antilles lack a flag", () => {
  expect(phonePrefixes).toHaveLength(246);
  expect(phonePrefixes[0]).toEqual({ flag: "🇷🇴", dialCode: "+40", countryCode: "RO" });
  expect(phonePrefixes.filter(({ flag }) => flag === "")).toMatchObject([{ dialCode: "+599" }]);
});
