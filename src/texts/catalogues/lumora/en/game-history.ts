/*
 * Gives the English wording for the play-history screen, the cards of games and bets, and the
 * sport ticket. Most entries are fixed strings; the empty-history sentence and the two win labels
 * of the system summary are functions, because their text depends on a value the caller passes.
 * The Romanian catalogue is imported as a type only, so it shapes this object at compile time and
 * adds nothing at run time.
 */
import { select, type Catalogue } from "../../catalogue";
import type { gameHistory as ro } from "../ro/game-history";

/**
 * historyKind lands in mid-sentence exactly as given: passing gameText yields "You don't have any
 * game related history.", so gameText has to stay in lower case.
 */
export const gameHistory: Catalogue<typeof ro> = {
  // History screen
  historyScreenTitle: "History",
  myAccountScreenGameHistoryButtonText: "Game history",

  // Product choice
  playHistoryCardType: "Type",
  gameHistoryTypeCasino: "Casino",
  gameHistoryTypeCasinoLive: "Casino Live",
  gameHistoryTypeSport: "Sport",
  gameHistoryTypeVirtual: "Virtual",

  // Cards of games and bets
  gameHistoryCardID: "ID",
  gameHistoryCardGame: "Game",
  gameHistoryCardEndDate: "End date",
  gameHistoryCardBet: "Bet",
  gameHistoryCardWin: "Win",
  betHistoryStatusText: "Status",
  betHistoryStatusWon: "Won",
  betHistoryStatusLost: "Lost",
  betHistoryStatusRunning: "Running",
  betHistoryStatusDeclined: "Declined",
  betHistoryStatusCashOut: "Cash out",

  // Transaction cards
  playHistoryCardID: "Code",

  // Empty history
  noHistoryText: (historyKind) => `You don't have any ${historyKind} related history.`,
  gameText: "game",

  // Sport ticket: header and status
  sportTicketTicketID: "Ticket ID:",
  sportTicketWins: "Wins:",
  sportTicketPayment: "Payment:",
  sportTicketStatusWon: "Won",
  sportTicketStatusPaid: "Paid",
  sportTicketStatusLost: "Lost",
  sportTicketStatusOpen: "Open",

  // Sport ticket: system summary
  sportTicketSystemSummarySystem: "SYSTEM",
  sportTicketSystemSummaryCombination: "COMB",
  sportTicketSystemSummaryBet: "BET",
  // On a phone the label breaks into two lines, elsewhere it stays on one; a value that is neither
  // true nor false gives a single blank.
  sportTicketSystemSummaryMinWin: (onPhone) => select(onPhone, { true: "MIN\nWIN", false: "MIN WIN", other: " " }),
  // Breaks at the same place as the MIN WIN label; change both together.
  sportTicketSystemSummaryMaxWin: (onPhone) => select(onPhone, { true: "MAX\nWIN", false: "MAX WIN", other: " " }),

  // Sport ticket: amounts
  sportTicketOdds: "Odds",
  sportTicketPaymentAmount: "Amount",
  sportTicketTAX: "TAX",
  sportTicketBet: "Bet",
  sportTicketPossibleWinningMax: "Max possible winning",
  sportTicketPossibleWinningMin: "Min possible winning",
  sportTicketTaxPayment: "Tax payment",
  sportTicketBonus: "Bonus",

  // Ticket that cannot be shown here
  sportTicketCannotBeProcessedTitle: "Ticket not processed!",
  sportTicketCannotBeProcessedMessage:
    "The ticket could not been processed. Please try in the appropriate section (Live Sport or Virtual).",
};
