/*
 * Game providers are shown as a lobby row of logo buttons, each opening the games screen filtered
 * by that provider's name. The row loads its own list, so a new key from its parent makes it load
 * again.
 */
import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { ProviderLogo } from "../catalogue/provider-logo";
import { useCatalogue } from "../catalogue/use-catalogue";
import { TileSkeletons } from "../tiles/game-item-base-widget";
import { gridTileSize } from "../tiles/tile-sizes";
import { LobbyRow } from "./lobby-row";
import css from "./lobby.module.css";

export function ProviderListWidget() {
  const [providers] = useCatalogue(() => GameCmsRestApiDataProvider.instance.getProviders());
  // No providers means no row at all; while they are undefined, the row stands with ten skeletons.
  if (providers?.length === 0) return null;
  const { width } = gridTileSize();
  // Tiles are half as high as wide, so a width of 100 gives 50. The row gets the same height, as
  // no names stand under the logos.
  const height = width / 2;

  return (
    <LobbyRow
      title={LumoraLocale.current.searchScreenSearchOptionProviderTitleText}
      height={height}
      tileSize={{ width, height }}
    >
      {providers?.map((provider) => (
        <button
          key={provider.id}
          type="button"
          class={css.provider}
          aria-label={provider.name}
          onClick={() => void openRoute("gamesScreenRoute", { providers: provider.name })}
        >
          <ProviderLogo provider={provider} />
        </button>
      )) ?? <TileSkeletons count={10} />}
    </LobbyRow>
  );
}
