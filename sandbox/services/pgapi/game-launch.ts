/*
 * Starts a game and tells the client which address to open and with what parameters. Both routes
 * run the same code; they differ in whether a signed-in player is handed to launchGame.
 */
import { type Call, field, refuse, service } from "../../core";
import { launchGame } from "../../domain/game-launch";
import type { Player } from "../../domain/players";
import { playerOf } from "../../domain/sessions";
import { portalOf } from "./access";

function launch(call: Call, player?: Player) {
  portalOf(call.body);
  const gameId = field(call.body, "extGameId", "string");
  const game = launchGame(call, gameId, player);
  if (!game) throw refuse("GameNotFound", 404);
  // The game's own parameters are spread last, so a gameId among them would replace the one asked
  // for.
  return {
    gameExternalId: gameId,
    webMethod: "GET",
    location: game.location,
    parameters: { gameId, ...game.parameters },
  };
}

service("pgapi", "/api/portal/v1", {
  "POST /prod-game/game": (call) => launch(call),
  "POST /prod-game/player/game": (call) => launch(call, playerOf(call)),
});
