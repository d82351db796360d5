/**
 * Holds the Romanian wording for balances and deposits, from the balance panel through method,
 * bonus and amount to limits, the payment outcome and the bonus dialogs. Callers read fixed
 * strings by key and call functions for sentences that contain an amount, name or code. Amounts
 * arrive as strings and are inserted untouched, so rounding and separators are the caller's job.
 * The sentences spell out "LEI" or "lei" themselves instead of reading the currency entry, so
 * changing that entry leaves them as they are. Texts such as "Ai deja " are fragments whose outer
 * spaces separate them from what is placed between them.
 */
export const deposits = {
  // Balance banner and balance field
  balanceBannerButtonText: "Depune",
  balanceBannerButtonText2: "Depunere",
  balanceDetailsViewBalanceDetails: "Vezi detalii sold",
  balanceDetailsViewBalanceDetails2: "Detalii balanță",
  mainAppBarHideBalance: "Ascunde balanța",
  mainAppBarShowBalance: "Arată balanța",

  // Balance panel
  balanceDetailsGreetingUsername: (playerName: string) => `Salut, ${playerName}`,
  balanceDetailsMoreDetailsBelow: "Vezi mai jos detalii despre balanța ta:",
  balanceDetailsCashBalance: "Sold cash",
  balanceDetailsCashBalance2: "Balanță reală",
  balanceDetailsBonusBalance: "Sold bonus",
  balanceDetailsBonusBalance2: "Balanță bonus",

  // Balance details screen
  balanceScreenAppBarTitleText: "Detalii sold",
  balanceScreenHeaderText: "Detalii sold",
  balanceScreenTotalBalance: "Sold total",
  balanceScreenRealBalanceLabelText: "Sold real",
  balanceScreenSimpleBonusText: "Bonus",
  balanceScreenBonusReleaseText: "Bonusul se eliberează la 100% condiții îndeplinite.",
  balanceScreenSeeAllBonusesText: "Vezi toate bonusurile",

  // Currency
  currency: "LEI",

  // Deposit screen and leaving it
  depositScreenTitle: "Depunere",
  quickDepositScreenTitle: "Depunere rapidă",
  depositScreenCancelDepositDialogTitle: "Anulare depunere",
  depositScreenCancelDepositDialogText: "Ești sigur că vrei să anulezi depunerea și să părăsești pagina?",
  depositScreenCancelDepositContinueButtonText: "Da",
  depositScreenCancelDepositDialogCancelButtonText: "Rămân pe pagină",

  // Deposit mode and payment method
  newDepositScreenOnlineOption: "Depunere Online",
  newDepositScreenAgencyOption: "Depunere cash",
  newDepositScreenChooseProvider: "Alege metoda de plată",
  welcomeBonusPopUpOrText: "sau",
  newDepositFlowCard: "Card",
  depositScreenCreditCard: "Card bancar",
  newDepositScreenWithBonus: "Bonus",

  // Bonus choice and bonus code
  paymentPageEndedText: "Pagina de plată s-a închis. Găsești starea plății în istoricul tranzacțiilor.",
  rateUsDialogTitle: "Îți place aplicația?",
  rateUsDialogText: "Părerea ta ne ajută să o facem mai bună.",
  rateUsDialogButtonText: "Lasă o recenzie",
  rateUsDialogLaterText: "Nu acum",
  newDepositScreenYouHave: "Ai deja ",
  newDepositScreenActiveBonus: " bonus activ in cont.",
  newDepositScreenBonusCodeInvalid: "Codul bonus este invalid sau a expirat.",
  newDepositScreenBackToBonuses: "Înapoi la bonusuri",
  availableBonusesScreenContinueButtonText: "Continuă",
  ongoingDepositBonusTitle: "Bonus activ",
  ongoingDepositBonusDescription: "Ai deja un bonus activat, aceasta trebuie dezactivat pentru a activa noul bonus.",
  ongoingDepositBonusContinueButtonText: "Activează noul bonus",
  ongoingDepositBonusCancelButtonText: "Păstrez bonusul actual",
  depositScreenCodeBonusCorrectText: "Codul introdus este corect.",
  depositScreenButtonText: "Continuă",
  // Takes only the minimum that belongs to the selected bonus: "50" gives "Depunerea minimă pentru
  // bonusul selectat este 50 LEI". The general range has its own message below.
  depositScreenValueBonusRequirementsErrorMessage: (minAmount: string) =>
    `Depunerea minimă pentru bonusul selectat este ${minAmount} LEI`,

  // Amount entry and tax
  newDepositValueInputFieldHint: "Introdu suma",
  // Both arguments are strings, so the compiler cannot notice a swap. The minimum goes first: "20"
  // and "5000" read as between 20 LEI and 5000 LEI.
  snackBarWrongAmountDepositScreenText: (minAmount: string, maxAmount: string) =>
    `Suma trebuie să fie între ${minAmount} LEI și ${maxAmount} LEI.`,
  newDepositTaxDepositText: "Depune",
  balanceWrapperScreenReceiveLabel: "Primești",
  newDepositScreenDepositFeeTaxLabel: "Depunerile sunt taxate cu 2% conform legislației în vigoare (OUG 114/2018) ",
  newDepositSubmissionButtonText: "DEPUNERE",

  // Limits and identity check
  depositScreenDepositLimitReached: "Limita de depunere atinsă",
  depositScreenDailyLimitReached: "Limita zilnică atinsă! Astăzi nu mai poți depune.",
  depositScreenWeeklyLimitReached: "Limita săptămânală atinsă! Săptămâna aceasta nu mai poți depune.",
  depositScreenMonthlyLimitReached: "Limita lunară atinsă! Luna aceasta nu mai poți depune.",
  // The amount is what may still be deposited today, not the limit itself. When nothing is left,
  // depositScreenDailyLimitReached is the fitting text, as this one would offer a deposit of 0
  // LEI.
  depositScreenDailyAmountLeft: (amount: string) => `Limita zilnică atinsă! Azi poți depune doar ${amount} LEI.`,
  // The weekly counterpart, again taking the remainder: with a limit of 1000 and 700 already
  // deposited, pass "300".
  depositScreenWeeklyAmountLeft: (amount: string) =>
    `Limita săptămânală atinsă! Săptămâna aceasta poți depune doar ${amount} LEI.`,
  // Takes the remainder for the month. The three periods are separate entries because the wording
  // around the amount differs, so the caller picks the one whose limit applies.
  depositScreenMonthlyAmountLeft: (amount: string) =>
    `Limita lunară atinsă! În această lună poți depune doar ${amount} LEI.`,
  depositScreenKycNotEligibleTitle: "Depunerea a fost refuzată!",
  depositScreenKycNotEligibleText: "Datorită faptului că nu ți-ai validat contul, poți depune maximum 900 de lei",

  // Outcome of the payment
  depositScreenErrorDialogText: "Ceva nu a mers bine cu depunerea. Te rugăm încearcă din nou!",
  // For failures that come with a code, which gets a line of its own through the two "\n". Without
  // a code use the plain error text, since a missing value would be printed as "undefined".
  depositScreenErrorDialogTextWithErrorCode: (code: string) =>
    `Ceva nu a mers bine cu depunerea\nCod de eroare: ${code}\nPentru mai multe detalii, te rugăm să ne contactezi.`,
  // maxAmount is what can still be paid in and limitAmount is the whole daily limit: "300" and
  // "1000" say that at most 300 lei can be loaded because of the daily limit of 1000 lei. Both are
  // strings, so reversed arguments still compile.
  depositScreenErrorDialogDailyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei zilnice de ${limitAmount} lei.`,
  // Same argument order as the daily text, what can be loaded first and the limit second; only the
  // period named differs.
  depositScreenErrorDialogWeeklyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei săptămânale de ${limitAmount} lei.`,
  // The monthly variant keeps that order too, so a caller can switch between the periods without
  // rearranging its arguments.
  depositScreenErrorDialogMonthlyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei lunare de ${limitAmount} lei.`,
  // Names no period and does not mention a review; the player sees just the two amounts, in the
  // same order as above.
  depositScreenErrorDialogUnderReviewLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei de ${limitAmount} lei.`,
  depositScreenSuccessDialogTitle: "Succes",
  // States that the account has been credited, so it belongs after a confirmed payment and takes
  // the credited amount.
  depositScreenSuccessDialogMessageText: (amount: string) =>
    `Depunerea s-a efectuat cu succes iar contul tău a fost creditat cu ${amount} lei. Spor la joc!`,
  // The money arrived but the bonus did not. The credit is confirmed first, so that the failed
  // bonus is not read as a failed deposit and the player does not pay again.
  depositScreenSuccessOptinFailedDialogMessageText: (amount: string) =>
    `Depunerea s-a efectuat cu succes și contul tău a fost creditat cu ${amount} lei, iar bonusul a eșuat.\nPentru mai multe informații te rugăm să contactezi echipa Suport.`,
  depositScreenSuccessfulDepositButtonText: "Hai la joc!",
  quickDepositSnackBarSuccessText: "Depunere realizată cu succes",
  quickDepositSnackBarFailureText: "Depunerea eșuată",

  // Deposit bonus pop-ups
  depositBonusActivatedDialogTitle: "Bonus activat",
  depositBonusActivatedDialogDescription: "Bonusul tău a fost activat cu succes.",
  depositBonusAwardedDialogTitle: "Bonus acordat",
  depositBonusAwardedDialogDescription: "Bonusul tău a fost acordat cu succes.",
  depositBonusDeclinedDialogTitle: "Bonus refuzat",
  depositBonusDeclinedDialogDescription: "Bonusul tău a fost refuzat.",
  depositBonusRedeemedDialogTitle: "Bonus revindecat",
  depositBonusRedeemedDialogDescription: "Ai revindecat cu succes bonusul.",
  depositBonusClaimDialogButtonText: "Accept",
  depositBonusConfirmDialogButtonText: "Confirm",
  depositBonusDeclineDialogButtonText: "Refuz",

  // Cash-deposit bonus screen
  cashDepositBonusScreenTitle: "Bonusuri depozit cash",
  cashDepositBonusScreenHeaderText: "Depunerea cash îți aduce un MEGA BONUS!",
  // The brand follows "bonusurile" directly and is inserted unchanged: "Acme" gives "bonusurile
  // Acme".
  cashDepositMoreInformationText: (brandName: string) =>
    `Pentru mai multe detalii despre bonusurile ${brandName}, vezi pagina de promoții.`,

  // Low-balance dialog
  lowBudgetDialogTitle: (amount: string) => `Balanța ta a scăzut sub ${amount} lei.`,
  lowBudgetDialogText: "Alimentează-ți contul și bucură-te în continuare de cea mai tare experiență de joc!",
  lowBudgetDialogButtonLabel: "DEPUNE ACUM",

  // Shared with the withdrawal screens
  myAccountSendMyDocuments: "TRIMITE DOCUMENTELE",
  documentUploadScreenImagePickerBackButtonText: "Anulare",
};
