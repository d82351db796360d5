import type { ComponentChildren } from "preact";
import { lazyView, openRoute } from "#/navigation";
import { showBottomSheet } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { launchSelectedGame } from "./launch-selected-game";

const GameLauncherSheet = lazyView(() => import("./game-launcher-sheet"));

/** Lets a guest choose between real play and the demo. Settles when the sheet closes. */
export async function showGameLauncherBottomSheet(game: GameItem, gameImage: ComponentChildren, isFromSearch: boolean) {
  const choice = await showBottomSheet<"real" | "demo">(game.gameName, ({ close }) => (
    <GameLauncherSheet game={game} gameImage={gameImage} close={close} />
  ));
  if (choice === "real") void launchSelectedGame(game, { isFromSearch });
  if (choice === "demo") void openRoute("playGameScreenRoute", { game, isDemo: true, isFromSearch });
}
