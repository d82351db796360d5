import { AuthenticationCubit } from "#/features/sports/offer";
import { ruleErrorMessage, type RuleGroups } from "#/features/sports/tickets";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";

const priorities: Record<RuleGroups, number> = {
  notAuthenticated: 0,
  invalidMarkets: 1,
  minTicketPayIn: 2,
  maxTicketPayIn: 3,
  maxBankBets: 4,
  maxNonBankBets: 5,
  minTicketCombinationAmount: 6,
  maxBetCount: 7,
  noSelectedSystem: 8,
  invalidPaymentInput: 9,
  insufficientFunds: 10,
  unavailableBets: 11,
  insufficientPlus4Bets: 12,
  plus4AlreadyAdded: 13,
  smallBetsForPlus4: 14,
  insufficientPlus5Bets: 15,
  plus5AlreadyAdded: 16,
  smallBetsForPlus5: 17,
  minTicketPayInBackend: 18,
  antepostCombination: 19,
  betBuilderTooFewSelections: 20,
  betBuilderSelectionUnavailable: 21,
  betBuilderError: 22,
  notRegistered: 98,
  maxGain: 99,
  none: 100,
};

const silentRules = new Set<RuleGroups>(["minTicketPayInBackend", "notRegistered", "none"]);

export const allowsPlacement = (violated: Iterable<RuleGroups>) => [...violated].every((rule) => silentRules.has(rule));

/** A player's session of the sportsbook comes a moment after the login: only a guest is asked to log in. */
function textOf(rule: RuleGroups) {
  if (rule !== "notAuthenticated" || UserModel.instance.visitor.value === "guest") return ruleErrorMessage(rule);
  return AuthenticationCubit.instance.isOverdue ? UtilsLocale.current.loadFailed : undefined;
}

/** Only the most important rule speaks; without one, or where it is a silent one, the calculator's first complaint does. */
export function bannerText(violated: Iterable<RuleGroups>, backendErrors: readonly string[] = []) {
  const texts = [...violated].toSorted((a, b) => priorities[a] - priorities[b]).map(textOf);
  const first = texts.find((text) => text !== undefined);
  return [first, ...backendErrors].find(Boolean) ?? "";
}
