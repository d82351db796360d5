/*
 * Supplies the English leaderboard labels, with plural choosing the wording where a count of
 * chances matters.
 */
import { plural, type Catalogue } from "./catalogue";
import type ro from "./leaderboard.ro";

const en: Catalogue<typeof ro> = {
  // Countdown
  ldStartingSoonText: "Starting soon ...",
  ldTerminatesInText: "Ends in:",
  ldDaysText: "DAYS",
  ldHoursText: "HOURS",
  ldMinutesText: "MIN",
  ldSecondsText: "SEC",
  ldTerminatedText: "TERMINATED",

  // Tabs
  ldPrizesText: "Prizes",
  ldRankingText: "Ranking",
  ldRulesText: "Rules",

  // Ranking
  ldPositionText: "Position",
  ldPlayerText: "Player",
  ldScoreText: "Score",
  ldUnqualifiedText: "Play and collect points to win!",
  ldNotQualifiedTextPresent: "You are not qualified yet.",
  ldNotQualifiedTextPast: "You did not qualify.",

  // Not on any screen
  ldButtonText: "EN",
  // All three strings are built before plural picks one, so the number is already in place: 0
  // gives "0 Chances", 1 gives "1 Chance".
  ldChancesText: (count) =>
    plural(count, { zero: `${count} Chances`, one: `${count} Chance`, other: `${count} Chances` }),
  ldCollectPoints: "Collect points until",
  // count decides the grammar but is not printed; the caller shows the number itself.
  ldMonthlyChancesText: (count) =>
    plural(count, {
      zero: "Your chances in the monthly draw:",
      one: "Your chance in the monthly draw:",
      other: "Your chances in the monthly draw:",
    }),
};

export default en;
