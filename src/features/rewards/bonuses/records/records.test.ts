/*
 * Feeds raw JSON to the bonus parsers and checks what the player would read: deposit texts, status
 * labels and amounts. The parsed records go on to helpers of the deposit and history folders, so a
 * changed fallback in a parser shows up here as a changed text. The expected texts must match to
 * the letter, the double spaces before LEI included.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { Json } from "#/core";
import { SelectableBonusItem } from "../deposit/selectable-bonus-item";
import { bonusInfoByType, bonusStatusLabel, isInGoodStanding } from "../history/bonus-texts";
import { AvailableOptInBonus } from "./available-opt-in-bonus";
import { BonusHistoryItem, PlayerBonuses } from "./bonus-history";
import { BonusItem } from "./bonus-item";

// One test sets the clock; without this, the tests after it would run on its date.
afterEach(() => vi.useRealTimers());

// The settings end at the second "@", and "50" given as text reads as 50. Text that is no JSON
// gives 0, 0 and an empty list. An empty gameId array discards the settings beside it, so the 50
// in the third row reads as 0.
test.each([
  ['Text@{"minAmount":"50","maxAmount":2000,"paymentProviderList":["Card"]}@rest', [50, 2000, ["Card"]]],
  ["Text@oops", [0, 0, []]],
  ['Text@{"gameId":[],"minAmount":50}', [0, 0, []]],
])("the settings in %s", (description, expected) => {
  const bonus = BonusItem.fromJson({ description });
  expect([bonus.minAmount, bonus.maxAmount, bonus.paymentProviderList]).toEqual(expected);
  expect(SelectableBonusItem.subtitle(SelectableBonusItem.fromPromotion(bonus))).toBe("Text");
});

test.each([
  [{ min: 50 }, "Depunere minimă: 50 lei"],
  [{ min: 1000 }, "Depunere minimă: 1000 lei"],
  [{}, ""],
])("the amount %j of an opt-in bonus reads %j", (amount, text) => {
  const bonus = AvailableOptInBonus.fromJson({ bonusAwarding: { awardConditionFulfilment: [{ amount: [amount] }] } });
  expect(SelectableBonusItem.minimumDepositText(SelectableBonusItem.fromOptInBonus(bonus))).toBe(text);
});

// The 7 is no record and gives no row. The first record keeps its row despite an unreadable date
// and a description that is a JSON array; its gameId is just empty. Curly quotes still give 12.
test("bad records spoil nothing but themselves", () => {
  const playerBonusHistory = [
    { expirationDate: "soon", bonusDescription: '["gameId"]' },
    7,
    { bonusDescription: "{“gameId”:12}", customContentList: [1] },
  ];
  const rows = PlayerBonuses.fromJson({ playerBonusHistory }).bonusHistory;
  expect(rows.map(({ gameId }) => gameId)).toEqual(["", "12"]);
});

// Days round up: 25 hours are 1.04 days and read as 2, 51 hours are 2.125 and read as 3. The last
// 24 hours are no longer green. A lower-case "active" matches no status and becomes "None".
test.each<[string, string, number, string, boolean]>([
  ["Active", "Casino", 24, "Expiră în 1 zi", false],
  ["Active", "Casino", 25, "Expiră în 2 zile", true],
  ["Pending", "Sportsbook", 51, "Expiră în 3 zile", true],
  ["Active", "Casino", -5, "Activ", true],
  ["AwardedExternal", "External", 23, "Activ", true],
  ["active", "Casino", 48, "None", false],
  ["Lost", "Casino", -99, "Finalizat", true],
  ["Declined", "Casino", 48, "Anulat", false],
])("a bonus %s of type %s, %i hours before its end, reads %j", (status, bonusType, hours, label, isGreen) => {
  vi.setSystemTime("2026-03-10T12:00:00Z");
  const bonus = BonusHistoryItem.fromJson({ status, bonusType, expirationDate: Date.now() + hours * 3_600_000 });
  expect([bonusStatusLabel(bonus), isInGoodStanding(bonus)]).toEqual([label, isGreen]);
});

test.each<[Json, string, string[]]>([
  [
    { status: "Active", bonusType: "Casino" },
    "MRL",
    ["Suma bonus: 100.00 LEI", "Rulaj necesar: 250.00  LEI / 1000.00  LEI"],
  ],
  [{ status: "Lost", bonusType: "Sportsbook" }, "MRL", ["Valoare bonus: 100.00  LEI", "Suma câștigată: 0.00  LEI"]],
  [{ status: "Lost", bonusType: "Sportsbook" }, "KSV", []],
])("the amounts of %j on %s", (json, brand, lines) => {
  // Set before parsing, because the enabled bonus types are looked up at the call and depend on
  // the brand.
  vi.stubGlobal("BRAND", brand);
  const bonus = BonusHistoryItem.fromJson({ ...json, bonusAwarded: 100, totalWagered: 250, wageringRequirement: 1000 });
  expect(bonusInfoByType(bonus).map((line) => line.join(": "))).toEqual(lines);
});
