/*
 * Checks how bonus actions end when the platform's answer is an error or gets lost, and when the
 * player changes midway. An error with no effect in the lists must fail, while a cut answer must
 * count as success once the lists show the effect.
 */
import { expect, test } from "vitest";
import { succeeds } from "#/core";
import { logIn, withSandbox } from "#test";
import { BonusRestApiDataProvider } from "./bonus-rest-api-data-provider";

const sandbox = withSandbox();
const api = () => BonusRestApiDataProvider.instance;
const runningBonus = async () =>
  (await api().getBonusHistory())!.bonusHistory.find(({ status }) => status === "Active")!.playerBonusId;

test.each([
  ["promotion-coupon", () => api().bonusOptIn("BONUS50")],
  ["opt-in", () => api().depositBonusOptIn("SKRILL30", "17")],
  [
    "opt-in-to-bonus",
    async () => api().availableBonusOptIn((await api().getBonusesAvailableForOptIn())![0]!.playerBonusId),
  ],
  ["decline", async () => api().declineBonus(await runningBonus())],
])("%s has failed only if the platform says so, and is never sent twice", async (action, act) => {
  await logIn("collector");
  const match = `bonus/${action}`;
  await sandbox.rule({ match, status: 500 });
  expect(await succeeds(act())).toBe(false);
  await sandbox.rule({ match, cut: true });
  expect(await succeeds(act())).toBe(true);
  // One call for the error and one for the cut answer, so neither was repeated.
  expect(await sandbox.calls(match)).toHaveLength(2);
});

test("a code that one player has typed is not redeemed for the next", async () => {
  const user = await logIn("collector");
  // Not awaited, so the logout comes while the history is still being read.
  const redeeming = succeeds(api().bonusOptIn("BONUS50"));
  await user.logout();
  await logIn("novice");
  expect([await redeeming, await sandbox.calls("promotion-coupon")]).toEqual([false, []]);
});
