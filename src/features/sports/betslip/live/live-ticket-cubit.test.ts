import { filter, firstValueFrom } from "rxjs";
import { describe, expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { LiveCubit } from "#/features/sports/offer";
import { BalanceCubit, ruleErrorMessage } from "#/features/sports/tickets";
import { withSandbox } from "#test";
import { logInToBet, openSportsbook, pass, tagsOf, tapLive, ticketsIn, until, verdictOf } from "../bettor.fixture";
import { LiveTicketCubit } from "./live-ticket-cubit";
import { LiveTicketRulesCubit } from "./live-ticket-rules-cubit";

const sandbox = withSandbox({ live: 16 });
const slip = () => LiveTicketCubit.instance;
const rules = () => [...LiveTicketRulesCubit.instance.current].filter((rule) => rule !== "notAuthenticated");
const notCreated = "Nu s-a reușit crearea biletului.";

async function fillSlip(count = 3) {
  const { matches } = await openSportsbook();
  const outcomes = matches.slice(0, count).map((match) => tapLive(match));
  return { matches, outcomes, event: matches[0]!.idMatch };
}

describe("editing", () => {
  test("a match has one bet, whatever its teams are called by now", async () => {
    const { matches, outcomes } = await fillSlip(2);
    const other = tapLive(Object.assign(matches[0]!, { team1Name: "Translated" }), 1);
    expect(slip().bets.map((bet) => bet.idMatchBetOutcome)).toEqual([other.idMbo, outcomes[1]!.idMbo]);
    expect(slip().totalQuota).toBe((other.mboOddValue * outcomes[1]!.mboOddValue).toFixed(2));
    tapLive(matches[0]!, 1);
    expect([slip().numberOfBets, slip().isOutComeSelected(other.idMbo)]).toEqual([1, false]);
  });

  test("the rules of a system go with the mode, and too large a win is capped and blocks", async () => {
    const { event } = await fillSlip();
    slip().switchTicketMode("system");
    slip().updateSelectedBetCombination(1);
    slip().setCustomBetValue(2);
    expect([slip().numberOfCombinations, rules()]).toEqual([4, ["minTicketCombinationAmount"]]);
    slip().switchTicketMode("combo");
    expect(rules()).toEqual([]);

    await sandbox.run("odd", { event, odd: 900 });
    slip().setCustomBetValue(30_000);
    await until(async () => (await pass(1000), slip().bets[0]!.mboOddValue === 900));
    expect([slip().potentialWinValue, rules()]).toEqual(["200000.00", ["maxGain"]]);
  });
});

describe("the feed moves", () => {
  test("a burst of odds reaches the slip once, with the last of them, and its note leaves with the bet", async () => {
    const { matches, outcomes, event } = await fillSlip(1);
    await firstValueFrom(LiveCubit.instance.states$.pipe(filter(({ kind }) => kind === "LiveMatchUpdatedState")));
    const before = slip().totalQuota;
    for (const odd of [21.65, 21.8]) await sandbox.run("odd", { event, odd });
    await until(() => outcomes[0]!.mboOddValue === 21.8);
    expect(slip().totalQuota).toBe(before);
    await pass(1000);
    expect([slip().potentialWinValue, [...slip().oddChanges.values()]]).toEqual(["218.00", ["increase"]]);
    await pass(3000);
    expect([slip().totalQuota, slip().oddChanges.size]).toEqual(["21.80", 0]);
    tapLive(matches[0]!);
    tapLive(matches[0]!);
    expect([slip().numberOfBets, slip().betOddChanges.size]).toEqual([1, 0]);
  });

  test("a lock follows the outcome itself, not the news of other markets, and ends with the current odd", async () => {
    const { matches, outcomes, event } = await fillSlip(1);
    await sandbox.run("suspend", { event, outcome: 1 });
    await until(() => rules().includes("unavailableBets"));
    await sandbox.run("odd", { event, market: 2, odd: 33 });
    await sandbox.run("odd", { event, odd: 17 });
    await until(() => outcomes[0]!.mboOddValue === 17);
    await pass(1000);
    expect(slip().current.lockedBets.size).toBe(1);
    await sandbox.run("suspend", { event, outcome: 1, active: true });
    await until(() => !rules().length);
    expect(slip().totalQuota).toBe("17.00");

    await sandbox.run("suspend", { event, outcome: 1 });
    await until(() => slip().current.lockedBets.size);
    tapLive(matches[0]!, 1);
    expect([slip().current.lockedBets.size, rules()]).toEqual([0, []]);
  });

  test("after a restart the slip is back, with the bet of a finished match locked", async () => {
    const { event, outcomes } = await fillSlip();
    slip().switchTicketMode("system");
    slip().setCustomBetValue(12);
    await sandbox.run("finish", { event });
    await pass(0);
    resetInstances();
    slip().setCustomBetValue(13);
    expect([slip().numberOfBets, rules()]).toEqual([3, []]);
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe("Biletul nu este valabil.");
    await openSportsbook();
    await pass(500);
    expect(slip().current).toMatchObject({ payIn: 13, actualTicketMode: "system", coldStart: false });
    expect([[...slip().current.lockedBets], rules()]).toEqual([[outcomes[0]!.idMbo], ["unavailableBets"]]);
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe("Biletul nu este valabil.");
    slip().deleteBet(slip().bets[0]!);
    expect(rules()).toEqual([]);
  });
});

describe("placing", () => {
  test("a guest is asked to log in; a player books one system, with the wins that were shown", async () => {
    await fillSlip(4);
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe(ruleErrorMessage("notAuthenticated"));
    await logInToBet(sandbox);
    slip().switchTicketMode("system");
    slip().toggleFixBet(slip().bets[0]!);
    slip().updateSelectedBetCombination(1);
    await Promise.all([slip().placeBet(), slip().placeBet()]);
    expect(await verdictOf(slip())).toBe("loaded");
    const tickets = await ticketsIn(sandbox);
    expect(tickets).toMatchObject([{ state: "open" }]);
    const { winningAmountMax, winningAmountMin } = slip().current;
    expect(slip().progress).toMatchObject({
      ticketSerial: tickets[0]!.code,
      ticketPlacementResult: {
        winningAmountMax: expect.closeTo(winningAmountMax, 1),
        winningAmountMin: expect.closeTo(winningAmountMin, 1),
      },
    });
  });

  test("a rejection suggests the stake of its first sentence, and leaves no bet a banker", async () => {
    await fillSlip();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "reject", message: "Pentru evenimentul 812 cel mult 25 lei! Sună la 999!" });
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe(`${notCreated}\nPentru evenimentul 812 cel mult 25 lei!`);
    slip().closePlacementResult();
    slip().closePlacementResult();
    expect([slip().realMoney, slip().bets.map((bet) => bet.ticketBetBank)]).toEqual(["25.00", [0, 0, 0]]);
  });

  test.each<[string, object | undefined, string]>([
    ["silence", undefined, "loaded"],
    ["answer-lost", undefined, "loaded"],
    ["accept", { match: "add.json", status: 502 }, notCreated],
    ["silence", { match: "check.json", status: 500 }, "Nu s-a putut verifica biletul."],
  ])("%s with %j is settled by the check", async (kind, rule, outcome) => {
    await fillSlip();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind });
    if (rule) await sandbox.rule(rule);
    await slip().placeBet();
    await pass(9999);
    expect(slip().isBetSlipDisabled).toBe(true);
    await pass(1);
    expect([await verdictOf(slip()), slip().isBetSlipDisabled]).toEqual([outcome, false]);
  });

  test("the settlement of a ticket that the check has found does not open its result again", async () => {
    const { event } = await fillSlip(1);
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "silence" });
    await slip().placeBet();
    await pass(10_000);
    await verdictOf(slip());
    const [tags, reloads] = [tagsOf(slip()), vi.spyOn(BalanceCubit.instance, "updateBalance")];
    await sandbox.run("finish", { event });
    await until(() => reloads.mock.calls.length);
    expect(tags).not.toContain("createTicketLoaded");
  });

  test("the settlement of an earlier ticket is no verdict on the one that waits", async () => {
    const { matches, event } = await fillSlip(1);
    await logInToBet(sandbox);
    await slip().placeBet();
    await verdictOf(slip());
    slip().resetTicket();
    tapLive(matches[1]!);
    await sandbox.run("verdict", { kind: "silence" });
    await slip().placeBet();
    const [tags, reloads] = [tagsOf(slip()), vi.spyOn(BalanceCubit.instance, "updateBalance")];
    await sandbox.run("finish", { event });
    await until(() => reloads.mock.calls.length);
    expect([slip().isBetSlipDisabled, tags.includes("createTicketLoaded")]).toEqual([true, false]);
  });
});
