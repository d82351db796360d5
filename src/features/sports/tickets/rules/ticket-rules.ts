import { parseJsonToDouble } from "#/core";
import type { TicketMode } from "../slip/modes";
import type { ClientConfigurationRules } from "./client-configuration";

/** They hold until the platform has sent its own, and where it sends a value that is no number. */
export const defaultTicketRules = {
  maxBetCount: 30,
  minTicketPayIn: 1,
  minTicketCombinationAmount: 1,
  maxTicketPayIn: 30_000,
  maxGain: 200_000,
  maxBankBets: 10,
  maxNonBankBets: 20,
};

/** The limits of one ticket type. */
export type TicketRules = Readonly<typeof defaultTicketRules>;
export type Limit = keyof TicketRules;
export type LimitTables = Readonly<Record<TicketMode, TicketRules>>;

const modes = new Map<string, TicketMode>([
  ["1", "single"],
  ["2", "system"],
  ["3", "combo"],
]);
const limitsByGroup = new Map<string, Limit>([
  ["max_bet_count", "maxBetCount"],
  ["min_ticket_payin", "minTicketPayIn"],
  ["max_ticket_payin", "maxTicketPayIn"],
]);
const limitsByTranslationKey = new Map<string, Limit>([
  ["restriction_max_gain", "maxGain"],
  ["restriction_max_bank_bets", "maxBankBets"],
  ["restriction_max_non_bank_bets", "maxNonBankBets"],
]);

/** The tables with the limit that this rule sets; unchanged for any other rule. */
export function applyRule(tables: LimitTables, rule: ClientConfigurationRules): LimitTables {
  const [condition] = rule.conditions;
  const mode = modes.get(rule.ticketType);
  const named = limitsByGroup.get(rule.group) ?? limitsByTranslationKey.get(rule.translationKey);
  if (!condition || !mode || !named) return tables;
  const isPerCombination = named === "minTicketPayIn" && condition.dataType === "combinationAmount" && mode !== "combo";
  const limit = isPerCombination ? "minTicketCombinationAmount" : named;
  const value = parseJsonToDouble(condition, "value", defaultTicketRules[limit]);
  return { ...tables, [mode]: { ...tables[mode], [limit]: value } };
}
