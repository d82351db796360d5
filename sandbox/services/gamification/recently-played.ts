/*
 * Lists the games a player played last, newest first, and answers 404 for an unknown player,
 * another brand or an empty history.
 */
import { Reply, service } from "../../core";
import { playsOf } from "../../domain/casino/habits";
import { playersOf } from "../../domain/players";

service("gamification", "/api/v1/client", {
  "GET /games/recently-played": ({ world, query, brand }) => {
    const player = playersOf(world).find(({ id }) => String(id) === query.playerId);
    if (!player || query.brandId !== String(brand.id))
      throw new Reply({ status: 404, body: { message: "No such player" } });
    // Sorts a copy by time, the second item of each pair, and keeps 12 unless a limit is given.
    const newest = [...playsOf(world, player)].sort((a, b) => b[1] - a[1]).slice(0, Number(query.limit ?? 12));
    if (!newest.length) throw new Reply({ status: 404, body: { message: "This player has not played" } });
    return { items: newest.map(([gameId, at]) => ({ gameId, latestTime: new Date(at).toISOString() })) };
  },
});
