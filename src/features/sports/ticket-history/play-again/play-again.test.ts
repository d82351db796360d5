import { expect, test, vi } from "vitest";
import { LiveBetBuilderCubit, LiveTicketCubit, TicketCubit } from "#/features/sports/betslip";
import { type Event, LiveCubit, SportsCubit } from "#/features/sports/offer";
import { Bet, TicketHistoryItem } from "#/features/sports/tickets";
import { withSandbox } from "#test";
import { recreateLiveTicket } from "./recreate-live-ticket";
import { recreatePrematchTicket } from "./recreate-prematch-ticket";
import { canRecreate } from "./recreate-ticket";

const sandbox = withSandbox();
const patiently = { timeout: 15_000 };

async function eventsOnOffer() {
  const offer = SportsCubit.instance;
  offer.fetchMeta();
  await expect.poll(() => offer.isLoaded.value, patiently).toBe(true);
  return [...offer.events.value.values()].filter((event) => event.sportId === 4);
}

function betOn(event: Event, outcomeAt = 0) {
  const [market] = event.markets.values();
  const eventMarketOutcomeId = [...market!.outcomes.keys()][outcomeAt]!;
  return { ticketBetId: eventMarketOutcomeId, eventId: event.id, eventMarketId: market!.id, eventMarketOutcomeId };
}

const onSlip = () => [...TicketCubit.instance.current.ticketBets.values()].flat();

test.each([
  ["a placed ticket", (bet: object) => bet],
  ["a prepared ticket", (bet: object, at: number) => ({ ...bet, ticketBetId: -1, banker: Number(at === 0) })],
])("the banker and the sizes of %s come back, also from a slow calculator", async (_, asListed) => {
  const bets = (await eventsOnOffer()).slice(0, 5).map((event) => betOn(event));
  const unitBets = [{ ticketBetId: bets[0]!.ticketBetId, banker: 1 }];
  const units = [9, 2, 3].map((size) => ({ selectedSystems: [size], unitBets }));
  const slip = TicketCubit.instance;
  await sandbox.rule({ match: "calculateTicketResult", times: 3, delay: 700 });

  const ticket = TicketHistoryItem.fromJson({ type: "System", stake: 33, bets: bets.map(asListed), units });
  expect(await recreatePrematchTicket(ticket)).toBe(true);
  expect(onSlip().map((bet) => bet.isFix)).toEqual([true, false, false, false, false]);
  expect(slip.current).toMatchObject({ paymentValue: 33, selectedCombinations: new Set([2, 3]) });
});

test("what has left the offer is skipped, but not what is in no list; with nothing left the slip stays as it was", async () => {
  const [event, other, ...events] = await eventsOnOffer();
  const lists = SportsCubit.instance.dailyBonusLists.value;
  const [promoted, started] = events.filter(({ id }) => !lists.some((list) => list.events.has(id)));
  await sandbox.run("unlist", { event: String(promoted!.id) });
  await sandbox.run("start", { event: String(started!.id) });
  await eventsOnOffer();
  expect(SportsCubit.instance.allEvents.has(promoted!.id)).toBe(false);
  const gone = { ...betOn(other!), eventId: 1 };
  const ofEvent = [betOn(event!), { ...betOn(event!, 1), eventMarketId: 1 }, betOn(event!, 2)];
  const bets = [gone, betOn(started!), ...ofEvent, betOn(promoted!)];
  expect(await recreatePrematchTicket(TicketHistoryItem.fromJson({ stake: 5, bets }))).toBe(true);
  expect(await recreatePrematchTicket(TicketHistoryItem.fromJson({ stake: 7, bets: [gone] }))).toBe(false);
  const open = [event!, promoted!].map((each) => ({ eventMarketOutcomeId: betOn(each).eventMarketOutcomeId }));
  expect(onSlip()).toMatchObject(open);
  expect(TicketCubit.instance.current.paymentValue).toBe(5);
});

test("a ticket waits for the offer, and does not come back without a bet that cannot be looked up", async () => {
  const [event, other] = await eventsOnOffer();
  const ticket = TicketHistoryItem.fromJson({ stake: 5, bets: [betOn(event!), betOn(other!)] });
  await sandbox.rule({ match: "distribution/api/v1/events", delay: 500 });
  SportsCubit.instance.fetchMeta();
  expect(await recreatePrematchTicket(ticket)).toBe(true);

  const calls = () => sandbox.calls(`events/${other!.id}`);
  const before = (await calls()).length;
  await sandbox.rule({ match: `events/${other!.id}`, status: 503, times: 99 });
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const failing = expect(recreatePrematchTicket({ ...ticket, stake: 7 })).rejects.toThrow();
  await expect.poll(async () => (await calls()).length).toBeGreaterThan(before);
  await vi.advanceTimersByTimeAsync(10_000);
  await failing;
  expect([onSlip().length, TicketCubit.instance.current.paymentValue]).toEqual([2, 5]);
});

test("a prepared ticket comes back with its built bet", async () => {
  const [built, other] = await eventsOnOffer();
  const markets = [...(await SportsCubit.instance.fetchEvent(built!.id))!.markets.values()].slice(0, 2);
  const selections = markets.map(({ marketId, outcomes }) => ({
    marketId,
    eventMarketOutcomeId: [...outcomes.keys()][0],
  }));
  const ticketBets = [
    { ...betOn(other!), event: { id: other!.id } },
    { event: { id: built!.id }, selections },
  ];
  const ticket = TicketHistoryItem.fromPreparedJson({ stakeAmount: 5, ticketBets }, 1);
  expect([canRecreate(ticket), await recreatePrematchTicket(ticket)]).toEqual([true, true]);
  expect(onSlip()).toMatchObject([{ eventId: built!.id, isCustomBet: true }, { eventId: other!.id }]);
});

/** On the first market of one match, and on the last of another, which the feed sends only when asked. */
async function liveBetsOnOffer() {
  const offer = LiveCubit.instance;
  offer.connect();
  await expect.poll(() => offer.isLoading.value, patiently).toBe(false);
  const matches = [...offer.liveFullState.value.matches.values()].slice(0, 2);
  const usual = matches[1]!.matchBets.size;
  const leave = offer.followMatch(matches[1]!.idMatch);
  await expect.poll(() => matches[1]!.matchBets.size, patiently).toBeGreaterThan(usual);
  const bets = matches.map(({ idMatch: matchId, sortedMatchBets }, at) => {
    const { idMb, idBet, mbOutcomes } = sortedMatchBets.at(-at)!;
    const betOutcome = { idMatchBetOutcome: [...mbOutcomes.values()].find(({ mboActive }) => mboActive)?.idMbo };
    return Bet.fromLiveJson({ matchId, bet: { idMatchBet: idMb, idBet }, betOutcome });
  });
  leave();
  offer.reloadData();
  await expect.poll(() => matches[1]!.matchBets.size, patiently).toBe(usual);
  return bets;
}

test("a live ticket comes back without its finished matches, in place of a bet that was being built", async () => {
  const [slip, builder, open] = [LiveTicketCubit.instance, LiveBetBuilderCubit.instance, await liveBetsOnOffer()];
  const finished = { ...open[0]!, eventId: 1 };
  const ticket = TicketHistoryItem.fromLiveJson({ bet: 15, ticketType: { title: "Sistem" } });

  builder.setEventCalculationId("1");
  expect(await recreateLiveTicket({ ...ticket, bets: [finished, ...open] })).toBe(true);
  expect(builder.idMatch).toBe("");
  expect(await recreateLiveTicket({ ...ticket, bets: [finished] })).toBe(false);
  const bets = open.map(({ idMatchBetOutcome }) => ({ idMatchBetOutcome }));
  expect(slip.current).toMatchObject({ payIn: 15, actualTicketMode: "system", bets });

  await sandbox.rule({ match: "SEND live", silent: true, times: 99 });
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const failing = expect(recreateLiveTicket({ ...ticket, bets: open.slice(1) })).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(10_000);
  await failing;
  expect(slip.current).toMatchObject({ bets });
  await expect.poll(async () => JSON.stringify((await sandbox.calls("HEAR live")).at(-1))).toContain("unsubscribe");
});
