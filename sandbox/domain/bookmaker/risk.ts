// What the bookmaker does not take. Its refusals name all kinds of numbers, of which only some are stakes.
import { command, news, type World, worldState } from "../../core";
import { isOpen, sports, wording } from "../offer";
import { canBeCombined, presentOdd } from "./custom-bets";
import { priceOf, stakePerCombination } from "./pricing";
import type { Bet, Slip } from "./ticket";

const usualLimits = { maxBets: 30, minStake: 1, minPerCombination: 1, maxStake: 30_000, maxWin: 200_000 };

export const limitsOf = worldState(() => ({ ...usualLimits }));
export const limitsChanged = news<void>();

command("ticket-limits", "Sets the limits of tickets, and tells the apps.", usualLimits, (world, given) => {
  Object.assign(limitsOf(world), given);
  limitsChanged.tell(world);
});

/** The football market types that may stand in one combination although they are of one match. */
export const combiningMarkets: Record<number, number[]> = { 1: [26, 68], 26: [1], 68: [1], 29: [60], 60: [29] };

function mayStandTogether(a: Bet, b: Bet) {
  if (a.fixture !== b.fixture) return true;
  if (a.isCustom || b.isCustom || a.fixture.tournament.sport !== sports.football) return false;
  return combiningMarkets[a.picks[0]!.market.type.id]?.includes(b.picks[0]!.market.type.id) ?? false;
}

export const invalidMarkets = "Piețe nevalide de combinat";

export function hasInvalidMarkets({ bets, units }: Slip) {
  const clashes = units.some(({ legs }) =>
    legs.some((leg, at) =>
      legs.slice(0, at).some((other) => leg.bets.some((a) => other.bets.some((b) => !mayStandTogether(a, b)))),
    ),
  );
  return clashes || bets.some((bet) => bet.isCustom && bet.picks.length < 2);
}

/** Says why the sums of a slip are not taken. */
export function brokenLimit(world: World, slip: Slip) {
  const { maxBets, minStake, minPerCombination, maxStake, maxWin } = limitsOf(world);
  const { numberOfCombinations, winningAmountMax } = priceOf(slip);
  if (slip.bets.length > maxBets)
    return wording(`Numărul maxim de pariuri este ${maxBets}!`, `The maximum number of bets is ${maxBets}!`);
  // The app knows the minimum stakes by their Romanian words, in either language.
  if (slip.payment < minStake) return wording(`Miza minima este ${minStake} lei!`);
  if (slip.payment > maxStake)
    return wording(`Miza maximă este ${maxStake} lei!`, `The maximum stake is ${maxStake} lei!`);
  if (slip.kind === "System" && numberOfCombinations && stakePerCombination(slip) < minPerCombination - 1e-9) {
    const least = Math.ceil(numberOfCombinations * minPerCombination + slip.tax);
    return wording(`Miza minima pentru acest sistem este ${least} lei!`);
  }
  if (winningAmountMax <= maxWin) return undefined;
  return wording(
    `Câștigul este prea mare, poate fi de cel mult ${maxWin} lei!`,
    `The win is too high, it can be ${maxWin} lei at most!`,
  );
}

export const isOnOffer = ({ fixture, picks }: Bet) => picks.every(({ outcome }) => isOpen(fixture, outcome));

/** Says why a slip is not taken now, whatever its odds are. */
export function refusalOf(world: World, slip: Slip) {
  if (!slip.bets.every((bet) => bet.fixture.phase === slip.product && isOnOffer(bet))) {
    return wording("Unul sau mai multe pariuri nu mai sunt în ofertă!", "One or more bets are no longer on offer!");
  }
  const isBuiltWrong = slip.bets.some((bet) => bet.isCustom && !canBeCombined(bet.fixture, bet.picks));
  if (isBuiltWrong || hasInvalidMarkets(slip)) return wording(`${invalidMarkets}!`);
  if (!slip.units.length) return wording("Biletul nu are nicio combinație!", "The ticket has no combination!");
  return brokenLimit(world, slip);
}

/** An odd that has risen is given as it was asked for; one that has fallen is not. */
export const fallenBetOf = (slip: Slip) => slip.bets.find((bet) => presentOdd(bet) < bet.odd);

export function atPresentOdds({ product, kind, payment, tax, ...slip }: Slip): Slip {
  const renewed = new Map(slip.bets.map((bet) => [bet, { ...bet, odd: presentOdd(bet) }]));
  const units = slip.units.map(({ legs, size }) => ({
    size,
    legs: legs.map((leg) => ({ ...leg, bets: leg.bets.map((bet) => renewed.get(bet)!) })),
  }));
  return { product, kind, payment, tax, units, bets: [...renewed.values()] };
}
