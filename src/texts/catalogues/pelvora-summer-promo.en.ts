import type { Catalogue } from "./catalogue";
import type ro from "./pelvora-summer-promo.ro";

const en: Catalogue<typeof ro> = {
  // Campaign and its stages
  plv35promoTitle: "Join the Birthday Adventure\nWith 35 monthly prizes",
  plv35promoInfo:
    "This year we're celebrating 35 YEARS TOGETHER and we've got 35 AWARDS in August and September for a summer finale full of surprises and fun.",
  plv35FirstStageTitle: "First stage",
  plv35FirstStageDate: "01.08.2025, 12:00 \n - \n 25.08.2025, 11:00",
  plv35SecondStageTitle: "Second stage",
  plv35SecondStageDate: "25.08.2025, 12:00 \n - \n 18.09.2025, 11:00",

  // How to take part
  plv35promoInfoSection: "How do you take part?",
  plv35promoParticipationText:
    "Opt-in for the promotion and collect as many points as you can. \nPlay casino slots or place bets. \nBe in the TOP 35 and get a guaranteed prize!",
  plv35casinoCategory: "Casino",
  plv35promoCasinoInfoText: "5 lei bet at the casino = 1 point",
  plv35casinoOptInButton: "PLAY NOW",
  plv35sportCategory: "Sport",
  plv35promoSportInfoText: " 50 lei bet on sport x maximum odds = x p",
  plv35sportOptInButton: "BET NOW",
  plv35optInPromoButton: "SIGN UP NOW",
  plv35promoSignUpText: "Successfully registered!",
  plv35promoSignUpErrorText: "Something went wrong.",

  // Prizes
  plv35prizeAreaTitle: "WHAT YOU WIN",
  plv35topPrizeLabel: "TOP Prize",
  plv35topPrizesRange: "1-3",
  plv35topPrizeDescription: "Cruise for 2 people",
  plv35allPrizesText: "Total prizes",
  plv35secondPrizesRange: "4-20",
  plv35secondPrizeAmount: "10.000 LEI",
  plv35thirdPPrizesRange: "21-35",
  plv35thirdPrizeAmount: "3.000 Free Spins",

  // Leaderboard
  plv35leaderboardTitle: "LEADERBOARD",
  plv35leaderboardPosition: "Place",
  plv35leaderboardUsername: "Username",
  plv35leaderboardPointsText: "Points",
  plv35leaderboardPrizeText: "Prize",
  plv35leaderboardSeeAllButton: "See all participants",

  // Terms
  plv35termsAndConditionsTitle: "TERMS AND CONDITIONS",
  plv35termsAndConditionsShowMoreButton: "Show all",
  plv35termsAndConditionsShowLessButton: "Show less",

  // Players who may not take part
  plv35summerPromoNotEligibleTitle: "You are not eligible",
  plv35summerPromoNotEligibleMessageKyc:
    "You can only participate in the promotion after you have verified your account.",
  plv35NotEligiblePopUpButtonKyc: "VALIDATE YOUR ACCOUNT",
  plv35summerPromoNotEligibleMessagePhone:
    "You can only participate in the promotion after you have verified your phone number.",
  plv35NotEligiblePopUpButtonPhone: "VALIDATE YOUR PHONE NUMBER",
  plv35BonusAbuserTitle: "Important",
  plv35BonusAbuserMessage:
    "Unfortunately, you are not eligible for this promotion. \n For more details, please contact the Customer Support department.",

  // Not on any screen
  plv35leaderboardSeeTopButton: "See the top",
  plv35summerPromoNotEligibleButtonText: "Ok",
};

export default en;
