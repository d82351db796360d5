export { BalanceCubit } from "./balance-cubit";
export { isBetBuilderSport, LiveMatchCustomBet, PreMatchCustomBet } from "./bet-builder/custom-bets";
export {
  BetBuilderApiSocketDataProvider,
  EventCalculationResponse,
  type EventSelection,
} from "./bet-builder/live-builder-socket";
export { BetBuilderPrematchApiDataProvider } from "./bet-builder/prematch-builder-data-provider";
export { BetBuilderRowData, LiveBetBuilderRowData } from "./bet-builder/rows";
export type { CalculateTicketResult, TicketMarketResponse } from "./calculation/calculate-ticket-result";
export { TicketApiSocketDataProvider } from "./calculation/ticket-api-socket";
export { CashoutPreMatchApiDataProvider, LiveCashoutApiDataProvider } from "./cashout/cashout-data-providers";
export { type BaseCashoutCalculationResponse, CashOutPreMatchRequestParams } from "./cashout/cashout-records";
export {
  LiveCashoutApiSocketDataProvider,
  outdatedCashouts,
  PrematchCashoutApiSocketDataProvider,
} from "./cashout/cashout-sockets";
export { Bet } from "./history/bet";
export { type SelectionResolution, TicketHistoryItemStatus, TicketHistoryItemType } from "./history/statuses";
export { prematchTicketCodeExtractor, ticketCodeValidator } from "./history/ticket-codes";
export { type SystemTicketInfo, TicketHistoryItem } from "./history/ticket-history-item";
export { VexaroSportsbookRestApiDataProvider } from "./history/vexaro-sportsbook-rest-api-data-provider";
export { LiveApiDataProvider } from "./live-api-data-provider";
export { CheckLiveTicketResponse, LiveBetBuilderTicketResponseSelection } from "./placement/check-live-ticket-response";
export type { CheckTicketResponse } from "./placement/check-ticket-response";
export { ReOfferTicket } from "./placement/re-offer-ticket";
export {
  CreateAgencyTicketRequestParams,
  CreateLiveTicketRequestParams,
  CreatePreMatchTicketRequestParams,
  CreateTicketMetaData,
  ReOfferTicketRequestParams,
} from "./placement/requests";
export { SportsTicketSocketDataProvider } from "./placement/sports-ticket-socket";
export { outcomeLabel, type TicketPlacementBet, TicketPlacementResult } from "./placement/ticket-placement-result";
export {
  type CodeTemplateTicketAccepted,
  type CodeTemplateTicketRejectedResult,
  Selection,
} from "./placement/verdicts";
export { ConfiguredClientRules, type TicketRuleCheckResult } from "./rules/configured-client-rules";
export { ruleErrorMessage } from "./rules/rule-error-message";
export { BackendErrorMessages, RuleGroups } from "./rules/rule-groups";
export { type LiveTicket, LiveTicketBet, LiveTicketCombinationGroup } from "./slip/live-ticket";
export { type BetPlacementMode, type TicketMode, ticketModeString } from "./slip/modes";
export { type PreMatchTicket, TicketUnit } from "./slip/prematch-ticket";
export { TicketBet } from "./slip/ticket-bet";
export { TicketApiDataProvider } from "./ticket-api-data-provider";

/**
 * The import is dynamic, so calling this function is what asks for the start-tickets module, and
 * the caller gets a promise that it must await before using an export. The module is evaluated
 * once: a second call resolves to the same module object, with whatever state it holds. A static
 * import or re-export of start-tickets in this index would load it together with everything above
 * and undo the deferral. The path has to stay a literal string, because a bundler reads it to
 * split the code. A failed load rejects the promise, so the caller has to handle that.
 */
export const loadTicketsStart = () => import("./start-tickets");
