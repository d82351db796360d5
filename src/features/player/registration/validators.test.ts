import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { cnpValidator, emailValidator, usernameValidator } from "./validators";

const sandbox = withSandbox();
const [good, employee] = ["2950307400019", "1850101400076"];
const registry = { match: "autoexclusion" };
const platform = { match: "validate-data" };

test.each([
  [good, undefined, /^$/],
  ["1850101400033", undefined, /^$/],
  ["1850101400017", undefined, /^CNP autoexclus/],
  ["1850101400025", undefined, /^CNP restricționat/],
  [employee, { ...registry, body: { status: "AUTOEXCLUS" } }, /nu poate fi folosit/],
  [good, { ...registry, status: 503 }, /eroare în timpul înregistrării/],
  [good, { ...registry, status: 404 }, /^Eroare$/],
  [good, { ...platform, status: 500 }, /^$/],
  [good, { ...platform, body: [{ type: "Email", status: "Success" }] }, /^Eroare$/],
  [good, { ...platform, status: 400, body: { message: "PlayerDuplicate" } }, /personal înregistrat/],
])("the personal code %s, with %j, is answered %s", async (cnp, rule, verdict) => {
  if (rule) await sandbox.rule({ ...rule, times: 1 });
  expect(await cnpValidator(cnp)).toMatch(verdict);
});

test.each([
  ["2950307400018", cnpValidator, /este incorect/, 0],
  ["ioan", usernameValidator, /cel puțin 5/, 0],
  ["ioana", usernameValidator, /^$/, 1],
  ["NOVICE", usernameValidator, /deja există/, 1],
  ["", emailValidator, /nu poate să lipsească/, 0],
  ["sø@mail.example", emailValidator, /caractere speciale/, 0],
  ["să@mail.example", emailValidator, /diacritice/, 0],
  ["ana@mail", emailValidator, /Format e-mail/, 0],
  ["demo@players.example", emailValidator, /deja folosit/, 1],
])("the platform is asked about %j only after the local rules", async (text, validator, verdict, requests) => {
  expect(await validator(text)).toMatch(verdict);
  expect(await sandbox.calls("validate-data")).toHaveLength(requests);
});
