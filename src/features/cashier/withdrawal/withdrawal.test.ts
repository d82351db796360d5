/*
 * Drives the withdrawal flow through its model, without drawing it, against a sandbox platform
 * whose answers can be delayed, cut, refused or left out. The helpers log a player in, load the
 * gate and, for cash, go on to the amount page. The tests then compare three things: the titles of
 * the dialogs shown, the requests that reached the platform and the balance left there. Together
 * they guard the rule that money is taken once and that its own player hears of it.
 */
import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { resetInstances } from "#/core";
import { KycModel } from "#/features/player/documents";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { StoredLogin, UserModel } from "#/session";
import { SnackBars } from "#/ui";
import { logIn, withSandbox } from "#test";
import { PaymentModel } from "../methods/payment-model";
import { OwedWithdrawals, successWording } from "./outcome/outcome-dialogs";
import { WithdrawalScreenModel } from "./withdrawal-screen-model";

const sandbox = withSandbox();

/** An opened screen. Every dialog is closed with the back button at once, and its title is noted. */
async function open(userName = "demo") {
  await logIn(userName);
  const dialogs: unknown[] = [];
  // The layer is closed in a microtask, once the push is over. As this counts as going back, no
  // dialog's button is followed.
  NavigatorService.instance.changes$.subscribe(({ action, layer }) => {
    if (action !== "push") return;
    dialogs.push(layer.label);
    queueMicrotask(() => layer.close());
  });
  const close = vi.fn<() => void>();
  const screen = new WithdrawalScreenModel(close);
  // The provider lists below are filled by this load, so it has to end first.
  await screen.gate.load();
  const lists = PaymentModel.instance.providers.value;
  const methods = [...lists.onlineWithdrawalProviders, ...lists.cashWithdrawalProviders];
  const choose = (id: number) => screen.chooseProvider(methods.find((each) => each.id === id)!);
  return { screen, close, dialogs, choose };
}

/**
 * Method 8 is cash, so choosing it leads to the agencies, and the first agency leads to the amount
 * page.
 */
async function cashPage(lei: number) {
  const opened = await open();
  await opened.choose(8);
  opened.screen.chooseAgency((await opened.screen.agencyInit())[0]!);
  opened.screen.amount.text.value = String(lei);
  return opened;
}

/**
 * One entry for each request in the order sent, so a comparison checks the number of requests as
 * well as their types.
 */
const typesSent = async () =>
  (await sandbox.calls("clubs/withdraw")).map(({ body }) => (body as { withdrawalType: string }).withdrawalType);

test("a greyed method says why; one that the player is not eligible for ends the screen", async () => {
  await sandbox.run("withdrawal-eligibility", { online: false, cash: false });
  const { screen, choose, close } = await open();
  for (const [id, word] of [
    [12, "Neteller"],
    [1, "card"],
    [8, "Marleth"],
  ] as const) {
    await choose(id);
    expect(SnackBars.instance.current.value?.text).toContain(word);
  }
  expect(close).not.toHaveBeenCalled();
  // Method 7 has a usable account and so is not greyed, but the online eligibility is still false:
  // an error dialog follows and the screen closes.
  await choose(7);
  expect(close).toHaveBeenCalledOnce();
  expect(screen.step.value.mode).toBe("provider");
});

test("only the first account of a method counts, and only if it was used", async () => {
  const account = { enabledForWithdrawal: true, lastUsedTime: "2026-01-01T10:00:00" };
  const items = [
    { paymentInstrumentId: 7, enabledForWithdrawal: true },
    { ...account, paymentInstrumentId: 7 },
    { ...account, paymentInstrumentId: 6, enabledForWithdrawal: false },
    { ...account, paymentInstrumentId: 12 },
  ];
  // Method 7 fails on its first row, which has no date of use, although the second would pass.
  // Method 6 is not enabled, and 12 passes. Method 1 needs no account and is open through
  // eligibility alone.
  await sandbox.rule({ match: "payment/accounts", body: { items } });
  const { screen } = await open();
  const online = PaymentModel.instance.providers.value.onlineWithdrawalProviders;
  expect(online.filter((each) => !screen.gate.disabledReason(each)).map(({ id }) => id)).toEqual([1, 12]);
});

test("a lost answer about the accounts keeps nobody from the methods for long", async () => {
  // Only the timeouts are faked, and they still advance with real time, so the sandbox's calls can
  // go through.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await sandbox.rule({ match: "payment/accounts", silent: true });
  // Not awaited yet: the load hangs on the silent question until the time is moved on.
  const opening = open();
  await expect.poll(() => sandbox.calls("payment/accounts")).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(10_000);
  // The accounts are no part of what the gate must know. While they are missing, no method is
  // greyed for them.
  expect((await opening).screen.gate.isKnown).toBe(true);
});

test("all that is withdrawable can be taken, once, and back on the success closes the screen", async () => {
  // The balance is 1000, so this is 0.01 too much: the amount is invalid and the first submit
  // returns without a request.
  const { screen, close } = await cashPage(1000.01);
  expect(screen.amount.amountErrorText.value).toBe("Suma nu poate fi mai mare decât soldul actual.");
  await screen.submit();
  screen.amount.text.value = "1000";
  // The second submit finds the requests busy and returns, so only one INSTANT is sent and the
  // balance ends at 0.
  await Promise.all([screen.submit(), screen.submit()]);
  expect([await typesSent(), await sandbox.balance()]).toEqual([["INSTANT"], 0]);
  expect(close).toHaveBeenCalledOnce();
});

test("a cash withdrawal that still waits for the server's time is not taken from the next player", async () => {
  const { screen } = await cashPage(100);
  await sandbox.rule({ match: "server-time", delay: 3_600_000 });
  // Earlier steps may have asked for the time too, so the wait below is for one call more than
  // before.
  const asked = (await sandbox.calls("server-time")).length;
  const pressed = screen.submit();
  await vi.waitFor(async () => expect(await sandbox.calls("server-time")).toHaveLength(asked + 1), 20_000);
  await UserModel.instance.logout({ callLogout: false });
  await logIn("collector");
  await sandbox.run("advance", { ms: 3_600_000 });
  await pressed;
  // The player is checked after the time has come and before the request is sent. The failure is
  // not followed by a regular request either, as that also needs the same player.
  expect(await typesSent()).toEqual([]);
});

test("the next player does not read why the last one's online withdrawal was refused", async () => {
  const { screen, choose, dialogs } = await open();
  await choose(1);
  screen.amount.text.value = "100";
  const refusal = { status: 400, body: { errorMessage: "PlayerAccountError", statusId: 5 } };
  await sandbox.rule({ match: "payment/withdrawal", delay: 3_600_000, ...refusal });
  const pressed = screen.submit();
  await vi.waitFor(async () => expect(await sandbox.calls("payment/withdrawal")).toHaveLength(1), 20_000);
  await UserModel.instance.logout({ callLogout: false });
  await logIn("collector");
  // Dialogs from before the change of player do not count, only what the late refusal might bring.
  dialogs.length = 0;
  await sandbox.run("advance", { ms: 3_600_000 });
  await pressed;
  expect(dialogs).toEqual([]);
});

/**
 * Dialog titles, by which the tests tell the outcomes apart.
 */
const [booked, inProgress] = ["Succes!", "Retragere în curs de procesare!"];
const [unknown, failed] = ["Conexiune întreruptă", "Of, nu mai merge!"];
/**
 * Fails often enough that asking the history again does not help.
 */
const silentHistory = { match: "transactions-extended", status: 503, times: 9 };

// Each row gives the case, the amount, the sandbox's rules, the last dialog's title, the number of
// requests and what is left of 3000. A cut answer is booked all the same: 3000 - 500 = 2500. At
// 2500 lei the withdrawal is above the limit for paying at once, so it is told as in progress. A
// 400 is a refusal and brings the regular request; a 504 is not, so nothing more is sent.
test.each([
  ["the answer is lost", 500, [{ cut: true }], booked, 1, 2500],
  ["the answer is lost", 2500, [{ cut: true }], inProgress, 1, 500],
  ["the second answer is lost", 500, [{ status: 400 }, { cut: true }], inProgress, 2, 2500],
  ["both kinds are refused", 500, [{ status: 400, times: 2 }], failed, 2, 3000],
  ["nothing is booked yet", 500, [{ status: 504 }], unknown, 1, 3000],
  ["the history is silent too", 500, [{ cut: true }, silentHistory], unknown, 1, 2500],
])("when %s, a cash withdrawal of %d lei is told as what it is (%#)", async (_, lei, rules, title, requests, left) => {
  // Set before the page opens, as the gate loads the balance and 2500 lei must pass the check.
  await sandbox.run("balance", { lei: 3000 });
  const { screen, close, dialogs } = await cashPage(lei);
  dialogs.length = 0;
  // The rule is spread last, so that silentHistory keeps its own match.
  for (const rule of rules) await sandbox.rule({ match: "clubs/withdraw", ...rule });
  await screen.submit();
  expect(await typesSent()).toEqual(["INSTANT", "REGULAR"].slice(0, requests));
  expect(await sandbox.balance()).toBe(left);
  // Only after a refusal may the methods stand ready again.
  expect(close).toHaveBeenCalledTimes(title === failed ? 0 : 1);
  expect(dialogs.at(-1)).toBe(title);
});

test("a cash withdrawal whose session has just ended is still an instant one", async () => {
  const { screen, dialogs } = await cashPage(500);
  await RemoteConfig.instance.initialise();
  await StoredLogin.saveCredentials({ username: "demo", password: UserModel.instance.password });
  await sandbox.run("expire-sessions");
  await screen.submit();
  // The first request was refused for its session, and the same one was sent again. Falling back
  // to REGULAR would have cost the player the immediate payout.
  expect([dialogs.at(-1), await typesSent()]).toEqual([booked, ["INSTANT", "INSTANT"]]);
});

test("cash withdrawals whose answers a reload has lost are told to their player, once each, days later too", async () => {
  for (const [lei, left] of [
    [300, 700],
    [500, 200],
  ] as const) {
    const { screen } = await cashPage(lei);
    await sandbox.rule({ match: "clubs/withdraw", silent: true });
    // Not awaited, since its answer does not come. The falling balance shows that it was booked:
    // 1000 - 300 = 700, then 700 - 500 = 200.
    void screen.submit();
    await expect.poll(() => sandbox.balance()).toBe(left);
    // Stands for the reload: the models start anew, and only what was stored remains.
    resetInstances();
  }
  const stranger = await open("collector");
  await OwedWithdrawals.instance.tell();
  await UserModel.instance.logout();
  // The withdrawals are still owed, but to another player.
  expect(stranger.dialogs).toEqual([]);

  await sandbox.run("advance", { ms: 4 * 86_400_000 });
  // Both clocks move by four days. The history is searched around the time of asking, not around
  // today, so the rows are still found.
  vi.setSystemTime(Date.now() + 4 * 86_400_000);
  const { dialogs } = await open();
  appLifecycleSubject.next("paused");
  // In the background this returns at once and marks nothing as told.
  await OwedWithdrawals.instance.tell();
  appLifecycleSubject.next("resumed");
  await OwedWithdrawals.instance.tell();
  // Both were marked as told by the call before, so this one adds no dialog.
  await OwedWithdrawals.instance.tell();
  expect(dialogs).toEqual([booked, booked]);
});

test("an answer that comes after a logout is told when its player is back, with the code", async () => {
  const { screen, dialogs } = await cashPage(500);
  await sandbox.rule({ match: "clubs/withdraw", delay: 3_600_000 });
  const pressed = screen.submit();
  // The money is taken at once, while the answer stays away for an hour.
  await expect.poll(() => sandbox.balance()).toBe(500);
  await UserModel.instance.logout({ callLogout: false });
  await logIn();
  dialogs.length = 0;
  await sandbox.run("advance", { ms: 3_600_000 });
  // Submit sees that the session has changed and leaves the telling to OwedWithdrawals, which
  // finds the withdrawal stored for this player.
  await pressed;
  expect(dialogs).toEqual([booked]);
});

test("no method opens before it is known which bonuses a withdrawal cancels", async () => {
  await sandbox.rule({ match: "expire-on-withdrawal", status: 503 });
  const { screen, choose, dialogs } = await open("collector");
  expect(screen.gate.isKnown).toBe(false);
  await choose(1);
  // Without the list of bonuses the choice is dropped silently: neither a question nor an error is
  // shown.
  expect([screen.step.value.mode, dialogs]).toEqual(["provider", []]);
  await screen.gate.load();
  await choose(1);
  // The rule was used up by the first load. Now the bonuses are known, and the one dialog is the
  // question about losing them.
  expect([screen.gate.isKnown, dialogs.length]).toEqual([true, 1]);
});

test("failed questions make nobody unverified, and close no wallet that has paid in", async () => {
  for (const match of ["payment/accounts", "withdrawal/parameters"]) await sandbox.rule({ match, status: 503 });
  const { screen, choose, dialogs } = await open();
  // A missing eligibility is not a negative one: the gate is merely not known yet.
  expect([KycModel.instance.isKnownUnverified, screen.gate.isKnown, dialogs]).toEqual([false, false, []]);
  await KycModel.instance.getKycStatus();
  await choose(7);
  // Method 7 depends on a used account, but that question failed, so it is not greyed and the
  // platform decides at the request.
  expect(screen.step.value.mode).toBe("payment");
});

// The limit is inclusive: 2000 is paid at once, 2000.01 waits for approval. A regular one waits
// whatever its amount.
test.each([
  ["instant", 2000, "Prezintă codul 4711 în agenție"],
  ["instant", 2000.01, "După aprobare"],
  ["regular", 50, "După aprobare"],
  ["instant", 50, "cere codul pe chat", ""],
] as const)(
  "a %s cash withdrawal of %d lei says %j",
  (withdrawalType, amount, text, transactionCode: string = "4711") => {
    // Rows without a code get 4711, while the empty code of the last row stays empty, as a default
    // replaces only undefined.
    expect(successWording({ withdrawalType, amount, transactionCode }).message).toContain(text);
  },
);
