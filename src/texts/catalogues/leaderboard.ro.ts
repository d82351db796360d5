/*
 * Supplies the Romanian leaderboard labels and the inferred type that the English catalogue is
 * declared against.
 */
import { plural } from "./catalogue";

const ro = {
  // Countdown
  ldStartingSoonText: "În curând ...",
  ldTerminatesInText: "Se termină în:",
  ldDaysText: "ZILE",
  ldHoursText: "ORE",
  ldMinutesText: "MIN",
  ldSecondsText: "SEC",
  ldTerminatedText: "TERMINAT",

  // Tabs
  ldPrizesText: "Premii",
  ldRankingText: "Clasament",
  ldRulesText: "Regulament",

  // Ranking
  ldPositionText: "Poziția",
  ldPlayerText: "Jucător",
  ldScoreText: "Scor",
  ldUnqualifiedText: "Joacă și adună puncte pentru a câștiga!",
  ldNotQualifiedTextPresent: "Nu ești calificat încă.",
  ldNotQualifiedTextPast: "Nu te-ai calificat.",

  // Not on any screen
  ldButtonText: "RO",
  // The count is repeated in the variants because plural receives finished strings: 1 gives "1
  // Șansă", 5 gives "5 Șanse".
  ldChancesText: (count: number) =>
    plural(count, { zero: `${count} Șanse`, one: `${count} Șansă`, other: `${count} Șanse` }),
  ldCollectPoints: "Strânge punctele până la",
  // Returns a label ending in a colon, without the number.
  ldMonthlyChancesText: (count: number) =>
    plural(count, {
      zero: "Șansele tale la extragerea lunară:",
      one: "Șansa ta la extragerea lunară:",
      other: "Șansele tale la extragerea lunară:",
    }),
};

export default ro;
