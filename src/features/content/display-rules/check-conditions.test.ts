/*
 * Pins down which promos, bonuses and sliders a guest, a new player and a regular one get to see.
 * The items are written as JSON and go through the real parsers, so their defaults count towards
 * the results. The clock stands at a Sunday noon inside the shared schedule, which leaves the
 * outcome to the condition under test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { PlexeonBonus } from "../promos/plexeon-bonus";
import { PlexeonPromo } from "../promos/plexeon-promo";
import { PlexeonSlider } from "../sliders/plexeon-slider";
import type { Audience } from "./audience";
import { checkConditionBonuses, checkConditionPromos, slidersByPage } from "./check-conditions";
import { checkSchedule, Schedule } from "./schedule";

const sundayNoon = "2025-11-02T12:00:00";
const schedule = { startDate: "2025-11-01", endDate: "2025-11-03", selectDays: [6, 7] };
const both = { loggedIn: true, notLoggedIn: true };

const guest: Audience = { isLoggedIn: false, isBonusAbuser: false, depositCount: 0, loyaltyLevel: "" };
const newcomer = { ...guest, isLoggedIn: true };
const regular = { ...newcomer, depositCount: 3, loyaltyLevel: "VIP2" };
/**
 * The expected triples below follow this order.
 */
const audiences = [guest, newcomer, regular];

beforeEach(() => void vi.setSystemTime(sundayNoon));

// The start is inclusive and the end exclusive: midnight on the 1st is open, midnight on the 3rd
// is not, though Monday is selected. The row ending in Z needs a zone where local noon comes
// before 10:30 UTC; at UTC+2 it is 10:00.
test.each([
  [sundayNoon, {}, true],
  [sundayNoon, { selectDays: [1, 2, 3, 4, 5, 6] }, false],
  [sundayNoon, { selectDays: ["7"] }, false],
  [sundayNoon, { startDate: undefined }, false],
  [sundayNoon, { endDate: "soon" }, false],
  [sundayNoon, { startDate: "2025-11-02T10:30:00Z" }, false],
  ["2025-11-01T00:00:00", {}, true],
  ["2025-11-03T00:00:00", { selectDays: [1] }, false],
])("at %s a schedule with %j is open: %s", (now, change, isOpen) => {
  vi.setSystemTime(now);
  expect(checkSchedule(Schedule.fromJson({ ...schedule, ...change }))).toBe(isOpen);
});

/**
 * Both login flags are set, so only the deposit rule can hide the promo.
 */
const deposits = (operator: unknown, value: unknown) => ({ ...both, deposit: [{ operator, value }] });

// A null value counts as 0, so "!=" fails for 0 deposits and passes for 3. A null flag lets the
// other spelling decide. The empty VIP entry does not match the newcomer's empty level.
test.each([
  [both, [true, true, true]],
  [{}, [false, false, false]],
  [{ loggedIn: true }, [false, true, true]],
  [{ logged_in: true, loggedIn: null }, [false, true, true]],
  [{ not_logged_in: true, loggedIn: "yes" }, [true, false, false]],
  [deposits(">=", 1), [false, false, true]],
  [deposits("<", 1), [true, true, false]],
  [deposits("!=", null), [false, false, true]],
  [deposits(undefined, 0), [false, false, false]],
  [deposits(">=", "1"), [false, false, false]],
  [{ ...both, deposit: [7] }, [false, false, false]],
  [{ ...both, vip: ["VIP2", ""] }, [true, false, true]],
])("a promo with %j is shown to guest, newcomer and regular: %j", (conditions, shown) => {
  const promo = PlexeonPromo.fromJson({ enable: true, exterior: { schedule, conditions } });
  expect(audiences.map((audience) => checkConditionPromos(promo, audience))).toEqual(shown);
});

// The links are matched by case, so "/Virtuale" passes. The regular player is logged in, yet the
// guest link alone hides the promo.
test.each([
  [{ hyperLink: "/virtuale/fotbal" }, false],
  [{ englishHyperLink: "/en/lottery" }, false],
  [{ hyperLink: "/Virtuale" }, true],
])("an offer that leads to %j is shown: %s", (type, isShown) => {
  const offer = { enable: true, exterior: { schedule, conditions: both } };
  const promo = PlexeonPromo.fromJson({ ...offer, interior: { button: { notLoggedIn: { type } } } });
  const bonus = PlexeonBonus.fromJson({ ...offer, interior: { button: { type } } });
  expect([checkConditionPromos(promo, regular), checkConditionBonuses(bonus, regular)]).toEqual([isShown, isShown]);
});

test("a content bonus heeds only its VIP list", () => {
  // Heeding the first two conditions would hide the bonus from the regular player, who has 3
  // deposits.
  const conditions = { loggedIn: false, deposit: [{ operator: ">", value: 9 }], vip: ["VIP2"] };
  const bonus = PlexeonBonus.fromJson({ enable: true, exterior: { schedule, conditions } });
  expect(audiences.map((audience) => checkConditionBonuses(bonus, audience))).toEqual([true, false, true]);
});

test.each([
  ["casino", guest, ["live", "depositors", "fair"]],
  ["casino", newcomer, ["live", "fair"]],
  ["casino", { ...regular, isBonusAbuser: true }, ["live", "depositors"]],
  ["casinoLive", regular, ["live"]],
  ["home", regular, []],
] as const)("the sliders of the %s page for %j are %j", (page, audience, ids) => {
  // "nobody" has no conditions and so appears for no audience. "depositors" reaches the guest,
  // whose deposits are not checked, but not the newcomer with 0.
  const sliders = [
    { id: "live", pages: ["CASINO LIVE"], conditions: both },
    { id: "depositors", pages: ["Casino"], conditions: deposits(">=", 1) },
    { id: "fair", pages: ["Casino"], conditions: both, bonusAbuserFlag: true },
    { id: "nobody", pages: ["Casino"] },
  ].map(PlexeonSlider.fromJson);
  expect(slidersByPage(sliders, page, audience).map(({ id }) => id)).toEqual(ids);
});
