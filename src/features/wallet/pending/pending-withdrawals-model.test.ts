/*
 * Checks the list of pending withdrawals and their cancelling against a sandbox, above all when
 * answers fail, come late or get lost. Most tests start from a logged-in player with three
 * withdrawals of 150, 80 and 60 lei. They then compare the amounts still listed, and after a
 * cancellation also the balance.
 */
import { expect, test, vi } from "vitest";
import { startOfDay } from "#/core";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { PaymentRestApiDataProvider } from "../payments/payment-rest-api-data-provider";
import { PendingWithdrawalsModel } from "./pending-withdrawals-model";

const sandbox = withSandbox();

async function loaded() {
  await logIn();
  const model = PendingWithdrawalsModel.instance;
  await Promise.all([model.getPendingWithdrawals(), model.getPendingWithdrawals()]);
  return { model, amounts: () => model.pendingWithdrawals.value?.map(({ amount }) => amount) };
}

test("overlapping loads give one list, which outlasts a failure but not the logout", async () => {
  const { model, amounts } = await loaded();
  await sandbox.rule({ match: "transactions-extended", status: 500 });
  // This resolves in spite of the 500, because the model logs the failure and keeps the old list.
  // The sum, 150 + 80 + 60, comes as text with two decimals.
  await model.getPendingWithdrawals();
  expect([amounts(), model.pendingWithdrawalsAmount]).toEqual([[150, 80, 60], "290.00"]);

  // Begun for the player who then logs out, so its answer must not fill the list again.
  const late = model.getPendingWithdrawals();
  await UserModel.instance.logout({ callLogout: false });
  await late;
  expect(amounts()).toBeUndefined();
});

test("a phone whose clock is behind knows of a withdrawal that was just made", async () => {
  // The phone now believes that it is midnight, so the booking lies in its future. The period
  // asked for has to include it all the same.
  vi.setSystemTime(startOfDay(new Date()));
  await sandbox.run("payment", { player: "demo", lei: 70, direction: "withdrawal", status: "Pending" });
  const { amounts } = await loaded();
  expect(amounts()).toEqual([70, 150, 80, 60]);
});

test.each([
  ["was paid out meanwhile stays off the lists", []],
  ["is still pending comes back in its place", [150, 80, 60]],
])("a withdrawal that cannot be cancelled and %s", async (_, left) => {
  const { model, amounts } = await loaded();
  const item = model.pendingWithdrawals.value![1]!;
  // Where nothing should be left, all withdrawals are paid out first, so the platform itself
  // refuses. In the other case the rule refuses, and the withdrawal stays pending.
  if (left.length) await sandbox.rule({ match: "withdrawal/cancel", status: 400 });
  else await sandbox.run("settle-withdrawals");
  const cancelling = model.cancelWithdrawal(item.id);
  // The withdrawal of 80 lei is gone before any answer, since its id is marked before the request
  // is sent.
  expect(amounts()).toEqual([150, 60]);
  await expect(cancelling).rejects.toThrow("400");
  // The mark is taken back only if the withdrawal is still pending, so one that was paid out still
  // counts as cancelled. The balance gets nothing back in either case.
  expect([amounts(), model.isCancelled(item), await sandbox.balance()]).toEqual([left, !left.length, 1000]);
});

test.each([
  ["just now", () => sandbox.rule({ match: "withdrawal/cancel", cut: true })],
  ["earlier", (id: string) => PaymentRestApiDataProvider.instance.cancelPendingWithdrawal(id)],
])("a withdrawal that was cancelled %s, though the answer was lost, is cancelled", async (_, lose) => {
  const { model, amounts } = await loaded();
  const { id } = model.pendingWithdrawals.value![0]!;
  await lose(id);
  // A cut answer is no refusal, so the history is searched for the cancelled withdrawal. In the
  // second case the withdrawal is no longer pending and is found among the cancelled ones. Either
  // way the call succeeds, and 1000 + 150 lei make 1150.
  await model.cancelWithdrawal(id);
  expect([amounts(), await sandbox.balance()]).toEqual([[80, 60], 1150]);
});

test("what could not be loaded is not known, and is asked for again", async () => {
  await logIn();
  const model = PendingWithdrawalsModel.instance;
  await sandbox.rule({ match: "transactions-extended", status: 503 });
  await model.getPendingWithdrawals();
  expect(model.pendingWithdrawals.value).toBeUndefined();
  // Nothing here asks a second time; the model goes on by itself after the failed load.
  await expect.poll(() => model.pendingWithdrawals.value).toHaveLength(3);
});
