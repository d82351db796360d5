/*
 * Runs the deposit bonus model against the sandbox platform, from listing and choosing to joining,
 * exchange and payout. The tests share `load`, which refreshes the model and finds offers by
 * promotion id. Rules replace single answers of the platform where a test needs a certain time,
 * list or failure.
 */
import { expect, test } from "vitest";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { getPlayerBonuses } from "../history/get-player-bonuses";
import { DepositBonusModel } from "./deposit-bonus-model";
import type { DepositMethod } from "./deposit-offers";

const sandbox = withSandbox();
/**
 * Both fields matter: promotions are matched by the name, opt-in bonuses by the id.
 */
const [visa, skrill] = [
  { id: 1, instrumentName: "Visa" },
  { id: 7, instrumentName: "Skrill" },
];

async function load(method?: DepositMethod) {
  const model = DepositBonusModel.instance;
  await model.getDepositAndAvailableBonusesForOptin(method);
  // Takes the first card with the id; promotions come before opt-in bonuses, so a promotion wins
  // when both share it.
  const offer = (id: number) => model.offers.value.find(({ item }) => item.promotionId === id)!.item;
  return { model, offer, ids: () => model.offers.value.map(({ item }) => item.promotionId) };
}

/**
 * Wide enough to leave the decision to days and hours; bonus 5 overrides it with an empty schedule
 * and is never expected.
 */
const always = { fromDate: "2000-01-01", toDate: "2999-01-01" };
const optIn = (bonusId: number, custom: Record<string, string> = {}) => ({
  bonusId,
  playerBonusId: bonusId * 10,
  bonusScheduling: always,
  bonusCustomContentList: Object.entries(custom).map(([type, content]) => ({ type, content })),
});

// The closing minute counts in full, so 22:00:59 is still within "18:00-22:00" and 22:01 is not.
// Half past midnight on Saturday falls within "23:00-01:00" and on day 6. The last time is read as
// Sunday 23:30 by its own offset; moved to +03:00 it would be Monday 02:30, and bonuses 1 and 3
// would be missing. The unreadable "1-2" sets no limit, so bonus 4 is there each time.
test.each([
  ["2026-09-16T22:00:59+03:00", [2, 4]],
  ["2026-09-16T22:01:00+03:00", [4]],
  ["2026-09-19T00:30:00+03:00", [1, 3, 4]],
  [Date.parse("2026-09-19T00:30:00+03:00"), [1, 3, 4]],
  ["2026-09-20T23:30:00Z", [1, 3, 4]],
])("at %s the opt-in bonuses are %j", async (currentServerTime, expected) => {
  await logIn("abuser");
  const playerOptInBonuses = [
    optIn(1, { day: "6,7,x" }),
    optIn(2, { hours: "18:00-22:00" }),
    optIn(3, { Hours: "23:00-01:00" }),
    optIn(4, { hours: "1-2" }),
    { ...optIn(5), bonusScheduling: {} },
  ];
  await sandbox.rule({ match: "available-for-opt-in", status: 200, body: { playerOptInBonuses } });
  await sandbox.rule({ match: "server-time", status: 200, body: { currentServerTime } });
  expect((await load()).ids()).toEqual(expected);
});

test("a choice is one card, lasts while it is offered, and ends with the session", async () => {
  await logIn();
  await sandbox.rule({ match: "available-for-opt-in", status: 200, body: { playerOptInBonuses: [optIn(17)] } });
  // Promotion 17 and the added opt-in bonus 17 have the same id, yet only one card may be marked.
  const { model, offer, ids } = await load(skrill);
  model.toggle(offer(17));
  expect(model.offers.value.map(({ isSelected }) => isSelected)).toEqual([false, false, true, false]);

  await load();
  expect(model.selectedBonus.value?.bonus.optinCode).toBe("SKRILL30");
  // The chosen promotion does not go with Visa, so the selection is gone and joining answers
  // false.
  await load(visa);
  expect([model.selectedBonus.value, await model.optInSelectedBonus()]).toEqual([undefined, false]);

  // Not awaited, so the session ends during the load and its late lists must be dropped.
  const late = load();
  await UserModel.instance.logout({ callLogout: false });
  await late;
  expect(ids()).toEqual([]);
});

test("a bonus is joined once, exchanged, awarded by a deposit, wagered and paid out", async () => {
  await logIn();
  const { model, offer } = await load(visa);
  model.toggle(offer(301));
  // Both calls share one run, so both answer true though a single request is sent.
  expect(await Promise.all([model.optInSelectedBonus(), model.optInSelectedBonus()])).toEqual([true, true]);
  expect((await sandbox.calls("opt-in-to-bonus")).map(({ body }) => body)).toEqual([{ playerBonusId: 3010 }]);
  expect([model.selectedBonus.value, model.activeBonuses.value.length]).toEqual([undefined, 1]);

  model.toggle(offer(15));
  // The chosen item is read before the first wait, so clearing the choice afterwards does not stop
  // the exchange.
  const exchange = model.optInSelectedBonus();
  // Opening a deposit screen meanwhile must not leave the player with neither bonus.
  model.clearSelectedBonuses();
  await exchange;
  expect(model.activeBonuses.value).toMatchObject([{ promotionId: 15 }]);

  await sandbox.run("payment", { lei: 98 });
  await load(visa);
  expect([model.activeBonuses.value, BalanceModel.instance.userBalance.value.bonus]).toEqual([
    [],
    expect.stringMatching(/^100\.0/),
  ]);
  expect(await BonusRestApiDataProvider.instance.getPreWithdrawalBonuses()).toEqual([{ friendlyName: "Casino 100%" }]);
  await sandbox.run("wager", { lei: 1000 });
  expect(await sandbox.balance()).toBe(1198);
});

test("a failed exchange is told once and answers false, and failed loads keep what was known", async () => {
  await logIn("collector");
  const { model, offer, ids } = await load(visa);
  model.toggle(offer(15));
  await model.optInSelectedBonus();
  model.toggle(offer(301));
  // Fails the parting, the joining, the checks and the reload alike. Two actions fail, but only
  // the last failure opens a dialog, and the lists keep their earlier content.
  await sandbox.rule({ match: "/bonus", status: 500, times: 20 });
  expect([await model.optInSelectedBonus(), NavigatorService.instance.open.value.length]).toEqual([false, 1]);
  expect(ids()).toContain(301);
  // Undefined, not an empty history, is how a failed read shows.
  expect(await getPlayerBonuses()).toBeUndefined();
  expect(Number(BalanceModel.instance.userBalance.value.bonus)).toBe(120);
});
