// What the editors have published: the promotions page lists these, and the sliders advertise them.
import type { BrandCode } from "../../core";
import type { Scene } from "../../pages/content/pictures";
import {
  type Button,
  buttons,
  forDepositors,
  forGuests,
  forNewcomers,
  forPlayers,
  forVips,
  type Label,
  type Wording,
} from "./edition";

export interface Campaign {
  id: string;
  title: Wording;
  pitch: Wording;
  scene: Scene;
  categories: string[];
  /** For a player; a guest is asked to register. */
  button: Button;
  /** The pages whose carousel shows it. */
  pages?: string[];
  conditions?: object;
  label?: Label;
  /** In days; with it, the card counts down. */
  lasts?: number;
  /** In days. Without it, the campaign has long begun. */
  begins?: number;
  weekdays?: number[];
  brands?: BrandCode[];
}

const campaigns: Campaign[] = [
  {
    id: "noaptea-rubinelor",
    title: ["Noaptea rubinelor", "Ruby night"],
    pitch: [
      "200 de rotiri gratuite la Șapte de Foc, în fiecare vineri.",
      "200 free spins on Șapte de Foc, every Friday.",
    ],
    scene: "ruby-red",
    categories: ["casino"],
    button: buttons.casino,
    pages: ["Casino"],
    label: "new",
    lasts: 16,
  },
  {
    id: "bun-venit",
    title: ["Bun venit la {brand}", "Welcome to {brand}"],
    pitch: ["100% până la 1 000 de lei la prima depunere.", "100% up to 1,000 lei on your first deposit."],
    scene: "gift-violet",
    categories: ["jucatorinoi", "casino"],
    button: buttons.deposit,
    pages: ["Casino", "Sport"],
    conditions: forNewcomers,
    label: "top",
  },
  {
    id: "turneul-mesei-regale",
    title: ["Turneul mesei regale", "Royal table tournament"],
    pitch: ["Premii de 50 000 de lei la mesele live.", "50,000 lei in prizes at the live tables."],
    scene: "roulette-green",
    categories: ["casino"],
    button: buttons.liveCasino,
    pages: ["Casino Live"],
    lasts: 5,
  },
  {
    id: "cashback-blackjack",
    title: ["Cashback la blackjack", "Blackjack cashback"],
    pitch: ["10% înapoi în fiecare luni, până la 500 de lei.", "10% back every Monday, up to 500 lei."],
    scene: "cards-blue",
    categories: ["casino"],
    button: buttons.liveCasino,
    pages: ["Casino Live"],
  },
  {
    id: "rotiri-la-verificare",
    title: ["Rotiri fără depunere", "No-deposit spins"],
    pitch: ["100 de rotiri gratuite după verificarea contului.", "100 free spins once your account is verified."],
    scene: "seven-red",
    categories: ["jucatorinoi"],
    button: buttons.register,
    conditions: forGuests,
  },
  {
    id: "reincarcare",
    title: ["Bonus de reîncărcare", "Reload bonus"],
    pitch: ["50% până la 500 de lei, o dată pe săptămână.", "50% up to 500 lei, once a week."],
    scene: "coins-teal",
    categories: ["casino", "exclusiv"],
    button: buttons.deposit,
    pages: ["Casino"],
    conditions: forDepositors,
    lasts: 3,
  },
  {
    id: "multipla-marita",
    title: ["Multipla mărită", "Boosted accumulator"],
    pitch: ["Până la 25% în plus la biletele cu 5 selecții.", "Up to 25% extra on tickets with 5 selections."],
    scene: "ball-green",
    categories: ["sport"],
    button: buttons.sport,
    pages: ["Sport"],
    label: "top",
  },
  {
    id: "pariul-saptamanii",
    title: ["Pariul săptămânii", "Bet of the week"],
    pitch: ["Un pariu gratuit de 25 de lei pentru 5 bilete jucate.", "A 25 lei free bet for 5 tickets played."],
    scene: "trophy-blue",
    categories: ["sport", "exclusiv"],
    button: buttons.sport,
    conditions: forPlayers,
    lasts: 7,
  },
  {
    id: "cadoul-vip",
    title: ["Cadoul lunii pentru VIP", "This month's VIP gift"],
    pitch: ["300 de rotiri la miză mărită, doar pentru membri.", "300 spins at a higher stake, for members only."],
    scene: "trophy-violet",
    categories: ["bonusvip"],
    button: buttons.casino,
    pages: ["Casino"],
    conditions: forVips,
    label: "vip",
    brands: ["CRB", "TNL"],
  },
  {
    id: "weekend-dublu",
    title: ["Weekend dublu", "Double weekend"],
    pitch: ["De două ori mai multe rotiri sâmbăta și duminica.", "Twice the spins on Saturdays and Sundays."],
    scene: "seven-violet",
    categories: ["casino"],
    button: buttons.casino,
    weekdays: [6, 7],
  },
  {
    id: "depune-in-agentie",
    title: ["Depune în agenție", "Deposit in a shop"],
    pitch: ["50 de rotiri pentru orice depunere cash de 100 de lei.", "50 spins for any cash deposit of 100 lei."],
    scene: "coins-red",
    categories: ["agentii"],
    button: buttons.deposit,
    pages: ["Agencies"],
  },
  {
    id: "cupa-verii",
    title: ["Cupa verii", "Summer cup"],
    pitch: ["Clasament cu premii de 100 000 de lei.", "A leaderboard with 100,000 lei in prizes."],
    scene: "trophy-teal",
    categories: ["sport"],
    button: buttons.sport,
    pages: ["Casino"],
    lasts: -1,
  },
  {
    id: "luna-jackpoturilor",
    title: ["Luna jackpoturilor", "Jackpot month"],
    pitch: ["De mâine, un jackpot garantat în fiecare seară.", "From tomorrow, a guaranteed jackpot every evening."],
    scene: "seven-red",
    categories: ["casino"],
    button: buttons.casino,
    begins: 1,
  },
];

export const campaignsOf = (code: BrandCode) => campaigns.filter(({ brands }) => brands?.includes(code) ?? true);
