import { Brand } from "#/config";
import { isPhone, viewport } from "#/platform";

const appWidth = () => viewport.value.width;

/** A phone on its side keeps the tiles that it has upright. */
export const orientationAwareWidth = () => (isPhone() ? Math.min(appWidth(), viewport.value.height) : appWidth());

export interface TileSize {
  width: number;
  height: number;
}

function tileOf(width: number): TileSize {
  const brand = Brand.fromEnvironment();
  return { width, height: brand.is("PLV") ? width : width * (1 + brand.gameTileHeightFactor) };
}

export const tileGap = () => Brand.fromEnvironment().spaceBetweenGameTiles.width;

export function gridTileSize() {
  const columns = Brand.fromEnvironment().numberOfGameItemsInARow;
  return tileOf((orientationAwareWidth() - (columns + 1) * tileGap()) / columns);
}

/** The brand's number of columns; more on a phone that lies on its side. */
export const numberOfGridColumns = () =>
  Math.floor((appWidth() - tileGap()) / (gridTileSize().width + tileGap()) + 1e-6);

export function rowTileSize() {
  const { numberOfGameItemsVisibleOnCasino: visible, numberOfGameItemsInARow: columns } = Brand.fromEnvironment();
  return tileOf(isPhone() ? (orientationAwareWidth() - 3 * tileGap()) / visible : appWidth() / columns);
}

export const numberOfRowTilesInView = () => Math.ceil(appWidth() / rowTileSize().width);

/** The pictures of the most played games have the size of a wide brand's row tile, less the room for their rank. */
export function top10PictureSize(): TileSize {
  const columns = viewport.value.width > viewport.value.height ? 6 : 4;
  const width = isPhone() ? (orientationAwareWidth() - 3 * tileGap()) / 2.33 : appWidth() / columns;
  if (Brand.fromEnvironment().is("PLV")) return { width: width - 10, height: width - 10 };
  return { width: 0.8 * width - 10, height: 1.2 * width - 10 };
}

export const jackpotRowHeight = () => 310 * Brand.fromEnvironment().jackpotScale;

/** Not the grid's columns: this count decides how many games a page holds. */
export const calculateNumberOfColumnForGames = () => Math.ceil(viewport.value.width / 216);

export const gamesPageSize = () => (calculateNumberOfColumnForGames() > 2 ? 40 : 20);

/** Gives the tiles inside an element their size. */
export const tileStyle = ({ width, height }: TileSize) => ({
  "--tile-width": `${width}px`,
  "--tile-height": `${height}px`,
  "--tile-gap": `${tileGap()}px`,
});
