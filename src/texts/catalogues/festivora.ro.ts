const ro = {
  // Prize question
  festivoraPromoWinAText: (first: string, second: string) => `${first} SAU ${second}?`,
  festivoraPromoPrizeText: "Bătălia premiilor a început!",

  // Taking part
  tombolaScreenRegisterButtonLabel: "ÎNSCRIE-TE ACUM",
  tombolaScreenPlayNowButtonLabel: "JOACĂ ACUM!",
  tombolaSignUpSuccessful: "Înregistrat cu succes!",
  tombolaRegistrationError: "Ceva nu a mers bine.",

  // Chances and the next draw
  tombolaScreenAccumulatedChances: "ȘANSE ACUMULATE",
  tombolaForPrize: "pentru",
  tombolaNextExtraction: "URMĂTOAREA EXTRAGERE",
  tombolaScreenReceiveAChance: "Primești o șansă la fiecare:",
  tombolaScreenMoneySpentInCasino: "LEI rulați în CASINO",
  tombolaScreenCash: "CASH",
  tombolaScreenCashDescription: "depuși sau retrași în agenții și săli de joc",
  tombolaScreenMoneyMinimumBetRyker: "pe mize de minimum 5 lei",
  tombolaScreenMoneyMinimumBetLondon: "pe mize cuprinse între 1 leu si 4.99 lei",

  // Prizes
  tombolaScreenPrizes: "PREMII",
  tombolaScreenPrizeValue: "în valoare de ",
  tombolaFirstCategoryPrize: "CAN-AM RYKER",
  tombolaHoliday: "Vacanță",
  tombolaJetSki: "SKIJET",
  tombolaCurrency: "Lei",

  // Winners
  tombolaScreenWinners: "CÂȘTIGĂTORI",
  tombolaBlue: "ALBASTRE",
  tombolaMagenta: "MAGENTA",
  tombolaPrize: "Premiu",
  tombolaPlayer: "Jucător",

  // Terms
  tombolaScreenTermsAndConditionsTitle: "Termeni și condiții",

  // Players who may not take part
  tombolaNotEligibleTitle: "Nu ești eligibil",
  tombolaNotEligibleMessageKyc: "Poți participa la promoția Tindral Casino doar după ce ți-ai validat contul.",
  tombolaNotEligibleMessagePhone:
    "Poți participa la promoția Tindral Casino doar după ce ți-ai validat numărul de telefon.",
  tombolaNotEligibleButtonText: "OK",
  tombolaBonusAbuserTitle: "Nu ești eligibil pentru această promoție.",
  tombolaBonusAbuserMessage: "Pentru mai multe detalii, te rugăm să iei legătura cu departamentul Suport Clienți.",

  // Not on any screen
  tombolaSecondCategoryPrize: "Vacanță în Londra",
  tombolaSecondCategoryPrizeSimple: "VACANȚĂ LONDRA",
  tombolaTickets: "TICHETE",
};

export default ro;
