/*
 * Checks that the codes of cash withdrawals end up at the right rows of the history. The tests
 * book payments in a sandbox, load the list through the history model and then read which code
 * each row carries. Codes are read from storage after the rows arrive, so the tests poll where
 * they expect one.
 */
import { expect, test } from "vitest";
import { resetInstances } from "#/core";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { TransactionHistoryModel } from "../history/transaction-history-model";
import { CashWithdrawals } from "./cash-withdrawals";

const sandbox = withSandbox();
const history = () => TransactionHistoryModel.instance;

async function list() {
  const period = { fromDate: "2000-01-01 00:00:00.000", toDate: "2100-01-01 00:00:00.000" };
  const page = { ...period, pageNumber: 1, pageSize: 20, status: "" };
  await history().getTransactionHistory({ ...page, transactionType: "cicoWithdrawal" });
}

/** The codes of the listed withdrawals of 300 lei, newest first. */
const codes = () =>
  history()
    .transactions.cicoWithdrawal.items.value.filter(({ amount }) => amount === 300)
    .map((row) => CashWithdrawals.instance.codeOf(row));

/** Without the servers' clock, the device's is a day ahead. */
async function withdraw(code: string, payment = {}, isKnown = true) {
  const { now } = await sandbox.read<{ now: number }>("time");
  // With `isKnown` false, `askedAt` lies one day ahead of the booking. Such a gap is accepted only
  // for a withdrawal that has a code and the device's time: it may be up to two days off, any
  // other ten minutes at most.
  const withdrawal = CashWithdrawals.instance.begin(300, { now: new Date(now + (isKnown ? 0 : 86_400_000)), isKnown });
  // The code has to come before the telling, because a withdrawal that is told and has no code is
  // not kept.
  CashWithdrawals.instance.keepCode(withdrawal, code);
  CashWithdrawals.instance.setTold(withdrawal);
  const booking = { direction: "withdrawal", method: "instantCash", lei: 300, status: "Approved", ...payment };
  await sandbox.run("payment", booking);
  return withdrawal;
}

test("a code stands with its own withdrawal, for its own player, also after a restart", async () => {
  await logIn();
  await sandbox.run("payment", { direction: "withdrawal", method: "instantCash", lei: 300, status: "Declined" });
  await withdraw("1111");
  // With a minute between them, either row is near enough for either withdrawal. The newest
  // chooses first and takes the nearest row, which leaves the older row to "1111".
  await sandbox.run("advance", { ms: 60_000 });
  await withdraw("2222", {}, false);
  await list();
  await expect.poll(codes).toEqual(["2222", "1111"]);

  await UserModel.instance.logout();
  expect(codes()).toEqual([undefined, undefined]);
  await logIn("collector");
  await sandbox.run("balance", { player: "collector", lei: 300 });
  await sandbox.run("payment", { player: "collector", direction: "withdrawal", method: "instantCash", lei: 300 });
  await list();
  // An equal amount is not enough: only withdrawals stored for the current player are compared
  // with the rows.
  expect(codes()).toEqual([undefined]);
  await UserModel.instance.logout();
  resetInstances();
  await logIn();
  await list();
  await expect.poll(codes).toEqual(["2222", "1111"]);
});

test("the code of a withdrawal that has come to nothing is forgotten", async () => {
  await logIn();
  const withdrawal = await withdraw("1111", { status: "Pending" });
  await list();
  // The match must be made before the withdrawal fails, since it is dropped by the row's id that
  // it learns here.
  await expect.poll(codes).toEqual(["1111"]);
  await sandbox.run("settle-withdrawals", { status: "Declined" });
  await list();
  expect(await CashWithdrawals.instance.readCode(withdrawal)).toBe("");
});
