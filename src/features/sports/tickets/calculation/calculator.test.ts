import { firstValueFrom } from "rxjs";
import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { betOn, enterSportsbook, ticketOf } from "../punter.fixture";
import type { PreMatchTicket } from "../slip/prematch-ticket";
import { TicketApiDataProvider } from "../ticket-api-data-provider";
import { TicketApiSocketDataProvider } from "./ticket-api-socket";

const sandbox = withSandbox({ stopped: true });

function price(ticket: PreMatchTicket) {
  const answer = firstValueFrom(TicketApiSocketDataProvider.instance.calculateTicket());
  TicketApiSocketDataProvider.instance.sendTicket(ticket);
  return answer;
}

const fourBets = async () =>
  (await enterSportsbook(sandbox)).prematch.slice(0, 4).map((event) => ({ ...betOn(event), odd: 2 }));

test("a combination is priced with its bonus, also on a connection made anew, which never names the player", async () => {
  const bets = await fourBets();
  expect(await price(ticketOf(bets, 10))).toMatchObject({
    errors: [],
    oddMax: 16,
    winningAmountMax: 160,
    ticketAppliedBonus: { minPercentage: 3, amountMax: 4.8 },
    nextPotentialAccumulatorBonuses: expect.arrayContaining([
      { bonusPercent: 5, minBetCount: 5, maxBetCount: 5, minOddValue: 1.25, numOfValidBets: 4 },
    ]),
  });

  await sandbox.run("drop", { feed: "ticket-calculator" });
  const registrations = () => sandbox.calls("HEAR ticket-calculator/socket.io registration");
  await expect.poll(registrations).toHaveLength(2);
  const [first, second] = await registrations();
  expect(first!.body).toEqual({ type: "Web", language: { default: "ro" }, data: { routingKey: expect.any(String) } });
  expect(second!.body).toEqual(first!.body);
  expect((await price(ticketOf(bets, 0.5))).riskManagement.restrictions).toEqual(["Miza minima este 1 lei!"]);
});

test.each([
  [
    [[4], [2]],
    0,
    [
      [1, 4, false],
      [2, 6, true],
      [3, 4, false],
      [4, 1, true],
    ],
  ],
  [
    [[3]],
    1,
    [
      [1, 3, false],
      [2, 3, false],
      [3, 1, true],
    ],
  ],
  [
    [[]],
    1,
    [
      [1, 3, false],
      [2, 3, false],
      [3, 1, false],
    ],
  ],
])("a system of the sizes %j with %i bankers lists every size", async (sizes, bankers, chips) => {
  const bets = (await fourBets()).map((bet, at) => ({ ...bet, isFix: at < bankers }));
  const unit = (await price(ticketOf(bets, 10, sizes))).ticketUnits.at(-1)!;
  expect(unit.independentBets.banker).toBe(bankers);
  expect(
    unit.availableSelectedSystems.map((each) => [each.selectedSystems[0], each.numberOfCombinations, each.selected]),
  ).toEqual(chips);
});

test("two outcomes of one market stand together as ways only", async () => {
  const [event] = (await enterSportsbook(sandbox)).prematch;
  const bets = [betOn(event!, 0), betOn(event!, 1)];
  expect(await price(ticketOf(bets))).toMatchObject({
    errors: [{ detail: "Piețe nevalide de combinat" }],
    ticketUnits: [],
  });
  expect((await price(ticketOf(bets.map((bet) => ({ ...bet, isWays: true }))))).numberOfCombinations).toBe(2);
  expect((await TicketApiDataProvider.instance.getMarketConfig())?.allowedCombiningMarkets.get(1)).toEqual(
    new Set([26, 68]),
  );
});
