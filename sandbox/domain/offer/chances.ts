import type { OutcomeType, Score } from "./market-types";
import type { SetRules, TimedRules } from "./sports";

/** The ways in which a match may end, each with its weight. */
export type Endings = [home: number, away: number, weight: number][];

/** What a side may still score: by Poisson where that is little, else along a bell curve. */
function spread(mean: number): [more: number, weight: number][] {
  if (mean < 8) {
    let weight = Math.exp(-mean);
    return Array.from({ length: Math.ceil(mean * 2) + 6 }, (_, more) => [
      more,
      more ? (weight *= mean / more) : weight,
    ]);
  }
  const deviation = Math.sqrt(mean) * 0.85;
  const reach = Math.ceil(deviation * 2.5);
  return Array.from({ length: 2 * reach + 1 }, (_, at) => {
    const more = Math.round(mean) - reach + at;
    return [more, Math.exp(-(((more - mean) / deviation) ** 2) / 2)];
  });
}

export function timedEndings(rules: TimedRules, [home, away]: Score, strength: Score, shareLeft: number) {
  const endings: Endings = [];
  const ofAway = spread(strength[1] * shareLeft);
  for (const [h, homeWeight] of spread(strength[0] * shareLeft)) {
    for (const [a, awayWeight] of ofAway) {
      if (rules.canDraw || home + h !== away + a) endings.push([home + h, away + a, homeWeight * awayWeight]);
    }
  }
  return endings;
}

/** `lead` is the home side's in the running set. */
export function setEndings(rules: SetRules, score: Score, homeChance: number, lead: number): Endings {
  const from = (home: number, away: number, weight: number, chance: number): Endings =>
    Math.max(home, away) >= rules.setsToWin
      ? [[home, away, weight]]
      : [
          ...from(home + 1, away, weight * chance, homeChance),
          ...from(home, away + 1, weight * (1 - chance), homeChance),
        ];
  const pull = (homeChance / (1 - homeChance)) * Math.exp((lead * 1.6) / Math.sqrt(rules.setLength));
  return from(...score, 1, pull / (1 + pull));
}

export function chanceOf(endings: Endings, wins: OutcomeType["wins"]) {
  let [won, all] = [0, 0];
  for (const [home, away, weight] of endings) {
    const verdict = wins(home, away);
    if (verdict !== undefined) all += weight;
    if (verdict) won += weight;
  }
  return all ? won / all : 0;
}

/** The price of a chance, in the steps that bookmakers use. */
export function oddFor(chance: number, margin: number) {
  const odd = Math.min(250, Math.max(1.01, 1 / (chance * (1 + margin))));
  const stepsInOne = odd < 3 ? 100 : odd < 6 ? 20 : odd < 20 ? 4 : 1;
  return Math.round(odd * stepsInOne) / stepsInOne;
}
