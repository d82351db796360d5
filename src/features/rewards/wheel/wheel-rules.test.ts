/*
 * Checks the arithmetic and wording behind the reward wheel: where a spin stops, how a drag is
 * measured, how a prize is worded and where it can be used. The cases hand plain values or parsed
 * JSON to one function and compare what comes back. Three tests lean on outside state: the brand,
 * the clock and the saved button position.
 */
import { expect, test, vi } from "vitest";
import { endAngle, isFling, placeLetters, restAngle, rimDistance } from "./disc/wheel-geometry";
import { buttonPosition, saveButtonPosition } from "./floating-button/button-position";
import { amountForNextChance } from "./look/wheel-texts";
import { jackpotAmount, placeOfUse, splitRewardText } from "./results/prize-rules";
import { spinLaterPressed } from "./service/day-flags";
import { PrizeCard } from "./service/prizes";
import { EligibilityReason } from "./service/spin-eligibility";
import { SpinDetails } from "./service/spins";

// The slice index counts from 0, so 4 is the fifth of six. The three ends are 120° plus whole
// turns: 6 × 360 + 120 = 2280, 5 × 360 + 120 = 1920 and -6 × 360 + 120 = -2040. A start at -170°
// thus costs one turn, yet the wheel rests on the same slice.
test.each([
  [0, 12, 2280],
  [-170, 12, 1920],
  [33.3, -12, -2040],
])("a spin from %d° over %d half-turns ends exactly on the fifth slice", (from, halfTurns, end) => {
  expect(endAngle(from, restAngle(4, 6), halfTurns)).toBe(end);
});

test("a drag counts clockwise on every side, and only a long and fast one is a fling", () => {
  expect(rimDistance({ x: 50, y: -50 }, { x: 3, y: 4 })).toBe(7);
  // The same move of 3 right and 4 down runs with the clock at the upper right, 3 + 4 = 7, and
  // against it at the lower left.
  expect(rimDistance({ x: -50, y: 50 }, { x: 3, y: 4 })).toBe(-7);
  // Both limits are exclusive: a distance of 100 fails even at speed 900, and a speed of 300 fails
  // even over 400. The sign of the distance does not matter.
  expect([isFling(-101, 301), isFling(100, 900), isFling(400, 300)]).toEqual([true, false, false]);
});

test("a narrow letter takes half a step around the circle", () => {
  expect(placeLetters("AIB", -90, 6).map(({ angle }) => angle)).toEqual([-4.5, 1.5, 4.5]);
});

test("a reason is read exactly from its field, and searched in order in a refusal", () => {
  expect(EligibilityReason.fromString("all_good")).toBe("unknownError");
  // The order is that of the reasons, not of the text: the unknown error stands first in the
  // refusal and still loses to the more telling one.
  expect(EligibilityReason.foundIn('["UNKNOWN_ERROR","NO_CHANCE_AVAILABLE"]')).toBe("noChanceAvailable");
});

// The request is never below 20 here, so 12.5 becomes 20 while 37.5 stays. The share is 1 - 12.5 /
// 100 = 0.875, held between 0 and 1: a surplus of 20 gives 1, not 1.2, and a total of 0 gives 0
// instead of a division by zero.
test.each([
  [12.5, 100, "20", 0.875],
  [37.5, 100, "37.5", 0.625],
  [100, 100, "100", 0],
  [0, 0, "20", 0],
  [-20, 100, "20", 1],
])("with %d of %d lei missing, the player is asked for %s and the bar is at %d", (needed, total, amount, share) => {
  const details = SpinDetails.fromJson({
    depositNeededForNewSpinChance: needed,
    totalDepositCostOfNewSpinChance: total,
  });
  expect([amountForNextChance(details), SpinDetails.depositedShare(details)]).toEqual([amount, share]);
});

test.each([
  ["50 Lei bonus cash", "50 Lei", "bonus cash"],
  ["25% cashback", "25%", "cashback"],
  ["100 rotiri gratuite", "100", "rotiri gratuite"],
  ["1.000 lei", "1.000 lei", ""],
  ["Bonus 50", "", "Bonus 50"],
])("%s is split into %j and %j", (name, ...parts) => expect(splitRewardText(name)).toEqual(parts));

// A deposit category on the card outweighs the free spins of its slice. The other rows go by brand
// and slice, and free spins also name the game.
test.each([
  ["MRL", "BonusDeposit", "freeSpins", ["deposit"]],
  ["MRL", "", "freeSpins", ["casino", "seven"]],
  ["MRL", "", "bonusCasino", ["casino"]],
  ["CRB", "", "bonusCasino", ["sport"]],
] as const)("%s: a card %j of the slice %s is used in %j", (brand, prizeCardCategoryNameEn, slice, place) => {
  vi.stubGlobal("BRAND", brand);
  expect(placeOfUse(PrizeCard.fromJson({ prizeCardCategoryNameEn, externalGameId: "seven" }), slice)).toEqual(place);
});

test("the jackpot is grouped only when it is a number", () => {
  const amounts = ["25000", "o mașină", ""].map((prizeCardValue) =>
    jackpotAmount(PrizeCard.fromJson({ prizeCardValue })),
  );
  expect(amounts).toEqual(["25.000", "o mașină", ""]);
});

test("a day flag holds until midnight", () => {
  vi.useFakeTimers({ now: new Date(2026, 4, 1, 23, 59) });
  expect(spinLaterPressed.renew()).toBe(false);
  spinLaterPressed.set();
  expect(spinLaterPressed.renew()).toBe(true);
  // One minute reaches 00:00 exactly, so the flag ends with the date and not 24 hours after it was
  // set.
  vi.advanceTimersByTime(60_000);
  expect(spinLaterPressed.renew()).toBe(false);
});

test("a position of the floating button that lies off the screen is pulled back", () => {
  saveButtonPosition({ x: 900, y: -4 });
  expect(buttonPosition()).toEqual({ x: 230, y: 0 });
});
