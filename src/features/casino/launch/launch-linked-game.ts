import { filter, firstValueFrom, merge } from "rxjs";
import { NavigatorService } from "#/navigation";
import { GameSearchModel } from "../search/game-search-model";
import { launchSelectedGame } from "./launch-selected-game";

interface GameName {
  slug?: string;
  externalGameId?: string;
}

async function find({ slug, externalGameId = "" }: GameName) {
  const games = GameSearchModel.instance;
  const game = await (slug ? games.searchGameBySlug(slug) : games.searchGameByExternalGameId(externalGameId));
  return game?.externalGameId ? game : undefined;
}

/** Starts the game that a prize names. False when the catalogue does not know it. */
export async function launchLinkedGame(name: GameName) {
  const game = await find(name);
  if (game) void launchSelectedGame(game, { isFromLink: true });
  return game !== undefined;
}

/** Starts the game that a link names. Settles once its screen is open, or is not going to be. */
export async function openLinkedGame(name: GameName) {
  const game = await find(name);
  if (!game) return;
  const opened = NavigatorService.instance.changes$.pipe(filter(({ layer }) => layer.name === "playGameScreenRoute"));
  await firstValueFrom(merge(opened, launchSelectedGame(game, { isFromLink: true })));
}
