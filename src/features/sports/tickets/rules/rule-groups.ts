/**
 * Lists the names of the rule groups and links known calculator errors to them. The union type is
 * derived from the list, so a new name here also needs its entry in the message table.
 */
const values = [
  "maxBetCount",
  "minTicketPayIn",
  "minTicketPayInBackend",
  "maxTicketPayIn",
  "minTicketCombinationAmount",
  "maxGain",
  "maxBankBets",
  "maxNonBankBets",
  "none",
  "noSelectedSystem",
  "invalidMarkets",
  "insufficientFunds",
  "invalidPaymentInput",
  "unavailableBets",
  "notAuthenticated",
  "insufficientPlus4Bets",
  "plus4AlreadyAdded",
  "smallBetsForPlus4",
  "insufficientPlus5Bets",
  "plus5AlreadyAdded",
  "smallBetsForPlus5",
  "notRegistered",
  "antepostCombination",
  "betBuilderSelectionUnavailable",
  "betBuilderTooFewSelections",
  "betBuilderError",
] as const;

/** The ways in which a slip can break the rules. */
export type RuleGroups = (typeof values)[number];
export const RuleGroups = { values };

/**
 * `detailText` is a fragment of the error as it is sent, not a text to translate.
 */
const backendErrors = [
  {
    name: "invalidMarkets",
    detailText: "Piețe nevalide de combinat",
    messageRuleGroup: "invalidMarkets",
    isDisplayNeeded: true,
  },
  {
    name: "invalidPayment",
    detailText: "value must be positive number",
    messageRuleGroup: "invalidPaymentInput",
    isDisplayNeeded: false,
  },
  { name: "registerError", detailText: "Please register", messageRuleGroup: "notRegistered", isDisplayNeeded: false },
  { name: "minimumBet", detailText: "Miza minima", messageRuleGroup: "minTicketPayInBackend", isDisplayNeeded: false },
] as const;

/** The calculator's errors that the slip knows by their text. */
export const BackendErrorMessages = {
  values: backendErrors,
  // Case and accents count, and the first entry that fits wins. "Miza minima este 2" finds
  // `minimumBet`, "Miza minimă" finds nothing and gives undefined.
  find: (detail: string) => backendErrors.find(({ detailText }) => detail.includes(detailText)),
};
