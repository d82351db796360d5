/*
 * Runs the prematch and the live bet builder together with their slips against a sandboxed server,
 * from choosing outcomes through pricing to the verdict on the ticket. The tests open the
 * sportsbook first, which resets the instances and gives each a fresh builder and slip. Two clocks
 * are in play: until() polls in real time for what the network brings, while pass() moves the
 * faked intervals that the slips wait by. Rules, verdicts and odds in the sandbox are set before
 * the step that should meet them.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { delay } from "#/core";
import { type Event, LiveCubit, type LiveMatch, SportsCubit } from "#/features/sports/offer";
import { BetBuilderApiSocketDataProvider } from "#/features/sports/tickets";
import { appLifecycleSubject } from "#/platform";
import { withSandbox } from "#test";
import {
  livePickOf,
  logInToBet,
  openSportsbook,
  pass,
  pickOf,
  tap,
  tapLive,
  ticketsIn,
  until,
  verdictOf,
} from "../bettor.fixture";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { LiveTicketRulesCubit } from "../live/live-ticket-rules-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import { allBets } from "../prematch/ticket-state";
import { LiveBetBuilderCubit } from "./live-bet-builder-cubit";
import { PrematchBetBuilderCubit } from "./prematch-bet-builder-cubit";

const sandbox = withSandbox({ live: 16 });
beforeEach(() => void vi.stubGlobal("BRAND", "CRB"));

describe("prematch", () => {
  // A function and not a constant, because openSportsbook() resets the instances: a reference
  // taken earlier would point to a builder that is no longer in use.
  const builder = () => PrematchBetBuilderCubit.instance;
  const slip = () => TicketCubit.instance;
  const priced = () => until(() => !builder().isLoading);

  // The market comes before the outcome here, the other way round than in pickOf() and tap(). So
  // choose(event, 0, 1) is the second outcome of the first market, and tap(event, 1) is that same
  // outcome as a plain bet.
  function choose(event: Event, marketAt: number, outcomeAt = 0) {
    const { market, outcome, sport } = pickOf(event, outcomeAt, marketAt);
    builder().addOrRemoveOutcome(outcome, market, event, sport);
  }

  async function openEvent() {
    const { events, told } = await openSportsbook();
    const event = (await SportsCubit.instance.fetchEvent(events[0]!.id))!;
    // Hands the fetched markets to the cubit, so that the outcomes chosen from this event are ones
    // that the offer knows too.
    SportsCubit.instance.updateEventMarkets(event.id, event.markets);
    choose(event, 0);
    await priced();
    return { event, events, told };
  }

  test("it can go to the slip only with the price of exactly its rows, and is then re-offered and booked as one bet", async () => {
    const { event } = await openEvent();
    choose(event, 1);
    // Checked before any wait: the price at hand is still that of one row, and it must not pass
    // for the price of two.
    expect([builder().isBetBuilderPlaceable, builder().totalOdd]).toEqual([false, "-"]);
    await priced();
    expect(builder().isBetBuilderPlaceable).toBe(true);
    const { totalOdd } = builder();
    await logInToBet(sandbox);
    tap(event, 1);
    slip().addCustomBet(builder().customBet);
    // The slip does not take over the builder's price but asks for its own, hence the dash at
    // first. The event counts as absent because the custom bet has replaced the plain one and is
    // not itself reported as a pick of the event.
    expect([slip().totalQuota, slip().isEventPresentOnBetslip(event)]).toEqual(["-", false]);
    await until(() => slip().totalQuota === totalOdd);
    await sandbox.run("verdict", { kind: "re-offer" });
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe("reOffer");
    await slip().acceptReOffer();
    expect(await verdictOf(slip())).toBe("loaded");
  });

  test("it and a plain bet of its event take each other's place, and the stake stays", async () => {
    const { event } = await openEvent();
    choose(event, 1);
    await priced();
    tap(event);
    slip().setCustomBetValue(50);
    slip().addCustomBet(builder().customBet);
    const { id } = tap(event);
    // One group with one bet: the second tap has put the plain bet in the place of the custom one
    // instead of adding to it.
    expect([...slip().current.ticketBets.values()]).toMatchObject([[{ eventMarketOutcomeId: id, isCustomBet: false }]]);
    expect(slip().realMoney).toBe("50.00");
  });

  test("another built bet of its event is not taken for one that nobody could check", async () => {
    const { event } = await openEvent();
    await logInToBet(sandbox);
    await sandbox.run("verdict", { kind: "silence" });
    await sandbox.rule({ match: "check.json", status: 500 });
    // The builder is not emptied between the rounds, so the first bet has two rows and the second
    // has those two and a third. Both belong to one event, and just their selections tell them
    // apart.
    for (const marketAt of [1, 2]) {
      slip().deleteAllBets();
      choose(event, marketAt);
      await priced();
      slip().addCustomBet(builder().customBet);
      await until(() => slip().totalQuota !== "-");
      await slip().placeBet();
      // No verdict comes, so the wait has to run out on the faked clock before the slip turns to
      // the check, which is set to fail.
      await pass(10_000);
      await verdictOf(slip());
      slip().setTicketPlacementStatusClosed();
    }
    expect(await ticketsIn(sandbox)).toHaveLength(2);
  });

  test("a failure drops the last row, unless a newer choice has overtaken it", async () => {
    const { event, told } = await openEvent();
    choose(event, 0, 1);
    // The second tap takes the row out again, while the price for the pair from one market is
    // still on its way. Its failure then arrives after the rows have changed and must not cost the
    // player the newest one.
    choose(event, 0, 1);
    choose(event, 1);
    await priced();
    // Four requests: one from opening the event and one for each of the three taps. Waiting for
    // them makes sure that the overtaken failure had its chance to do harm.
    await until(async () => (await sandbox.calls("custombet/calculate")).length === 4);
    expect([builder().customBet.selections.length, told()]).toEqual([2, []]);
    choose(event, 0, 1);
    await priced();
    // This time nothing newer follows, so the failing third row is dropped, the player is told
    // once, and the remaining two can be placed again.
    expect([builder().isBetBuilderPlaceable, told()]).toEqual([
      true,
      ["Nu s-a putut calcula rezultatul de bet builder."],
    ]);
  });

  test("an unfinished builder comes back once", async () => {
    const { event } = await openEvent();
    const leaveAndReturn = () => {
      builder().clearOutcomes();
      builder().restoreUnfinishedBetBuilder(event, pickOf(event).sport);
      return builder().selectedOutcomes.length;
    };
    builder().saveUnfinishedBetBuilder();
    // The first return uses up what was saved, so the second finds nothing.
    expect([leaveAndReturn(), leaveAndReturn()]).toEqual([1, 0]);
  });

  test("a custom bet is placed at today's price alone, however late that can be had", async () => {
    const { event } = await openEvent();
    await logInToBet(sandbox);
    choose(event, 1);
    await priced();
    // Both are kept from before the change, as the end of the test sets the odd back and expects
    // the old total again.
    const [{ odd }, { totalOdd }] = [pickOf(event).outcome, builder()];
    await sandbox.run("odd", { event: String(event.id), odd: 50 });
    // Waits until the feed's change shows in the event. The builder's bet must still carry the
    // older, lower price, or the test would not prove that the slip refuses to use it.
    await until(() => pickOf(event).outcome.odd === 50);
    expect(builder().customBet.odd).toBeLessThan(50);
    await sandbox.rule({ match: "custombet/calculate", status: 500 });
    slip().addCustomBet(builder().customBet);
    await until(() => slip().priceRemarks.length);
    await slip().placeBet();
    expect([await verdictOf(slip()), slip().totalQuota]).toEqual(["Nu s-a putut calcula biletul.", "-"]);
    // Each round reports a return to the app, which makes the slip ask for the price again. The
    // pause runs in real time, since just the intervals are faked.
    await until(async () => {
      await delay(50);
      appLifecycleSubject.next("resumed");
      return Number(slip().totalQuota) >= 50;
    });
    expect(slip().priceRemarks).toEqual([]);
    // The last state is an ordinary update now: an equal one would be dropped, and the part moves back to the odd that it was picked at.
    slip().showBottomWidget();
    await sandbox.run("odd", { event: String(event.id), odd });
    await until(() => slip().totalQuota === totalOdd);
  });

  test("a custom bet on the slip follows its outcomes, and keeps its odd when it cannot be priced", async () => {
    const { event, events } = await openEvent();
    choose(event, 1);
    await priced();
    slip().addCustomBet(builder().customBet);
    const { odd } = tap(events[1]!);
    const customBet = () => allBets(slip().current.ticketBets)[0]!;
    await sandbox.run("odd", { event: String(event.id), odd: 50 });
    await until(() => customBet().odd >= 50);
    // The last price that could be had. From here on the calculation fails, so the parts may move
    // to 70 while the odd of the whole stays at this value.
    const kept = customBet().odd;
    await sandbox.rule({ match: "custombet/calculate", status: 500, times: 99 });
    await sandbox.run("odd", { event: String(event.id), odd: 70 });
    await until(() => customBet().selections[0]!.odd === 70);
    await sandbox.run("odd", { event: String(events[1]!.id), odd: odd + 1 });
    // The change in the other event makes the slip multiply anew: with 60 kept and the other odd
    // going from 2 to 3, the total would be 180. The small tolerance allows for rounding. Only
    // then is it certain that the kept odd outlived a recalculation.
    await until(() => Math.abs(slip().current.oddsMax - kept * (odd + 1)) < 0.02);
    expect(customBet().odd).toBe(kept);
  });
});

describe("live", () => {
  const builder = () => LiveBetBuilderCubit.instance;
  const slip = () => LiveTicketCubit.instance;
  // These tests partly run without a login, and that rule would then stand in the list beside the
  // ones under test.
  const rules = () => [...LiveTicketRulesCubit.instance.current].filter((rule) => rule !== "notAuthenticated");
  const priced = () => until(() => !builder().isLoading);

  /** As a button of the builder's tab does it. */
  function choose(match: LiveMatch, marketAt: number) {
    const { market, outcome } = livePickOf(match, 0, marketAt);
    builder().setEventCalculationId(match.idMatch);
    builder().addOrRemoveOutcome(outcome, market, "Market");
    // The slip follows the rows: with the last one gone it must go back to ordinary bets, or it
    // would go on judging an empty builder.
    if (builder().selectedOutcomes.length) slip().activateCustomBet();
    else slip().deactivateCustomBet();
  }

  test("its news leaves an ordinary slip alone, and so do the rules of a builder that was emptied", async () => {
    const { matches } = await openSportsbook();
    choose(matches[0]!, 0);
    await priced();
    expect([slip().totalQuota, rules()]).toEqual(["-", ["betBuilderTooFewSelections"]]);
    // The same choice again removes the row and leaves the builder empty before the ordinary bet
    // is tapped.
    choose(matches[0]!, 0);
    const { mboOddValue } = tapLive(matches[1]!);
    builder().subscribeToSelections();
    await until(() => builder().hasMatchBetBuilder(matches[1]!.idMatch, matches[1]!.idSport));
    expect([slip().totalQuota, rules(), builder().idMatch]).toEqual([mboOddValue.toFixed(2), [], ""]);
  });

  test("it is placed only with the price of its rows, which follows the feed and the stake", async () => {
    const [match] = (await openSportsbook()).matches;
    await logInToBet(sandbox);
    choose(match!, 0);
    await priced();
    choose(match!, 1);
    // Placed on purpose without waiting for the price of the second row, so the slip has to refuse
    // by itself.
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe("Biletul nu este valabil.");
    await priced();
    await sandbox.run("odd", { event: match!.idMatch, odd: 40 });
    await until(() => slip().current.oddsMax >= 40);
    slip().setCustomBetValue(2);
    expect([builder().customBet.oddValueChange, rules()]).toEqual(["increase", []]);
    // The win is the odd of the whole times the stake: at 44.50 and a stake of 2 it reads 89.00.
    expect(slip().potentialWinValue).toBe((builder().customBet.odd * 2).toFixed(2));
    await slip().placeBet();
    expect(await verdictOf(slip())).toBe("loaded");
    expect(JSON.stringify(await sandbox.calls("add.json"))).toContain(`${match!.team1Name} - ${match!.team2Name}`);
  });

  test("while its feed is away, its last price takes no bet", async () => {
    const [match] = (await openSportsbook()).matches;
    for (const marketAt of [0, 1]) choose(match!, marketAt);
    await priced();
    expect(builder().isBetBuilderPlaceable).toBe(true);
    // The refusal has to be in place before the feed is dropped, or the builder could reconnect at
    // once and the gap would go unseen.
    await sandbox.rule({ match: "OPEN live/custombet", status: 503, times: 99 });
    await sandbox.run("drop", { feed: "custombet" });
    // until() does not move the faked clock, so each round lets a second pass for the timers of
    // the slips and feeds. The comma then yields the condition itself.
    await until(async () => (await pass(1000), !builder().isBetBuilderPlaceable));
    await sandbox.run("clear-rules");
    await until(async () => (await pass(1000), builder().isBetBuilderPlaceable));
  });

  // The number is what remains in the end: none of the two rows that were booked, or all three
  // once the player has added one. The news of the booking is given in both cases.
  test.each([
    ["leaves the slip", 0],
    ["stays, if the player has changed it,", 3],
  ])("it %s when it proves booked after its result was closed", async (_, left) => {
    const { matches, told } = await openSportsbook();
    const [match] = matches;
    await logInToBet(sandbox);
    for (const marketAt of [0, 1]) choose(match!, marketAt);
    await priced();
    await sandbox.run("verdict", { kind: "silence" });
    await sandbox.rule({ match: "check.json", status: 500 });
    await slip().placeBet();
    await pass(10_000);
    expect(await verdictOf(slip())).toBe("Nu s-a putut verifica biletul.");
    slip().setTicketPlacementStatusClosed();
    // Must come after the result was closed and before the late news arrives, since it is this
    // change that marks the slip as the player's new work.
    if (left) choose(match!, 2);
    await until(async () => (await pass(1000), told().length));
    expect([slip().numberOfBets, builder().selectedOutcomes.length, told()]).toEqual([
      left,
      left,
      [expect.stringMatching(/acceptat/)],
    ]);
  });

  test("its rows stay on offer through a new connection, after the match's page was left", async () => {
    const [{ idMatch }] = (await openSportsbook()).matches as [LiveMatch];
    const offer = LiveCubit.instance;
    const match = () => offer.liveFullState.peek().getMatchById(idMatch);
    const listed = match().matchBets.size;
    const leavePage = offer.followMatch(idMatch);
    await until(() => match().matchBets.size > listed);
    choose(match(), 0);
    // This index lies past the end of the markets that the list had, so it exists just because the
    // page's fuller set has been loaded.
    choose(match(), listed);
    await priced();
    leavePage();
    const seen: string[] = [];
    offer.states$.subscribe(({ kind }) => seen.push(kind));
    offer.resetConnection();
    // The stream is subscribed to before the reset, so the reload cannot be missed. That the
    // fuller set returns though the page was left shows that the chosen rows keep the match
    // followed.
    await until(() => seen.includes("LiveMetaLoadedState") && match().matchBets.size > listed);
    await sandbox.run("odd", { event: idMatch, odd: 40 });
    await until(() => slip().current.oddsMax >= 40);
    expect([builder().selectedOutcomes.map((row) => row.isAvailable), rules()]).toEqual([[true, true], []]);
  });

  test("its match keeps its name and its start when it has ended", async () => {
    const [match] = (await openSportsbook()).matches;
    // Taken before the match ends, as it will be gone from the live state when they are compared.
    const { idMatch, team1Name, matchDateTime } = match!;
    choose(match!, 0);
    await sandbox.run("finish", { event: idMatch });
    await until(() => !LiveCubit.instance.liveFullState.peek().matches.has(idMatch));
    expect(builder().match).toMatchObject({ team1Name, matchDateTime });
  });

  test("the price of a match that was left is dropped", async () => {
    const { matches } = await openSportsbook();
    const heard: number[] = [];
    BetBuilderApiSocketDataProvider.instance.listenForEventCalculation().subscribe((it) => heard.push(it.eventId));
    choose(matches[0]!, 0);
    await priced();
    // Makes the answer to the next choice carry the id of the match that was left, as a late price
    // would. The id is text in the offer and a number in the message, hence the conversion.
    await sandbox.rule({ match: "event_calculation", body: { eventId: Number(matches[0]!.idMatch), odd: 99 } });
    builder().clearOutcomes();
    choose(matches[1]!, 0);
    await until(() => heard.length === 2);
    // The list can fill before the builder has dealt with the same message, so it gets a moment to
    // react. Still loading with an odd of 0 means that the foreign price was passed over.
    await delay(0);
    expect([builder().eventCalculation.odd, builder().isLoading]).toEqual([0, true]);
  });
});
