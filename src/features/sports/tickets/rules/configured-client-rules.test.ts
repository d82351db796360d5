/*
 * Tests the ticket limits and the checks made with them against a sandboxed platform. The first
 * tests feed configurations through `getClientConfiguration` and read back the limits; the later
 * ones call the checks directly and count on the default limits. Broken rules are partly compared
 * as the messages that the slip would show.
 */
import { expect, test } from "vitest";
import { LiveCubit } from "#/features/sports/offer";
import { withSandbox } from "#test";
import { TicketBet } from "../slip/ticket-bet";
import startTickets from "../start-tickets";
import { ConfiguredClientRules } from "./configured-client-rules";
import { ruleErrorMessage } from "./rule-error-message";

const sandbox = withSandbox({ stopped: true });
/**
 * A function, so that the instance is looked up at each use and not once when the module loads.
 */
const rules = () => ConfiguredClientRules.instance;

test("the limits are the usual ones until the platform's have come, follow its changes and outlast its failures", async () => {
  const allows = (betCount: number) => rules().checkBetCount(betCount, "combo").violated.length === 0;
  // The count is that of bets already held: with 29 a thirtieth still fits, with 30 no more do.
  expect([allows(29), allows(30)]).toEqual([true, false]);

  startTickets();
  LiveCubit.instance.connect();
  // The limits are changed only once the subscription is there, as a change sent earlier could go
  // unheard.
  await expect.poll(() => sandbox.calls("HEAR live/socket.io subscribe")).toHaveLength(1);
  await sandbox.run("ticket-limits", { maxBets: 5 });
  await expect.poll(() => allows(5)).toBe(false);

  // The failed request must neither throw nor bring back the default of 30, so the limit of 5
  // still holds.
  await sandbox.rule({ match: "clientConfiguration", status: 500 });
  await rules().getClientConfiguration();
  expect([allows(4), allows(5)]).toEqual([true, false]);
});

/**
 * The group doubles as translation key, so one helper makes rules that are found by either. The
 * `dataType` matters only for `min_ticket_payin`, where it selects the stake per combination
 * unless the ticket is a combo.
 */
const rule = (group: string, ticketType: string, ...values: (string | number)[]) => ({
  group,
  translationKey: group,
  ticketType,
  conditions: values.map((value) => ({ value, dataType: "combinationAmount" })),
});

// Each row gives a title, the rules sent, then the limit, the mode and the value expected. Type
// "9" belongs to no mode, so that rule is dropped and the system limit stays 30.
test.each([
  ["the first condition holds", [rule("max_bet_count", "3", 25, 7)], "maxBetCount", "combo", 25],
  [
    "other ticket types keep theirs",
    [rule("max_bet_count", "3", 25), rule("max_bet_count", "9", 2)],
    "maxBetCount",
    "system",
    30,
  ],
  [
    "a value that is no number gives the default",
    [rule("max_bet_count", "3", 25), rule("max_bet_count", "3", "abc")],
    "maxBetCount",
    "combo",
    30,
  ],
  [
    "a system's least stake is per combination",
    [rule("min_ticket_payin", "2", "0.5")],
    "minTicketCombinationAmount",
    "system",
    0.5,
  ],
  ["a combination's least stake never is", [rule("min_ticket_payin", "3", "0.5")], "minTicketPayIn", "combo", 0.5],
  [
    "a rule without conditions is skipped",
    [rule("max_bet_count", "3"), rule("restriction_max_gain", "3", 99)],
    "maxGain",
    "combo",
    99,
  ],
] as const)("in a configuration %s", async (_, sent, limit, mode, value) => {
  await sandbox.rule({ match: "clientConfiguration", body: { config: { rules: sent } } });
  await rules().getClientConfiguration();
  expect(rules().getValueForTicketType(limit, mode)).toBe(value);
});

// A stake equal to the maximum passes, as only a greater one breaks the rule. The last three rows
// skip the balance check: the balance is unknown, the ticket is an agency one, or there are no
// bets.
test.each([
  [0.5, 0.2, "online", 1, "Miza minimă este de 1 leu."],
  [30_001, 0.2, "online", 1, "Miza maximă este 30000 lei."],
  [5, 0.2, "online", 1, "Fonduri insuficiente."],
  [1, 1, "online", 1, ""],
  [30_000, -1, "online", 1, ""],
  [5, 0.2, "agency", 1, ""],
  [5, 0.2, "online", 0, ""],
] as const)("a stake of %d with a balance of %d, %s, on %d bets: %j", (stake, balance, betMode, betCount, message) => {
  const { violated, satisfied } = rules().checkStake(betCount, "combo", stake, balance, betMode);
  expect(violated.map(ruleErrorMessage).join()).toBe(message);
  // Every group must be in one of the two lists, or a slip would keep a fault that has since been
  // mended.
  expect([...violated, ...satisfied].sort()).toEqual(["insufficientFunds", "maxTicketPayIn", "minTicketPayIn"]);
});

// The stake of 0.99 is just under the default minimum of 1. A size of 0 still counts as chosen,
// because only the number of sizes is checked.
test("only a system needs a size and a least stake for each combination", () => {
  const broken = (mode: "system" | "combo", sizes: number[]) =>
    [rules().checkLiveCombinations(mode, sizes), rules().checkStakePerCombination(mode, 0.99)].flatMap(
      ({ violated }) => violated,
    );
  expect(broken("system", [])).toEqual(["noSelectedSystem", "minTicketCombinationAmount"]);
  expect(broken("system", [0])).toEqual(["minTicketCombinationAmount"]);
  expect(broken("combo", [])).toEqual([]);
});

test("an antepost tournament takes one bet, and the message names it", () => {
  const bet = (sportId: number, tournamentId: number) => ({
    ...TicketBet.initial,
    sportId,
    tournamentId,
    tournamentName: `Cupa ${tournamentId}`,
  });
  // Only sport 88 counts as antepost, so the two bets of sport 4 on tournament 2 do not clash with
  // the one of sport 88.
  const allowed = [bet(88, 1), bet(88, 2), bet(4, 2), bet(4, 2)];
  expect(rules().checkAntePosts(allowed).satisfied).toEqual(["antepostCombination"]);
  expect(
    rules()
      .checkAntePosts([...allowed, bet(88, 2)])
      .violated.map(ruleErrorMessage),
  ).toEqual(["Numărul maxim de selecții pentru Cupa 2 este 1."]);
});
