import { plural, select } from "./catalogue";

const ro = {
  // Sports offer
  sportSelectorHeaderText: "Alege sportul",
  sportScreenCalendarsHeader: "Calendar",
  sportScreenCompetitionsHeader: "Competiții",
  competitionsListHeaderAllCompetitions: (cageCode: string) =>
    `Toate ${select(cageCode, { PLV: "competițiile", other: "competiții" })}`,
  topOffersTitle: "Competiții de top",
  dailyBonusesText: "BONUSURILE ZILEI",
  all: "Toate",
  allSportsText: "Toate Sporturile",
  hourFilterNext: "Următoare",
  hourFilterNext3h: "+3H",
  hourFilterNext6h: "+6H",
  hourFilterNext12h: "+12H",
  todayText: "Astăzi",
  tomorrowText: "Mâine",
  yesterdayText: "Ieri",
  prematch: "Pre-meci",
  live: "LIVE",
  paginatedListEmptyDataText: "Nu există elemente de afișat.",

  // Stories and promoted outcomes
  wheelText: "Roata",
  luckyText: "Norocului",
  zentraTotalOddsLabel: "Cotă",
  zentraObtainButtonLabel: "ADAUGĂ",

  // Search
  searchText: "Căutare",
  searchNoResultTitle: "Niciun rezultat",
  searchNoResultMessage:
    "Asigură-te că ai scris corect cuvintele, sau încearcă să folosești cuvinte mai puține sau diferite.",

  // Event and match details
  eventDetailsScreenTabCote: "Cote",
  eventDetailsScreenTabStats: "Statistici",
  eventDetailsScreenTabH2H: "H2H",
  infoPariere: "INFO PARIERE",
  extraInformation: "Info:",
  inclusivePlayOffTag: "Inclusiv Play-Off",
  noBetAvailableText: "Momentan nu este disponibil niciun tip de pariu. Mai încearcă în câteva momente.",
  noBetAvailableForThisMatchText: "Momentan, nu sunt pariuri disponibile pentru acest meci!",
  matchNoLongerExists: "Acest meci nu mai există.",

  // Tennis surfaces
  tennisSurfaceRedClay: "Zgură",
  tennisSurfaceRedClayIndoor: "Zgură (sală)",
  tennisSurfaceGreenClay: "Iarbă",
  tennisSurfaceHardOutdoor: "Dur (aer liber)",
  tennisSurfaceHardIndoor: "Dur (sală)",

  // Live streaming
  streaming: "Streaming",
  streamingUnauthorizedText: "Pentru a vedea imaginile live trebuie să te loghezi.",
  streamingUnauthorizedButtonText: "AUTENTIFICARE",
  streamingKycNotPassedText: "Verifică-ți contul pentru a vedea Streaming LIVE",
  streamingKycNotPassedButtonText: "Documentele mele",

  // Bet builder
  betBuilder: "Bet Builder",
  betBuilderInfoText:
    "Bet Builder îți va permite să creezi propriul pariu personalizat, selectând diferite piețe dintr-un singur meci.",
  betBuilderSummary: "Sumar bet builder",
  betBuilderAtLeast2Selections: "Cel puțin 2 selecții",
  moreSelections: "alte selecții",
  betBuilderHideMoreSelections: "Ascunde selecțiile suplimentare",
  betBuilderAdd: "ADAUGĂ",
  addToTicketLabel: "ADAUGĂ PE BILET",
  betBuilderOpposingSelections: "Selecții contradictorii",
  betBuilderOpposingSelectionsDescription:
    "Ai o selecție din același eveniment ce nu poate fi combinată cu cele adăugate deja pe bilet.",
  betBuilderCombineWithOtherBetsHeaderMsg: "Pariurile Bet Builder nu se pot combina cu alte pariuri.",
  betBuilderCombineWithOtherBetsErrorMsg:
    "Pariurile Bet Builder nu se pot combina cu alte pariuri. Adăugarea va șterge biletul pregătit.",
  betBuilderOnlyForSimpleTickets: "Pariurile Bet Builder sunt disponibile doar pentru biletele simple.",
  betBuilderTooMuchSelections: "Numărul maxim de pariuri este 10.",
  betBuilderAddMoreSelectionsErrorMsg: "Adăugați o altă selecție pentru a plasa un pariu",
  betBuilderSomeSelectionsAreNotAvailable: "Unele selecții nu mai sunt disponibile.",
  betBuilderCalculationErrorPrematch: "Nu s-a putut calcula rezultatul de bet builder.",
  liveBetBuilderSocketErrorText: "Ceva n-a mers bine cu bet builder.",

  // Bet slip
  visitorAccountText: "Cont vizitator",
  logIntoAccountText: "INTRĂ ÎN CONT",
  loginBetSlipButtonText: "CONECTARE",
  balanceText: "Balanță",
  simple: "Simplu",
  system: "Sistem",
  fix: "FIX",
  selectedSystems: "Sisteme selectate",
  bet: "Miză",
  betTextCapitalLetters: "MIZĂ",
  quotaTextCapitalLetters: "COTA TOTALĂ",
  potentialWinCapitalLetters: "CÂȘTIG POTENȚIAL",
  potentialMinimumWin: "CÂȘTIG POTENȚIAL MINIM",
  numberOfCombinations: "Număr combinații",
  paymentSummary: "Sumarul plății",
  currencySportsBook: "LEI",
  makeOnlineBet: "Plasează pariul online",
  makeOfflineBet: (cageCode: string) =>
    `Pregătește biletul pentru plata în ${select(cageCode, { PLV: "locație", other: "agenție" })}`,
  placeOnlineBet: "PLASEAZĂ PARIUL ONLINE",
  placeOfflineBet: "PREGĂTEȘTE BILETUL",
  oddsChange1: "Cotele s-au schimbat de la",
  oddsChange2: "către",
  deleteTicketsDialogHeader: (cageCode: string) => `${select(cageCode, { PLV: "Ștergi", other: "Șterge" })} biletul?`,
  deleteTicketsDialogContent: "Toate pariurile de pe bilet vor fi șterse. Ești sigur(ă)?",
  yes: "Da",
  no: "Nu",
  cancelText: "ANULEAZĂ",

  // Bonuses and tax on the slip
  accumulatorBonusText: "Extra bonus",
  appliedBonusHeader: "Bonus aplicat!",
  extraBonusInfo1: "Adaugă",
  extraBonusInfo2: "selecții cu cotă minimă de",
  extraBonusInfo3: "pentru",
  extraBonusInfo4: "selecții pentru",
  notEligibleForBonusText:
    "Selecțiile tale nu respectă condițiile de eligibilitate ale bonusului (evenimente pre-meci cu cotă minimă ",
  notEligibleForBonusClosing: ").",
  chanceBonusTitle: "BONUS ȘANSĂ",
  chanceBonusText1: "Câștigă chiar și atunci când te scoate un meci!",
  chanceBonusText2: "Chiar dacă ai o selecție necâștigătoare și biletul e pierdut, te califici pentru bonusul ȘANSĂ!",
  chanceBonusText3: "Cum beneficiezi de bonusul Șansă:",
  chanceBonusText4: "Biletul tău conține cel puțin 11 evenimente pre-match",
  chanceBonusText5: "Fiecare eveniment are cotă minimă de 1.30",
  chanceBonusText6: "Doar o selecție este necâștigătoare",
  chanceBonusText7: "Evenimentele care primesc cota 1.00 nu sunt luate în considerare.",
  chanceBonusText8: "Sunt eligibile doar biletele simple, fără combinații sau variante multiple.",
  chanceBonusText9: "În cazul câștigului ȘANSĂ nu se aplică grila de bonusare valabilă pentru pariurile sportive.",
  taxDeductionHeader: "DEDUCEREA PLĂȚII",
  taxDeductionDescription: "Taxă CDA (5%)",
  stakeAfterTaxDeductionText: "Miza după aplicarea taxei:",

  // Slip rules
  ticketBetsNumberTooHigh: "Numărul maxim de pariuri este 30.",
  ticketPayInTooLow: "Miza minimă este de 1 leu.",
  ticketPayInTooHigh: "Miza maximă este 30000 lei.",
  ticketMinimumStake: "Miza minimă pe combinație este prea mică.",
  ticketErrorMaxPotentialWin: "Valoare potențială a câștigului este prea mare!",
  ticketBankerBetTooHigh: "Numărul de pariuri FIX este prea mare.",
  ticketNonBankerBetTooHigh: "Numărul de pariuri Non-Fix este prea mare.",
  noTicketSystemIsSelected: (cageCode: string) =>
    `${select(cageCode, { PLV: "Te rugăm să selectezi", other: "Vă rugăm să selectați" })} tipul de sistem.`,
  ticketErrorInvalidMarkets: "Opțiunile selectate nu se pot combina!",
  ticketErrorInsufficientFunds: "Fonduri insuficiente.",
  ticketErrorInvalidInput: (cageCode: string) =>
    `Valoare invalidă. Te ${select(cageCode, { PLV: "rugăm", other: "rog" })} încearcă din nou.`,
  ticketErrorBetNotAvailable: "Unul sau mai multe pariuri nu sunt disponibile.",
  betNotAvailable: "Acest pariu nu mai este disponibil.",
  logInToPlaceBetErrorMessage: (cageCode: string) =>
    `${select(cageCode, { PLV: "Te rugăm să te loghezi", other: "Vă rugăm să vă logați" })} pentru a plasa un pariu online.`,
  ticketErrorInsufficientPlus4Bets: "Numărul minim de selecții pentru pariurile Plus 4 este 5.",
  ticketErrorPlus4BetAlreadyAdded: "Numărul maxim de selecții pentru Plus 4 este 1.",
  ticketErrorPlus4SmallBetAdded: "Cotele Plus 4 nu pot fi combinate cu selecții sub cota 1.10.",
  ticketErrorInsufficientPlus5Bets: "Numărul minim de selecții pentru pariurile Plus 5 este 6.",
  ticketErrorPlus5BetAlreadyAdded: "Numărul maxim de selecții pentru Plus 5 este 1.",
  ticketErrorPlus5SmallBetAdded: "Cotele Plus 5 nu pot fi combinate cu selecții sub cota 1.10.",
  antePostLimitMessage: (tournament: string) => `Numărul maxim de selecții pentru ${tournament} este 1.`,
  liveAgencyTicketDisabled: (cageCode: string) =>
    `Deocamdată plățile biletelor live în ${select(cageCode, { PLV: "locații nu sunt disponibile.", other: "agenții nu sunt suportate." })}`,

  // Placing a ticket
  ticketNotValidError: "Biletul nu este valabil.",
  ticketCalculationError: "Nu s-a putut calcula biletul.",
  ticketCouldNotBeCreated: "Nu s-a reușit crearea biletului.",
  ticketCouldNotCheckByUUID: "Nu s-a putut verifica biletul.",
  ticketBonusConditionErrorMessage: "Condițiile bonusului nu sunt respectate.",
  ticketPending: "Bilet în așteptare.",
  ticketPendingDescription: "Biletul tău se află în autorizare. Procesul poate dura câteva minute.",
  ticketRejected: "Bilet Respins",
  ticketCanceled: "Biletul dumneavoastră a fost anulat.",
  yourTicketHasBeenAcceptedMsg: (serial: string) => `Tichetul tău ${serial} a fost acceptat!`,
  yourTicketHasBeenRejectedMsg: (serial: string) => `Tichetul tău ${serial} a fost respins!`,
  betSubmitted: "Pariu plasat",
  betPrepared: "Bilet Pregătit",
  recreate: "Recreează",
  ticketSerial: "Serie bilet",
  copiedToClipboard: "Serie Bilet Copiat!",
  locateNearestAgency: (cageCode: string) =>
    `Găsește cea mai apropiată ${select(cageCode, { PLV: "locație", other: "agenție" })}`,
  saveTicketButton: "Salvează biletul ca imagine",
  savingImageText: "Salvarea imaginii...",
  imageSaved: "Imagine salvată!",
  imageSaveError: "Nu s-a reușit salvarea imaginii!",
  ticketHistoryCTAButtonText: "ISTORIC BILETE",
  closeTicket: "ÎNCHIDE",
  closeRejectedTicket: "OK, AM ÎNȚELES",

  // Re-offer
  reOfferHead: "OFERTĂ NOUĂ BILET",
  reOfferQuestion: "Accepți modificările de pe bilet?",
  reOfferValidity: "Valabil: ",
  reOfferExpired: "Oferta a expirat!",
  accept: "Acceptă",
  decline: "Refuză",
  ticketOdds: "Cotă bilet",
  oddMin: "Cotă Min",
  oddMax: "Cotă Max",

  // Ticket lists
  tickets: "Bilete",
  ticketScreenTabBarActiveTitle: "Activ",
  ticketScreenTabBarFinalizedTitle: "Finalizat",
  ticketScreenTabBarPreparedTitle: "Pregătit",
  ticketScreenTabBarRetailTitle: (cageCode: string) => select(cageCode, { PLV: "Locație", other: "Agenție" }),
  noActiveTicketsText: "Nu există bilete active",
  ticketUnauthenticatedMessage: (cageCode: string) =>
    `Pentru a vedea istoricul biletelor, ${select(cageCode, { PLV: "te rugăm să te autentifici.", other: "vă rugăm să vă autentificați" })}`,
  otherSelections: (count: number) => plural(count, { one: "+ 1 selecție", other: `+ ${count} selecții` }),
  simpleTicketText: "bilet",
  simpleTicketTypeText: "SIMPLU",
  systemTicketTypeText: "SISTEM",
  preparedTicketAgencyInfo: (cageCode: string) =>
    `Acesta este un bilet virtual și nu se poate achita. Poți plasa acest bilet în oricare ${select(cageCode, { PLV: "dintre locațiile Pelvora", other: "agenție Corbello" })}. Cotele pot varia.`,
  genericDialogConfirmationTitle: "Ești sigur?",
  deletePreparedTicketConfirmationQuestion: "Ești sigur că vrei să ștergi biletul pregătit ",
  deleteRetailTicketConfirmationQuestion: (cageCode: string) =>
    `Ești sigur că vrei să ${select(cageCode, { PLV: "anulezi biletul", other: "ștergi biletul agenție " })}`,
  ticketDeletedSuccessfullyText: "Biletul a fost șters cu succes!",
  ticketDeleteErrorText: "Nu s-a putut șterge biletul.",
  recreateTicketText: "RECREARE",
  recreateTicketSuccess: "Bilet recreat cu succes!",
  recreateTicketError: "Biletul nu poate fi recreat!",

  // Ticket details
  ticketScannerHeaderText: "Bilet",
  ticketScannerSeriesText: "Serie bilet",
  ticketScannerTotalOdd: "COTĂ TOTALĂ",
  ticketScannerPossibleWinning: "CÂȘTIG POTENȚIAL",
  potentialMinimumWinShort: "CÂȘTIG POTENȚIAL MIN.",
  ticketDetailsTotalCombinations: "COMBINAȚII",
  ticketDetailScreenPaymentLabel: "PLATĂ",
  eventEndedText: "Evenimentul s-a încheiat.",
  bonusChanceText: "Bonus Șansă",
  bonusWonAmount: "CÂȘTIG ȘANSĂ: ",
  extraBonusText: " EXTRA BONUS",

  // Ticket statuses
  ticketScannerStatus: "STATUS",
  ticketScannerOpenStatus: "DESCHIS",
  ticketScannerWonStatus: "CÂȘTIGAT",
  ticketScannerLostStatus: "PIERDUT",
  ticketScannerCancelledStatus: "ANULAT",
  ticketScannerCashedOutStatus: "CASH OUT",
  ticketScannerPaidOutStatus: "PLĂTIT",
  ticketScannerPreparedStatus: "PREGĂTIT",
  ticketScannerRejectedStatus: "RESPINS",

  // Cash-out
  cashOut: "CASH OUT",
  cashOutConfirmationHeaderText: "Cash Out ",
  confirmText: "CONFIRMĂ",
  cashoutUnavailable: "CASH OUT INDISPONIBIL",
  cashoutSuccessMessage: "Cash out reușit!",
  cashoutErrorMessage: "Cash out eșuat!",

  // Ticket scanner and code input
  ticketScannerScreenTitle: "Scanare bilet",
  ticketScannerScreenEnterSerialText: "Introdu seria",
  ticketScannerErrorMessage:
    "Acest bilet nu există, te rugăm să verifici dacă ai introdus codul corect și că este un bilet pre-match.",
  ticketCodeInputScreenTitle: "Introdu seria",
  ticketCodeInputScreenTextFieldLabelText: "COD bilet",
  ticketCodeInputScreenTextFieldErrorText: "Formatul seriei nu este valid.",
  ticketCodeInputScreenSendButtonText: "TRIMITE",
  retailTicketSaveButtonText: "SALVEAZĂ ÎN ISTORIC",
  retailTicketTicketSaved: "Bilet salvat!",
  retailTicketSaveErrorMessage: "A apărut o eroare! Te rugăm să introduci biletul din nou!",

  // Wheel of fortune
  luckyWheelTitleText: "Roata Norocului",
  luckyWheelButtonWidgetLoggedOutText: "ÎNVÂRTE ACUM!",

  // Not on any screen
  acceptQuotaChangesAutomatically: "Acceptă automat modificările cotelor",
  betBuilderCantBeFromTheSameEvent: "Selecțiile nu pot fi din același eveniment.",
  clearTicket: "Golește biletul",
  close: "Închide",
  couldNotStartStreamingText: "Nu s-a putut porni transmisiunea.",
  dailyMatches: "Meciurile zilei",
  dayShortText: "z",
  hourFilterDailyBonuses: "BONUSURILE ZILEI",
  invalidBetBuilder: "Bet Builder invalid.",
  keep: "Păstrează",
  luckyWheelStoryDescriptionText: "Învârte Roata Norocului și câștigă premii!",
  matchListScreenLocationLabel: "Locație",
  noFinalizedTicketsText: "Nu există bilete finalizate",
  ok: "OK",
  retailTicketAlreadyAddedErrorMessage: "Biletul a fost deja adăugat!",
  simpleTicketDescription: (cageCode: string) =>
    `Folosește-l la plata în ${select(cageCode, { PLV: "locație", other: "agenție" })}. Poți vizualiza acest bilet ulterior în Biletele Mele.`,
  subscribeToTicketNotifications: "Primește notificări despre bilet",
  ticketNoCombinations: "Biletul nu are nicio combinație.",
  ticketReady: "Biletul este pregătit",
  ticketRejectedNavigateToHistory: (cageCode: string) =>
    `${select(cageCode, { PLV: "Dorești să vezi", other: "Doriți să vedeți" })} istoricul biletelor?`,
  ticketWinningTooHigh: "Câștigul biletului este prea mare.",
  weekShortText: "săpt.",
};

export default ro;
