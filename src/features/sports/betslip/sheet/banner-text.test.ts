import { expect, test } from "vitest";
import type { RuleGroups } from "#/features/sports/tickets";
import { allowsPlacement, bannerText } from "./banner-text";

test.each<[RuleGroups[], string[], string, boolean]>([
  [[], [], "", true],
  [[], ["Limită"], "Limită", true],
  [["maxGain", "notAuthenticated"], [], "Vă rugăm să vă logați pentru a plasa un pariu online.", false],
  [["insufficientFunds", "minTicketPayIn"], ["Limită"], "Miza minimă este de 1 leu.", false],
  [["notRegistered", "none"], ["", "Limită"], "Limită", true],
  [["maxGain", "minTicketPayInBackend"], [], "", false],
])("the rules %j with the errors %j say %j", (rules, errors, text, isAllowed) => {
  expect([bannerText(rules, errors), allowsPlacement(rules)]).toEqual([text, isAllowed]);
});
