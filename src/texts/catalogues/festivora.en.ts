import type { Catalogue } from "./catalogue";
import type ro from "./festivora.ro";

const en: Catalogue<typeof ro> = {
  // Prize question
  festivoraPromoWinAText: (first, second) => `${first} OR ${second}?`,
  festivoraPromoPrizeText: "The prize battle has begun!",

  // Taking part
  tombolaScreenRegisterButtonLabel: "SIGN UP NOW",
  tombolaScreenPlayNowButtonLabel: "PLAY NOW!",
  tombolaSignUpSuccessful: "Signed up successfully!",
  tombolaRegistrationError: "Something went wrong.",

  // Chances and the next draw
  tombolaScreenAccumulatedChances: "CURRENT CHANCES",
  tombolaForPrize: "for the",
  tombolaNextExtraction: "NEXT DRAW",
  tombolaScreenReceiveAChance: "Earn a chance for every:",
  tombolaScreenMoneySpentInCasino: "LEI wagered in the CASINO",
  tombolaScreenCash: "CASH",
  tombolaScreenCashDescription: "deposited or withdrawn in our shops and gaming halls",
  tombolaScreenMoneyMinimumBetRyker: "on a minimum bet of 5 lei",
  tombolaScreenMoneyMinimumBetLondon: "on a bet between 1 leu and 4.99 lei",

  // Prizes
  tombolaScreenPrizes: "PRIZES",
  tombolaScreenPrizeValue: "Worth ",
  tombolaFirstCategoryPrize: "CAN-AM RYKER",
  tombolaHoliday: "Holiday",
  tombolaJetSki: "SKIJET",
  tombolaCurrency: "Lei",

  // Winners
  tombolaScreenWinners: "WINNERS",
  tombolaBlue: "BLUE",
  tombolaMagenta: "MAGENTA",
  tombolaPrize: "Prize",
  tombolaPlayer: "Player",

  // Terms
  tombolaScreenTermsAndConditionsTitle: "Terms and conditions",

  // Players who may not take part
  tombolaNotEligibleTitle: "You are not eligible.",
  tombolaNotEligibleMessageKyc:
    "You can only participate in this Tindral Casino promotion after you have validated your account.",
  tombolaNotEligibleMessagePhone:
    "You can only participate in this Tindral Casino promotion after you have validated your phone number.",
  tombolaNotEligibleButtonText: "OK",
  tombolaBonusAbuserTitle: "You are not eligible for this promotion.",
  tombolaBonusAbuserMessage: "For more details, please contact Customer Support.",

  // Not on any screen
  tombolaSecondCategoryPrize: "Trip to London",
  tombolaSecondCategoryPrizeSimple: "LONDON TRIP",
  tombolaTickets: "TICKETS",
};

export default en;
