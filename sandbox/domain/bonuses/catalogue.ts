// What the operator offers. The content platform describes promotions 15, 16, 901 and 902 under the same ids.
import { type Instrument, instruments } from "../payments/instruments";

export type Wording = readonly [ro: string, en: string];

export interface Plan {
  readonly id: number;
  readonly name: Wording;
  /** Free spins are "External": the game's studio grants them, and no money is booked. */
  readonly type: "Casino" | "Sportsbook" | "External";
  /** The amount; for a deposit bonus, the most that it gives. */
  readonly lei: number;
  /** How many times the amount must be staked. */
  readonly turnover: number;
  readonly days: number;
  readonly gameId?: string;
  /** Makes it wait for a deposit. */
  readonly deposit?: { readonly percent: number; readonly minLei: number; readonly methods?: readonly Instrument[] };
}

export interface Promotion extends Plan {
  readonly code: string;
  readonly pitch: Wording;
}

export interface OptInPlan extends Plan {
  readonly pitch: Wording;
  /** How many times each player may take it. */
  readonly copies: number;
  readonly weekdays?: string;
  readonly hours?: string;
}

const casino = { type: "Casino", turnover: 10, days: 7 } as const;
const sport = { type: "Sportsbook", turnover: 5, days: 14 } as const;
const spins = { type: "External", turnover: 0, days: 3, gameId: "sapte-de-foc" } as const;

export const depositPromotions: Promotion[] = [
  {
    ...casino,
    id: 15,
    code: "CASINO100",
    name: ["Casino 100%", "Casino 100%"],
    pitch: ["Până la 1 000 de lei, rulaj de 10 ori", "Up to 1,000 lei, wagered 10 times"],
    lei: 1000,
    deposit: { percent: 100, minLei: 50 },
  },
  {
    ...sport,
    id: 16,
    code: "SPORT100",
    name: ["Sport 100%", "Sport 100%"],
    pitch: ["Până la 1 000 de lei, rulaj de 5 ori", "Up to 1,000 lei, wagered 5 times"],
    lei: 1000,
    deposit: { percent: 100, minLei: 100 },
  },
  {
    ...casino,
    id: 17,
    code: "SKRILL30",
    name: ["30% cu Skrill", "30% with Skrill"],
    pitch: ["Până la 150 de lei la casino", "Up to 150 lei at the casino"],
    lei: 150,
    deposit: { percent: 30, minLei: 20, methods: [instruments.skrill] },
  },
];

export const freebies: Promotion[] = [
  {
    ...spins,
    id: 901,
    code: "FREE901",
    name: ["100 de rotiri gratuite", "100 free spins"],
    pitch: ["Fără depunere", "No deposit needed"],
    lei: 20,
  },
  {
    ...casino,
    id: 902,
    code: "FREE902",
    name: ["25 de lei la mesele live", "25 lei at the live tables"],
    pitch: ["Fără depunere", "No deposit needed"],
    lei: 25,
  },
];

export const optInPlans: OptInPlan[] = [
  {
    ...casino,
    id: 301,
    name: ["Reîncărcare 25%", "Reload 25%"],
    pitch: ["Până la 200 de lei la casino", "Up to 200 lei at the casino"],
    lei: 200,
    deposit: { percent: 25, minLei: 50 },
    copies: 2,
  },
  {
    ...sport,
    id: 302,
    name: ["Bonus de weekend 50%", "Weekend bonus 50%"],
    pitch: ["Până la 300 de lei la sport", "Up to 300 lei on sport"],
    lei: 300,
    deposit: { percent: 50, minLei: 100, methods: [instruments.visa, instruments.cash] },
    copies: 1,
    weekdays: "6,7",
  },
  {
    ...casino,
    id: 303,
    name: ["Bonus de seară 20%", "Evening bonus 20%"],
    pitch: ["Până la 100 de lei la casino", "Up to 100 lei at the casino"],
    lei: 100,
    deposit: { percent: 20, minLei: 30 },
    copies: 1,
    hours: "18:00-01:00",
  },
];

/** Each works once for a player. Any other code is refused. */
export const coupons = {
  BONUS50: { ...casino, id: 401, name: ["50 de lei la sloturi", "50 lei on slots"], lei: 50, gameId: "sapte-de-foc" },
  SPORT20: { ...sport, id: 402, name: ["20 de lei la sport", "20 lei on sport"], lei: 20 },
  ROTIRI25: { ...spins, id: 403, name: ["25 de rotiri gratuite", "25 free spins"], lei: 5 },
} satisfies Record<string, Plan>;
