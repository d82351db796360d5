/*
 * Plays whole ticket stories against the sandbox platform, from login to verdict, wallet and
 * history. A prematch test enters the sportsbook, subscribes to the ticket socket, steers the
 * platform with a command and then places a ticket. Verdicts arrive on the socket and not as the
 * answer to the post, so the tests poll arrays that the subscriptions fill. Live tickets use the
 * live feed in place of that socket. The wallet starts at 1000, and its balance is often what
 * proves how many tickets were really paid.
 */
import { map } from "rxjs";
import { describe, expect, test } from "vitest";
import { isRefusal } from "#/core";
import { LiveCubit } from "#/features/sports/offer";
import { AppLanguageModel, AppLocale } from "#/texts";
import { withSandbox } from "#test";
import { BalanceCubit } from "../balance-cubit";
import { BetBuilderPrematchApiDataProvider } from "../bet-builder/prematch-builder-data-provider";
import { VexaroSportsbookRestApiDataProvider } from "../history/vexaro-sportsbook-rest-api-data-provider";
import { LiveApiDataProvider } from "../live-api-data-provider";
import { betOn, enterSportsbook, heard, liveRequest, place, placeLive, ticketOf } from "../punter.fixture";
import { TicketApiDataProvider } from "../ticket-api-data-provider";
import { CheckLiveTicketResponse } from "./check-live-ticket-response";
import {
  CreateAgencyTicketRequestParams,
  CreateLiveTicketRequestParams,
  CreateTicketMetaData,
  ReOfferTicketRequestParams,
} from "./requests";
import { SportsTicketSocketDataProvider } from "./sports-ticket-socket";
import { TicketPlacementResult } from "./ticket-placement-result";

const sandbox = withSandbox({ stopped: true });
/**
 * A function, so that the instance is looked up while a test runs and not when the module loads.
 */
const api = () => TicketApiDataProvider.instance;

/**
 * Logs in, collects the socket's messages by kind and prepares bets on the first three prematch
 * events.
 */
async function enter() {
  const offer = await enterSportsbook(sandbox);
  const socket = SportsTicketSocketDataProvider.instance;
  // The subscriptions come before any ticket, so no verdict can slip by. Each array grows as
  // messages arrive and holds just the first ticket or error of a message.
  const verdicts = {
    accepted: heard(socket.listenToTicketAccepted().pipe(map(({ tickets }) => tickets[0]!))),
    rejected: heard(socket.listenToTicketRejected().pipe(map(({ errors }) => errors[0]!.firstErrorMessage))),
    reOffers: heard(socket.listenToReOfferedTicket()),
    cancelled: heard(socket.listenToTicketCanceled()),
    codes: heard(socket.listenToCodeTemplateAccepted().pipe(map(({ tickets }) => tickets[0]!))),
  };
  // Waits until the platform has registered the socket for the player; a ticket placed earlier
  // could get its verdict with nobody listening.
  await expect.poll(() => sandbox.calls("HEAR sports-tickets")).toMatchObject([{ body: { type: "Punter" } }]);
  return { ...offer, ...verdicts, bets: offer.prematch.slice(0, 3).map((event) => betOn(event)) };
}

describe("a prematch ticket", () => {
  test("is booked once however often it is posted, and its win reaches the wallet", async () => {
    const { bets, accepted } = await enter();
    // Both posts below share this metadata and hence one request id, which marks them as the same
    // ticket. The with call copies the array, so bets itself stays without a fixed bet.
    const [ticket, metadata] = [
      ticketOf(bets.with(0, { ...bets[0]!, isFix: true }), 10, [[1], [2]]),
      CreateTicketMetaData.forPrematch(),
    ];
    await Promise.all([place(ticket, metadata), place(ticket, metadata)]);
    // The poll ends at the first verdict and would not notice a later one. The balance closes that
    // gap: 1000 - 10 = 990, where a second booking would leave 980.
    await expect.poll(() => accepted).toHaveLength(1);
    BalanceCubit.instance.updateBalance();
    await expect.poll(() => BalanceCubit.instance.current.balance).toBe("990.00");

    const result = TicketPlacementResult.fromPreMatchTicketAccepted(accepted[0]!);
    // One of the three bets is the banker, which leaves two free bets for the systems of size 1
    // and 2.
    expect(result.systems).toEqual([1, 2].map((selectedSystem) => ({ selectedSystem, nonBanker: 2, banker: 1 })));
    expect([...result.bets.values()].flat().map(({ banker, odd }) => [banker, odd])).toEqual(
      bets.map(({ odd }, at) => [at === 0, odd]),
    );
    const checked = (await api().checkTicketByUuid(metadata.requestUuid))!;
    expect(checked).toMatchObject({ status: { value: "OPEN" }, serial: result.ticketHash.hash });
    // The serial was compared above, so the hash record is taken over from the accepted ticket and
    // everything else must agree between socket and check.
    expect({ ...TicketPlacementResult.fromPreMatchCheckTicket(checked), ticketHash: result.ticketHash }).toEqual(
      result,
    );

    for (const { eventId } of bets) await sandbox.run("finish", { event: eventId, score: "1:0" });
    // The stake has already left the wallet, so the full maximum gain is added to 990. Closeness
    // is enough because the sum is a floating-point number.
    expect(await sandbox.balance()).toBeCloseTo(990 + result.winningAmountMax);
    expect(await api().verifyTicket(checked.serial)).toMatchObject({
      status: "won",
      winnings: result.winningAmountMax,
    });
  });

  test("is answered in the language that the player has switched to since the login", async () => {
    const { bets, accepted } = await enter();
    const { selections } = (await BetBuilderPrematchApiDataProvider.instance.fetchAllSelections(bets[0]!.eventId))!;
    // Skips the first market and takes the second, whose name is expected in English below.
    const [, totalGoals] = selections.values();
    // Comes after enter, so the login and the socket still date from the former language.
    await AppLanguageModel.instance.changeLanguage(AppLocale.en);
    await place(ticketOf([{ ...bets[0]!, eventMarketOutcomeId: totalGoals![0]!, odd: 1 }]));
    await expect.poll(() => accepted).toMatchObject([{ ticketBets: [{ market: { name: "Total goals" } }] }]);
  });

  // Each row gives a sandbox command, its argument and the message that the player must see.
  test.each([
    ["verdict", { kind: "reject" }, "Miza maximă pentru acest bilet este 150.50!"],
    ["suspend", { event: "prematch" }, "Unul sau mai multe pariuri nu mai sunt în ofertă!"],
    ["balance", { lei: 5 }, "Fonduri insuficiente!"],
    ["ticket-limits", { maxStake: 500 }, "Miza maximă este 500 lei!"],
  ])("is rejected after the command %s, and costs nothing", async (command, given, message) => {
    const { bets, rejected } = await enter();
    await sandbox.run(command, given);
    // Read after the command, because the balance command itself sets the wallet to 5 lei.
    const before = await sandbox.balance();
    // A stake of 900 exceeds both the limit of 500 and a wallet of 5, yet fits into 1000, so the
    // other rows cannot fail for lack of funds.
    const { ticketUuid } = await place(ticketOf(bets, 900));
    await expect.poll(() => rejected).toEqual([message]);
    expect((await api().checkTicketByUuid(ticketUuid))?.status.value).toBe("REJECTED");
    expect(await sandbox.balance()).toBe(before);
  });

  test("whose odd has fallen is re-offered; the offer can be accepted, but not after it was declined", async () => {
    const { bets, reOffers, accepted } = await enter();
    // The bets were built before this, so they still carry the old odd when they are posted.
    await sandbox.run("odd", { event: bets[0]!.eventId, odd: 1.05 });
    // Two tickets give two offers, one to decline and one to accept.
    await Promise.all([place(ticketOf(bets.slice(0, 1))), place(ticketOf(bets.slice(0, 1)))]);
    await expect.poll(() => reOffers).toHaveLength(2);
    // The new gain is 10 × 1.05 = 10.5, while the original ticket keeps the odd that the player
    // saw.
    expect(reOffers[0]).toMatchObject({
      duration: 60,
      originalTicket: { oddMax: bets[0]!.odd },
      reOfferedTicket: { winningAmountMax: 10.5 },
    });
    const [declined, wanted] = reOffers.map((offer) => offer.reOfferedTicket.id);
    // An acceptance is a ticket request of its own, so each call gets a new request id.
    function accept(reOfferedTicketId: number) {
      const metadata = CreateTicketMetaData.forPrematch();
      return api().createTicket(
        ReOfferTicketRequestParams.toMap({ metadata, ticket: { reOfferedTicketId } }),
        metadata.requestUuid,
      );
    }

    await api().rejectReOfferTicket(declined!);
    // The decline has to be finished first, since this checks that a declined offer can no longer
    // be taken.
    await expect(accept(declined!)).rejects.toThrow("400");
    await accept(wanted!);
    await expect.poll(() => accepted).toMatchObject([{ oddMax: 1.05 }]);
    // Just one stake of 10 is gone: neither the first two posts nor the declined offer cost
    // anything.
    expect(await sandbox.balance()).toBe(990);
  });

  test("may wait for its verdict, or be cancelled later with its stake returned", async () => {
    const { bets, accepted, cancelled } = await enter();
    // The verdicts are used up in order: the first ticket waits, the second is accepted and
    // cancelled later.
    await sandbox.run("verdict", { kind: "pending" });
    await sandbox.run("verdict", { kind: "cancel-later" });
    const { ticketUuid } = await place(ticketOf(bets, 10));
    await place(ticketOf(bets, 20));
    expect((await api().checkTicketByUuid(ticketUuid))?.status.value).toBe("PENDING");
    await sandbox.run("advance", { ms: 120_000 });
    // The ticket of 20 is accepted at once and the waiting one of 10 after the time has moved on,
    // hence this order.
    await expect.poll(() => accepted.map(({ paymentAmount }) => paymentAmount)).toEqual([20, 10]);
    // 1000 - 10 - 20 + 20 = 990, so it is the stake of 20 that came back.
    expect([cancelled.length, await sandbox.balance()]).toEqual([1, 990]);
  });

  // The last two columns are whether the error counts as a refusal and what the check then finds.
  // OPEN means that the ticket was booked although the post failed; undefined means that there is
  // no such ticket.
  test.each([
    ["a gateway's time-out", "verdict", { kind: "answer-lost" }, false, "OPEN"],
    ["a broken connection", "rule", { match: "add.json", cut: true }, false, "OPEN"],
    ["a gateway that is down", "rule", { match: "add.json", status: 503 }, false, undefined],
    ["the platform's own refusal", "verdict", { kind: "bonus-conditions" }, true, undefined],
  ])("that meets %s is told apart by the check", async (_, command, given, isRefused, status) => {
    const { bets } = await enter();
    // Made beforehand, because a failed post returns nothing and the request id is the only way to
    // ask about the ticket.
    const metadata = CreateTicketMetaData.forPrematch();
    await sandbox.run(command, given);
    // The catch turns the error into a boolean, so a post that unexpectedly succeeds fails the
    // comparison as well.
    expect(await place(ticketOf(bets), metadata).catch(isRefusal)).toBe(isRefused);
    expect((await api().checkTicketByUuid(metadata.requestUuid))?.status.value).toBe(status);
  });

  test("for an agency gets a code, which is kept as prepared until it is paid in a shop", async () => {
    const { bets, codes } = await enter();
    const [saved, page] = [VexaroSportsbookRestApiDataProvider.instance, { offset: 0, count: 1 }];
    const body = CreateAgencyTicketRequestParams.toMap({
      metadata: CreateTicketMetaData.forPrematch(),
      ticket: ticketOf(bets),
    });
    // The answer only confirms the request; the code itself arrives on the socket.
    expect(await api().generateWebCode(body)).toBe(true);
    await expect.poll(() => codes).toHaveLength(1);
    const normalTicketHash = codes[0]!.ticketHashes[0]!.hash;
    // Set before the save, so the save has to get over a 503 and still leave the ticket in the
    // list.
    await sandbox.rule({ match: "POST sportsbook-api", status: 503 });
    await saved.savePreparedTicket(normalTicketHash);
    expect(await saved.getPreparedTickets(page)).toMatchObject([
      {
        normalTicketHash,
        status: "prepared",
        stake: 9.52,
        bets: bets.map(({ eventId }) => ({ eventId, marketName: "Final" })),
      },
    ]);

    // An unpaid code is no retail ticket yet, so saving it gives 404 until pay-code has run.
    await expect(saved.saveRetailTicket(normalTicketHash)).rejects.toThrow("404");
    await sandbox.run("pay-code");
    await saved.saveRetailTicket(normalTicketHash);
    const [retail] = await saved.getRetailTickets(page);
    expect(retail).toMatchObject({ normalTicketHash, status: "open", ticketHistoryItemType: "retail" });
    // Deletion goes by ticketId, while saving went by the hash.
    await saved.deleteRetailTicket(retail!.ticketId);
    expect((await saved.getRetailTickets(page)).map(({ ticketId }) => ticketId)).not.toContain(retail!.ticketId);
    // The stake is paid in the shop, so the wallet stays untouched.
    expect(await sandbox.balance()).toBe(1000);
  });
});

describe("a live ticket", () => {
  test("gets its verdict on the live feed, and the same from the check", async () => {
    const { live } = await enterSportsbook(sandbox);
    // Subscribed before connect, so the first update cannot be lost.
    const updates = heard(LiveCubit.instance.ticketUpdates.pipe(map(CheckLiveTicketResponse.fromJson)));
    LiveCubit.instance.connect();
    // The ticket has to wait for the login message, since its verdict comes over this connection.
    await expect.poll(() => sandbox.calls("HEAR live/socket.io message")).toMatchObject([{ body: { type: "login" } }]);
    // Pairs out of three bets make 3 combinations; the stake of 12 leaves 988.
    const { ticketUuid } = await placeLive(liveRequest(live.slice(0, 3), 12, 2));
    await expect.poll(() => updates).toMatchObject([{ requestUuid: ticketUuid, status: { value: "OPEN" } }]);
    expect(await api().checkLiveTicketByUuid(ticketUuid)).toEqual(updates[0]);
    expect(TicketPlacementResult.fromLiveTicket(updates[0]!)).toMatchObject({
      type: "System",
      paymentAmount: 12,
      numberOfCombinations: 3,
      systems: [{ selectedSystem: 2, nonBanker: 3, banker: 0 }],
    });
    expect(await sandbox.balance()).toBe(988);
  });

  test("that the platform does not know is not the same as one that could not be checked", async () => {
    await enterSportsbook(sandbox);
    expect(await api().checkLiveTicketByUuid("unknown")).toBeUndefined();
    await sandbox.rule({ match: "check.json", status: 500 });
    // Compared by identity: a failed check returns the shared initial record, whereas an unknown
    // ticket gives undefined.
    expect(await api().checkLiveTicketByUuid("unknown")).toBe(CheckLiveTicketResponse.initial);
  });

  test("for an agency names no player and gets a code", async () => {
    const { live } = await enterSportsbook(sandbox);
    const body = CreateLiveTicketRequestParams.toMap(liveRequest(live.slice(0, 1), 10), { isAgencyTicket: true });
    // Searches the whole serialised body, so a forbidden key is found at any depth.
    expect(JSON.stringify(body)).not.toMatch(/paymentMethod|player|ticketComment|ticketOddsOptions|matchId/);
    const code = await LiveApiDataProvider.instance.getTicketCode(body);
    expect(await LiveApiDataProvider.instance.checkTicketCode(code)).toMatchObject({
      id: code,
      payIn: 10,
      payInTax: 0.48,
    });
  });
});
