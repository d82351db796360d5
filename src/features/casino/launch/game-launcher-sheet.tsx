import type { ComponentChildren } from "preact";
import { openRoute } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { BottomSheet, CustomElevationButton, IconButton, showBottomSheet, TextButton } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { ProviderLogo } from "../catalogue/provider-logo";
import css from "./game-launcher-sheet.module.css";
import { launchSelectedGame } from "./launch-selected-game";

/** Lets a guest choose between real play and the demo. Settles when the sheet closes. */
export async function showGameLauncherBottomSheet(game: GameItem, gameImage: ComponentChildren, isFromSearch: boolean) {
  const choice = await showBottomSheet<"real" | "demo">(game.gameName, ({ close }) => (
    <BottomSheet class={css.sheet}>
      <IconButton icon="close" label={UtilsLocale.current.close} class={css.close} onPressed={() => close()} />
      <div class={css.row}>
        <h2 class={css.name}>{game.gameName}</h2>
        <div class={css.logo}>
          <ProviderLogo provider={game.provider} />
        </div>
      </div>
      <div class={css.row}>
        {gameImage}
        <div class={css.choices}>
          <CustomElevationButton testId="gameItemStartLiveGameButton" onPressed={() => close("real")}>
            <span data-testid="mainScreenGameItemPlayNowButtonText">
              {LumoraLocale.current.mainScreenGameItemPlayNowButtonText.toUpperCase()}
            </span>
          </CustomElevationButton>
          <TextButton testId="mainScreenGameItemDemoButtonText" onPressed={() => close("demo")}>
            {LumoraLocale.current.mainScreenGameItemDemoButtonText.toUpperCase()}
          </TextButton>
        </div>
      </div>
    </BottomSheet>
  ));
  if (choice === "real") void launchSelectedGame(game, { isFromSearch });
  if (choice === "demo") void openRoute("playGameScreenRoute", { game, isDemo: true, isFromSearch });
}
