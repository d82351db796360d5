import { afterEach, describe, expect, test } from "vitest";
import { delay, type Json } from "#/core";
import { appLifecycleSubject, StorageService } from "#/platform";
import { withSandbox, writeInOtherTab } from "#test";
import { logInToBet, openSportsbook, pass, tap, tapLive, until, verdictOf } from "../bettor.fixture";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";

const sandbox = withSandbox({ live: 16 });
afterEach(() => appLifecycleSubject.next("resumed"));

describe.each(["TicketCubit", "LiveTicketCubit"])("%s among other tabs", (key) => {
  const isLive = key === "LiveTicketCubit";
  const slip = () => (isLive ? LiveTicketCubit.instance : TicketCubit.instance);
  const stored = () => delay(0).then(() => StorageService.instance.get(key) as Json);
  const editElsewhere = async (to: Json) =>
    writeInOtherTab(key, { ...to, revision: Number((await stored()).revision) + 1 });

  /** Leaves one bet on the slip, and gives the stored form of a slip with two. */
  async function begin() {
    const { events, matches } = await openSportsbook();
    const pick = (at: number) => (isLive ? tapLive(matches[at]!) : tap(events[at]!));
    const idOf = (at: number) => (isLive ? matches[at]!.idMatch : String(events[at]!.id));
    pick(0);
    pick(1);
    const ofTwo = await stored();
    pick(1);
    return { ofTwo, idOf };
  }

  async function moveOdd(event: string, odd: number) {
    await sandbox.run("odd", { event, odd });
    await until(async () => (await pass(isLive ? 1000 : 0), Number(slip().totalQuota) >= odd));
  }

  test("follows an edit with today's odds, and calls neither that nor a moving odd an edit", async () => {
    const { ofTwo, idOf } = await begin();
    await moveOdd(idOf(0), 50);
    await editElsewhere(ofTwo);
    const { revision } = await stored();
    await until(() => slip().numberOfBets === 2 && Number(slip().totalQuota) > 50);
    await moveOdd(idOf(1), 5000);
    expect((await stored()).revision).toBe(revision);

    appLifecycleSubject.next("paused");
    const before = await stored();
    await moveOdd(idOf(1), 500_000);
    expect(await stored()).toEqual(before);
  });

  test("is stored empty and without the serial once its ticket is booked, until it is recreated", async () => {
    await begin();
    await logInToBet(sandbox);
    await slip().placeBet();
    await verdictOf(slip());
    expect(await stored()).toMatchObject(isLive ? { bets: [] } : { oddsMax: 0, ticketUnits: [] });
    const serial = slip().ticketSerial;
    slip().recreateTicket();
    slip().setTicketPlacementStatusClosed();
    expect(JSON.stringify(await stored())).not.toContain(serial);
    await openSportsbook();
    expect(slip().numberOfBets).toBe(1);
  });

  test("keeps the bets of an open result, and does not empty the newer slip when that closes", async () => {
    const { ofTwo } = await begin();
    await logInToBet(sandbox);
    await slip().placeBet();
    await verdictOf(slip());
    await editElsewhere(ofTwo);
    expect(slip().numberOfBets).toBe(1);
    slip().deleteAllBets();
    slip().setTicketPlacementStatusClosed();
    await until(() => slip().numberOfBets === 2);
  });
});
