import { BackendErrorMessages, type CalculateTicketResult, ruleErrorMessage } from "#/features/sports/tickets";
import { type BetCombination, withMember } from "../slip/slip-values";
import type { TicketState } from "./ticket-state";

type Errors = Pick<TicketState, "violatedRules" | "backendValidationErrors">;

/** An answer without errors clears those of earlier answers. */
export function errorsOf({ errors }: CalculateTicketResult, { violatedRules }: TicketState): Errors {
  const texts: string[] = [];
  for (const { detail } of errors) {
    const known = BackendErrorMessages.find(detail);
    if (!known) texts.push(detail);
    else if (known.isDisplayNeeded) {
      violatedRules = withMember(violatedRules, known.messageRuleGroup, true);
      texts.push(ruleErrorMessage(known.messageRuleGroup));
    }
  }
  for (const { messageRuleGroup } of errors.length ? [] : BackendErrorMessages.values) {
    violatedRules = withMember(violatedRules, messageRuleGroup, false);
  }
  return { violatedRules, backendValidationErrors: texts };
}

/** The risk restriction to show, if there is one. */
export function restrictionOf({ riskManagement }: CalculateTicketResult) {
  const [first] = riskManagement.restrictions;
  return first !== undefined && (BackendErrorMessages.find(first)?.isDisplayNeeded ?? true) ? first : undefined;
}

function bonusOf({ nextPotentialAccumulatorBonuses: [next], ticketAppliedBonus: applied }: CalculateTicketResult) {
  const isReachable = (next?.numOfValidBets ?? 0) >= 1;
  return {
    showProgressBar: isReachable && applied.minPercentage <= 0,
    showBonusWidget: isReachable || applied.minPercentage > 0,
    activeBonusValue: applied.minPercentage,
    bonusWinValue: applied.amountMax,
    bonusValidBetsCount: next?.numOfValidBets ?? 0,
    bonusPercent: next?.bonusPercent ?? 0,
    maxBetCount: next?.maxBetCount ?? 0,
    minBetCount: next?.minBetCount ?? 0,
    minOddValue: next?.minOddValue ?? 0,
    ...(next && { minimumOddForBonus: next.minOddValue }),
  };
}

/** Totals, system options and bonus; undefined for an answer that prices nothing. */
export function figuresOf(answer: CalculateTicketResult, isSystem: boolean) {
  const lastUnit = answer.ticketUnits.at(-1);
  const options = isSystem ? answer.ticketUnits.flatMap((unit) => unit.availableSelectedSystems) : [];
  if (!lastUnit || options.some((option) => !option.selectedSystems.length)) return undefined;

  const numberOfBets = lastUnit.availableSelectedSystems.length;
  const combinations = new Map<number, BetCombination>();
  const selectedCombinations = new Set<number>();
  for (const { selectedSystems, numberOfCombinations: possibleCombinations, selected } of options) {
    const size = selectedSystems[0]!;
    if (!combinations.has(size)) combinations.set(size, { numberOfBets, numberOfWins: size, possibleCombinations });
    if (selected) selectedCombinations.add(size);
  }
  return {
    winningAmountMax: answer.winningAmountMax,
    winningAmountMin: answer.winningAmountMin,
    oddsMax: answer.oddMax,
    numberOfCombinations: answer.numberOfCombinations,
    numberOfFixBets: lastUnit.independentBets.banker,
    selectedSystem: isSystem ? [] : lastUnit.selectedSystems,
    selectedCombinations,
    combinations: [...combinations.values()],
    ...bonusOf(answer),
  } satisfies Partial<TicketState>;
}
