/**
 * Holds the Romanian wording for bonuses, promotions, the VIP pages and a bonus landing page as
 * one object read by key. Fixed wording is stored as plain strings, while sentences with a
 * variable part are functions that build the string when called, so a caller has to know which
 * kind a key is. Some strings are halves of a sentence: plexeonExpireText and
 * vipPopUpCongratulation end in a space so that a value can follow directly. tnlBonusSubtitleBold
 * repeats the closing words of tnlBonusSubTitle, so a change to one calls for the same change in
 * the other.
 */
export const promotions = {
  // Bonus history
  myAccountScreenBonusesButtonText: "Bonusuri",
  depositScreenCodBonusLabelText: "Cod bonus",
  activeBonusHistoryScreenTitle: "Bonusuri active",
  closedBonusHistoryScreenTitle: "Bonusuri finalizate",

  // Bonus-code tab
  bonusScreenBonusCodeHint: "Introduceți un cod bonus",
  bonusScreenBonusCodeConfirm: "Confirmă",
  bonusScreenBonusCodeActivated: "Bonus activat cu succes",

  // Bonus lists
  bonusHistoryScreenNoBonusInCategory: (tabName: string) => `Nu sunt bonusuri ${tabName}e în această categorie`,
  bonusHistoryScreenCasino: "Casino",
  bonusHistoryScreenSport: "Sport",
  bonusHistoryScreenFreeSpin: "Rotiri gratuite",
  bonusHistoryScreenAll: "Toate",

  // Bonus card: status
  bonusHistoryScreenActive: "Activ",
  bonusHistoryScreenFinalized: "Finalizat",
  bonusHistoryScreenCanceled: "Anulat",
  bonusHistoryScreenExpired: "Expirat",
  // The noun arrives ready made because this function does not look at count: the caller picks
  // between the day and days entries below. With 1 and "zi" it gives "Expiră în 1 zi", with 3 and
  // "zile" it gives "Expiră în 3 zile". Zero or a negative count is printed as it stands, so an
  // expired bonus has to be sorted out before the call.
  bonusHistoryScreenExpiresInDays: (count: number, dayWord: string) => `Expiră în ${count} ${dayWord}`,
  day: "zi",
  days: "zile",

  // Bonus card: amounts and actions
  bonusHistoryScreenBonusAmount: "Suma bonus",
  bonusHistoryScreenBonusAwarded: "Valoare bonus",
  bonusHistoryScreenAmountGained: "Suma câștigată",
  bonusHistoryScreenWageringRequirement: "Rulaj necesar",
  bonusHistoryScreenWager: "Rulaj",
  bonusHistoryScreenCancelBonus: "Anulează bonus",
  // The name goes into the sentence unchanged, so "Weekend" gives "Bonusul Weekend va fi anulat.
  // Ești sigur?". An empty name still yields a sentence, with two spaces where the name belongs.
  bonusHistoryScreenCancelBonusConfirmation: (bonusName: string) => `Bonusul ${bonusName} va fi anulat. Ești sigur?`,

  // Bonuses on offer for opt-in
  availableBonusesScreenNoBonusesText: "Nu sunt bonusuri disponibile",
  depositScreenAvailableActiveBonusesText: "Bonusuri active",
  availableBonusesScreenDescriptionText:
    "Selectează unul dintre bonusurile afișate mai jos și bucură-te de distracție adevărată.",
  depositScreenBonusItemMinAmountLabel: "Depunere minimă:",

  // Welcome-bonus pop-up
  welcomeBonusPopUpHeaderText: "Alege un bonus",
  welcomeBonusPopupClaimButtonText: "Vreau bonusul",
  welcomeBonusPopupCancelButtonText: "Nu vreau bonus",
  welcomeBonusPopUpSuccessText: "Bonus revendicat cu succes!",
  welcomeBonusPopUpClaimErrorText: "Ceva nu a mers bine.",
  welcomeBonusPopUpClaimErrorButtonText: "Continuă",

  // Freebie claim
  promoDetailsScreenFreebieDialogAcceptButtonText: "Accept",
  promoDetailsScreenFreebieDialogDeclineButtonText: "Refuz",
  claimErrorDialogText: "Ceva nu a mers bine.",
  claimErrorDialogContinueButton: "Continuă",

  // Promotions list
  promoCategoryAllHeadlineText: "Toate Promoțiile",
  noPromoFoundInCategoryText: "Nu s-au găsit promoții în această categorie.",
  bonusesHeaderText: "Bonusuri disponibile",
  freebiesHeaderText: "Bonusurile tale",

  // Promotion details and terms
  promotionScreenTitle: "Promoții",
  promotionScreenTermsAndConditionsLink: "Vezi secțiunea 'Termeni și condiții'",
  termsAndConditionsScreenAppBarTitleText: "Termeni și Condiții",
  mainScreenDrawerTOCText: "Termeni și condiții",

  // Expiry countdown
  plexeonExpireText: "Expiră în ",
  countdownTimerDays: "z",
  countdownTimerHours: "h",
  countdownTimerMinutes: "m",

  // Contact page
  helpScreenFooterText:
    "Suntem aici pentru tine. Indiferent de alegerea ta, îți garantăm o experiență de comunicare eficientă și prietenoasă.",

  // VIP
  vipLevelsText: "Niveluri VIP",
  vipAbout: "Despre VIP",
  vipPopUpCongratulationHeader: "Felicitări!",
  vipPopUpCongratulation: "Ai atins rank-ul de VIP ",

  // Casino bonus landing page (TNL)
  bonusCasinoTitle: "rotiri gratuite",
  tnlBonusSubTitle: "Intră în joc fără depunere!",
  tnlBonusSubtitleBold: "fără depunere!",
  tnlBonusPrize1Title: "3.500 LEI + 300\nROTIRI GRATUITE",
  tnlBonusPrize1Condition: "La primele 3 depuneri",
  tnlBonusPrize2Title: "RETRAGERI\nINSTANT",
  tnlBonusPrize2Condition: "Până la 2.000 Lei pentru toate\nretragerile cash",
  bonusScreenRegisterButtonLabel: "Deschide-ți cont",
};
