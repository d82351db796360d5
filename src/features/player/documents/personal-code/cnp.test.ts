import { expect, test } from "vitest";
import { Cnp } from "./cnp";

test.each([
  ["2950307400019", /^$/],
  ["5000229400019", /^$/],
  ["1800101400181", /^$/],
  ["295030740001", /13/],
  ["29503O7400019", /13/],
  ["9950307400019", /Primul/],
  ["7951331400019", /Luna/],
  ["1000229400011", /Ziua/],
  ["2950307400000", /Seria/],
  ["2950307400018", /CNP-ul este incorect/],
])("%s is judged %s", (code, verdict) => expect(new Cnp(code).isValid).toMatch(verdict));

test.each([
  ["2950307400019", "1995-03-07", "Female"],
  ["5000229400019", "2000-02-29", "Male"],
  ["7950307400019", "1995-03-07", "Male"],
  ["8010307400019", "2001-03-07", "Female"],
  // A minor is no centenarian.
  ["7150307400019", "2015-03-07", "Male"],
  ["195030", "", "Male"],
])("%s was born on %s, %s", (code, birthDayString, genderString) => {
  const cnp = new Cnp(code);
  expect([cnp.birthDayString, cnp.genderString]).toEqual([birthDayString, genderString]);
});
