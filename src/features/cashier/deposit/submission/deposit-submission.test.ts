import { expect, test, vi } from "vitest";
import { LimitsModel } from "#/features/player/safer-gambling";
import { DepositBonusModel } from "#/features/rewards/bonuses";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { PaymentModel } from "../../methods/payment-model";
import { methodIds } from "../../methods/payment-provider";
import { getDepositedAmountFromDepositHistory } from "../deposit-history";
import { DepositScreenModel } from "../deposit-screen-model";
import { DepositSubmission } from "./deposit-submission";
import { checkDepositAmountWithinUserLimits } from "./own-limits";

const sandbox = withSandbox();
const deposits = () => sandbox.calls("POST pgapi/api/portal/v1/payment/deposit");

/** A method's amount page. Every dialog gets `answer` at once, and its title is noted. */
async function amountPage(userName: string, lei: number, answer?: boolean, methodId: number = methodIds.card) {
  await logIn(userName);
  const dialogs: unknown[] = [];
  NavigatorService.instance.changes$.subscribe(({ action, layer }) => {
    if (action !== "push") return;
    dialogs.push(layer.label);
    queueMicrotask(() => layer.close(answer as never));
  });
  const screen = new DepositScreenModel(true, () => undefined);
  await screen.init();
  const method = PaymentModel.instance.providers.value.depositProviders.find(({ id }) => id === methodId)!;
  screen.setDepositProvider(method);
  screen.amount.text.value = String(lei);
  return { screen, dialogs, submission: new DepositSubmission(screen, method) };
}

test.each([
  [{ Day: 100, Week: 50 }, 0, 50, undefined],
  [{ Day: 100, Week: 50 }, 0, 60, ["Săptămâna aceasta poți depune doar 50.0 LEI.", "50.0"]],
  [{ Day: 50, Month: 50 }, 0, 60, ["Azi poți depune doar 50.0 LEI.", "50.0"]],
  [{ Day: 100 }, 90, 20, ["Astăzi nu mai poți depune.", ""]],
  [{ Month: 100 }, 100, 20, ["Luna aceasta nu mai poți depune.", ""]],
  [{}, 100, 45_000, undefined],
])("own limits %j with %d lei used, for %d lei", async (limits, used, amount, refusal) => {
  for (const [period, lei] of Object.entries(limits)) await sandbox.run("limit", { player: "novice", period, lei });
  await sandbox.run("payment", { player: "novice", lei: used });
  await logIn("novice");
  await LimitsModel.instance.getLimits();
  expect(checkDepositAmountWithinUserLimits(amount, 20)).toEqual(
    refusal && { message: expect.stringContaining(refusal[0]!), amountLeft: refusal[1] },
  );
});

test("a limit of which only the rest is told holds too", async () => {
  const limit = { id: 1, limitType: "Deposit", limitStatus: "Active", time: "Week", amountLeft: 50 };
  await sandbox.rule({ match: "player/limits", body: [limit] });
  await logIn();
  await LimitsModel.instance.getLimits();
  expect([50, 60].map((amount) => checkDepositAmountWithinUserLimits(amount, 20)?.amountLeft)).toEqual([
    undefined,
    "50.0",
  ]);
});

test.each([
  ["a card", methodIds.card, "130.0"],
  ["a voucher, which has fixed values", methodIds.okto, ""],
])("what a limit leaves is filled in for %s", async (_, methodId, text) => {
  await sandbox.run("limit", { player: "demo", period: "Day", lei: 130 });
  const { screen, submission } = await amountPage("demo", 150, true, methodId);
  await submission.submit();
  expect(screen.amount.text.value).toBe(text);
});

test("a limit that is free again since the screen was opened refuses no deposit", async () => {
  await sandbox.run("limit", { player: "demo", period: "Day", lei: 100 });
  await sandbox.run("payment", { player: "demo", lei: 100 });
  await sandbox.run("advance", { ms: 86_300_000 });
  const { screen, submission, dialogs } = await amountPage("demo", 50);
  await submission.submit();
  expect([dialogs.length, await deposits()]).toEqual([1, []]);
  await sandbox.run("advance", { ms: 100_000 });
  screen.amount.text.value = "50";
  await submission.submit();
  expect([dialogs.length, screen.page.value]).toEqual([1, "webview"]);
});

test.each([
  [100, "webview", []],
  [100.01, "amount", ["Depunerea a fost refuzată!"]],
])("unverified, with 800 lei paid in over two pages and in cash, %d more lead to %s", async (lei, page, titles) => {
  await sandbox.run("payment", { player: "novice", lei: 9.8, times: 70 });
  await sandbox.run("payment", { player: "novice", lei: 98, method: "cash" });
  await sandbox.run("payment", { player: "novice", lei: 500, status: "Declined" });
  const { screen, submission, dialogs } = await amountPage("novice", lei);
  await submission.submit();
  expect([screen.page.value, dialogs]).toEqual([page, titles]);
  expect(await deposits()).toHaveLength(titles.length ? 0 : 1);
});

test("a history that fails lets no deposit through, and frees the button", async () => {
  const { submission, dialogs } = await amountPage("novice", 100);
  await sandbox.rule({ match: "transactions-extended", status: 500 });
  await submission.submit();
  expect([await deposits(), submission.isBusy.value, dialogs.length]).toEqual([[], false, 1]);
});

test("answers that are lost keep nobody from his deposit for long", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  for (const match of ["player/limits", "withdrawal/parameters"]) await sandbox.rule({ match, silent: true, times: 9 });
  const asked = async (times: number) => {
    await expect.poll(() => sandbox.calls("withdrawal/parameters")).toHaveLength(times);
    await vi.advanceTimersByTimeAsync(10_000);
  };
  const opening = amountPage("demo", 100);
  await asked(1);
  const { screen, submission } = await opening;
  void submission.submit();
  await asked(2);
  await expect.poll(() => screen.page.value).toBe("webview");
});

test("a limit is told of soon, though its renewal is lost", async () => {
  await sandbox.run("limit", { player: "demo", period: "Day", lei: 130 });
  const { screen, submission } = await amountPage("demo", 150);
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  const asked = (await sandbox.calls("player/limits")).length;
  await sandbox.rule({ match: "player/limits", silent: true });
  const press = submission.submit();
  await expect.poll(() => sandbox.calls("player/limits")).toHaveLength(asked + 1);
  await vi.advanceTimersByTimeAsync(10_000);
  await press;
  expect(screen.amount.text.value).toBe("130.0");
});

test("two presses send one request, and a verified player's history is not read", async () => {
  const { submission } = await amountPage("demo", 1000);
  await Promise.all([submission.submit(), submission.submit()]);
  expect((await deposits()).map(({ body }) => body)).toEqual([
    { amount: 1000, currency: "RON", paymentInstrumentId: 1, paymentInstrumentType: "CreditCard", paymentAccountId: 1 },
  ]);
  expect(await sandbox.calls("transactions-extended")).toEqual([]);
});

test("a failed request starts over, however its one dialog is closed", async () => {
  const { screen, submission, dialogs } = await amountPage("demo", 100);
  await sandbox.rule({ match: "payment/deposit", cut: true });
  await submission.submit();
  expect([screen.page.value, screen.amount.text.value, dialogs.length]).toEqual(["provider", "", 1]);
  expect(await deposits()).toHaveLength(1);
});

test("an answer does not bring back a player who has left the page", async () => {
  const { screen, submission } = await amountPage("demo", 100);
  await sandbox.rule({ match: "payment/deposit", delay: 3_600_000 });
  const pressed = submission.submit();
  await vi.waitFor(async () => expect(await deposits()).toHaveLength(1), 20_000);
  screen.goBack();
  submission.abandon();
  await sandbox.run("advance", { ms: 3_600_000 });
  await pressed;
  expect(screen.checkout.value).toBeUndefined();
});

test.each([
  ["that his code was taken", "demo", "promotion-coupon", {}],
  ["that his code could not be checked", "demo", "promotion-coupon", { status: 504 }],
  ["that his history failed", "novice", "transactions-extended", { status: 503 }],
])("the next player does not read %s", async (_, userName, match, answer) => {
  const { screen, submission, dialogs } = await amountPage(userName, 100);
  screen.bonusCode.value = "BONUS50";
  await sandbox.rule({ match, delay: 3_600_000, ...answer });
  const pressed = submission.submit();
  await vi.waitFor(async () => expect(await sandbox.calls(match)).toHaveLength(1), 20_000);
  await UserModel.instance.logout({ callLogout: false });
  await logIn("collector");
  dialogs.length = 0;
  await sandbox.run("advance", { ms: 3_600_000 });
  await pressed;
  expect([dialogs, await deposits()]).toEqual([[], []]);
});

test.each([
  [true, ["opt-out", "opt-in", "deposit"]],
  [false, ["deposit"]],
])("with a bonus waiting, taking the new one (%s) sends %j", async (takesNew, paths) => {
  const { submission } = await amountPage("demo", 100, takesNew);
  const bonuses = DepositBonusModel.instance;
  await bonuses.getDepositAndAvailableBonusesForOptin();
  bonuses.toggle(bonuses.offers.value[0]!.item);
  await bonuses.optInSelectedBonus();
  const before = (await sandbox.calls("POST pgapi")).length;

  bonuses.toggle(bonuses.offers.value[0]!.item);
  await submission.submit();
  const sent = (await sandbox.calls("POST pgapi")).slice(before);
  expect(sent.map(({ address }) => address.split("/").at(-1))).toEqual(paths);
});

test("a refused opt-in stops the deposit", async () => {
  const { submission } = await amountPage("demo", 100);
  const bonuses = DepositBonusModel.instance;
  await bonuses.getDepositAndAvailableBonusesForOptin();
  bonuses.toggle(bonuses.offers.value[0]!.item);
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/bonus/opt-in", status: 400 });
  await submission.submit();
  expect(await deposits()).toEqual([]);
});

test("the credited amount is the named payment's; one who has paid hears of no failed history, and waits for none", async () => {
  const [id] = await sandbox.run<string[]>("payment", { lei: 97.5 });
  const { dialogs } = await amountPage("demo", 100);
  const address = `https://app.example/?ppp_status=OK&merchant_unique_id=${id}`;
  expect(await getDepositedAmountFromDepositHistory(address)).toBe(97.5);
  await sandbox.rule({ match: "transactions-extended", status: 500 });
  expect([await getDepositedAmountFromDepositHistory(address), dialogs]).toEqual([undefined, []]);
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await sandbox.rule({ match: "transactions-extended", silent: true });
  const amount = getDepositedAmountFromDepositHistory(address);
  await expect.poll(() => sandbox.calls("transactions-extended"), { timeout: 5000 }).toHaveLength(3);
  await vi.advanceTimersByTimeAsync(10_000);
  expect([await amount, dialogs]).toEqual([undefined, []]);
});
