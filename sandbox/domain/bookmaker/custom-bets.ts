import { type Fixture, isOpen, offeredMarketsOf, type Selection, sports } from "../offer";
import type { Score } from "../offer/market-types";
import { scoreOf } from "../offer/play";
import { type Bet, type Pick, roundMoney } from "./ticket";

const mostPicks = 10;

export const hasBuilder = ({ tournament, phase }: Fixture) =>
  phase !== "finished" && [sports.football, sports.basketball].includes(tournament.sport);

/** All that the builder offers of an event: the markets that its final score settles. */
export const builderSelectionsOf = (fixture: Fixture): Selection[] =>
  (hasBuilder(fixture) ? offeredMarketsOf(fixture) : [])
    .filter(({ type }) => !type.isFirstPeriod && !type.group.isSpecial)
    .flatMap((market) => market.outcomes.map((outcome) => ({ fixture, market, outcome })));

/** The final scores, still within reach, with which all of `chosen` win. */
function winningScores({ tournament, play }: Fixture, chosen: Selection[]) {
  const { rules } = tournament.sport;
  if (rules.kind !== "timed") return [];
  const [home, away] = play ? scoreOf(play, rules) : [0, 0];
  const more = [...Array(Math.ceil(rules.usualScore * 1.5) + 6).keys()];
  return more
    .flatMap((forHome) => more.map((forAway): Score => [home + forHome, away + forAway]))
    .filter((score) => chosen.every(({ outcome }) => outcome.wins(...score)));
}

/** Whether they are of one event, each of a market of its own, and can all win at once. */
export function canBeCombined(fixture: Fixture, chosen: Selection[]) {
  const offered = new Set(builderSelectionsOf(fixture).map(({ outcome }) => outcome));
  return (
    chosen.length > 0 &&
    chosen.length <= mostPicks &&
    chosen.every(({ outcome }) => offered.has(outcome)) &&
    new Set(chosen.map(({ market }) => market)).size === chosen.length &&
    winningScores(fixture, chosen).length > 0
  );
}

/** The chosen ones, and those that can still join them. */
export function combinableWith(fixture: Fixture, chosen: Selection[]) {
  const scores = winningScores(fixture, chosen);
  return builderSelectionsOf(fixture).filter(({ market, outcome }) => {
    const ofMarket = chosen.find((each) => each.market === market);
    if (ofMarket) return ofMarket.outcome === outcome;
    return isOpen(fixture, outcome) && scores.some((score) => outcome.wins(...score));
  });
}

/** Nine tenths of the product of the present odds, and never less than the highest of them. */
export function combinedOdd(chosen: Selection[]) {
  const odds = chosen.map(({ outcome }) => outcome.odd);
  return roundMoney(
    Math.max(
      ...odds,
      odds.reduce((total, odd) => total * odd, 0.9),
    ),
  );
}

export const customBetOn = (picks: Pick[], odd = combinedOdd(picks)): Bet => ({
  fixture: picks[0]!.fixture,
  picks,
  isCustom: true,
  odd,
});

/** What the bet would be taken at now. */
export const presentOdd = ({ isCustom, picks }: Bet) => (isCustom ? combinedOdd(picks) : picks[0]!.outcome.odd);

/** By market, in the order of the offer. */
export const groupedByMarket = (selections: Selection[]) =>
  [...new Set(selections.map(({ market }) => market))].map((market) => ({
    market,
    selections: selections.filter((each) => each.market === market),
  }));
