import { expect, test } from "vitest";
import { UserModel } from "#/session";
import { withSandbox } from "#test";
import { enterSportsbook } from "../punter.fixture";
import { TicketApiDataProvider } from "../ticket-api-data-provider";
import { ticketCodeValidator } from "./ticket-codes";
import { TicketHistoryItem } from "./ticket-history-item";

const sandbox = withSandbox({ stopped: true });
const api = () => TicketApiDataProvider.instance;
const page = { offset: 0, count: 20 };
const systemTexts = (ticket: TicketHistoryItem) =>
  TicketHistoryItem.systemTicketInfos(ticket).map(({ systemText }) => systemText);

test("the open prematch tickets are read although they have no results", async () => {
  await enterSportsbook(sandbox);
  const tickets = await api().getPrematchTicketHistory(page, ["open"], {
    statuses: ["accepted"],
    getCashoutedTickets: false,
  });
  expect(tickets.map((ticket) => [TicketHistoryItem.typeFormatted(ticket), systemTexts(ticket)])).toEqual([
    ["SIMPLU", []],
    ["SISTEM", ["1F+2/3"]],
    ["SIMPLU", []],
    ["SIMPLU", []],
  ]);
  expect(tickets[2]!.bets).toMatchObject([
    {
      customBet: true,
      results: { ft: "" },
      prematchCustomSelections: [{ marketName: "Final", resolutionStatus: "open" }, { marketId: 29 }],
    },
  ]);
  expect(tickets.every(({ normalTicketHash }) => ticketCodeValidator.test(normalTicketHash))).toBe(true);
});

test("ended tickets come page by page, with their results", async () => {
  await enterSportsbook(sandbox);
  const prematch = (offset: number) => api().getPrematchTicketHistory({ offset, count: 20 }, ["won", "lost"]);
  const [first, second] = [await prematch(0), await prematch(20)];
  expect(new Set([...first, ...second].map(({ ticketId }) => ticketId)).size).toBe(27);
  expect(new Set(first.map(({ status }) => status))).toEqual(new Set(["won", "lost", "cashouted", "cancelled"]));

  const live = await api().getLiveTicketHistory(page, ["lost", "payedout", "won"]);
  expect(live.slice(0, 4).map((ticket) => [ticket.status, systemTexts(ticket)])).toEqual([
    ["won", []],
    ["lost", []],
    ["won", ["2/3"]],
    ["cashouted", []],
  ]);
  expect(live[0]!.bets[0]).toMatchObject({
    resolutionStatus: "won",
    results: { ft: expect.stringMatching(/^\d:\d$/) },
  });
});

test("lists that are refused whatever the token share one renewal, then fail, and log nobody out", async () => {
  await enterSportsbook(sandbox);
  await sandbox.rule({ match: "ticketsHistory", status: 401, times: 99 });
  const load = () =>
    expect(api().getLiveTicketHistory(page, [])).rejects.toMatchObject({ errorMap: { statusCode: 401 } });
  await Promise.all([load(), load()]);
  await load();
  expect(await sandbox.calls("authenticate")).toHaveLength(2);
  expect(UserModel.instance.visitor.value).toBe("player");
});

test.each([
  ["X6CASTIGA", "won"],
  ["X6UNKNOWN", "undefined"],
  ["../check-code/X6CASTIGA", "undefined"],
  ["X6CASTIGA?x=", "undefined"],
])("the text %s is only ever a code, and finds a ticket that is %s", async (code, status) => {
  expect((await api().verifyTicket(code))?.status).toBe(status);
});

test("bets are grouped where their event first stands, and a live ticket's least win is its groups' lowest", () => {
  const ticket = TicketHistoryItem.fromLiveJson({
    bets: [{ matchId: "9" }, { matchId: "7" }, { matchId: "9", type: "custom_bet" }],
    ticketCombinationGroups: [
      { minGain: 12.5, numberOfCombinations: 1 },
      { minGain: 3, numberOfCombinations: 3 },
    ],
  });
  const groups = [...TicketHistoryItem.betsGroupedByEventId(ticket)];
  expect(groups.map(([id, bets]) => [id, bets.map(({ customBet }) => customBet)])).toEqual([
    [9, [false, true]],
    [7, [false]],
  ]);
  expect([ticket.minWinnings, TicketHistoryItem.totalCombinations(ticket)]).toEqual([3, 4]);
});
