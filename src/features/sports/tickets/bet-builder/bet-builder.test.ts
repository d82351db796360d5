import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { enterSportsbook, heard, liveRequest, place, placeLive, ticketOf } from "../punter.fixture";
import { LiveTicketBet } from "../slip/live-ticket";
import { TicketBet } from "../slip/ticket-bet";
import { TicketApiDataProvider } from "../ticket-api-data-provider";
import { LiveMatchCustomBet } from "./custom-bets";
import { BetBuilderApiSocketDataProvider } from "./live-builder-socket";
import { BetBuilderPrematchApiDataProvider } from "./prematch-builder-data-provider";

const sandbox = withSandbox({ stopped: true });

test("a prematch choice narrows what can join it, and is placed as one bet at its price", async () => {
  const [event] = (await enterSportsbook(sandbox)).prematch;
  const builder = BetBuilderPrematchApiDataProvider.instance;
  const [home, draw] = event!.outcomes.map(({ id }) => id);
  const offered = [...(await builder.fetchAllSelections(event!.id))!.selections.values()].flat();
  const left = [...(await builder.calculateOddsForSelections(event!.id, [home!])).selections.values()].flat();
  expect([offered.includes(draw!), left.includes(draw!)]).toEqual([true, false]);
  await expect(builder.calculateOddsForSelections(event!.id, [home!, draw!])).rejects.toThrow("400");
  expect((await builder.fetchAllSelections(1))!.selections.size).toBe(0);

  const chosen = left.slice(0, 2);
  const { odds } = await builder.calculateOddsForSelections(event!.id, chosen);
  const selections = chosen.map((outcomeId) => ({ outcomeId, marketId: 1, marketName: "", outcomeName: "", odd: 2 }));
  const { ticketUuid } = await place(ticketOf([{ ...TicketBet.initial, isCustomBet: true, selections, odd: odds }]));
  expect(await TicketApiDataProvider.instance.checkTicketByUuid(ticketUuid)).toMatchObject({
    status: { value: "OPEN" },
    oddMax: odds,
  });
});

test("a live price follows the match, also over a break of the connection, and is placed as one bet", async () => {
  const [match] = (await enterSportsbook(sandbox)).live;
  const socket = BetBuilderApiSocketDataProvider.instance;
  const [matches, prices] = [heard(socket.listenForEventSelections()), heard(socket.listenForEventCalculation())];
  const choose = (...outcomes: string[]) =>
    socket.subscribeToCalculation({ id: `${match!.id}-custombet`, eventId: match!.id, outcomes });
  const home = match!.outcomes[0]!.idMbo;
  socket.subscribeToSelections();
  choose(home);
  await expect.poll(() => prices).toHaveLength(1);
  expect(matches.map(({ eventSelections }) => eventSelections[0]!.id)).toContain(match!.id);
  const chosen = [home, prices[0]!.selections[1]!.outcomes[0]!.id];
  choose(...chosen);
  await expect.poll(() => prices).toHaveLength(2);

  await sandbox.run("drop", { feed: "custombet" });
  await sandbox.run("odd", { event: match!.id, odd: 99 });
  await expect.poll(() => prices.at(-1)!.odd).toBeGreaterThanOrEqual(99);

  const eventCalculation = prices.at(-1)!;
  const selections = chosen.map((outcomeId) => ({
    outcomeId,
    marketId: "",
    marketName: "",
    outcomeName: "",
    odd: 2,
    isAvailable: true,
  }));
  const bet = LiveTicketBet.fromCustomBet({
    ...LiveMatchCustomBet.initial,
    selections,
    odd: eventCalculation.odd,
    eventCalculation,
  });
  const { metadata, ticket } = liveRequest([], 10);
  const { ticketUuid } = await placeLive({ metadata, ticket: { ...ticket, bets: [bet] } });
  expect(await TicketApiDataProvider.instance.checkLiveTicketByUuid(ticketUuid)).toMatchObject({
    status: { value: "OPEN" },
    ticketBets: [{ oddValue: eventCalculation.odd, selections: [{ bet: { betDisplayName: "Final" } }, {}] }],
  });
});
