/*
 * Exercises the ticket lists and the cash-outs through the shared cubit, against a sandbox that
 * plays the server. The tests log in through one helper, set rules for the coming answers, call
 * the cubit, and then compare its signals, the messages told and the requests the sandbox has
 * recorded. A rule with a limited number of times gives way afterwards, so the order in which
 * answers are set is the order in which pages arrive.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { delay } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { AuthenticationCubit } from "#/features/sports/offer";
import { NavigatorService } from "#/navigation";
import { connectivitySubject } from "#/platform";
import { StoredLogin, UserModel } from "#/session";
import { SportsbookLocale } from "#/texts";
import { logIn, withSandbox } from "#test";
import { rereadTicket } from "./details/reread-ticket";
import { ticketKey } from "./lists/ticket-lists";
import { TicketScreenCubit } from "./ticket-screen-cubit";

const sandbox = withSandbox();
const firstPage = { offset: 0, count: 20 };
const patiently = { timeout: 15_000 };

// Runs after a failed test too, so that faked intervals cannot leak into the next one.
afterEach(() => void vi.useRealTimers());

/**
 * Both cubits follow the player before the login, so that they hear its events. The snack bar is
 * replaced by a spy, and `told` returns the texts shown so far, in order.
 */
async function enter() {
  const snackBars = vi.spyOn(SnackBarBuilder, "showSnackBar").mockReturnValue();
  const holder = TicketScreenCubit.instance;
  holder.followPlayer();
  AuthenticationCubit.instance.followPlayer();
  await logIn();
  await expect.poll(() => AuthenticationCubit.instance.isUserAuthenticated, patiently).toBe(true);
  // Yields once to the event loop, so that what the login has queued can run before the test acts.
  await delay(0);
  return { holder, told: () => snackBars.mock.calls.map(([text]) => text) };
}

/**
 * Counts on through the whole run and is never reset, so that generated tickets do not share an id
 * by accident.
 */
let lastId = 0;
const times = (count: number, status: string) => Array.from({ length: count }, () => status);
/**
 * The live service nests the status in an object, while the prematch rows below carry it as a
 * plain string.
 */
const liveTicket = (value: string, id = `L${++lastId}`) => ({ id, status: { value } });
const answerLive = (data: object[]) => sandbox.rule({ match: "ticketsHistory", times: 1, status: 200, body: { data } });

function answerPrematch(statuses: string[]) {
  const items = statuses.map((status) => ({ ticketId: ++lastId, normalTicketHash: `P${lastId}`, status }));
  return sandbox.rule({ match: "punters-ticket-list", times: 1, status: 200, body: { items } });
}

/**
 * Writes each prematch request as offset and limit: "20+5" asks for five tickets from the
 * twentieth on.
 */
const pagesAsked = async () =>
  (await sandbox.calls("punters-ticket-list")).map(({ query }) => {
    const asked = query as Record<string, string>;
    return `${asked["page[offset]"]}+${asked["page[limit]"]}`;
  });

describe("lists", () => {
  // In the first case 4 open and 1 rejected ticket drop out of 20, leaving 15, so five more are
  // asked for at 20. The next page then starts at 25, not at 20, since dropped tickets count for
  // the server's offset. In the second case the whole first page drops out, and the next page
  // starts at 40.
  test.each([
    [
      "five dropped",
      [[...times(15, "WON"), ...times(4, "OPEN"), "REJECTED"], times(5, "LOST")],
      ["0+20", "20+5", "25+20"],
    ],
    ["all dropped", [times(20, "OPEN"), times(20, "WON")], ["0+20", "20+20", "40+20"]],
  ])("a finalized prematch page is refilled: %s", async (_, pages, asked) => {
    const { holder } = await enter();
    // Of the two empty pages, one ends the list for the second call, the other answers the restart
    // from offset 0.
    for (const page of [...pages, [], []]) await answerPrematch(page);
    expect(await holder.getFinalizedPrematchTickets(firstPage)).toBe(20);
    expect(holder.finalizedPrematchTickets.value).toHaveLength(20);
    expect(await holder.getFinalizedPrematchTickets({ offset: 20, count: 20 })).toBe(0);
    await holder.getFinalizedPrematchTickets(firstPage);
    expect(await pagesAsked()).toEqual([...asked, "0+20"]);
  });

  test("a page that fails is no end of the list, and the next try goes on where it stopped", async () => {
    const { holder } = await enter();
    const secondPage = { offset: 20, count: 20 };
    await answerPrematch(times(20, "WON"));
    await holder.getFinalizedPrematchTickets(firstPage);
    await sandbox.rule({ match: "punters-ticket-list", times: 1, status: 500 });
    await expect(holder.getFinalizedPrematchTickets(secondPage)).rejects.toMatchObject({
      errorMap: { statusCode: 500 },
    });
    await answerPrematch(times(20, "LOST"));
    expect(await holder.getFinalizedPrematchTickets(secondPage)).toBe(20);
    // The repeated "20+20" shows that the failed request has not moved the position on.
    expect(await pagesAsked()).toEqual(["0+20", "20+20", "20+20"]);
  });

  test("a renewal loses no ticket where pages have a largest size, and shows one that moves between them once", async () => {
    const { holder } = await enter();
    for (const offset of [0, 20]) await holder.getFinalizedPrematchTickets({ offset, count: 20 });
    const listed = holder.finalizedPrematchTickets.value.map(ticketKey);
    await holder.getFinalizedPrematchTickets({ offset: 0, count: 40 });
    // One request for 40 must bring the same 27 tickets in the same order as two pages of 20 did.
    expect([listed.length, holder.finalizedPrematchTickets.value.map(ticketKey)]).toEqual([27, listed]);

    const data = times(20, "OPEN").map((status) => liveTicket(status));
    // Both pages get the same 20 tickets, as if all had moved between the requests: 40 are counted
    // as received, but each is listed once.
    await sandbox.rule({ match: "ticketsHistory", times: 2, body: { data } });
    expect(await holder.getFinalizedLiveTickets({ offset: 0, count: 40 })).toBe(40);
    expect(holder.finalizedLiveTickets.value).toHaveLength(20);
  });

  test("a refused ticket is left out without ending the list", async () => {
    const { holder } = await enter();
    await answerLive(["REJECTED", ...times(19, "WON")].map((status) => liveTicket(status)));
    // The result counts the refused ticket too. A result of 19 would look like a short page, and
    // so like the end of the list.
    expect(await holder.getFinalizedLiveTickets(firstPage)).toBe(20);
    expect(holder.finalizedLiveTickets.value).toHaveLength(19);
  });

  test("a list that is asked for again shows what has become of its tickets, until the logout", async () => {
    const { holder } = await enter();
    // "ENDED" is only in the first answer, "FRESH" only in the second and "KNOWN" in both, so one
    // renewal covers removal, arrival and staying.
    const [known, fresh] = [liveTicket("OPEN", "KNOWN"), liveTicket("OPEN", "FRESH")];
    await answerLive([liveTicket("OPEN", "ENDED"), known]);
    await holder.getActiveLiveTicketHistory(firstPage);
    await answerLive([fresh, known]);
    const tickets = [{ ticketCode: "FRESH", hasBonusMoney: true }];
    await sandbox.rule({ match: "api/v1/ticket", times: 1, status: 200, body: { tickets } });
    await holder.getActiveLiveTicketHistory(firstPage);
    const listed = () => holder.activeLiveTickets.value.map(({ normalTicketHash: hash }) => hash);
    expect(listed().map((hash) => [hash, holder.hasBonusMoney(hash)])).toEqual([
      ["FRESH", true],
      ["KNOWN", false],
    ]);

    // Neither call is awaited before the logout, so their answers belong to a player who has left
    // and must not fill the emptied lists.
    const late = [holder.getActiveLiveTicketHistory(firstPage), holder.getFinalizedPrematchTickets(firstPage)];
    await AuthenticationCubit.instance.handleAuthentication({});
    await Promise.all(late);
    expect([...listed(), ...holder.finalizedPrematchTickets.value]).toEqual([]);
  });

  test("a ticket that has left a list does not come back with an older answer", async () => {
    const { holder } = await enter();
    await holder.getRetailTicketHistory(firstPage);
    const { ticketId } = holder.retailTickets.value[0]!;
    await sandbox.rule({ match: "GET sportsbook-api/api/v1/ticket-history", times: 1, delay: 60_000 });
    // Asked before the deletion and answered after it, this list still contains the deleted
    // ticket.
    const older = holder.getRetailTicketHistory(firstPage);
    await holder.deleteRetailTicket(ticketId);
    await sandbox.run("advance", { ms: 60_000 });
    await older;
    expect(holder.retailTickets.value).toEqual([]);
  });

  test("a ticket leaves the list only when its deletion has succeeded", async () => {
    const { holder, told } = await enter();
    await holder.getRetailTicketHistory(firstPage);
    const { ticketId } = holder.retailTickets.value[0]!;
    // Only the first deletion loses its connection; the second, with no rule left, goes through.
    await sandbox.rule({ match: "DELETE", times: 1, cut: true });
    await holder.deleteRetailTicket(ticketId);
    expect(holder.retailTickets.value).toHaveLength(1);
    await holder.deleteRetailTicket(ticketId);
    expect(holder.retailTickets.value).toEqual([]);
    expect(told()).toEqual(["Nu s-a putut șterge biletul.", "Biletul a fost șters cu succes!"]);

    // The ticket that has moved up into the first page is not skipped.
    await holder.getRetailTicketHistory({ offset: 20, count: 20 });
    // The caller asks for offset 20, but with one ticket deleted the server's list has moved up by
    // one, hence 19.
    expect((await sandbox.calls("api/v1/ticket-history")).at(-1)!.query).toMatchObject({ skip: "19" });
  });

  test("a shop's ticket that is there already counts as saved", async () => {
    const { holder, told } = await enter();
    for (const code of ["X6AGENTIE", "X6AGENTIE", "X6NIMENI1"]) await holder.saveRetailTicket(code);
    // Three calls lead to one message: the repeated code raises no error, the last one does.
    expect(told()).toEqual([SportsbookLocale.current.retailTicketSaveErrorMessage]);
    expect(NavigatorService.instance.open.peek()).toHaveLength(2);
  });

  test("a ticket that is read again stays as it was when the service fails", async () => {
    const { holder } = await enter();
    await holder.getActivePrematchTickets(firstPage);
    const listed = holder.activePrematchTickets.value[0]!;
    // The stake is falsified to 0 first, so that finding the old value again proves that the
    // ticket was really read anew.
    expect(await rereadTicket({ ...listed, stake: 0 })).toMatchObject({ stake: listed.stake });
    await sandbox.rule({ match: "check-code", times: 1, status: 500 });
    // Compares by identity: the very object passed in comes back, not a copy.
    expect(await rereadTicket(listed)).toBe(listed);
  });
});

describe("cash-out", () => {
  // Waits for an offer from the feed and then overwrites only its amounts and its enabled flag, so
  // that kind and hash stay those of a listed ticket. The new map holds this one offer alone.
  async function offered(before: number, after: number, cashoutEnabled = true) {
    const { holder, told } = await enter();
    await holder.getActiveLiveTicketHistory(firstPage);
    const hash = holder.activeLiveTickets.value[0]!.normalTicketHash;
    await expect.poll(() => holder.isTicketAllowedToCashOut(hash), patiently).toBe(true);
    const amounts = { cashoutAmountBeforeTax: before, cashoutAmountAfterTax: after, cashoutEnabled };
    holder.cashoutCalculations.value = new Map([
      [hash, { ...holder.cashoutCalculations.value.get(hash)!, ...amounts }],
    ]);
    return { holder, told, hash };
  }
  // The amount is the last part of the request's address, which lets the tests compare it as text.
  const requests = async () => (await sandbox.calls("v1/cashout")).map(({ address }) => address.split("/").at(-1));

  test("is told when the login was renewed while it ran", async () => {
    const { holder, told, hash } = await offered(12.5, 11.25);
    await sandbox.rule({ match: "v1/cashout", status: 200, body: { successful: true }, delay: 60_000 });
    // Left pending on purpose: the sandbox holds the answer back while the session below expires
    // and is renewed.
    const cashingOut = holder.executeCashoutByTicketHash(hash);
    await RemoteConfig.instance.initialise();
    await StoredLogin.saveCredentials({ username: "demo", password: UserModel.instance.password });
    await sandbox.run("expire-sessions");
    await UserModel.instance.getPlayerData(false);
    // One authentication belongs to the first login, the second to the renewal. Only then is the
    // cash-out's answer released.
    await expect.poll(() => sandbox.calls("b2b/authenticate"), patiently).toHaveLength(2);
    await sandbox.run("advance", { ms: 60_000 });
    await cashingOut;
    expect(told()).toEqual([SportsbookLocale.current.cashoutSuccessMessage]);
  });

  test("shows the amount before tax, and two taps send the amount after tax once", async () => {
    const { holder, told, hash } = await offered(12.5, 11.25);
    await sandbox.rule({ match: "v1/cashout", times: 1, status: 200, body: { successful: true } });
    expect(holder.getCashoutAmount(hash)).toBe("12.50");
    // The first call marks the ticket as in progress before it awaits anything, so the second
    // finds the mark and returns without a request.
    await Promise.all([holder.executeCashoutByTicketHash(hash), holder.executeCashoutByTicketHash(hash)]);
    expect(await requests()).toEqual(["11.25"]);
    expect(told()).toEqual(["Cash out reușit!"]);
    expect(holder.activeLiveTickets.value).toEqual([]);
    // A live ticket that is closed is also unsubscribed from the feed.
    await expect.poll(() => sandbox.calls("unsubscribeTickets"), patiently).toHaveLength(1);
  });

  test("is offered while nobody can tell whether there is bonus money, but never for a bonus ticket", async () => {
    const { holder } = await enter();
    // With this question failed, `hasBonusMoney` stays undefined, which does not block the offer
    // as true would.
    await sandbox.rule({ match: "api/v1/ticket", times: 1, status: 500 });
    await holder.getActivePrematchTickets(firstPage);
    const codes = holder.activePrematchTickets.value.map((ticket) => ticket.normalTicketHash);
    const allowed = () => codes.map((code) => holder.isTicketAllowedToCashOut(code));
    await expect.poll(() => holder.cashoutCalculations.value.size, patiently).toBe(codes.length);
    expect(allowed().slice(0, 3)).toEqual([true, true, true]);

    // The network's return ends the pause.
    connectivitySubject.next(true);
    await expect.poll(() => holder.hasBonusMoney(codes[3]!), patiently).toBe(true);
    expect(allowed()).toEqual([true, true, true, false]);
    // Called directly, past any button: the cubit itself has to refuse before a request goes out.
    await holder.executeCashoutByTicketHash(codes[3]!);
    expect(await sandbox.calls("tickets/cashout")).toEqual([]);
  });

  test("is not offered at the last price of a feed that is away", async () => {
    const { holder, hash } = await offered(12.5, 11.25);
    // Only the interval functions are faked. Timeouts stay real, since polling needs them.
    vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
    await sandbox.rule({ match: "OPEN live-cashout", status: 503, times: 99 });
    await sandbox.run("drop", { feed: "live-cashout" });
    const afterMore = (ms: number) => (vi.advanceTimersByTime(ms), holder.isTicketAllowedToCashOut(hash));
    // Each poll moves the faked clock on by a second. The result is undefined, not false, because
    // the offer is removed altogether.
    await expect.poll(() => afterMore(1000), patiently).toBe(undefined);
    await sandbox.run("clear-rules");
    await expect.poll(() => holder.isTicketAllowedToCashOut(hash), patiently).toBe(true);
    // "12.50" was written in by the helper, so a different amount shows that a new offer has come
    // from the feed.
    expect(holder.getCashoutAmount(hash)).not.toBe("12.50");
  });

  // Each case fails one half of `canConfirmCashout`: 0 is enabled but not above zero, 12.5 is
  // above zero but disabled.
  test.each([
    ["of nothing", 0, true],
    ["that is disabled", 12.5, false],
  ])("an offer %s is never taken up", async (_, amount, isEnabled) => {
    const { holder, hash } = await offered(amount, amount, isEnabled);
    await holder.executeCashoutByTicketHash(hash);
    expect(await requests()).toEqual([]);
  });
});
