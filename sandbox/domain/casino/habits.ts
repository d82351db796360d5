// What players like, search for and have played.
import { hours, stateReport, type World, worldState } from "../../core";
import { type Player, playersOf, playerState } from "../players";
import { games } from "./games";

/** External ids, in the order they were marked. */
export const favouritesOf = playerState(
  (_, { userName }) => new Set(userName === "demo" ? ["sapte-de-foc", "cuibul-dragonului", "ruleta-regala"] : []),
);

/** When each game was last played, by external id. */
export const playsOf = playerState((world, { userName }) => {
  const played = userName === "demo" ? ["orasul-neon", "sapte-de-foc", "regina-albinelor", "vulpea-polara"] : [];
  return new Map(played.map((externalId, at) => [externalId, world.options.at - hours(3 + at * 20)]));
});

export const notePlayed = (world: World, player: Player, externalId: string) =>
  void playsOf(world, player).set(externalId, world.now);

/** How often each game was started from a search, by external id. */
export const searchCountsOf = worldState(
  () => new Map(games.slice(3, 11).map(({ externalId }, at) => [externalId, 9 - at])),
);

stateReport("favourite-games", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, [...favouritesOf(world, player)]])),
);
