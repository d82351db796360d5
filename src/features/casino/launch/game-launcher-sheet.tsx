import type { ComponentChildren } from "preact";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { BottomSheet, CustomElevationButton, IconButton, TextButton } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { ProviderLogo } from "../catalogue/provider-logo";
import css from "./game-launcher-sheet.module.css";

interface Props {
  game: GameItem;
  gameImage: ComponentChildren;
  close: (choice?: "real" | "demo") => void;
}

export default function GameLauncherSheet({ game, gameImage, close }: Props) {
  return (
    <BottomSheet class={css.sheet}>
      <IconButton icon="close" label={UtilsLocale.current.close} class={css.close} onPressed={() => close()} />
      <div class={css.row}>
        <h2 class={css.name}>{game.gameName}</h2>
        <div class={css.logo}>
          <ProviderLogo provider={game.provider} />
        </div>
      </div>
      <div class={css.row}>
        <div class={css.picture}>{gameImage}</div>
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
  );
}
