import { describe, expect, test, vi } from "vitest";
import { delay } from "#/core";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { BalanceModel } from "./balance-model";
import { BalanceResponse } from "./balance-response";
import { showLowBudgetAlert } from "./low-budget-alert";
import { UserBalance } from "./user-balance";

const sandbox = withSandbox({ stopped: true });
const match = "balance/after-deposit";

async function loggedIn() {
  const model = BalanceModel.instance;
  await logIn();
  await expect.poll(() => model.isBalanceLoaded.value, { timeout: 10_000 }).toBe(true);
  return model;
}

const account = (accountType: string, balance: number, rest = {}) => ({ accountType, balance, ...rest });

test.each([
  [
    [
      account("Money", 10),
      account("BonusMoney", 2.5, { productType: "Casino" }),
      account("BonusMoney", 1, { productType: "SPORTSBOOK" }),
      "no account",
    ],
    { total: "13.50", bonus: "3.50", money: "10.00", sportsbook: "11.00", withdrawable: "7.00" },
  ],
  [
    [account("Money", 1234.5), account("WithdrawableBalance", 1), account("WithdrawableBalance", 1200)],
    { total: "1 234.50", sportsbook: "1234.50", withdrawable: "1 200.00" },
  ],
  [[account("LoyaltyPoints", 80, { name: "N/A" })], { vipLevel: "VIP0", total: "0.00" }],
  [[account("LoyaltyPoints", 80, { name: "VIP3" })], { vipLevel: "VIP3" }],
  [[account("LoyaltyPoints", 80, { name: "Points" })], { vipLevel: "VIP1", withdrawable: "0.00", money: "0.00" }],
])("the accounts %j come to %j", (accounts, expected) => {
  const last = { ...UserBalance.initial, money: "9.00", withdrawable: "7.00", vipLevel: "VIP1" };
  const response = BalanceResponse.fromJson({ balance: { accounts } });
  expect(UserBalance.updateFromBalanceResponse(last, response)).toMatchObject(expected);
});

describe("the balance", () => {
  test("loads at the login, reaches the sportsbook, and is forgotten at the logout", async () => {
    const model = await loggedIn();
    const pushed: string[] = [];
    model.sportsbookBalanceStream.subscribe((amount) => pushed.push(amount));
    expect([model.userBalance.value.total, model.lastBudgetAmount]).toEqual(["1 000.00", 100_000]);

    await UserModel.instance.logout();
    expect([model.userBalance.value, model.lastBudgetAmount]).toEqual([UserBalance.initial, -1]);
    expect(pushed).toEqual(["1000.00", "0.00"]);
  });

  test("is told to whoever has spent all, and invites him to deposit", async () => {
    const model = await loggedIn();
    await sandbox.run("balance", { lei: 0 });
    await showLowBudgetAlert();
    expect(model.userBalance.value).toMatchObject({ total: "0.00", withdrawable: "0.00", sportsbook: "0.00" });
    expect(NavigatorService.instance.open.value).toHaveLength(1);
  });

  test("is asked for again soon after a failure, as money may have moved", async () => {
    const model = await loggedIn();
    await sandbox.rule({ match, status: 503 });
    const asked = (await sandbox.calls(match)).length;
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    expect(await model.getUserBalance()).toBe(false);
    await vi.advanceTimersByTimeAsync(6000);
    await expect.poll(() => sandbox.calls(match)).toHaveLength(asked + 2);
  });

  test.each([
    [[], "0.00"],
    [[account("BonusMoney", 20)], "20.00"],
  ])("shows for a player whose accounts are %j, also after one who had cash", async (accounts, total) => {
    await loggedIn();
    await UserModel.instance.logout();
    await sandbox.rule({ match, body: { balance: { accounts } }, times: 9 });
    expect((await loggedIn()).userBalance.value).toMatchObject({ total, money: "0.00" });
  });

  test.each([null, { balance: 50 }, { accountType: {}, balance: 50 }])(
    "is not shown as empty when the first answer has %j in place of the cash account",
    async (lost) => {
      await sandbox.rule({ match, body: { balance: { accounts: [lost, account("BonusMoney", 0)] } }, times: 9 });
      await logIn();
      expect(await BalanceModel.instance.getUserBalance()).toBe(false);
      expect(BalanceModel.instance.isBalanceLoaded.value).toBe(false);
    },
  );

  test.each([
    { status: 500 },
    { body: { balance: { accounts: [account("BonusMoney", 0)] } } },
    { body: { balance: { accounts: [] } } },
    { body: {} },
    { body: { balance: { accounts: [{ accountType: "Money", balance: null }] } } },
  ])("survives a reload that gives %j and a failed bonus history, without an alert", async (failure) => {
    const model = await loggedIn();
    await sandbox.rule({ match, ...failure });
    await showLowBudgetAlert({ forceShowDialog: true });
    model.setBonusBalance(12);
    model.setBonusBalance(-1);
    expect(model.userBalance.value).toMatchObject({ total: "1 000.00", bonus: "12.0" });
    expect(NavigatorService.instance.open.value).toEqual([]);
  });

  test.each([
    [
      "a newer answer",
      () => sandbox.run("balance", { lei: 7 }).then(() => BalanceModel.instance.getUserBalance()),
      "7.00",
    ],
    ["the logout", () => UserModel.instance.logout(), "0.00"],
  ])("is not written by an answer that comes after %s", async (_, overtake, total) => {
    const model = await loggedIn();
    await sandbox.rule({ match, delay: 1000 });
    const late = model.getUserBalance();
    await expect.poll(() => sandbox.calls(match), { timeout: 10_000 }).toHaveLength(2);
    await overtake();
    await sandbox.run("advance", { ms: 1000 });
    await late;
    expect(model.userBalance.value.total).toBe(total);
  });

  test("is asked for at each return and every minute in the foreground, until the logout", async () => {
    vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
    const refresh = vi.spyOn(BalanceModel.instance, "getUserBalance").mockResolvedValue(true);
    await logIn();
    vi.advanceTimersByTime(120_000);
    appLifecycleSubject.next("paused");
    vi.advanceTimersByTime(60_000);
    appLifecycleSubject.next("resumed");
    vi.advanceTimersByTime(1000);
    expect(refresh).toHaveBeenCalledTimes(4);
    await UserModel.instance.logout();
    vi.advanceTimersByTime(60_000);
    expect(refresh).toHaveBeenCalledTimes(4);
  });

  test("is asked for once when several causes come together, and once more when they have been booked", async () => {
    vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
    const model = await loggedIn();
    const [refresh, told] = [vi.spyOn(model, "getUserBalance").mockResolvedValue(true), [] as string[]];
    model.moves$.subscribe((cause) => told.push(cause));
    model.moneyMoved("ticket");
    model.moneyMoved("reward");
    expect(told).toEqual(["ticket", "reward"]);
    vi.advanceTimersByTime(1000);
    expect(refresh).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(6000);
    expect([told.length, refresh.mock.calls.length]).toEqual([4, 2]);
  });
});

describe("the low-balance alert", () => {
  async function showsAt(lei: number, forceShowDialog = false) {
    const { open } = NavigatorService.instance;
    await sandbox.run("balance", { lei });
    await showLowBudgetAlert({ forceShowDialog });
    const [dialog] = open.value;
    dialog?.close();
    await delay(0);
    return dialog !== undefined;
  }

  test("shows once under 5 lei, and again only after more than 5", async () => {
    await loggedIn();
    const steps = [5, 4.99, 3, 5, 4, 5.01, 4];
    const shown = [];
    for (const lei of steps) shown.push(await showsAt(lei));
    expect(shown).toEqual([false, true, false, false, false, false, true]);
    expect(await showsAt(4, true)).toBe(true);
  });

  test("does not lie on another one when the player leaves a game that has reported a low balance", async () => {
    await loggedIn();
    await sandbox.run("balance", { lei: 4 });
    await Promise.all([showLowBudgetAlert(), showLowBudgetAlert({ forceShowDialog: true })]);
    expect(NavigatorService.instance.open.value).toHaveLength(1);
  });

  test("does not cover the deposit that the player has opened meanwhile", async () => {
    await loggedIn();
    await sandbox.run("balance", { lei: 4 });
    const alert = showLowBudgetAlert();
    void NavigatorService.instance.push({ kind: "page", name: "depositRoute", View: () => null });
    await alert;
    expect(NavigatorService.instance.open.value).toHaveLength(1);
  });

  test("leaves a guest alone, and waits for the offer of biometrics", async () => {
    expect(await showsAt(1, true)).toBe(false);
    expect(await sandbox.calls(match)).toEqual([]);
    await loggedIn();
    UserModel.instance.isBiometricOfferOpen.value = true;
    expect(await showsAt(1)).toBe(false);
    UserModel.instance.isBiometricOfferOpen.value = false;
    expect(await showsAt(1)).toBe(true);
  });
});
