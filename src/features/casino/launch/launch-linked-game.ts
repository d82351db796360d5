import { filter, firstValueFrom, merge } from "rxjs";
import { delay } from "#/core";
import { NavigatorService } from "#/navigation";
import { log } from "#/platform";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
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

/** Starts the game that a prize names, if the catalogue knows it. */
export async function launchLinkedGame(name: GameName) {
  const isStillWanted = NavigatorService.instance.watchTap();
  try {
    const game = await find(name);
    if (game && isStillWanted()) void launchSelectedGame(game);
  } catch (error) {
    log.warn("A game was not found", error);
    buildSnackBar(UtilsLocale.current.loadFailed, "error");
  }
}

/**
 * Starts the game that a link names. Settles once its screen is open, or is not going to be. There is no button to tap
 * again, so one failed search is not the end.
 */
export async function openLinkedGame(name: GameName) {
  const isTapWanted = NavigatorService.instance.watchTap({ anywhere: true });
  const isSamePlayer = UserModel.instance.watchPlayer();
  const game = await find(name).catch(() => delay(1000).then(() => find(name)));
  if (!game || !isTapWanted() || !isSamePlayer()) return;
  const opened = NavigatorService.instance.changes$.pipe(filter(({ layer }) => layer.name === "playGameScreenRoute"));
  await firstValueFrom(merge(opened, launchSelectedGame(game, { isFromLink: true })));
}
