/*
 * Ranks the summer campaign's participants among 230 invented rivals. A player's points are
 * computed on each call from gifts, casino stakes and sport tickets since subscribing, so nothing
 * has to be updated when a bet is placed or settled.
 */
import type { World } from "../../core";
import { ticketsOf } from "../bookmaker/ticket";
import type { Player } from "../players";
import { casinoStakes, participantsOf, rivalNames, sum } from "./participants";

/**
 * The falling `230 - at` keeps neighbours apart where the curve flattens out; the first has 9230
 * points.
 */
const rivals = rivalNames("summer", 230).map((username, at) => ({
  username,
  points: Math.round(9000 * 0.96 ** at) + 230 - at,
}));

/** Five lei in the casino are a point; fifty on a ticket are as many as its highest odd. */
function earned(world: World, player: Player, since: number) {
  const sport = ticketsOf(world)
    .filter((ticket) => ticket.player === player && ticket.placedAt >= since)
    .filter(({ state }) => state === "open" || state === "won" || state === "lost")
    .map(({ payment, bets }) => (payment / 50) * Math.max(...bets.map(({ odd }) => odd)));
  // Rounded down once, after adding: 12 lei in the casino and 50 lei on a ticket with a highest
  // odd of 1.7 make 2.4 + 1.7, so 4 points.
  return Math.floor(sum(casinoStakes(world, player, since)) / 5 + sum(sport));
}

export function summerRanking(world: World) {
  const players = [...participantsOf(world).summer].map(([player, { since, gifts }]) => ({
    username: player.userName,
    points: gifts.summer + earned(world, player, since),
  }));
  return [...rivals, ...players].sort((a, b) => b.points - a.points).map((row, at) => ({ ...row, rank: at + 1 }));
}
