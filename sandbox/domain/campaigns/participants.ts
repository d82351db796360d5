/*
 * Holds, for each world, who takes part in the two campaigns, and what is needed to score them.
 * Subscribing stores the moment from which a player's stakes count; casinoStakes reads the ledger
 * from such a moment and flips the sign of its amounts to give lei. rivalNames invents the other
 * users that rankings and draws are filled with.
 */
import { command, Random, stateReport, type World, worldState } from "../../core";
import { ledgerOf } from "../ledger";
import { type Player, playerNamed } from "../players";

export type Campaign = "summer" | "raffle";

interface Participant {
  since: number;
  /** Points given by the command, beside those that are earned. */
  gifts: Record<"summer" | "blue" | "magenta", number>;
}

export const participantsOf = worldState(() => ({
  summer: new Map<Player, Participant>(),
  raffle: new Map<Player, Participant>(),
}));

/**
 * Subscribing again changes nothing: the first `since` and the gifts stay, so stakes already
 * counted are not lost.
 */
export function subscribe(world: World, campaign: Campaign, player: Player) {
  const participants = participantsOf(world)[campaign];
  if (!participants.has(player))
    participants.set(player, { since: world.now, gifts: { summer: 0, blue: 0, magenta: 0 } });
  return participants.get(player)!;
}

/** A player's casino stakes of real money from a moment on, in lei. */
export const casinoStakes = (world: World, player: Player, since: number) =>
  ledgerOf(world, player)
    .filter(
      ({ kind, product, account, at }) =>
        kind === "stake" && product === "casino" && account === "money" && at >= since,
    )
    .map(({ bani }) => -bani / 100);

export const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

const names = [
  "alexandra",
  "bogdan",
  "cristina",
  "daniel",
  "florin",
  "gabriela",
  "ionut",
  "larisa",
  "ovidiu",
  "simona",
];

/** The user names of other players: the same for the same seed, and all different. */
export function rivalNames(seed: string, length: number) {
  const random = new Random(seed);
  // The place in the list ends each name and keeps two equal picks apart: "bogdan" with 3 at place
  // 12 becomes "bogdan312".
  return Array.from({ length }, (_, at) => `${random.pick(names)}${random.int(1, 9)}${at}`);
}

command(
  "campaign-points",
  "Subscribes a player and gives them points in the summer campaign, or the raffle's blue or magenta tickets.",
  { player: "demo", kind: ["summer", "blue", "magenta"], points: 500 },
  (world, { player, kind, points }) => {
    // Blue and magenta are both gifts within the raffle. A repeated command adds to what was given
    // before.
    subscribe(world, kind === "summer" ? kind : "raffle", playerNamed(world, player)).gifts[kind] += points;
  },
);

stateReport("campaigns", (world) => {
  const namesIn = (campaign: Campaign) => [...participantsOf(world)[campaign].keys()].map(({ userName }) => userName);
  return { summer: namesIn("summer"), raffle: namesIn("raffle") };
});
