/*
 * Decides which promos, bonuses and sliders a visitor gets to see. The exported checks take a
 * parsed item or list and an audience, which is read from the current signals when the caller
 * passes none. Promos and bonuses are tested for their switch, links, schedule and conditions,
 * whereas sliders are matched here by page and audience only.
 */
import { isJson, parseJsonToList } from "#/core";
import type { PlexeonBonus } from "../promos/plexeon-bonus";
import type { PlexeonPromo } from "../promos/plexeon-promo";
import type { PlexeonSlider, PlexeonSliderPage } from "../sliders/plexeon-slider";
import { type Audience, currentAudience } from "./audience";
import { checkSchedule } from "./schedule";

/** Offers that lead to these products are not shown in the app. */
const excludedLinkWords = /loterii|lottery|virtual/;

/**
 * The operator comes unchecked from the content, hence the unknown key. One that is missing or not
 * listed finds no comparison, and the condition fails.
 */
const comparisons = new Map<unknown, (count: number, value: number) => boolean>([
  ["<", (count, value) => count < value],
  ["<=", (count, value) => count <= value],
  ["=", (count, value) => count === value],
  [">=", (count, value) => count >= value],
  [">", (count, value) => count > value],
  ["!=", (count, value) => count !== value],
]);

/** A condition that cannot be read fails, which hides only its own item. */
function levelCheck(condition: unknown, count: number) {
  if (!isJson(condition)) return false;
  // A missing or null value counts as 0, so "!=" without a value passes for 3 deposits and fails
  // for none. A text such as "1" is not converted and fails below.
  const value = condition.value ?? 0;
  const compare = comparisons.get(condition.operator);
  return typeof value === "number" && Number.isInteger(value) && compare !== undefined && compare(count, value);
}

/**
 * A match anywhere in one link is enough, and case counts: "/virtuale/fotbal" is excluded,
 * "/Virtuale" is not.
 */
const leadsToExcludedProduct = (...links: string[]) => links.some((link) => excludedLinkWords.test(link));

/** Nothing that depends on the deposits is offered on a guess. */
const hasDeposits = (conditions: readonly unknown[], { depositCount }: Audience) =>
  conditions.every((condition) => depositCount !== undefined && levelCheck(condition, depositCount));

/** Guests see what is limited to VIP levels. */
const hasLevel = (levels: readonly unknown[], { isLoggedIn, loyaltyLevel }: Audience) =>
  !isLoggedIn || levels.length === 0 || (loyaltyLevel !== "" && levels.includes(loyaltyLevel));

export function checkConditionPromos({ enable, interior, exterior }: PlexeonPromo, audience = currentAudience()) {
  const { button } = interior;
  const { conditions } = exterior;
  // The second spelling counts only when the first is null or undefined; an explicit false stands.
  const isMeantForThem = audience.isLoggedIn
    ? (conditions.loggedIn ?? conditions.logged_in)
    : (conditions.notLoggedIn ?? conditions.not_logged_in);
  // The links for guests and players are all tested, whoever is looking.
  return (
    enable &&
    isMeantForThem === true &&
    !leadsToExcludedProduct(
      button.loggedInHyperLink,
      button.notLoggedInHyperLink,
      button.loggedInEnglishHyperlink,
      button.notLoggedInEnglishHyperlink,
    ) &&
    checkSchedule(exterior) &&
    hasLevel(parseJsonToList(conditions, "vip"), audience) &&
    hasDeposits(parseJsonToList(conditions, "deposit"), audience)
  );
}

/**
 * Login and deposit conditions are not consulted for a bonus.
 */
export const checkConditionBonuses = ({ enable, interior, exterior }: PlexeonBonus, audience = currentAudience()) =>
  enable &&
  checkSchedule(exterior) &&
  !leadsToExcludedProduct(interior.action.hyperLink, interior.action.englishHyperLink) &&
  hasLevel(parseJsonToList(exterior.conditions, "vip"), audience);

function checkConditionSlider(slider: PlexeonSlider, page: PlexeonSliderPage, audience: Audience) {
  const { loggedIn, notLoggedIn, vip, deposit } = slider.conditions;
  if (!slider.pages.includes(page)) return false;
  // Guests leave here, so VIP levels, deposits and the abuser flag never hide a slider from them.
  if (!audience.isLoggedIn) return notLoggedIn;
  const isBarred = slider.bonusAbuserFlag && audience.isBonusAbuser;
  return loggedIn && !isBarred && hasLevel(vip, audience) && hasDeposits(deposit, audience);
}

/** The casino page shows the sliders of the live casino too. */
export const slidersByPage = (
  sliders: readonly PlexeonSlider[],
  page: PlexeonSliderPage,
  audience = currentAudience(),
) =>
  sliders.filter(
    (slider) =>
      checkConditionSlider(slider, page, audience) ||
      (page === "casino" && checkConditionSlider(slider, "casinoLive", audience)),
  );
