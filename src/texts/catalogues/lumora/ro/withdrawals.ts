/*
 * Contains the Romanian wording for withdrawals, from choosing a method to the result, the pending
 * list and the transaction history. Texts that mention the place of a cash payment hand cageCode
 * and a small table of words to select, then build the sentence around the word they get back. The
 * tables are written out in each text because Romanian needs a different form of the noun from one
 * sentence to the next.
 */
import { select } from "../../catalogue";

/**
 * A withdrawal request can end in ways that need different advice: refused, registered with its
 * code lost, or unknown because the connection broke. The last two tell the user not to simply
 * repeat the request, since that could withdraw twice, so they must not be swapped with the plain
 * error text.
 */
export const withdrawals = {
  // Withdrawal titles
  withdrawalScreenTitle: "Retragere",
  newWithdrawalCardTitle: "Retragere Card",
  newWithdrawalCashTitle: "Retragere Cash",
  newWithdrawalAirCashTitle: "Retragere Aircash",
  newWithdrawalPaySafeCardTitle: "Retragere Paysafecard",
  newWithdrawalSkrillTitle: "Retragere Skrill",
  newWithdrawalNetellerTitle: "Retragere Neteller",
  // The noun follows "Caută" without an article, so the table holds bare singular forms. With
  // "sală de joc" the title reads "Caută sală de joc".
  newWithdrawalFindAnAgencyAppBar: (cageCode: string) =>
    `Caută ${select(cageCode, { OMBT: "sală de joc", other: "agenție" })}`,

  // Withdrawal method
  newWithdrawalScreenChooseProvider: "Alege metoda de retragere",
  withdrawalScreenOnlineWithdrawal: "Online",
  withdrawalScreenAgencyWithdrawal: "Cash",
  // The OMBT word is plural here, unlike in the titles, giving "Cash în săli".
  newWithdrawalCashProvider: (cageCode: string) => `Cash în ${select(cageCode, { OMBT: "săli", other: "agenție" })}`,
  withdrawalScreenOnlineWithdrawalInfoMessageText:
    "Poți efectua retragerea online numai dacă ai depus deja bani prin card bancar.",
  // PLV has its own word in this table, which the search texts lack. Every entry must be a
  // feminine singular noun, because "într-o" stands before it.
  withdrawalScreenCashWithdrawalInfoMessageText: (cageCode: string, brandName: string) =>
    `Poți efectua retragerea cash numai dacă ai depus deja bani într-o ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} ${brandName} măcar o dată.`,
  withdrawalScreenAircashWithdrawalInfoMessageText:
    "Poți efectua retragerea Aircash numai dacă ai depus deja bani prin aplicația Aircash.",
  withdrawalScreenPaysafeWithdrawalInfoMessageText:
    "Poți efectua retragerea Paysafe Card numai dacă ai depus deja bani prin Paysafe Card.",
  withdrawalScreenSkrillWithdrawalInfoMessageText:
    "Poți efectua retragerea Skrill numai dacă ai depus deja bani prin Skrill.",
  withdrawalScreenNetellerWithdrawalInfoMessageText:
    "Poți efectua retragerea Neteller numai dacă ai depus deja bani prin Neteller.",
  newWithdrawalCheckPendingButtonText: "Ai o retragere în așteptare?\nVerifica statusul acesteia ",
  newWithdrawalHereText: "AICI",

  // Eligibility and active bonuses
  withdrawalNotEligibleText: "Nu ești eligibil pentru a retrage. Pentru mai multe detalii, te rugăm să ne contactezi.",
  withdrawalKycNotEligibleTitle: "Retragerea nu a putut fi efectuată",
  withdrawalKycNotEligibleText:
    "Pentru a putea retrage cu succes, este necesar să ne trimiți documentele necesare pentru finalizarea procesului de verificare a identității (KYC).",
  withdrawalScreenPreWithdrawalWarningText:
    "Continuarea acestei tranzacții va anula automat bonusurile active precum și câștigurile aferente.",
  cancelWithdrawalWithActiveBonusText: "Anulează retragerea",
  confirmWithdrawalWithActiveBonusText: "Da, sunt sigur",

  // Withdrawal amount and tax
  newWithdrawalAvailableBalance: "Balanță disponibilă",
  newWithdrawalTotalBalance: "Balanță totală",
  withdrawalScreenBalanceExceededSnackbarText: "Suma nu poate fi mai mare decât soldul actual.",
  newDepositTaxWithdrawalText: "Retrage",
  // No currency is added here, unlike in the cancellation texts, so amount must already include
  // it: "25 lei" gives "o taxă de 25 lei".
  balanceWrapperScreenTaxWithdrawalFeeLabel: (amount: string) =>
    `Va fi aplicată o taxă de ${amount}, conform legislației în vigoare.`,

  // Agency of a cash withdrawal
  newWithdrawalFindAnAgency: (cageCode: string) =>
    `Caută o ${select(cageCode, { OMBT: "sală de joc", other: "agenție" })}`,
  // The noun opens the sentence and is definite, hence the capital letter and forms such as
  // "Agenția" in the table.
  newWithdrawalSelectFavourite: (cageCode: string) =>
    `${select(cageCode, { OMBT: "Sala de joc", other: "Agenția" })} favorită`,
  // Needs the definite plural after "una dintre", so the singular tables of the neighbouring texts
  // cannot be reused.
  newWithdrawalSelectOther: (cageCode: string) =>
    `Alege una dintre ${select(cageCode, { OMBT: "sălile", other: "agențiile" })} noastre`,
  newWithdrawalNoData: "Nu s-au găsit date.",
  newWithdrawalAgencyProgram: "Program",
  newWithdrawalContinueText: "MAI DEPARTE",
  // Same pattern as the favourite label above but with the indefinite noun: "Agenție favorită"
  // against "Agenția favorită".
  newWithdrawalFavouriteTitle: (cageCode: string) =>
    `${select(cageCode, { OMBT: "Sală de joc", other: "Agenție" })} favorită`,
  newWithdrawalFavouriteDescription: "Ești sigur ca vrei să setezi această locație ca locație favorită?",
  newWithdrawalFavouriteSet: "DA, SETEAZĂ",
  newWithdrawalFavouriteCancel: "ÎNCHIDE",

  // Withdrawal result
  newWithdrawalScreenWithdrawalButtonText: "RETRAGERE",
  withdrawalScreenSuccessDialogTitle: "Succes!",
  newWithdrawalScreenSuccessDialogText:
    "Retragerea a fost efectuata cu succes și va fi procesată în cel mai scurt timp.\n\nApasă pe butonul de mai jos pentru a verifica statusul acesteia.",
  withdrawalScreenCashInProgressDialogTitle: "Retragere în curs de procesare!",
  // Shown before approval, so it takes no code and says that the PIN will come by e-mail; the
  // success text below is the one that displays a code.
  withdrawalScreenCashInProgressDialogText: (cageCode: string) =>
    `Cererea ta de retragere în ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} a fost inițiată și va fi procesată în cel mai scurt timp. După aprobare, vei primi codul PIN pe e-mail.`,
  // The place is named twice, through two identical tables. Both must be edited together, or one
  // message would call the same place by two names. The code is inserted as given, so it has to be
  // known before this text is chosen.
  withdrawalScreenCashSuccessDialogText: (cageCode: string, code: string) =>
    `Retragere din ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} înregistrată! Cererea ta a fost procesată. Prezintă codul ${code} în ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} pentru a ridica suma.`,
  // Takes the amount where the success text takes the code, because here the code never arrived.
  // Both arguments are strings, so mixing up the two functions would compile and show an amount as
  // a code or the reverse.
  withdrawalCodeLostText: (cageCode: string, amount: string) =>
    `Retragerea ta de ${amount} lei din ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} este înregistrată, dar codul ei nu a ajuns la tine din cauza conexiunii. Nu retrage încă o dată: cere codul pe chat.`,
  withdrawalAskForCodeText: "Cere codul",
  withdrawalUnknownTitle: "Conexiune întreruptă",
  withdrawalUnknownText:
    "Nu știm încă dacă retragerea ta a fost înregistrată. Înainte de a încerca din nou, verifică istoricul retragerilor.",
  withdrawalScreenErrorDialogText:
    "Cererea de retragere nu a putut fi procesată. Pentru mai multe detalii, te rugăm să ne contactezi.",
  // The error code gets a line of its own between two line breaks, so the user can quote it to
  // support. Without a code, the plain error text above fits better, as an empty one leaves the
  // label hanging.
  withdrawalScreenErrorDialogTextWithErrorCode: (code: string) =>
    `Cererea de retragere nu a putut fi procesată.\nCod de eroare: ${code}\nPentru mai multe detalii, te rugăm să ne contactezi.`,

  // Pending withdrawals
  pendingWithdrawalsScreenTitle: "Retrageri în așteptare",
  pendingWithdrawalsScreenProviderName: "Numele furnizorului",
  pendingWithdrawalsScreenWithdrawalAmountLabel: "Suma",
  pendingWithdrawalsScreenActionLabel: "Acțiune",
  pendingWithdrawalsScreenCancelWithdrawalDialogTitleLabel: "Anulare retragere",
  // Asks before anything is cancelled. The amount is a bare figure, since "lei" follows it in the
  // template.
  pendingWithdrawalsScreenConfirmationDialogText: (amount: string) =>
    `Retragerea ta în valoare de ${amount} lei va fi anulată. Ești sigur?`,
  pendingWithdrawalsScreenCancelWithdrawalDialogContinueButtonLabel: "DA, ANULEAZĂ RETRAGEREA",
  pendingWithdrawalsScreenCancelWithdrawalDialogCancelButtonLabel: "NU",
  // States that the money is back in the balance, so it belongs after a confirmed cancellation. A
  // withdrawal that was processed in the meantime has its own message below.
  pendingWithdrawalsScreenSuccessDialogText: (amount: string) =>
    `Cererea în valoare de ${amount} lei a fost anulată și fondurile au fost returnate în sold.`,
  pendingWithdrawalProcessedText: "Retragerea nu mai poate fi anulată, pentru că a fost deja procesată.",

  // Withdrawal lines of the balance details
  balanceDetailsPendingWithdrawals: "Retrageri în așteptare",
  balanceScreenWithdrawableBalanceLabelText: "Sold disponibil",

  // Transaction history tabs and buttons
  transactionHistoryDepositTitle: "Istoric depuneri",
  transactionHistoryWithdrawalTitle: "Istoric retrageri",
  transactionHistoryDepositsOption: "Depuneri Online",
  transactionHistoryCicoDepositOption: "Depuneri Cash",
  transactionHistoryWithdrawalsOption: "Retrageri online",
  transactionHistoryCicoWithdrawalOption: "Retrageri cash",

  // History filters and statuses
  transactionHistoryStatusDropdownHintText: "Status",
  transactionHistoryStatusAll: "Toate",
  transactionHistoryStatusSuccessful: "Acceptat",
  transactionHistoryStatusPending: "În așteptare",
  transactionHistoryStatusDeclined: "Refuzat",
  transactionHistoryStatusCancelled: "Anulat",
  transactionHistoryStatusUnknown: "Altele",
  transactionHistoryPeriodDropdownHintText: "Perioada",
  transactionHistoryPeriodDropdownAllOption: "Toate",
  transactionHistoryPeriodDropdownOneDayOption: "O zi",
  // Accepts a number or a string, so 7 and "7" both give "7 zile". The noun is always plural,
  // which is why a single day has a separate entry above.
  transactionHistoryPeriodDropdownMultipleDaysOption: (count: number | string) => `${count} zile`,

  // History cards and empty history
  transactionHistoryCardDateText: "Data",
  pendingWithdrawalsScreenWithdrawalMethodLabel: "Metoda de plată",
  transactionHistoryTypeDeposit: "Depunere",
  transactionHistoryTypeWithdrawal: "Retragere",
  transactionHistoryTypeCicoDeposit: "Depunere cash",
  transactionHistoryTypeCicoWithdrawal: "Retragere cash",
  // Only the place is named here and the code is not part of the string, so the caller has to show
  // it alongside. The table matches the one in the success dialog, which keeps the history and the
  // dialog consistent.
  cashWithdrawalCodeText: (cageCode: string) =>
    `Prezintă în ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })}`,
  transactionText: "tranzacții",
};
