// The rounds that a player has played, as the ledger tells them.
import { hours, minutes, type World } from "../../core";
import { type Entry, ledgerOf, ledgerPast, toBani } from "../ledger";
import type { Player } from "../players";
import { type Game, gameByExternalId, games } from "./games";

export interface Round {
  readonly id: number;
  readonly at: number;
  readonly name: string;
  /** What is not in the catalogue is a lottery draw. */
  readonly kind: Game["kind"] | "lottery";
  /** In bani, of cash and bonus money together. */
  stake: number;
  won: number;
}

const gameOf = ({ reference }: Entry) =>
  games.find(({ id, externalId }) => reference === externalId || reference === String(id));

/** Oldest first. A stake opens a round, and a win belongs to the last round of its game. */
export function roundsOf(world: World, player: Player) {
  const rounds: Round[] = [];
  const lastOfGame = new Map<string | undefined, Round>();
  for (const entry of ledgerOf(world, player).filter(({ product }) => product === "casino")) {
    let round = lastOfGame.get(entry.reference);
    if (!round || entry.kind === "stake") {
      const game = gameOf(entry);
      const name = entry.label ?? game?.name ?? "";
      round = { id: entry.id, at: entry.at, name, kind: game?.kind ?? "lottery", stake: 0, won: 0 };
      rounds.push(round);
      lastOfGame.set(entry.reference, round);
    }
    if (entry.kind === "win") round.won += entry.bani;
    else round.stake -= entry.bani;
  }
  return rounds;
}

const sittings: [game: string, hoursAgo: number, rounds: number, lei: number][] = [
  ["orasul-neon", 3, 9, 2],
  ["sapte-de-foc", 23, 8, 1.5],
  ["regina-albinelor", 43, 6, 1],
  ["vulpea-polara", 63, 5, 2.5],
  ["ruleta-regala", 110, 4, 10],
  ["fotbal-virtual", 130, 3, 5],
  ["Loto 6/49", 150, 2, 4],
];

ledgerPast((world, { userName }) => {
  if (userName !== "demo") return [];
  const random = world.randomFor("past rounds");
  return sittings.flatMap(([reference, hoursAgo, count, lei]) => {
    const game = { product: "casino", reference, label: gameByExternalId(reference)?.name ?? reference } as const;
    return Array.from({ length: count }, (_, round) => {
      const at = world.options.at - hours(hoursAgo) - minutes(round);
      const stake = { ...game, at, kind: "stake", bani: -toBani(lei) } as const;
      const win = { ...game, at, kind: "win", bani: toBani(lei * random.pick([0, 0, 0, 0, 0.5, 2, 4])) } as const;
      return win.bani ? [stake, win] : [stake];
    }).flat();
  });
});
