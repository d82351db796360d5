import { plural, type Catalogue } from "./catalogue";
import type ro from "./vaticor.ro";

const en: Catalogue<typeof ro> = {
  // The round
  predictorTab: "Predictions",
  closesAt: (date: string) => `Closes on ${date}`,
  points: (count: number) => plural(count, { one: "1 pt", other: `${count} pts` }),
  picksStayHere: "Your picks are kept on this device only and are not entered in the contest.",
  noRound: "No round is open right now.",
  noQuestions: "You have no open questions in this round.",
  noChoices: "The possible answers are not available right now.",

  // Results and ranking
  resultsTab: "Results",
  total: (points: string) => `Total: ${points}`,
  noAnswer: "No answer",
  right: "Right",
  wrong: "Wrong",
  rightAnswer: (answer: string) => `Right answer: ${answer}`,
  noResults: "You have not played a round yet.",
  rankingTab: "Ranking",
  noRanking: "The ranking is not available right now.",

  // Players who may not take part
  notEligibleTitle: "You are not eligible",
  notEligibleKyc: "You can play Vaticor once your account is verified.",
  verifyAccount: "VERIFY YOUR ACCOUNT",
  notEligiblePhone: "You can play Vaticor once your phone number is verified.",
  verifyPhone: "VERIFY YOUR PHONE",
};

export default en;
