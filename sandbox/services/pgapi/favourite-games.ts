/*
 * Lists, adds and removes a player's favourite casino games by external id. The handlers change
 * the set from `favouritesOf` in place, with no separate step to save it.
 */
import { refuse, service } from "../../core";
import { gameByExternalId } from "../../domain/casino/games";
import { favouritesOf } from "../../domain/casino/habits";
import { playerOf } from "../../domain/sessions";

service("pgapi", "/api/portal/v1/prod-game", {
  "GET /favorites/:portalId": (call) => {
    const player = playerOf(call);
    if (call.params.portalId !== call.brand.portalId) throw refuse("InvalidPortal");
    const games = [...favouritesOf(call.world, player)].map((gameExternalId) => ({
      gameExternalId,
      playerId: player.id,
      gameName: gameByExternalId(gameExternalId)?.name,
      product: "Casino",
    }));
    return { games };
  },

  "PUT /favorite/:externalId": (call) => {
    const favourites = favouritesOf(call.world, playerOf(call));
    // Checked only on adding. Removal accepts any id, and one that is not in the set changes
    // nothing.
    if (!gameByExternalId(call.params.externalId)) throw refuse("GameNotFound", 404);
    favourites.add(call.params.externalId);
  },

  "DELETE /favorite/:externalId": (call) => {
    favouritesOf(call.world, playerOf(call)).delete(call.params.externalId);
  },
});
