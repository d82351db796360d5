import { expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { appLifecycleSubject } from "#/platform";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { type Direction, OnlinePayments } from "./online-payments";

const sandbox = withSandbox();

/** Stands for the open screens, and notes what they are given to tell. */
function listen() {
  const told: string[] = [];
  const payments = OnlinePayments.instance;
  for (const direction of ["deposit", "withdrawal"] as const)
    payments.tellOnScreen(direction, (ending) => {
      told.push(`${direction} ${ending.payment.amount} ${ending.verdict.kind}`);
      if (ending.verdict.kind === "paid") payments.setTold(ending);
    });
  return { payments, told };
}

/** Payments whose pages stand open, or with "left" have been left. */
async function begin(...wanted: [Direction, number, "left"?][]) {
  await logIn();
  const heard = listen();
  for (const [direction, amount, isLeft] of wanted) {
    const payment = heard.payments.begin(direction, amount);
    if (isLeft) heard.payments.leave(payment);
  }
  return heard;
}

const refusal = "https://app.example/r?ppp_status=FAIL&merchant_unique_id=T1";

test.each([
  ["of another amount", { lei: 49 }, "?ppp_status=OK", []],
  ["of one payment", { lei: 98 }, "?ppp_status=OK", ["deposit 100 paid"]],
  ["that is pending", { lei: 98, status: "Pending" }, "?ppp_status=OK", []],
  ["of both", { lei: 98, times: 2 }, "", ["deposit 100 paid", "deposit 100 paid"]],
  ["that was refused, for the one that was left", { lei: 98, status: "Declined" }, refusal, []],
  ["that was refused twice", { lei: 98, status: "Declined", times: 2 }, refusal, ["deposit 100 refused"]],
  ["that was refused, on a page that offers another try", { lei: 98, status: "Declined", times: 2 }, "", []],
])("with a payment left and an equal one on the screen, a deposit %s", async (_, payment, hint, expected) => {
  const { payments, told } = await begin(["deposit", 100, "left"], ["deposit", 100]);
  await sandbox.run("payment", payment);
  await payments.look(hint);
  await payments.look(hint);
  expect(told).toEqual(expected);
});

test("of two equal payments on the screen, the refused one leaves the other its success", async () => {
  const { payments, told } = await begin(["deposit", 100], ["deposit", 100]);
  for (const status of ["Declined", "Approved"]) await sandbox.run("payment", { lei: 98, status });
  await payments.look(refusal);
  expect(told).toEqual(["deposit 100 refused", "deposit 100 paid"]);
});

test("where the history lists an answer's id, a payment is no other of the same amount", async () => {
  const { payments, told } = await begin();
  const [elsewhere, own] = await sandbox.run<string[]>("payment", { lei: 98, times: 2 });
  for (const id of [`${elsewhere}0`, own]) payments.begin("deposit", 100, id);
  await payments.look();
  expect(told).toEqual(["deposit 100 paid"]);
  payments.begin("deposit", 100);
  await payments.look();
  expect(told).toEqual(["deposit 100 paid", "deposit 100 paid"]);
});

test("a deposit of before, a withdrawal and an address alone are not this deposit", async () => {
  await sandbox.run("payment", { lei: 98 });
  await sandbox.run("advance", { ms: 1_200_000 });
  vi.setSystemTime(Date.now() + 1_200_000);
  const { payments, told } = await begin(["deposit", 100], ["withdrawal", 98]);
  await sandbox.run("payment", { lei: 98, direction: "withdrawal", status: "Pending" });
  await payments.look("https://app.example/withdrawal/success?ppp_status=OK");
  expect(told).toEqual(["withdrawal 98 paid"]);
});

test.each([
  ["is open", "", false, []],
  ["has reported a success in another window", "https://app.example/withdrawal/success", false, ["withdrawal 98 paid"]],
  ["has been left", "", true, ["withdrawal 98 paid"]],
])("a withdrawal that is pending while its page %s is told as %j", async (_, hint, isLeft, expected) => {
  const { payments, told } = await begin(isLeft ? ["withdrawal", 98, "left"] : ["withdrawal", 98]);
  await sandbox.run("payment", { lei: 98, direction: "withdrawal", status: "Pending" });
  await payments.look(hint);
  expect(told).toEqual(expected);
});

test.each([
  { when: "at once" },
  { when: "after a restart", isRestarted: true },
  { when: "when the history has listed it late", isLate: true },
])("a withdrawal that is taken back $when does not pass for the next one", async ({ isRestarted, isLate }) => {
  const withdrawal = { lei: 98, direction: "withdrawal", status: "Pending" };
  const { payments } = await begin();
  const first = payments.begin("withdrawal", 98);
  await sandbox.run("payment", withdrawal);
  if (isLate) await sandbox.rule({ match: "transactions-extended", body: { transactions: [] } });
  payments.judge(first, "https://app.example/withdrawal/pending");
  if (isRestarted) resetInstances();
  const { payments: later, told } = listen();
  if (isRestarted) await logIn();
  const asked = () => sandbox.calls("transactions-extended");
  await expect.poll(asked, { timeout: 5000 }).toHaveLength(isLate ? 2 : 1);
  await sandbox.run("settle-withdrawals", { status: "Declined" });

  later.begin("withdrawal", 98);
  await sandbox.run("payment", withdrawal);
  await later.look("https://app.example/withdrawal/success");
  expect(told).toEqual(["withdrawal 98 paid"]);
});

test("what was paid is owed until it has been told, to its player, also after a restart", async () => {
  const { payments } = await begin(["deposit", 100], ["deposit", 200]);
  const release = payments.tellOnScreen("deposit", () => undefined);
  await sandbox.run("payment", { lei: 98 });
  await payments.look();
  release();
  await UserModel.instance.logout();
  resetInstances();

  await logIn("collector");
  const { told } = listen();
  await OnlinePayments.instance.look();
  await UserModel.instance.logout();
  expect(told).toEqual([]);
  await logIn();
  await expect.poll(() => told).toEqual(["deposit 100 paid"]);
  resetInstances();
  await logIn();
  const again = listen();
  await again.payments.look();
  expect(again.told).toEqual([]);
});

test("what a page has told in the background is told again if it was closed there, and only then", async () => {
  const { payments, told } = await begin(["deposit", 100], ["withdrawal", 50]);
  appLifecycleSubject.next("paused");
  await sandbox.run("payment", { lei: 98 });
  await payments.look();
  await payments.look();
  expect(told).toEqual(["deposit 100 paid"]);
  resetInstances();

  appLifecycleSubject.next("resumed");
  await logIn();
  const reopened = listen();
  await expect.poll(() => reopened.told).toEqual(["deposit 100 paid"]);
  resetInstances();
  await logIn();
  const again = listen();
  await again.payments.look();
  expect(again.told).toEqual([]);
});

test("a deposit that is booked after the player's return is told, also if the history fails then", async () => {
  await begin(["deposit", 100, "left"]);
  resetInstances();
  const calls = async () => (await sandbox.calls("transactions-extended")).length;
  const before = await calls();
  await logIn();
  const { told } = listen();
  await expect.poll(calls).toBeGreaterThan(before);
  await sandbox.rule({ match: "transactions-extended", status: 503 });
  await sandbox.run("payment", { lei: 98 });
  await BalanceModel.instance.getUserBalance();
  await expect.poll(() => told, { timeout: 10_000 }).toEqual(["deposit 100 paid"]);
});

test.each([-2, 0, 2])("on a phone whose clock is %d days ahead, only its own deposit is told", async (days) => {
  vi.setSystemTime(Date.now() + days * 86_400_000);
  await sandbox.run("payment", { lei: 98 });
  await sandbox.run("advance", { ms: 60_000 });
  vi.setSystemTime(Date.now() + 60_000);
  const { payments, told } = await begin(["deposit", 100]);
  await payments.look();
  expect(told).toEqual([]);
  await sandbox.run("payment", { lei: 98 });
  await payments.look();
  expect(told).toEqual(["deposit 100 paid"]);
});
