import { Brand } from "#/config";
import { ListEnd } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { GameItemBaseWidget, TileSkeletons } from "./game-item-base-widget";
import { gridTileSize, numberOfGridColumns, tileStyle } from "./tile-sizes";
import css from "./tiles.module.css";

const gridStyle = () => ({
  ...tileStyle(gridTileSize()),
  "--columns": numberOfGridColumns(),
  rowGap: `${Brand.fromEnvironment().spaceBetweenGameGridRows}px`,
});

interface Props {
  games: readonly GameItem[];
  testIdOf?: (game: GameItem) => string;
  /** While there are further pages: the cells that stand for them, the games fetched so far, and how to ask for more. */
  more?: false | { placeholders: number; offset: number; load: () => unknown };
}

/** It stands inside a scroller. */
export function GamesGrid({ games, testIdOf, more }: Props) {
  return (
    <div class={css.grid} style={gridStyle()}>
      {games.map((game) => (
        <GameItemBaseWidget key={game.externalGameId} game={game} isGridTile testId={testIdOf?.(game)} />
      ))}
      {more && <TileSkeletons count={more.placeholders} />}
      {more && <ListEnd key={more.offset} margin="350px" onReached={more.load} />}
    </div>
  );
}

export function GamesGridSkeleton() {
  return (
    <div class={css.grid} style={gridStyle()} aria-busy>
      <TileSkeletons count={numberOfGridColumns() * 3} />
    </div>
  );
}
