/*
 * Gives the text for a broken rule. `ruleErrorMessage` picks the group's function and hands it the
 * current texts, so a change of language shows at the next call. Most entries need nothing but
 * those texts; some add the brand's `cageCode`, and the antepost one reads state that
 * `ConfiguredClientRules` keeps from its last check.
 */
import { Brand } from "#/config";
import { SportsbookLocale } from "#/texts";
import { ConfiguredClientRules } from "./configured-client-rules";
import type { RuleGroups } from "./rule-groups";

/**
 * The `Record` type makes the compiler demand an entry for each group, including those whose text
 * is "".
 */
const messages: Record<RuleGroups, (texts: typeof SportsbookLocale.current) => string> = {
  maxBetCount: (texts) => texts.ticketBetsNumberTooHigh,
  minTicketPayIn: (texts) => texts.ticketPayInTooLow,
  minTicketPayInBackend: () => "",
  maxTicketPayIn: (texts) => texts.ticketPayInTooHigh,
  minTicketCombinationAmount: (texts) => texts.ticketMinimumStake,
  maxGain: (texts) => texts.ticketErrorMaxPotentialWin,
  maxBankBets: (texts) => texts.ticketBankerBetTooHigh,
  maxNonBankBets: (texts) => texts.ticketNonBankerBetTooHigh,
  none: () => "",
  noSelectedSystem: (texts) => texts.noTicketSystemIsSelected(Brand.fromEnvironment().cageCode),
  invalidMarkets: (texts) => texts.ticketErrorInvalidMarkets,
  insufficientFunds: (texts) => texts.ticketErrorInsufficientFunds,
  invalidPaymentInput: (texts) => texts.ticketErrorInvalidInput(Brand.fromEnvironment().cageCode),
  unavailableBets: (texts) => texts.ticketErrorBetNotAvailable,
  notAuthenticated: (texts) => texts.logInToPlaceBetErrorMessage(Brand.fromEnvironment().cageCode),
  insufficientPlus4Bets: (texts) => texts.ticketErrorInsufficientPlus4Bets,
  plus4AlreadyAdded: (texts) => texts.ticketErrorPlus4BetAlreadyAdded,
  smallBetsForPlus4: (texts) => texts.ticketErrorPlus4SmallBetAdded,
  insufficientPlus5Bets: (texts) => texts.ticketErrorInsufficientPlus5Bets,
  plus5AlreadyAdded: (texts) => texts.ticketErrorPlus5BetAlreadyAdded,
  smallBetsForPlus5: (texts) => texts.ticketErrorPlus5SmallBetAdded,
  notRegistered: () => "",
  antepostCombination(texts) {
    // The set holds one name at most, that of the tournament found twice by the last
    // `checkAntePosts`. Ask for the message before another check clears it; with an empty set the
    // name is "".
    const [tournament = ""] = ConfiguredClientRules.instance.antePostTournamentNames;
    return texts.antePostLimitMessage(tournament);
  },
  betBuilderSelectionUnavailable: (texts) => texts.betBuilderSomeSelectionsAreNotAvailable,
  betBuilderTooFewSelections: (texts) => texts.betBuilderAddMoreSelectionsErrorMsg,
  betBuilderError: (texts) => texts.liveBetBuilderSocketErrorText,
};

/** What the slip says about a broken rule, in the current language; "" for those that it does not show. */
export const ruleErrorMessage = (group: RuleGroups) => messages[group](SportsbookLocale.current);
