/*
 * Works out what each product's jackpots stand at from the time alone: nothing ticks, and only the
 * moment of a product's last win is kept. Every read of `jackpotsOf` adds the growth since that
 * win, or since the world's beginning, to a starting amount. The command only stores a new moment,
 * and the next read shows the fall.
 */
import { command, type World, worldState } from "../../core";

/** Each product's levels in bani when the world begins, the top one first. */
const products: Record<string, number[]> = {
  EGT_DIGITAL_CLOVER_CHANCE: [48_215_037, 3_126_480, 218_455, 31_207],
  AMUSNET_JACKPOTCARDS: [91_804_412, 7_530_918, 402_166, 58_930],
  EGT_DIGITAL_BELL_LINK: [126_493_350, 5_871_264],
  PRAGMATIC_JACKPOT_PLAY: [35_770_981, 1_942_307, 120_518, 14_962],
  RETIRED_DROP: [0],
  AMUSNET_EQ: [27_318_645, 2_260_193, 340_872, 42_511],
  NETWORK_MYSTERY: [1_204_500, 98_020],
  EGT_DIGITAL_HIGH_CASH: [64_052_719, 4_418_036],
  CT_HOT_LUCK: [15_937_204, 1_105_688, 76_349],
  STAKELOGIC: [22_681_570, 893_415, 51_026],
};

/** Bani a second that the stakes add to each level. */
const growth = [37, 14, 5, 2];

/**
 * By product. One without an entry has not been won in this world and still grows from its full
 * start.
 */
const lastWonAt = worldState(() => new Map<string, number>());

export function jackpotsOf(world: World) {
  return Object.entries(products).map(([provider, starts]) => {
    const wonAt = lastWonAt(world).get(provider);
    const elapsed = (world.now - (wonAt ?? world.options.at)) / 1000;
    const levels = starts.map((start, at) => {
      // A win drops all of the product's levels to a tenth of their starts, not just the top one.
      const seed = wonAt === undefined ? start : start / 10;
      // A start of 0 stays 0, so RETIRED_DROP never grows. For instance, a minute after a win
      // EGT_DIGITAL_CLOVER_CHANCE has 4,821,503.7 + 60 × 37, cut to 4,823,723 bani. `growth` has
      // four rates, so a product can have four levels at most.
      return start && Math.floor(seed + elapsed * growth[at]!);
    });
    return { provider, levels };
  });
}

/** The agencies' jackpot, in bani. */
export const megaJackpotOf = (world: World) => 123_456_789 + Math.floor((world.now - world.options.at) / 1000) * 21;

command(
  "win-jackpot",
  "Somebody wins a jackpot, which starts again from its seed.",
  { provider: Object.keys(products) },
  (world, { provider }) => void lastWonAt(world).set(provider, world.now),
);
