/*
 * Runs the same scenarios against the prematch and the live slip, from picking bets to hearing
 * what became of their ticket. A scenario usually picks bets, logs in, tells the sandbox how to
 * answer, places the bet and then compares three things: the bets on the slip, its stored form and
 * the messages told to the player. Other tabs are imitated by writing a stored form with a higher
 * revision, and a restart by opening the sportsbook again over the same storage. The entry under
 * the key with "_sent" shows whether a ticket's last word is still owed.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { delay, type Json, resetInstances } from "#/core";
import { appLifecycleSubject, otherTabWrites, StorageService } from "#/platform";
import { DialogManager } from "#/ui";
import { withSandbox, writeInOtherTab } from "#test";
import { logInToBet, openSportsbook, pass, tap, tapLive, ticketsIn, until, verdictOf } from "../bettor.fixture";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";

const sandbox = withSandbox({ live: 16 });
// A test that ends while paused would leave the next one in the background, where the store writes
// edits alone.
afterEach(() => appLifecycleSubject.next("resumed"));

describe.each(["TicketCubit", "LiveTicketCubit"])("%s among other tabs", (key) => {
  const isLive = key === "LiveTicketCubit";
  // Looked up at each use, because a restart within a test replaces the instance.
  const slip = () => (isLive ? LiveTicketCubit.instance : TicketCubit.instance);
  // The slip saves in a microtask, so the read waits one turn to find the latest state.
  const stored = () => delay(0).then(() => StorageService.instance.get(key) as Json);
  // The revision must exceed the stored one, or the slip would not count itself as behind and
  // would ignore the write.
  const editElsewhere = async (to: Json) =>
    writeInOtherTab(key, { ...to, revision: Number((await stored()).revision) + 1 });

  /** Leaves one bet on the slip, and gives the stored form of a slip with two. */
  async function begin() {
    const { events, matches, told } = await openSportsbook();
    const pick = (at: number) => (isLive ? tapLive(matches[at]!) : tap(events[at]!));
    const idOf = (at: number) => (isLive ? matches[at]!.idMatch : String(events[at]!.id));
    pick(0);
    pick(1);
    const ofTwo = await stored();
    // A second tap on the same pick takes it off again, so `ofTwo` is now an older form with one
    // bet more than the slip.
    pick(1);
    return { ofTwo, idOf, told };
  }

  // Returns only when the slip's own total has reached the new odd, so what follows sees the
  // change applied.
  async function moveOdd(event: string, odd: number) {
    await sandbox.run("odd", { event, odd });
    await until(async () => (await pass(isLive ? 1000 : 0), Number(slip().totalQuota) >= odd));
  }

  test("follows an edit with today's odds, and calls neither that nor a moving odd an edit", async () => {
    const { ofTwo, idOf } = await begin();
    await moveOdd(idOf(0), 50);
    await editElsewhere(ofTwo);
    const { revision } = await stored();
    // `ofTwo` was stored before the odd rose to 50, so a total above 50 shows that the slip took
    // the bets but not their stored odds.
    await until(() => slip().numberOfBets === 2 && Number(slip().totalQuota) > 50);
    await moveOdd(idOf(1), 5000);
    expect((await stored()).revision).toBe(revision);

    appLifecycleSubject.next("paused");
    const before = await stored();
    // The total moves on to 500000 in this tab, yet the stored form stays equal: a change that is
    // no edit is not written in the background.
    await moveOdd(idOf(1), 500_000);
    expect(await stored()).toEqual(before);
  });

  test("takes back another tab's edit that it has written over before it heard of it", async () => {
    const { ofTwo } = await begin();
    const newValue = JSON.stringify({ ...ofTwo, revision: Number((await stored()).revision) + 1 });
    // Only the announcement is sent, and storage still holds this tab's own form. The store must
    // notice the higher revision and save the lost edit itself.
    otherTabWrites.next({ key, newValue });
    await until(() => slip().numberOfBets === 2);
    expect(await stored()).toMatchObject(isLive ? { bets: [{}, {}] } : { revision: JSON.parse(newValue).revision });
  });

  test("is stored empty and without the serial once its ticket is booked, until it is recreated", async () => {
    await begin();
    await logInToBet(sandbox);
    await slip().placeBet();
    await verdictOf(slip());
    expect(await stored()).toMatchObject(isLive ? { bets: [] } : { oddsMax: 0, ticketUnits: [] });
    const serial = (await ticketsIn(sandbox))[0]!.code;
    slip().recreateTicket();
    slip().setTicketPlacementStatusClosed();
    expect(JSON.stringify(await stored())).not.toContain(serial);
    await openSportsbook();
    expect(slip().numberOfBets).toBe(1);
  });

  test.each<[string, object[], number, RegExp]>([
    ["silence", [], 0, /acceptat/],
    ["pending", [], 0, /acceptat/],
    ["reject-later", [], 1, /respins/],
    ["accept", [{ match: "add.json", status: 503 }], 1, /Nu s-a reușit/],
  ])("is empty after a restart before the verdict (%s %j), then has %i bets", async (kind, rules, bets, text) => {
    await begin();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind, after: 60_000 });
    for (const rule of [...rules, { match: "check.json", status: 500 }]) await sandbox.rule(rule);
    await slip().placeBet();
    const { told } = await openSportsbook();
    await logInToBet(sandbox);
    const checks = async () => (await sandbox.calls("check.json")).length;
    expect(slip().numberOfBets).toBe(0);

    // The ticket is asked about more than once before the clock moves the 60000 ms that its
    // verdict takes, so the early checks cannot settle it.
    await until(async () => (await pass(1000), (await checks()) > 1));
    await sandbox.run("advance", { ms: 60_000 });
    await until(async () => (await pass(1000), !StorageService.instance.get(`${key}_sent`)));
    // A ticket that is accepted leaves the slip empty. One that is rejected or was never created
    // gives its bet back, since the slip holds no other.
    expect([slip().numberOfBets, told()]).toEqual([bets, [expect.stringMatching(text)]]);
  });

  test.each([
    ["pending", /acceptat/],
    ["reject-later", /respins/],
  ])("bets that are picked after such a restart stay, and the ticket (%s) is told once", async (kind, text) => {
    await begin();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind, after: 60_000 });
    await slip().placeBet();
    const { told } = await begin();
    await logInToBet(sandbox);
    await sandbox.run("advance", { ms: 60_000 });
    await until(async () => (await pass(1000), told().length));
    // More time passes after the first message, so that a second one would show up in `told()`.
    await pass(30_000);
    await delay(50);
    // One bet in both cases: a refused ticket gives nothing back to a slip that has bets, and an
    // accepted one drops nothing while its own bets are still held apart.
    expect([slip().numberOfBets, told()]).toEqual([1, [expect.stringMatching(text)]]);
  });

  test.each([
    ["reject", true],
    ["silence", false],
  ])("with %s and no check, its bets are stored before the result is closed: %s", async (kind, isStored) => {
    await begin();
    await logInToBet(sandbox);
    const holdsBets = async () => Number((await stored()).oddsMax) > 0;
    // The figures must be there before the ticket is sent, or an `oddsMax` of 0 later would not
    // prove that the slip was stored empty.
    await until(holdsBets);
    await sandbox.run("verdict", { kind });
    await sandbox.rule({ match: "check.json", status: 500 });
    await slip().placeBet();
    await pass(10_000);
    await verdictOf(slip());
    // A rejection hands the bets back at once. After silence they stay held for the ticket until
    // the result is closed.
    expect(await holdsBets()).toBe(isStored);
    slip().setTicketPlacementStatusClosed();
    expect(await holdsBets()).toBe(true);
    // The player does not know yet what became of it, and its bets are not to come back twice.
    const owed = StorageService.instance.get(`${key}_sent`);
    expect(owed).toEqual(isStored ? undefined : [expect.not.objectContaining({ slip: expect.anything() })]);
  });

  test("loses the bets that came back to it when their ticket turns out to be booked", async () => {
    const { told } = await begin();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "silence" });
    await sandbox.rule({ match: "check.json", status: 500 });
    await slip().placeBet();
    await pass(10_000);
    await verdictOf(slip());
    slip().setTicketPlacementStatusClosed();
    expect(slip().numberOfBets).toBe(1);
    await until(async () => (await pass(1000), told().length));
    // Closing the result put the bet back on the slip, so the late acceptance has to take it off,
    // or it could be placed twice.
    expect([slip().numberOfBets, told()]).toEqual([0, [expect.stringMatching(/acceptat/)]]);
  });

  test.each([
    ["booked", [], "loaded", 1],
    ["not booked", [{ match: "add.json", status: 502 }], "Nu s-a reușit crearea biletului.", 0],
  ])("asks for the ticket that nobody could check before it is sent again: %s", async (_, rules, outcome, booked) => {
    await begin();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "silence" });
    for (const rule of [...rules, { match: "check.json", status: 500 }]) await sandbox.rule(rule);
    await slip().placeBet();
    await pass(10_000);
    expect(await verdictOf(slip())).toBe("Nu s-a putut verifica biletul.");
    slip().setTicketPlacementStatusClosed();
    // The same bets are on the slip and their ticket is still owed, so this press checks the
    // earlier request instead of posting a new one.
    await slip().placeBet();
    expect([await verdictOf(slip()), slip().isResultOfEarlier, (await ticketsIn(sandbox)).length]).toEqual([
      outcome,
      true,
      booked,
    ]);
    slip().resetTicket();
    slip().setTicketPlacementStatusClosed();
    expect(StorageService.instance.get(`${key}_sent`)).toBeUndefined();
  });

  test.each([
    ["booked", [], [/acceptat/]],
    ["not booked", [{ match: "add.json", status: 503 }], []],
  ])("says of a ticket that the player has replaced only that it is %s after all", async (_, rules, texts) => {
    const { told } = await begin();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "silence" });
    // Two failures are needed: one for the first placement and one for the check at the second
    // press, which leads to the question whether to send another.
    for (const rule of [...rules, { match: "check.json", status: 500, times: 2 }]) await sandbox.rule(rule);
    await slip().placeBet();
    await pass(10_000);
    await verdictOf(slip());
    slip().setTicketPlacementStatusClosed();
    // Answers that question with yes, which marks the first ticket as replaced and places the bets
    // anew.
    vi.spyOn(DialogManager, "show").mockResolvedValue(true);
    await slip().placeBet();
    await until(async () => (await pass(1000), slip().progress?.mode === "loaded"));
    slip().resetTicket();
    slip().setTicketPlacementStatusClosed();
    await until(async () => (await pass(1000), !StorageService.instance.get(`${key}_sent`)));
    // The player needs to hear of the replaced ticket only if it was booked as well; that it was
    // not created is no news.
    expect(told()).toEqual(texts.map((text) => expect.stringMatching(text)));
  });

  describe("whose ticket was found pending by a page that was hidden and then closed", () => {
    const pending = isLive ? "loaded" : "pending";

    async function leaveUnseen() {
      await begin();
      await logInToBet(sandbox);
      await sandbox.run("verdict", { kind: "pending", after: 60_000 });
      await slip().placeBet();
      // Hidden before the result arrives, so the pending state is reached without the player
      // seeing it.
      appLifecycleSubject.next("paused");
      await pass(10_000);
      expect(await verdictOf(slip())).toBe(pending);
      // Drops the page with its result still open, so nothing that closing would do has happened.
      resetInstances();
      appLifecycleSubject.next("resumed");
      const { told } = await begin();
      await logInToBet(sandbox);
      return told;
    }

    test("asks for it when the same bets are placed again", async () => {
      await leaveUnseen();
      await slip().placeBet();
      // A ticket known to be open would not be matched with the same bets, so this also shows that
      // the unseen result did not count as known.
      expect([await verdictOf(slip()), slip().isResultOfEarlier]).toEqual([pending, true]);
      expect(await ticketsIn(sandbox)).toHaveLength(1);
    });

    test("tells its acceptance", async () => {
      const told = await leaveUnseen();
      await sandbox.run("advance", { ms: 60_000 });
      await until(async () => (await pass(1000), !StorageService.instance.get(`${key}_sent`)));
      // An acceptance is kept quiet if the player was already told that the ticket is placed,
      // which an unseen result must not claim.
      expect(told()).toEqual([expect.stringMatching(/acceptat/)]);
    });
  });

  test("keeps the bets of an open result, and does not empty the newer slip when that closes", async () => {
    const { ofTwo } = await begin();
    await logInToBet(sandbox);
    await slip().placeBet();
    await verdictOf(slip());
    await editElsewhere(ofTwo);
    // The result is still in front, so the other tab's two bets wait.
    expect(slip().numberOfBets).toBe(1);
    // This deletion is not written, because the stored revision is ahead; closing the result then
    // takes over the two bets.
    slip().deleteAllBets();
    slip().setTicketPlacementStatusClosed();
    await until(() => slip().numberOfBets === 2);
  });
});
