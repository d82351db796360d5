import { Brand } from "#/config";
import { UtilsLocale } from "#/texts";
import { ListEnd, OutlinedButton } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import type { GameListing } from "../games/game-listing";
import { GameItemBaseWidget, TileSkeletons } from "./game-item-base-widget";
import { gamesPageSize, gridTileSize, numberOfGridColumns, tileStyle } from "./tile-sizes";
import css from "./tiles.module.css";

const gridStyle = () => ({
  ...tileStyle(gridTileSize()),
  "--columns": numberOfGridColumns(),
  rowGap: `${Brand.fromEnvironment().spaceBetweenGameGridRows}px`,
});

interface Props {
  games: readonly GameItem[];
  testIdOf?: (game: GameItem) => string;
  /** While there are further pages: the cells that stand for them, and the list that has them. */
  more?: false | { placeholders: number; listing: GameListing };
}

/** It stands inside a scroller. */
export function GamesGrid({ games, testIdOf, more }: Props) {
  return (
    <div class={css.grid} style={gridStyle()}>
      {games.map((game) => (
        <GameItemBaseWidget key={game.externalGameId} game={game} isGridTile testId={testIdOf?.(game)} />
      ))}
      {more && <NextPage {...more} />}
    </div>
  );
}

function NextPage({ placeholders, listing }: { placeholders: number; listing: GameListing }) {
  const load = () => listing.loadMore(gamesPageSize());
  if (listing.isFailed.value) {
    return (
      <OutlinedButton size="medium" class={css.retry} onPressed={load}>
        {UtilsLocale.current.tryAgain}
      </OutlinedButton>
    );
  }
  return (
    <>
      <TileSkeletons count={placeholders} />
      <ListEnd key={listing.fetched.value} margin="350px" onReached={load} />
    </>
  );
}

export function GamesGridSkeleton() {
  return (
    <div class={css.grid} style={gridStyle()} aria-busy>
      <TileSkeletons count={numberOfGridColumns() * 3} />
    </div>
  );
}
