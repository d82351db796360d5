import { useComputed, useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { Brand } from "#/config";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";
import { classes, Skeleton, Spinner, SvgIcon } from "#/ui";
import { GameGroupLayoutType } from "../catalogue/game-group";
import type { GameItem } from "../catalogue/game-item";
import { FavouriteModel } from "../favourites/favourite-model";
import { launchSelectedGame } from "../launch/launch-selected-game";
import { showGameLauncherBottomSheet } from "../launch/show-game-launcher";
import { GameItemCustomLabel } from "./game-item-custom-label";
import { GameItemImage } from "./game-item-image";
import { gridTileSize, rowTileSize, tileStyle } from "./tile-sizes";
import css from "./tiles.module.css";

function GameItemFavoriteWidget({ gameId }: { gameId: string }) {
  const isFavourite = useComputed(() => FavouriteModel.instance.isGameFavorite(gameId)).value;
  return (
    <button
      type="button"
      class={css.star}
      aria-label={UtilsLocale.current.favorite}
      aria-pressed={isFavourite}
      onClick={() => void FavouriteModel.instance.setFavourite(gameId, !isFavourite)}
    >
      <SvgIcon name="icons/favorites_star" size={Brand.fromEnvironment().favoriteIconSize} />
    </button>
  );
}

function namePlace(layoutType: GameGroupLayoutType) {
  if (/Hot|Cold/.test(layoutType)) return undefined;
  if (Brand.fromEnvironment().showGameNameOnGameTile) return "over";
  return layoutType.startsWith("winners") ? undefined : "under";
}

/** Runs one launch at a time, and tells while it lasts. */
export function useLaunch() {
  const isLaunching = useSignal(false);
  const launch = (start: () => Promise<unknown>) => runAlone(isLaunching, start);
  return [isLaunching.value, launch] as const;
}

interface Props {
  game: GameItem;
  layoutType?: GameGroupLayoutType;
  /** A launch from a grid counts as one from the search. */
  isGridTile?: boolean;
  /** One of the first screen's pictures. */
  eager?: boolean;
  testId?: string;
}

/** The tile of every list of games. The list gives it its size, through `tileStyle`. */
export function GameItemBaseWidget({ game, layoutType = "simple", isGridTile = false, eager, testId }: Props) {
  const [isLaunching, launch] = useLaunch();
  const isGuest = UserModel.instance.visitor.value === "guest";
  const hasStar = !isGuest && GameGroupLayoutType.isPlain(layoutType);
  const name = namePlace(layoutType);

  function start() {
    if (!isGuest) return launchSelectedGame(game, { isFromSearch: isGridTile });
    const preview = (
      <div style={tileStyle(isGridTile ? gridTileSize() : rowTileSize())}>
        <GameItemImage game={game} />
      </div>
    );
    return showGameLauncherBottomSheet(game, preview, isGridTile);
  }

  return (
    <div class={classes(css.tile, isLaunching && css.launching)} data-game={game.externalGameId} data-testid={testId}>
      <button type="button" class={css.play} aria-label={game.gameName} onClick={() => void launch(start)}>
        <GameItemImage game={game} eager={eager}>
          {hasStar && <span class={css.cornerShade} />}
          {isLaunching && !isGuest && (
            <span class={css.veil}>
              <Spinner />
            </span>
          )}
          {name === "over" && <span class={css.nameOver}>{game.gameName}</span>}
        </GameItemImage>
        {name === "under" && <span class={classes(css.nameUnder, "cut")}>{game.gameName}</span>}
      </button>
      <GameItemCustomLabel label={game.label} />
      {hasStar && <GameItemFavoriteWidget key={game.externalGameId} gameId={game.externalGameId} />}
    </div>
  );
}

export function TileSkeletons({ count }: { count: number }) {
  return Array.from({ length: count }, (_, at) => <Skeleton key={at} class={css.skeleton} />);
}
