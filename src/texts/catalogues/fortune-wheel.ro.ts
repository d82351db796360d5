/*
 * Supplies the Romanian wording for the prize wheel and, through its inferred type, the shape that
 * the English catalogue is declared against. A caller reads a plain string directly or calls a
 * function with the amount, count, seconds or cageCode it needs. The cageCode functions pass the
 * code to select, either to choose a whole sentence or to choose the piece that joins two halves
 * of one. Nothing is stored between calls, so the same arguments give the same text.
 */
import { select } from "./catalogue";

/**
 * There is no annotation on purpose of inference: `typeof ro` is what the English file builds its
 * type from, so adding, renaming or retyping an entry here changes what that file is checked
 * against. Without `as const`, plain entries infer as string and not as their exact Romanian
 * wording.
 */
const ro = {
  // Floating button
  luckyWheelButtonWidgetLoggedOutText: "ÎNVÂRTE ACUM!",
  // chanceWord is expected to be one of the two nouns below, chosen by the caller to agree with
  // count: 1 gives "AI 1 ȘANSĂ", 3 gives "AI 3 ȘANSE".
  luckyWheelButtonWidgetEligibleText: (count: number, chanceWord: string) => `AI ${count} ${chanceWord}`,
  luckyWheelButtonWidgetChanceSingular: "ȘANSĂ",
  luckyWheelButtonWidgetChancesPlural: "ȘANSE",
  // amount is a string, so rounding and separators are settled before the call; "50" gives "Depune
  // 50 lei".
  luckyWheelButtonWidgetEligibleNoChanceText1: (amount: string) => `Depune ${amount} lei`,
  luckyWheelButtonWidgetEligibleNoChanceText2: "pentru o EXTRA rotire",
  luckyWheelButtonWidgetNotEligible7DaysText1: "Depune și învârte",
  luckyWheelButtonWidgetNotEligible7DaysText2: "GRATIS 7 zile",

  // Wheel screen
  luckyWheelTitleText: "Roata Norocului",
  // Codes without an entry of their own are meant for `other`, whose single space keeps the result
  // a non-empty string with nothing visible in it.
  luckyWheelSpinDailyText: (cageCode: string) =>
    select(cageCode, {
      CRB: "Învârte în fiecare zi și poți câștiga VELTO PREMII!",
      MRL: "Învârte roata zi de zi și poți câștiga SUPER PREMII!",
      PLV: "Învârte zilnic și câștigă cele mai tari premii!",
      TNL: "Învârte gratis în fiecare zi și poți câștiga VELTO PREMII!",
      other: " ",
    }),
  // CRB and TNL share one label but need separate keys, because a table key stands for a single
  // code.
  luckyWheelSpinTheWheelButtonText: (cageCode: string) =>
    select(cageCode, { CRB: "ÎNVÂRTE ACUM", TNL: "ÎNVÂRTE ACUM", other: "ÎNVÂRTE ROATA" }),
  luckyWheelSpinLaterButtonText: "Învârte mai târziu",
  luckyWheelAvailableChancesText: "Șanse disponibile",
  luckyWheelOneAvailableChanceText: "1 Șansă Disponibilă",
  luckyWheelNoAvailableChancesTitle: "Ai învârtit Roata pe azi.",
  luckyWheelNoAvailableChancesText: "Ne vedem mâine cu o nouă șansă!",
  // The variants carry the spaces on both sides of the join. With "50", CRB reads "Depune încă 50
  // lei CASH și câștigă", and `other` reads "Depune încă 50 lei și câștigă". The Bold entry below
  // is an exact excerpt of this sentence and has to follow changes to it.
  luckyWheelWinSpinChanceByDepositText: (cageCode: string, amount: string) =>
    `Depune încă ${amount} lei${select(cageCode, { CRB: " CASH ", other: " " })}și câștigă o extra șansă!`,
  luckyWheelWinSpinChanceByDepositExtraChanceBold: "o extra șansă",

  // Why the player may not spin
  luckyWheelEligibilityNoDepositInTheLast7Days: (cageCode: string) =>
    select(cageCode, {
      PLV: "Pentru a învârti Roata Norocului, este necesar să ai depuneri cumulate de 100 lei sau mai mult.",
      other: "Ca să poți învârti Roata Norocului este necesar să ai cel puțin o depunere efectuată în ultimele 7 zile!",
    }),
  // With `other` as the sole key, no code has its own wording yet. Keeping cageCode in the
  // signature lets a variant be added without touching callers that already pass the code.
  luckyWheelEligibilityNoDepositLimitReachedInTheLast7Days: (cageCode: string) =>
    select(cageCode, {
      other: "Pentru a învârti Roata Norocului, este necesar să ai depuneri cumulate de 100 lei sau mai mult.",
    }),
  // Both variants state the same condition, a validated account, and differ just in phrasing, so a
  // change to the condition belongs in both.
  luckyWheelEligibilityReasonKycFailed: (cageCode: string) =>
    select(cageCode, {
      PLV: "Învârte Roata Norocului după ce ți-ai validat contul.",
      other: "Poți învârti Roata Norocului doar după ce ți-ai validat contul.",
    }),
  luckyWheelEligibilityReasonPhoneNotVerified: (cageCode: string) =>
    select(cageCode, {
      PLV: "Pentru a învârti Roata Norocului, este necesar să îți validezi numărul de telefon.",
      other: "Poți învârti Roata Norocului doar după ce ți-ai validat numărul de telefon.",
    }),
  luckyWheelEligibilityReasonHasUnclaimedReward: "Ai o recompensă nesolicitată.",
  luckyWheelEligibilityReasonSpunToday: "Azi te-ai rotit deja.",
  luckyWheelEligibilityReasonNoChanceAvailable: "0 ȘANSE DISPONIBILE",
  luckyWheelEligibilityReasonBonusAbuser:
    "Din păcate nu ești eligibil pentru această promoție. Pentru mai multe detalii, te rugăm să iei legătura cu departamentul Suport Clienți.",
  luckyWheelEligibilityReasonUnknownError: "Ceva nu a mers bine. Te rugăm încearcă din nou mai târziu!",
  // The union accepts a raw number or an already formatted string; 30 and "30" print the same
  // text.
  luckyWheelEligibilitySpinInProgress: (seconds: number | string) =>
    `Rotire în curs! Te rugăm să aștepți ${seconds} secunde pentru a învârti din nou.`,
  luckyWheelServerErrorMessage: "A apărut o eroare la conectarea la server. Te rugăm să încerci din nou mai târziu.",

  // Spin history
  luckyWheelWinningHistoryText: "Istoric câștiguri",
  luckyWheelEmptyHistoryText: "Nicio rotire în ultimele 2 zile",

  // Winner, jackpot and treasure chest dialogs
  luckyWheelCongratulationsText: "Felicitări! Ai câștigat",
  luckyWheelAtGame: "la",
  luckyWheelSpecialBonusTitle: "Felicitări!",
  luckyWheelJackpotText: "Felicitări! Ai dat lovitura!\nAi câștigat marele Jackpot in valoare de:",
  luckyWheelTreasureChestDialogText1: "Deschide un cufăr",
  luckyWheelTreasureChestDialogText2: "și vezi ce-ți aduce norocul!",
  luckyWheelPlayNowButtonText: "Joacă acum",

  // Unlucky and no-more-spins dialogs
  luckyWheelUnluckyDialogTitleText: "Azi nu ai fost norocos...",
  luckyWheelUnluckyDialogText: "Dar nu-i nimic pentru că poți învârti Roata Norocului din nou chiar acum!",
  // Here amount sits in the second half of the sentence: "50" with CRB gives "depune acum încă 50
  // lei CASH și câștigi instant".
  luckyWheelUnluckyDialogTextNoMoreSpinChance: (cageCode: string, amount: string) =>
    `Revino mâine sau depune acum încă ${amount} lei${select(cageCode, { CRB: " CASH ", other: " " })}și câștigi instant o extra învârtire la Roata Norocului!`,
  luckyWheelUnluckyDialogButtonText: "Învârte acum",
  luckyWheelUnluckyDialogComeBackLaterButtonText: "Revino mâine",
  luckyWheelDepositNowButtonText: "Depune acum",
  luckyWheelFindAgenciesButtonText: "Găsește-ți agenția",
  luckyWheelNoMoreSpinChanceDialogTitleText: "Ți-ai jucat șansa pe ziua de azi!",
  // This sentence has "de" before the currency, unlike the other deposit texts, so amount must not
  // bring it along: "50" with `other` gives "Depune acum 50 de lei și câștigi".
  luckyWheelNoMoreSpinChanceDialogText: (cageCode: string, amount: string) =>
    `Depune acum ${amount} de lei${select(cageCode, { CRB: " CASH ", other: " " })}și câștigi instant o extra învârtire sau revino mâine și învârte gratis Roata Norocului!`,

  // Registration in progress
  luckyWheelRegisterInProgressTitleText: "Revino în 60 de minute!",
  // The 60 minutes appear in the title above and not in this body, so a changed waiting time is
  // edited there. The body's paragraphs are separated by \n\n.
  luckyWheelRegisterInProgressText: (cageCode: string) =>
    select(cageCode, {
      PLV: "Vei putea învârti de Roata Norocului, după procesarea datelor tale.\n\nÎntre timp, asigură-te că numărul de telefon și contul sunt validate.",
      other:
        "Vei putea învârti Roata Norocului imediat după ce datele tale vor fi procesate.\n\nPână atunci, asigură-te că ți-ai validat contul și numărul de telefon.",
    }),
  // The excerpts must match the body above letter for letter, diacritics included, and under the
  // same key: the PLV excerpt does not occur in the `other` body.
  luckyWheelRegisterInProgressBoldText: (cageCode: string) =>
    select(cageCode, {
      PLV: "numărul de telefon și contul sunt validate",
      other: "validat contul și numărul de telefon",
    }),
  // This picks the label alone; the caller chooses the destination and has to use the same code
  // for it, so that PLV's "Către sport" leads to sport.
  luckyWheelRegisterInProgressButtonText: (cageCode: string) =>
    select(cageCode, { PLV: "Către sport", other: "Către casino" }),

  // Not on any screen
  luckyWheelEligibilityPending: "Procesarea înregistrării este în curs! Te rog intoarce-te mai târziu!",
  luckyWheelNewLabel: "NOU",
  luckyWheelNotEligibleForSpinText: "Nu ești eligibil pentru rotire",
  luckyWheelRefreshTheWheelButtonText: "REÎNCARCĂ ROATA",
  luckyWheelSliceBonusCash: "BONUS CASH",
  luckyWheelSliceBonusCasino: "BONUS CASINO",
  luckyWheelSliceBonusSport: "BONUS SPORT",
  luckyWheelSliceFreeSpins: "ROTIRI GRATUITE",
  luckyWheelSliceJackpot: "Jackpot",
  luckyWheelSliceLoss: "NECÂȘTIGĂTOR",
};

export default ro;
