const ro = {
  // The round
  predictorTab: "Predicții",
  closesAt: (date: string) => `Se închide la ${date}`,
  points: (count: number) => `${count} pct.`,
  picksStayHere: "Alegerile tale sunt păstrate doar pe acest dispozitiv și nu sunt trimise în concurs.",
  noRound: "Nu este nicio rundă deschisă acum.",
  noQuestions: "Nu ai întrebări deschise în această rundă.",
  noChoices: "Variantele de răspuns nu sunt disponibile acum.",

  // Results and ranking
  resultsTab: "Rezultate",
  total: (points: string) => `Total: ${points}`,
  noAnswer: "Fără răspuns",
  right: "Corect",
  wrong: "Greșit",
  rightAnswer: (answer: string) => `Răspuns corect: ${answer}`,
  noResults: "Nu ai jucat încă nicio rundă.",
  rankingTab: "Clasament",
  noRanking: "Clasamentul nu este disponibil acum.",

  // Players who may not take part
  notEligibleTitle: "Nu ești eligibil",
  notEligibleKyc: "Poți juca Vaticor doar după ce ți-ai validat contul.",
  verifyAccount: "VALIDEAZĂ-ȚI CONTUL",
  notEligiblePhone: "Poți juca Vaticor doar după ce ți-ai validat numărul de telefon.",
  verifyPhone: "VALIDEAZĂ-ȚI TELEFONUL",
};

export default ro;
