/*
 * Tests how content bonuses are joined with promotions, when the welcome offer takes its turn, and
 * how the personal offers behave over failures, a change of language and a logout. The join is
 * tested as a plain function on built data. The other tests log a player in against the sandbox
 * and go through the shared model instances, changing the sandbox's answers by rules where a case
 * needs it.
 */
import { expect, test } from "vitest";
import { toLocalIsoString } from "#/core";
import { PlayerDataModel, type PlexeonBonus } from "#/features/content";
import { BonusItem } from "#/features/rewards/bonuses";
import { StorageService } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";
import { logIn, withSandbox } from "#test";
import startPromotions from "../start-promotions";
import { joinWithPromotions, PersonalOffersModel } from "./personal-offers-model";
import { WelcomeOffer } from "./welcome-offer";

const sandbox = withSandbox();

// Each row overrides fields of promotion 15, which ends on day 5. Day 5 means that it still counts
// as open, and day 9 that it was passed over for promotion 16.
test.each([
  [{}, 5],
  [{ iCoreAggregatedBonusStatus: "Available", promotionStatus: "OptedIn" }, 5],
  [{ iCoreAggregatedBonusStatus: "Available", promotionStatus: "OptedOut", bonusCategory: 7 }, 5],
  [{ iCoreAggregatedBonusStatus: "Available", promotionStatus: "OptedIn", bonusCategory: 7 }, 9],
  [{ promotionStatus: "NotYetOptedIn" }, 9],
  [{ optInCode: "" }, 9],
  [{ bonusCategory: 8 }, 9],
])("with a first promotion %j a bonus ends on day %i", (first, day) => {
  // The spelling of the status matters: NotYetOptedin is open here, while the row with
  // NotYetOptedIn falls through to day 9.
  const open = { optInCode: "X", bonusCategory: 9, promotionStatus: "NotYetOptedin" };
  // Promotion 16 stands first here but second in the bonus's iCoreIDs, so day 5 also proves that
  // the order of the ids decides, not that of the promotions.
  const promotions = [
    { ...open, promotionId: 16, promotionEndDate: "2026-12-09" },
    { ...open, promotionId: 15, promotionEndDate: "2026-12-05", ...first },
  ].map(BonusItem.fromJson);
  const bonus = { exterior: { iCoreIDs: [15, 16] as readonly number[] } } as PlexeonBonus;
  expect(joinWithPromotions(bonus, promotions)?.exterior.endDate.getDate()).toBe(day);
  expect(joinWithPromotions(bonus, [])).toBeUndefined();
});

const secondsAgo = (seconds: number) => toLocalIsoString(new Date(Date.now() - seconds * 1000));

// The stored keys begin with the user name, so a refusal under demo does not bind newcomer. The
// resting time is 86,400 seconds: 80,000 is too soon, and exactly 86,400 is enough.
test.each<[string, Record<string, unknown>, number, boolean]>([
  ["a new player", {}, 0, true],
  ["one who has deposited", {}, 50, false],
  ["one who has refused", { newcomer_welcomeBonus: true }, 0, false],
  ["one after another's refusal", { demo_welcomeBonus: true }, 0, true],
  ["one who saw it today", { newcomer_welcomeBonus_date: secondsAgo(80_000) }, 0, false],
  ["one who saw it a day ago", { newcomer_welcomeBonus_date: secondsAgo(86_400) }, 0, true],
])("the welcome offer for %s", async (_, stored, totalDepositAmount, isOffered) => {
  for (const [key, value] of Object.entries(stored)) StorageService.instance.save(key, value);
  const user = await logIn("newcomer");
  const offers = PersonalOffersModel.instance;
  expect(offers.isKnown.value).toBe(false);
  await offers.reloadBonusesAndFreebies();
  expect(offers.isKnown.value).toBe(true);
  // This early no must not use up the turn, because the same instance is asked again below.
  expect(WelcomeOffer.instance.takeTurn(), "before the deposits are known").toBe(false);

  await sandbox.rule({ match: "/playerdata", status: 200, body: { warehouseData: { totalDepositAmount } } });
  await PlayerDataModel.instance.load(user.playerId.value);
  // The second call is refused even after a yes, as the offer is made once in a run.
  expect([WelcomeOffer.instance.takeTurn(), WelcomeOffer.instance.takeTurn()]).toEqual([isOffered, false]);
});

test("the offers outlast a failure, and follow the language", async () => {
  startPromotions();
  await logIn("newcomer");
  const offers = PersonalOffersModel.instance;
  const titles = () => offers.freebies.value.map(({ exterior }) => exterior.title);
  await expect.poll(titles, { timeout: 10_000 }).toHaveLength(2);
  const [romanian, [first]] = [titles(), offers.freebies.value];

  // Only the promotions fail. Freebies are filtered by them, so the titles would vanish if the
  // model did not keep its last promotions.
  await sandbox.rule({ match: "bonus/player/promotions", status: 500 });
  await offers.reloadBonusesAndFreebies();
  expect(titles()).toEqual(romanian);

  // The freebie taken before the change is found again by its name and iCoreID, which gives its
  // new title.
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await expect.poll(() => offers.current(first!).exterior.title, { timeout: 10_000 }).not.toBe(romanian[0]);
});

test("an answer that comes after the logout is dropped", async () => {
  const user = await logIn("newcomer");
  const offers = PersonalOffersModel.instance;
  // Not awaited yet, so that the logout comes while the requests are under way.
  const late = offers.reloadBonusesAndFreebies();
  await user.logout({ callLogout: false });
  await late;
  expect([offers.freebies.value, offers.bonuses.value]).toEqual([[], []]);
});
