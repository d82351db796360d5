/*
 * Runs the pager, the history model and the status texts together against a sandbox server. Most
 * tests prepare the server with a rule or a payment, drive a HistoryPager, and then compare the
 * model's rows with the pager's status. The pager holds no rows itself: its callback has the model
 * store them and passes on how many were sent. Rules are used up by the calls they answer, so
 * their order and the moment they are set matter.
 */
import { expect, test } from "vitest";
import { logIn, withSandbox } from "#test";
import type { TransactionHistoryType } from "../payments/transaction-history";
import { PendingWithdrawalsModel } from "../pending/pending-withdrawals-model";
import { getTicketStatus } from "../sport-ticket/ticket-status";
import { HistoryPager } from "./history-pager";
import { betStatusOf, transactionStatusOf } from "./history-texts";
import { TransactionHistoryModel } from "./transaction-history-model";

/**
 * The sandbox's clock stands still, so a delayed answer waits until a test advances the time.
 */
const sandbox = withSandbox({ stopped: true });
const match = "transactions-extended";
const model = () => TransactionHistoryModel.instance;
const rowsOf = (type: TransactionHistoryType) => model().transactions[type].items.value;
/**
 * An empty status asks for all of them.
 */
const pagerOf = (transactionType: TransactionHistoryType, status = "") =>
  new HistoryPager(90, (page) => model().getTransactionHistory({ ...page, transactionType, status }));

test("a full page is followed by the next although a row is left out, and a failed page is asked for again", async () => {
  await logIn();
  const pager = pagerOf("cicoWithdrawal");
  await pager.loadNext();
  // The server sent 20 rows, a full page, and the model left out a declined instant withdrawal.
  // The pager goes by the 20 sent; going by the 19 shown would end the list here.
  expect([rowsOf("cicoWithdrawal").length, pager.status.value]).toEqual([19, "idle"]);

  await sandbox.rule({ match, status: 503 });
  await pager.loadNext();
  expect([rowsOf("cicoWithdrawal").length, pager.status.value]).toEqual([19, "failed"]);

  // The second call finds the status "loading" and returns at once, so the two make one request.
  // The call after them finds "complete" and makes none.
  await Promise.all([pager.loadNext(), pager.loadNext()]);
  await pager.loadNext();
  expect([rowsOf("cicoWithdrawal").length, pager.status.value]).toEqual([20, "complete"]);
  // Page 2 stands twice: once for the failure and once for the retry.
  expect(await sandbox.calls(match)).toMatchObject(
    ["1", "2", "2"].map((PageNumber) => ({
      query: { PageNumber, TransactionType: "CICO", CreditedPayments: "false" },
    })),
  );
});

test("a renewal asks anew for all that has been loaded, and changes nothing if it fails", async () => {
  // With those already in the sandbox there are more than 50 deposits, so two pages of 20 still
  // leave some to load.
  await sandbox.run("payment", { direction: "deposit", lei: 1, times: 50 });
  await logIn();
  const pager = pagerOf("deposit");
  for (let page = 0; page < 2; page++) await pager.loadNext();
  await sandbox.run("payment", { direction: "deposit", lei: 2 });
  const state = () => [rowsOf("deposit").length, rowsOf("deposit")[0]!.amount, pager.status.value];

  await sandbox.rule({ match, status: 503 });
  // The failed renewal puts the former status back, and the top row is still the old one of 1 leu.
  expect([await pager.renew(), ...state()]).toEqual([false, 40, 1, "idle"]);
  const renewal = pager.renew();
  // Does nothing, since the renewal has already set its status before its first await.
  await pager.loadNext();
  expect([await renewal, ...state()]).toEqual([true, 40, 2, "idle"]);
  // The renewal read 40 rows as page 1 of size 40, so the next page of 20 is number 3. A wrong
  // count would show as doubled ids below.
  while (pager.status.value === "idle") await pager.loadNext();
  const ids = rowsOf("deposit").map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.length).toBeGreaterThan(50);
  const sizes = (await sandbox.calls(match)).map(({ query }) => (query as Record<string, string>).PageSize);
  // The renewal's 40 rows were also asked for in pages of 20, never as one large page.
  expect(new Set(sizes)).toEqual(new Set(["20"]));
});

test.each([
  ["round", "gameHistory", "getGameHistory", "id"],
  ["bet slip", "betHistory", "getBetHistory", "betSlipId"],
] as const)("a %s that moves to the next page shows once, and no other is lost", async (_, list, load, id) => {
  await logIn();
  // Four answers in turn: two for the first loading and two for the renewal. Ids run from 0 to 19
  // and from 19 to 38, so 19 comes twice and 39 distinct rows remain.
  for (const first of [0, 19, 0, 19]) {
    const rows = Array.from({ length: 20 }, (__, at) => ({ [id]: first + at, externalTicketId: "0" }));
    await sandbox.rule({ match: "game-bet-history", body: { [`${list}List`]: rows } });
  }
  const pager = new HistoryPager(7, (page) => model()[load]({ ...page, productType: "virtuals" }));
  const state = () => [model()[list].items.value.length, pager.status.value];
  for (let page = 0; page < 2; page++) await pager.loadNext();
  // The array is filled from left to right, so the first state is taken before the renewal and the
  // second after it.
  expect([...state(), await pager.renew(), ...state()]).toEqual([39, "idle", true, 39, "idle"]);
});

test.each([1, 2])(
  "cancelling a withdrawal after %d pages neither skips a pending one nor doubles it",
  async (pages) => {
    // Makes 50 pending withdrawals with the two already in the sandbox, hence 49 after one is
    // cancelled.
    await sandbox.run("payment", { direction: "withdrawal", status: "Pending", lei: 1, times: 48 });
    await logIn();
    const pending = PendingWithdrawalsModel.instance;
    const pager = new HistoryPager(
      90,
      (page) => model().getTransactionHistory({ ...page, transactionType: "withdrawal", status: "Pending" }),
      pending.countCancelled,
    );
    for (let page = 0; page < pages; page++) await pager.loadNext();
    void pending.cancelWithdrawal(rowsOf("withdrawal")[0]!.id);
    // After one page, 20 rows read less 1 removed gives floor(19 / 20) + 1 = 1, so page 1 is read
    // again. After two pages, 39 gives page 2 again, which brings the one row that moved up; the
    // other 19 are dropped as known.
    while (pager.status.value === "idle") await pager.loadNext();
    // A cancelled row may still stand in the model's list, so it is taken out here as a screen
    // would do it.
    const ids = rowsOf("withdrawal").flatMap((row) => (pending.isCancelled(row) ? [] : row.id));
    expect([ids.length, new Set(ids).size]).toEqual([49, 49]);
  },
);

test("the rows outlast a screen that closes after the next one has opened", async () => {
  await logIn();
  // Both screens hold the lists at once, as during a change of screens. Only the last release
  // empties them.
  const [closeFirst, closeSecond] = [model().keepLists(), model().keepLists()];
  await pagerOf("withdrawal", "Pending").loadNext();
  closeFirst();
  expect(rowsOf("withdrawal")).toHaveLength(2);
  closeSecond();
  expect(rowsOf("withdrawal")).toEqual([]);
});

// Either way the turn in Pages moves on while the first request is under way: by a newer request,
// or by the clearing when the last screen closes.
test.each([
  ["another filter", () => pagerOf("deposit", "Declined").loadNext(), ["Declined"]],
  ["the screen has closed", () => model().keepLists()(), []],
])("an answer that comes after %s is dropped", async (_, overtake, statuses) => {
  await logIn();
  await sandbox.rule({ match, delay: 1000 });
  const late = pagerOf("deposit").loadNext();
  // Waits until the late request has reached the server and taken the delay. Otherwise the
  // overtaking request could be the one held back.
  await expect.poll(() => sandbox.calls(match), { timeout: 10_000 }).toHaveLength(1);
  await overtake();
  await sandbox.run("advance", { ms: 1000 });
  await late;
  expect(rowsOf("deposit").map(({ status }) => status)).toEqual(statuses);
});

test("refused slips are left out, and a stake keeps its decimals", async () => {
  await logIn();
  const betHistoryList = ["Rejected", "Open", "Declined"].map((status) => ({ status, generalStake: 12.5 }));
  await sandbox.rule({ match: "game-bet-history", body: { betHistoryList } });
  await new HistoryPager(7, (page) => model().getBetHistory({ ...page, productType: "virtuals" })).loadNext();
  // The slip was sent without a win, which reads as 0.
  expect(model().betHistory.items.value).toMatchObject([{ status: "Open", generalStake: 12.5, winAmount: 0 }]);
});

test("the histories of payments, games and bets agree with the ledger", async () => {
  await logIn();
  // One page wide enough for everything. As it is page 1, each query also replaces what the list
  // held before.
  const all = { pageNumber: 1, pageSize: 1000, fromDate: "2000-01-01 00:00:00.000", toDate: "2100-01-01 00:00:00.000" };
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  const lei: number[] = [];
  for (const transactionType of ["deposit", "cicoDeposit", "withdrawal", "cicoWithdrawal"] as const) {
    await model().getTransactionHistory({ ...all, transactionType, status: "" });
    // Pending payments count too, since the ledger has booked them already.
    const moved = rowsOf(transactionType).filter(({ status }) => status === "Approved" || status === "Pending");
    // The pattern ignores case so that it finds "cicoDeposit" as well as "deposit".
    lei.push(...moved.map(({ amount }) => (/deposit/i.test(transactionType) ? amount : -amount)));
  }
  for (const productType of ["casino", "casinoLive", "lottery"] as const) {
    await model().getGameHistory({ ...all, productType });
    lei.push(...model().gameHistory.items.value.map(({ stake, won }) => won - stake));
  }
  for (const productType of ["sportsbook", "virtuals"] as const) {
    await model().getBetHistory({ ...all, productType });
    lei.push(...model().betHistory.items.value.map(({ generalStake, winAmount }) => winAmount - generalStake));
  }

  const { demo } = await sandbox.read<{ demo: { entries: { kind: string; product?: string; bani: number }[] } }>(
    "ledger",
  );
  // Entries with a product come from games and bets; the others count only if they are deposits or
  // withdrawals.
  const booked = demo.entries.filter(({ kind, product }) => product || /deposit|withdrawal/.test(kind));
  // The ledger is in bani, 100 to the leu. The sums are of fractions, so they are compared closely
  // and not exactly.
  expect(sum(lei)).toBeCloseTo(sum(booked.map(({ bani }) => bani / 100)));
});

// "Declined" is in both maps, but words outside them differ: a payment's becomes empty, a bet's
// stays as sent.
test.each([
  ["Paid", transactionStatusOf, { value: "Acceptat", look: "good" }],
  ["Unknown", transactionStatusOf, { value: "Altele", look: "neutral" }],
  ["approved", transactionStatusOf, { value: "", look: "neutral" }],
  ["Declined", betStatusOf, { value: "Refuzat", look: "bad" }],
  ["Open", betStatusOf, { value: "Open", look: "neutral" }],
  ["PAIDOUT", getTicketStatus, { displayName: "Plătit", isWon: true }],
  ["Expired", getTicketStatus, { displayName: "Expired", isWon: false }],
])("how the status %s is shown", (status, show, expected) => {
  expect(show(status)).toMatchObject(expected);
});

test("only a refusal says that a slip has no ticket", async () => {
  await sandbox.rule({ match: "web/tickets", status: 503 });
  await expect(model().getSportTicket("X1")).rejects.toThrow("503");
  // The 503 was used up by the call before. Here the server itself refuses the id, which gives
  // undefined and no error.
  expect(await model().getSportTicket("X1")).toBeUndefined();
});
