/*
 * Supplies the Romanian wording for the player's history of games, bets and transactions, and for
 * the details of a sport ticket. Nearly all of it is fixed labels; functions are used only where a
 * word has to be inserted or where the layout decides on a line break. The texts hold no state and
 * do not depend on the cage code.
 */
import { select } from "../../catalogue";

/**
 * noHistoryText expects a plural noun that fits after "Istoricul de"; with gameText it reads
 * "Istoricul de jocuri este gol." Bets and sport tickets have separate sets of status names, so a
 * change to "Câștigat" or "Pierdut" must be made in both. Some ticket labels, such as "Bilet ID:",
 * already end in a colon, while the amount labels do not.
 */
export const gameHistory = {
  // History screen
  historyScreenTitle: "Istoric",
  myAccountScreenGameHistoryButtonText: "Istoric joc",

  // Product choice
  playHistoryCardType: "Tip",
  gameHistoryTypeCasino: "Casino",
  gameHistoryTypeCasinoLive: "Casino Live",
  gameHistoryTypeSport: "Sport",
  gameHistoryTypeVirtual: "Virtuale",

  // Cards of games and bets
  gameHistoryCardID: "ID",
  gameHistoryCardGame: "Joc",
  gameHistoryCardEndDate: "Data încheierii",
  gameHistoryCardBet: "Pariu",
  gameHistoryCardWin: "Câștig",
  betHistoryStatusText: "Status",
  betHistoryStatusWon: "Câștigat",
  betHistoryStatusLost: "Pierdut",
  betHistoryStatusRunning: "În curs",
  betHistoryStatusDeclined: "Refuzat",
  betHistoryStatusCashOut: "Cash out",

  // Transaction cards
  playHistoryCardID: "Cod",

  // Empty history
  noHistoryText: (historyKind: string) => `Istoricul de ${historyKind} este gol.`,
  gameText: "jocuri",

  // Sport ticket: header and status
  sportTicketTicketID: "Bilet ID:",
  sportTicketWins: "Câștiguri:",
  sportTicketPayment: "Plată:",
  sportTicketStatusWon: "Câștigat",
  sportTicketStatusPaid: "Plătit",
  sportTicketStatusLost: "Pierdut",
  sportTicketStatusOpen: "Deschis",

  // Sport ticket: system summary
  sportTicketSystemSummarySystem: "SISTEM",
  sportTicketSystemSummaryCombination: "COMB",
  sportTicketSystemSummaryBet: "PARIU",
  // On a phone the label breaks after "CÂȘTIG" to stay narrow; otherwise it is one line. The table
  // keys true and false are strings in JavaScript, even though they look like booleans. The other
  // entry is a single space rather than an empty string.
  sportTicketSystemSummaryMinWin: (onPhone: boolean | string) =>
    select(onPhone, { true: "CÂȘTIG\nMINIM", false: "CÂȘTIG MINIM", other: " " }),
  // Mirrors the label for the minimum win, with the break at the same place, so that the two
  // headings keep the same height.
  sportTicketSystemSummaryMaxWin: (onPhone: boolean | string) =>
    select(onPhone, { true: "CÂȘTIG\nMAXIM", false: "CÂȘTIG MAXIM", other: " " }),

  // Sport ticket: amounts
  sportTicketOdds: "Cotă",
  sportTicketPaymentAmount: "Suma",
  sportTicketTAX: "Taxă",
  sportTicketBet: "Pariu",
  sportTicketPossibleWinningMax: "Câștig maxim",
  sportTicketPossibleWinningMin: "Câștig minim",
  sportTicketTaxPayment: "Plată taxă",
  sportTicketBonus: "Bonus",

  // Ticket that cannot be shown here
  sportTicketCannotBeProcessedTitle: "Biletul nu a fost procesat!",
  sportTicketCannotBeProcessedMessage:
    "Biletul nu a putut fi procesat. Vă rugăm să încercați în secțiunea corespunzătoare (Sport Live sau Virtual).",
};
