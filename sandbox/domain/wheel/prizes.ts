// What the wheel of fortune can give, slice by slice.
import type { Plan, Wording } from "../bonuses/catalogue";

/**
 * One prize. A claim pays `bonus` through the bonus engine and books `cash` on the account; a card
 * with neither pays nothing.
 */
export interface Card {
  readonly name: Wording;
  /**
   * Counted in the card's own unit: spins, lei or, for deposit bonuses, percent.
   */
  readonly value: number;
  readonly category: string;
  readonly gameId?: string;
  /** A card pays a bonus, or money, or nothing. */
  readonly bonus?: Omit<Plan, "id" | "name">;
  /**
   * In lei; turned into bani when claimed.
   */
  readonly cash?: number;
}

/**
 * The odds of the six slices add up to 100. They must be whole numbers, as a spin repeats each key
 * that many times before it draws.
 */
export interface Slice {
  readonly name: Wording;
  /** In hundredths. */
  readonly odds: number;
  /** The first is won in a calm world. */
  readonly cards: readonly Card[];
}

const gameId = "sapte-de-foc";

/**
 * A spin is worth a fifth of a leu, so 25 spins make a bonus of 5 lei. Wrap this when mapping, or
 * the array index would land in `category`.
 */
const freeSpins = (value: number, category = ""): Card => ({
  name: [`${value} rotiri gratuite`, `${value} free spins`],
  value,
  category,
  gameId,
  bonus: { type: "External", lei: value / 5, turnover: 0, days: 3, gameId },
});

/**
 * Takes the product first so that the result can be handed to `map`: `bonus("Sport")` turns 20
 * into a card of 20 lei with the category "BonusSport".
 */
const bonus =
  (product: "Sport" | "Casino") =>
  (value: number): Card => ({
    name: [`${value} lei bonus ${product.toLowerCase()}`, `${value} lei ${product.toLowerCase()} bonus`],
    value,
    category: `Bonus${product}`,
    bonus: { type: product === "Sport" ? "Sportsbook" : "Casino", lei: value, turnover: 5, days: 7 },
  });

const cash = (value: number): Card => ({
  name: [`${value} lei bonus cash`, `${value} lei cash bonus`],
  value,
  category: "BonusCash",
  cash: value,
});

/**
 * `value` is the percentage here, and `lei` is 500 whatever the percentage.
 */
const onDeposit = (value: number): Card => ({
  name: [`${value}% bonus la depunere`, `${value}% deposit bonus`],
  value,
  category: "BonusDeposit",
  bonus: { type: "Casino", lei: 500, turnover: 10, days: 7, deposit: { percent: value, minLei: 20 } },
});

/** In the order of the wheel. */
const usual = {
  "free-spins": { name: ["Rotiri gratuite", "Free spins"], odds: 25, cards: [25, 10, 100].map((n) => freeSpins(n)) },
  sport: { name: ["Bonus sport", "Sport bonus"], odds: 15, cards: [20, 10, 50].map(bonus("Sport")) },
  casino: { name: ["Bonus casino", "Casino bonus"], odds: 15, cards: [30, 15, 100].map(bonus("Casino")) },
  cash: { name: ["Bonus cash", "Cash bonus"], odds: 9, cards: [50, 5, 20].map(cash) },
  jackpot: {
    name: ["Jackpot", "Jackpot"],
    odds: 1,
    cards: [{ name: ["Jackpot", "Jackpot"], value: 25_000, category: "BonusCash", cash: 25_000 }],
  },
  loss: {
    name: ["Necâștigător", "No win"],
    odds: 35,
    cards: [{ name: ["Necâștigător", "Loss"], value: 0, category: "" }],
  },
} satisfies Record<string, Slice>;

export type SliceKey = keyof typeof usual;
/**
 * Wheel order, which rests on the order of the keys in `usual`.
 */
export const sliceKeys = Object.keys(usual) as SliceKey[];

/** Pelvora's third slice is its special bonus. Players without a deposit win deposit bonuses in place of cash. */
export function slicesOf(brand: string, hasDeposited: boolean): Record<SliceKey, Slice> {
  // Takes the place and the odds of the casino slice, and is still reported under the key
  // `casino`.
  const special: Slice = { name: ["Bonus special", "Special bonus"], odds: 15, cards: [freeSpins(50, "BonusSpecial")] };
  const invitation: Slice = { name: ["Bonus extra", "Extra bonus"], odds: 9, cards: [50, 25, 100].map(onDeposit) };
  // Overriding after the spread keeps the order of the keys, and the equal odds keep the sum at
  // 100.
  return { ...usual, casino: brand === "PLV" ? special : usual.casino, cash: hasDeposited ? usual.cash : invitation };
}
