import type { OddValueChange } from "#/features/sports/offer";
import type { RuleGroups, TicketRuleCheckResult } from "#/features/sports/tickets";

/** One system size: `numberOfWins` out of `numberOfBets`. */
export interface BetCombination {
  readonly numberOfBets: number;
  readonly numberOfWins: number;
  readonly possibleCombinations: number;
}

export interface BetOddValueChange {
  readonly oddValueChange: OddValueChange;
  readonly previousValue: number;
  readonly newValue: number;
}

/** The quick-stake buttons with their amounts, in the order shown. */
export const DefaultBetValues = { ron10: 10, ron25: 25, ron50: 50, ron100: 100 } as const;
export type DefaultBetValue = keyof typeof DefaultBetValues;

/** "reverse" is towards the end of the list. */
export type ScrollDirection = "forward" | "reverse" | "idle";

export const usualStake = 10;
export const unknownBalance = -1;

export const oddMovement = (from: number, to: number): OddValueChange =>
  to === from ? "none" : to > from ? "increase" : "decrease";

/** The set with or without one member; the same object when it is so already. */
export function withMember<T>(set: ReadonlySet<T>, member: T, isIn: boolean): ReadonlySet<T> {
  if (set.has(member) === isIn) return set;
  return new Set(isIn ? [...set, member] : [...set].filter((each) => each !== member));
}

export const withCheckResult = (rules: ReadonlySet<RuleGroups>, { violated, satisfied }: TicketRuleCheckResult) =>
  new Set([...rules, ...violated].filter((group) => !satisfied.includes(group)));
