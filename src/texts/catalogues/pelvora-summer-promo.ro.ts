const ro = {
  // Campaign and its stages
  plv35promoTitle: "Intră în aventura aniversară cu \n 35 de premii lunare!",
  plv35promoInfo:
    "Anul acesta sărbătorim 35 DE ANI ÎMPREUNĂ și ți-am pregătit 35 DE PREMII în august și septembrie, pentru un final de vară plin de surprize și distracție.",
  plv35FirstStageTitle: "Prima etapă",
  plv35FirstStageDate: "01.08.2025, ora 12:00 \n - \n 25.08.2025, ora 11:00",
  plv35SecondStageTitle: "A doua etapă",
  plv35SecondStageDate: "25.08.2025, ora 12:00 \n - \n 18.09.2025, ora 11:00",

  // How to take part
  plv35promoInfoSection: "Cum participi?",
  plv35promoParticipationText:
    "Înscrie-te în promoție și adună cât mai multe puncte. \nJoacă la sloturi casino sau plasează pariuri sportive. \nFii în TOP 35 și ai un premiu asigurat!",
  plv35casinoCategory: "Casino",
  plv35promoCasinoInfoText: "5 lei mizați la casino = 1 punct.",
  plv35casinoOptInButton: "JOACĂ ACUM",
  plv35sportCategory: "Sport",
  plv35promoSportInfoText: "50 lei mizați la sport x cota maximă = x puncte",
  plv35sportOptInButton: "PARIAZĂ ACUM",
  plv35optInPromoButton: "ÎNSCRIE-TE ACUM",
  plv35promoSignUpText: "Înregistrat cu succes!",
  plv35promoSignUpErrorText: "Ceva nu a mers bine.",

  // Prizes
  plv35prizeAreaTitle: "CE CÂȘTIGI",
  plv35topPrizeLabel: "TOP Premiu",
  plv35topPrizesRange: "1-3",
  plv35topPrizeDescription: "Croazieră pentru 2 persoane",
  plv35allPrizesText: "Premii totale",
  plv35secondPrizesRange: "4-20",
  plv35secondPrizeAmount: "10.000 LEI",
  plv35thirdPPrizesRange: "21-35",
  plv35thirdPrizeAmount: "3.000 Rotiri Gratuite",

  // Leaderboard
  plv35leaderboardTitle: "CLASAMENT",
  plv35leaderboardPosition: "Loc",
  plv35leaderboardUsername: "Nume utilizator",
  plv35leaderboardPointsText: "Puncte",
  plv35leaderboardPrizeText: "Premiu",
  plv35leaderboardSeeAllButton: "Vezi toți participanții",

  // Terms
  plv35termsAndConditionsTitle: "TERMENI ȘI CONDIȚII",
  plv35termsAndConditionsShowMoreButton: "Arată tot",
  plv35termsAndConditionsShowLessButton: "Arată mai puțin",

  // Players who may not take part
  plv35summerPromoNotEligibleTitle: "Nu ești eligibil",
  plv35summerPromoNotEligibleMessageKyc: "Poți participa la promoție doar după ce ți-ai validat contul.",
  plv35NotEligiblePopUpButtonKyc: "VALIDEAZĂ-ȚI CONTUL",
  plv35summerPromoNotEligibleMessagePhone: "Poți participa la promoție doar după ce ți-ai validat numărul de telefon.",
  plv35NotEligiblePopUpButtonPhone: "VALIDEAZĂ-ȚI NUMĂRUL DE TELEFON",
  plv35BonusAbuserTitle: "Important",
  plv35BonusAbuserMessage:
    "Din păcate, nu ești eligibil pentru această promoție. \n Pentru mai multe detalii, te rugăm să iei legătura cu departamentul Suport Clienți.",

  // Not on any screen
  plv35leaderboardSeeTopButton: "Vezi topul",
  plv35summerPromoNotEligibleButtonText: "Ok",
};

export default ro;
