import { GameSearchModel } from "../search/game-search-model";
import { launchSelectedGame } from "./launch-selected-game";

/** Starts the game that a link or a prize names. False when the catalogue does not know it. */
export async function launchLinkedGame({ slug, externalGameId = "" }: { slug?: string; externalGameId?: string }) {
  const games = GameSearchModel.instance;
  const game = await (slug ? games.searchGameBySlug(slug) : games.searchGameByExternalGameId(externalGameId));
  if (!game?.externalGameId) return false;
  void launchSelectedGame(game, { isFromLink: true });
  return true;
}
