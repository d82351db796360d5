/*
 * Drives the prematch slip as a bettor would, against a sandbox whose answers, prices and
 * suspensions each test can change. A test opens the sportsbook, taps outcomes, waits for the
 * price or for a condition, and then reads the slip's figures, rules and availability. The first
 * group covers editing and pricing, the second changes in the offer, the third what a slip
 * restored from storage does. In that last group a second `openSportsbook` stands for the restart,
 * so what was saved before it matters.
 */
import { effect } from "@preact/signals";
import { describe, expect, test } from "vitest";
import { delay } from "#/core";
import { SportsCubit } from "#/features/sports/offer";
import { ConfiguredClientRules, ruleErrorMessage } from "#/features/sports/tickets";
import { StorageService } from "#/platform";
import { withSandbox } from "#test";
import { logInToBet, openSportsbook, pass, pickOf, tagsOf, tap, until } from "../bettor.fixture";
import { TicketCubit } from "./ticket-cubit";
import { ticketToPlace } from "./ticket-requests";
import { allBets } from "./ticket-state";

const sandbox = withSandbox();
/**
 * Looked up at each call, since a test may dispose of the slip and open another; a kept reference
 * would be to the old one.
 */
const slip = () => TicketCubit.instance;
const bets = () => allBets(slip().current.ticketBets);
/**
 * Spread into an array, so that a comparison also covers the order in which the rules were added.
 */
const rules = () => [...slip().current.violatedRules];
const availability = () => bets().map((bet) => slip().isBetAvailable(bet));
const stored = () => StorageService.instance.get("TicketCubit") as Record<string, unknown>;

describe("editing", () => {
  test("a tap tells each of its steps, redraws its own button alone, and is priced", async () => {
    const { events } = await openSportsbook();
    const tags = tagsOf(slip());
    const drawn: [number, boolean][] = [];
    for (const at of [0, 1]) {
      // An effect runs once when it is created, so the first two entries of `drawn` are those runs
      // and anything after them is a redraw. Only the button of the tapped outcome may add one.
      effect(() => void drawn.push([at, slip().isOutcomeSelected(pickOf(events[0]!, at).outcome.id, events[0]!.id)]));
    }
    const { odd } = tap(events[0]!);
    expect([drawn.slice(2), slip().totalQuota, slip().potentialWinValue]).toEqual([[[0, true]], "-", "-"]);
    await slip().whenPriced();
    // Whatever was told before the bet went in is cut off here; the rest is compared step by step,
    // including the steps that the price brings.
    expect(tags.slice(tags.indexOf("betAdded"))).toEqual([
      "betAdded",
      "ruleUpdate",
      "ruleUpdate",
      "update",
      "ruleUpdate",
    ]);
    // The stake was not touched, so the usual 10 applies and the win is ten times the odd.
    expect([slip().totalQuota, slip().potentialWinValue]).toEqual([odd.toFixed(2), (odd * 10).toFixed(2)]);
    expect(rules()).toEqual(["notAuthenticated"]);

    // The second tap takes the only bet off. The stake of 7 then falls back to 10, and an empty
    // slip breaks no rule, not even the one about logging in.
    slip().setCustomBetValue(7);
    tap(events[0]!);
    expect([drawn.slice(3), slip().realMoney, rules()]).toEqual([[[0, false]], "10.00", []]);
  });

  test("a bet beyond the limit is refused", async () => {
    const { events, told } = await openSportsbook();
    await sandbox.run("ticket-limits", { maxBets: 2 });
    await ConfiguredClientRules.instance.getClientConfiguration();
    // The third tap is the one refused: it asks for room with two bets already held and the limit
    // set to 2.
    for (const event of events.slice(0, 3)) tap(event);
    expect([bets().length, told()]).toEqual([2, ["Numărul maxim de pariuri este 30."]]);
  });

  test("quick stakes add up until one is typed, and the stake is held against limits and balance", async () => {
    const { events } = await openSportsbook();
    await logInToBet(sandbox);
    tap(events[0]!);
    // The first quick stake replaces the usual 10 and the others add up: 10, then 35, then 135.
    for (const value of ["ron10", "ron25", "ron100"] as const) slip().setUserDefaultBet(value);
    expect(slip().realMoney).toBe("135.00");
    slip().balance = 0.2;
    slip().setCustomBetValue(0.5);
    expect(rules()).toEqual(["minTicketPayIn"]);
    // The typed 0.5 ended the run of quick stakes, so this gives 50.00 and not 50.50.
    slip().setUserDefaultBet("ron50");
    expect([slip().realMoney, rules()]).toEqual(["50.00", ["insufficientFunds"]]);
    // The same stake of 50 is still above the balance of 0.2, but in this mode the balance no
    // longer counts against the slip.
    slip().switchBetMode("agency");
    expect([slip().taxAmount, rules()]).toEqual(["2.38", []]);
  });

  test("a system starts at its largest size, takes more, and starts again with a banker", async () => {
    const { events } = await openSportsbook();
    const after = async (step: () => void) => {
      step();
      await slip().whenPriced();
      const { combinations, selectedCombinations } = slip().current;
      // Sizes are sorted because a set keeps the order of choosing: here 4 is chosen before 2.
      return [combinations.map((each) => each.possibleCombinations), [...selectedCombinations].sort((a, b) => a - b)];
    };
    for (const event of events.slice(0, 4)) tap(event);
    // Four events make 4 singles, 6 pairs, 4 triples and 1 fourfold; the largest size, 4, is
    // chosen to begin with.
    expect(await after(() => slip().switchTicketMode("system"))).toEqual([[4, 6, 4, 1], [4]]);
    expect(await after(() => slip().updateSelectedBetCombination(1))).toEqual([
      [4, 6, 4, 1],
      [2, 4],
    ]);
    // The 6 pairs and the 1 fourfold.
    expect(slip().numberOfCombinations).toBe(7);
    // A banker leaves three events to combine: 3 singles, 3 pairs and 1 triple. The old choice of
    // 2 and 4 gives way to the new largest size, 3.
    expect(await after(() => slip().toggleFixBet(bets()[0]!))).toEqual([[3, 3, 1], [3]]);
    // Index 2 is now size 3, the only one chosen, so toggling it leaves none and the slip lacks a
    // system.
    expect(await after(() => slip().updateSelectedBetCombination(2))).toEqual([[3, 3, 1], []]);
    expect([slip().numberOfFixBets, rules()]).toEqual([1, ["notAuthenticated", "noSelectedSystem"]]);
  });

  test("the price of an earlier choice takes away no system size chosen since", async () => {
    const { events } = await openSportsbook();
    for (const event of events.slice(0, 4)) tap(event);
    slip().switchTicketMode("system");
    await slip().whenPriced();
    // Neither choice waits for its price. Sizes 1 and 2 join 4, so a late answer that restored an
    // earlier choice would show up as a count other than 3.
    for (const at of [0, 1]) slip().updateSelectedBetCombination(at);
    const numbersOfSizes = new Set<number>();
    slip().states$.subscribe((state) => numbersOfSizes.add(state.selectedCombinations.size));
    await slip().whenPriced();
    expect([...numbersOfSizes]).toEqual([3]);
  });

  test("a second outcome of a banker's event is a banker too", async () => {
    const { events } = await openSportsbook();
    for (const event of events.slice(0, 3)) tap(event);
    slip().switchTicketMode("system");
    slip().toggleFixBet(bets()[0]!);
    tap(events[0]!, 1);
    const [unit] = ticketToPlace(slip().current).ticketUnits;
    // Bets are listed by event, so the outcome tapped last stands second, next to the banker it
    // shares an event with.
    expect(unit!.ticketUnitBets.map((bet) => bet.banker)).toEqual([true, true, false, false]);
  });

  test("a price that is lost with the connection is asked for again", async () => {
    const { events } = await openSportsbook();
    const { odd } = tap(events[0]!);
    await slip().whenPriced();
    await sandbox.rule({ match: "calculateTicketResult", silent: true });
    const asked = async () => (await sandbox.calls("calculateTicket")).length;
    const before = await asked();
    slip().setCustomBetValue(20);
    // The request has to be out before the connection drops, or there would be no lost answer to
    // ask for again.
    await until(async () => (await asked()) > before);
    await sandbox.run("drop", { feed: "calculat" });
    await until(() => slip().potentialWinValue === (odd * 20).toFixed(2));
  });

  test("the calculator's errors show, a general one once, and go with the next good answer", async () => {
    const { events } = await openSportsbook();
    const errors: string[] = [];
    slip().states$.subscribe((it) => it.myTicketState === "calculateTicketError" && errors.push(it.errorMessage));
    tap(events[0]!);
    await slip().whenPriced();
    // The first two errors are not shown in the calculator's words but as one general message,
    // told once for both. The third concerns the combination, so it has its own message and also
    // breaks a rule.
    for (const [at, detail] of ["Miza minima", "Miza minima", "Piețe nevalide de combinat"].entries()) {
      await sandbox.rule({ match: "calculateTicketResult", body: { errors: [{ detail }] } });
      slip().setCustomBetValue(20 + at);
      await slip().whenPriced();
    }
    expect(errors).toEqual(["Nu s-a putut calcula biletul.", "Opțiunile selectate nu se pot combina!"]);
    expect(rules()).toContain("invalidMarkets");
    slip().setCustomBetValue(10);
    await slip().whenPriced();
    expect([rules(), slip().current.backendValidationErrors]).toEqual([["notAuthenticated"], []]);
  });

  const notPriced = "Nu s-a putut calcula biletul.";
  // Two rows fail twice, so that a repeated request gets no good answer either and the slip has to
  // give up.
  test.each([
    ["an unknown error", { body: { errors: [{ detail: "Blocat" }] } }, "Blocat"],
    ["a silent error", { body: { errors: [{ detail: "Miza minima" }] } }, notPriced],
    ["an empty answer", { body: { data: {} } }, notPriced],
    ["endless calls to register", { body: { errors: [{ detail: "Please register" }] }, times: 2 }, notPriced],
    ["silence", { silent: true, times: 2 }, notPriced],
  ])("after %s the slip says so, and shows no figures of the slip before", async (what, rule, remark) => {
    const { events } = await openSportsbook();
    tap(events[0]!);
    await slip().whenPriced();
    await sandbox.rule({ match: "calculateTicketResult", ...rule });
    tap(events[1]!);
    // With no answer coming, time is moved on for the slip to stop waiting by itself.
    await (what === "silence" ? pass(5000) : slip().whenPriced());
    // The first bet had been priced, so dashes prove that its figures were cleared and not left
    // beside the new bets.
    expect([slip().priceRemarks[0], slip().totalQuota, slip().potentialWinValue]).toEqual([remark, "-", "-"]);
    slip().setCustomBetValue(20);
    await until(() => !slip().priceRemarks.length);
  });

  test("a calculator that has forgotten the app is asked again, and its restriction is told", async () => {
    const { events } = await openSportsbook();
    const first = tap(events[0]!);
    await slip().whenPriced();
    await sandbox.run("calculator-forgets");
    await sandbox.run("ticket-limits", { maxWin: 10 });
    const second = tap(events[1]!);
    await slip().whenPriced();
    // The slip shows a rounded figure, so the product of the two odds is compared loosely.
    expect(Number(slip().totalQuota)).toBeCloseTo(first.odd * second.odd, 1);
    expect(slip().priceRemarks).toEqual([expect.stringContaining("Câștigul este prea mare")]);
  });
});

describe("the offer moves", () => {
  test("a new odd is marked for five seconds, priced and stored", async () => {
    const { events } = await openSportsbook();
    // The odd is read out as a number now, before the outcome can take its new one.
    const { id, odd: previousValue } = tap(events[0]!);
    await sandbox.run("odd", { event: String(events[0]!.id), odd: 19.5 });
    await until(() => slip().totalQuota === "19.50");
    expect(slip().betOddChanges.get(String(id))).toEqual({ oddValueChange: "increase", previousValue, newValue: 19.5 });
    expect(stored().ticketBets).toMatchObject({ [events[0]!.id]: [{ odd: 19.5 }] });
    await pass(5000);
    expect([slip().oddChanges.size, slip().betOddChanges.size]).toEqual([0, 0]);
  });

  // The sandbox counts outcomes and markets from 1, while `tap` counts from 0, so these rows hit
  // what a plain tap chooses.
  test.each([
    ["an outcome", { outcome: 1 }],
    ["a market", { market: 1 }],
    ["an event", {}],
  ])("the suspension of %s blocks its own bet, for as long as it lasts", async (_, what) => {
    const { events } = await openSportsbook();
    for (const event of events.slice(0, 2)) tap(event);
    await sandbox.run("suspend", { event: String(events[0]!.id), ...what });
    await until(() => rules().includes("unavailableBets"));
    expect(availability()).toEqual([false, true]);
    await slip().placeBet();
    expect(slip().progress).toMatchObject({ errorMessage: "Biletul nu este valabil." });
    await sandbox.run("suspend", { event: String(events[0]!.id), ...what, active: true });
    await until(() => !rules().includes("unavailableBets"));
  });

  test("a bet that left the slip locked comes back free", async () => {
    const { events } = await openSportsbook();
    const outcome = tap(events[0]!);
    await sandbox.run("suspend", { event: String(events[0]!.id), outcome: 1 });
    await until(() => !availability()[0]);
    // Leaves a started mark besides the lock, so the bet comes back free only if adding it clears
    // both.
    slip().addStartedEvent(events[0]!.id);
    slip().deleteBet(bets()[0]!);
    await sandbox.run("suspend", { event: String(events[0]!.id), outcome: 1, active: true });
    // The offer must be open again before the tap, because adding a bet takes its locks from the
    // outcome and market as they then are.
    await until(() => outcome.active);
    tap(events[0]!);
    expect(availability()).toEqual([true]);
  });
});

describe("after a restart", () => {
  test("the slip is back in its order, keeps an early tap, and finds out what has started", async () => {
    const before = (await openSportsbook()).events.slice(0, 3);
    // Tapped in reverse, so the order of the bets differs from that of the list and a slip rebuilt
    // in list order would fail.
    for (const event of before.toReversed()) tap(event);
    slip().setCustomBetValue(33);
    slip().setUserAuthenticated(true);
    await sandbox.run("start", { event: String(before[1]!.id) });

    const { events } = await openSportsbook();
    expect([slip().realMoney, slip().current.isUserAuthenticated]).toEqual(["33.00", false]);
    // Tapped before the restored slip has caught up with the offer; the bet must survive that and
    // stay last.
    tap(events[5]!);
    await pass(500);
    expect(bets().map((bet) => bet.eventId)).toEqual([...before.toReversed(), events[5]!].map(({ id }) => id));
    // The check for started events comes 8000 ms after the slip has caught up. One millisecond
    // short of that the cold start still holds, and the next step ends it.
    await pass(7999);
    expect(slip().current.coldStart).toBe(true);
    await pass(1);
    expect([slip().current.coldStart, availability()]).toEqual([false, [true, false, true, true]]);
    slip().deleteBet(bets()[1]!);
    expect(rules()).not.toContain("unavailableBets");
  });

  test("the message about a second bet on an antepost tournament names it at once", async () => {
    await openSportsbook();
    const event = [...SportsCubit.instance.events.value.values()].find(({ sportId }) => sportId === 88)!;
    for (const outcomeAt of [0, 1]) tap(event, outcomeAt);
    // Nothing is waited for after this restart, so the tournament's name has to come from the
    // stored bet.
    await openSportsbook();
    expect(rules()).toContain("antepostCombination");
    expect(ruleErrorMessage("antepostCombination")).toContain(`pentru ${event.tournamentName} este`);
  });

  test.each(["shows", "lacks"])("a bet on a market that the list %s takes today's odd at once", async (listing) => {
    const [listed] = (await openSportsbook()).events;
    const event = (await SportsCubit.instance.fetchEvent(listed!.id))!;
    // The first market is the one that the list brings; the last is found only in the event's full
    // data.
    const market = listing === "shows" ? 1 : event.markets.size;
    tap(event, 0, market - 1);
    await delay(0);
    slip().dispose();
    // The odd moves while no slip is open, so the new slip cannot hear of the change and has to
    // fetch today's value.
    await sandbox.run("odd", { event: String(event.id), market, odd: 21 });
    await openSportsbook();
    await pass(500);
    await until(() => slip().totalQuota === "21.00");
  });

  test("a bet whose market no page holds follows the feed, and is locked while its price cannot be had", async () => {
    const [listed] = (await openSportsbook()).events;
    const event = (await SportsCubit.instance.fetchEvent(listed!.id))!;
    const fourth = { event: String(event.id), market: 4 };
    const asked = async () => (await sandbox.calls(`events/${event.id}`)).length;
    tap(event, 0, 3);
    // One request is the test's own fetch above, the other comes from the slip, which follows the
    // event because no copy at hand has this market.
    await until(async () => (await asked()) === 2);
    await sandbox.run("odd", { ...fourth, odd: 21 });
    await until(() => slip().totalQuota === "21.00");

    await delay(0);
    slip().dispose();
    await sandbox.rule({ match: `events/${event.id}`, status: 503, times: 99 });
    await openSportsbook();
    await until(async () => (await asked()) === 3);
    // The slip's patience of 4000 ms runs out while requests fail, and the bet is locked until an
    // answer comes.
    await pass(4000);
    expect(availability()).toEqual([false]);
    await sandbox.run("clear-rules");
    await until(async () => (await pass(1000), availability()[0]));
    await sandbox.run("suspend", fourth);
    await until(() => !availability()[0]);
  });

  test("so does a bet on an event that only a daily-bonus list holds", async () => {
    const [event] = (await openSportsbook()).events;
    tap(event!);
    await sandbox.run("unlist", { event: String(event!.id) });
    await delay(0);
    slip().dispose();
    await sandbox.run("odd", { event: String(event!.id), odd: 21 });
    await openSportsbook();
    await pass(500);
    await until(() => slip().totalQuota === "21.00");
  });

  test.each([0, 99])(
    "a bet on an event of no list is open once the service has answered for it (%i failures)",
    async (times) => {
      const { events } = await openSportsbook();
      const lists = SportsCubit.instance.dailyBonusLists.value;
      // The event must be on no bonus list, or the offer would still know it after it is taken off
      // the others.
      const event = events.find(({ id }) => !lists.some((list) => list.events.has(id)))!;
      const { id } = event;
      tap(event);
      await sandbox.run("unlist", { event: String(id) });
      await delay(0);
      slip().dispose();
      if (times) await sandbox.rule({ match: `events/${id}`, status: 503, times });
      await openSportsbook();
      expect(SportsCubit.instance.allEvents.has(id)).toBe(false);
      await pass(500);
      await until(async () => (await pass(100), !slip().current.coldStart));
      // With no failures the event's own answer opens the bet; with 99 none has arrived yet, so it
      // stays locked until the rules are cleared.
      expect(availability()).toEqual([!times]);
      await sandbox.run("clear-rules");
      await until(async () => (await pass(1000), availability()[0]));
    },
  );

  test("so does a bet on a later line of a merged market", async () => {
    const [listed] = (await openSportsbook()).events;
    const event = (await SportsCubit.instance.fetchEvent(listed!.id, true))!;
    // The third outcome of this merged market belongs to its second line, which the sandbox counts
    // as market 3.
    tap(event, 2, 1);
    await delay(0);
    slip().dispose();
    await sandbox.run("odd", { event: String(event.id), market: 3, odd: 21 });
    await openSportsbook();
    await pass(500);
    await until(() => slip().totalQuota === "21.00");
  });

  test("each line of a merged market is locked or open by itself", async () => {
    const [listed] = (await openSportsbook()).events;
    const event = (await SportsCubit.instance.fetchEvent(listed!.id, true))!;
    const { lineIds } = [...event.markets.values()][1]!;
    const lines = lineIds.map((_, at) => ({ event: String(event.id), market: 2 + at }));
    // Outcomes 0 and 2 lie on different lines, so the two bets share a market but not an
    // `eventMarketId`.
    for (const outcomeAt of [0, 2]) tap(event, outcomeAt, 1);
    expect(bets().map((bet) => bet.eventMarketId)).toEqual(lineIds.slice(0, 2));
    SportsCubit.instance.updateEventMarkets(event.id, event.markets);
    for (const line of lines) await sandbox.run("suspend", line);
    await until(() => !availability().includes(true));
    await delay(0);
    slip().dispose();
    // Only the second line opens while the slip is closed. A lock kept for the market as a whole
    // would free both bets or neither.
    await sandbox.run("suspend", { ...lines[1], active: true });
    await openSportsbook();
    await pass(500);
    await until(() => availability().includes(true));
    expect(availability()).toEqual([false, true]);
  });

  // Each row spoils a good save. An unknown rule costs only itself and the bet stays; damaged bets
  // or errors, or a save that is no record, give an empty slip.
  test.each<[object | string, number]>([
    [{ violatedRules: ["RuleGroups.forgotten"], isTicketPlacementOngoing: false }, 1],
    [{ ticketBets: { 5: ["no bet"] } }, 0],
    [{ ticketBets: { 5: [] } }, 0],
    [{ backendValidationErrors: [3] }, 0],
    ["no slip", 0],
  ])("stored with %j, it has %i bets and can be used", async (damage, count) => {
    tap((await openSportsbook()).events[0]!);
    await slip().whenPriced();
    await delay(0);
    slip().dispose();
    StorageService.instance.save("TicketCubit", typeof damage === "string" ? damage : { ...stored(), ...damage });
    await openSportsbook();
    // The count of keys shows that a full record has been written again over the damaged one.
    expect([bets().length, slip().isBetSlipDisabled, Object.keys(stored()).length]).toEqual([count, false, 40]);
  });
});
