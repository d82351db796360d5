/*
 * One group of games becomes a sideways row with a link to all of its games, and a skeleton row
 * takes its place while groups load. Both use LobbyRow with the same height, so real rows can
 * replace skeletons without a jump. The first row is drawn in two steps to keep the first paint
 * short, while the others are drawn whole.
 */
import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, Skeleton, SvgIcon } from "#/ui";
import type { GameGroup } from "../catalogue/game-group";
import { GameItemBaseWidget, TileSkeletons } from "../tiles/game-item-base-widget";
import { numberOfRowTilesInView, rowTileSize } from "../tiles/tile-sizes";
import { LobbyRow } from "./lobby-row";
import css from "./lobby.module.css";

/** With the names that some brands write under their tiles. */
function rowHeight() {
  const brand = Brand.fromEnvironment();
  return rowTileSize().height + (brand.showGameNameOnGameTile ? 0 : brand.spaceBetweenGameTiles.height);
}

/**
 * A total of 0 gives the plain wording without a number. The button at the row's end passes 0 on
 * purpose to get that wording for its label.
 */
function seeAllText(total: number) {
  const [texts, { cageCode }] = [LumoraLocale.current, Brand.fromEnvironment()];
  return total > 0
    ? texts.mainScreenGameListSeeAllButtonTextWithNrOfGames(cageCode, total).toUpperCase()
    : texts.mainScreenGameListSeeAllButtonText(cageCode);
}

/** The plain row of one group. The first of a lobby begins with the tiles in view, and fetches their pictures at once. */
export function GameListView({ group, isFirst }: { group: GameGroup; isFirst: boolean }) {
  const { id, title, linkedCategoryId } = group;
  // The first row starts with only the tiles in view. The effect below runs after that first draw
  // and brings in the rest; for other rows it sets the value they already have, so nothing
  // changes.
  const [isWhole, setWhole] = useState(!isFirst);
  useEffect(() => setWhole(true), []);
  const games = isWhole ? group.gameLayout : group.gameLayout.slice(0, numberOfRowTilesInView());
  // A linked category wins over the group's own id, and isCategory tells the games screen which of
  // the two kinds categoryId holds. An empty linkedCategoryId counts as none.
  const seeAll = () =>
    void openRoute("gamesScreenRoute", { title, categoryId: linkedCategoryId || id, isCategory: !!linkedCategoryId });
  const link = (
    <button type="button" class={classes(css.link, "tap")} onClick={seeAll}>
      <span data-testid="mainScreenGameListSeeAllButtonText">{seeAllText(group.gameLayoutTotal)}</span>
      <SvgIcon name="forward" size={10} />
    </button>
  );

  return (
    <LobbyRow title={title} titleTestId="mainScreenGameListTitleText" action={link} height={rowHeight()}>
      {games.map((game, at) => (
        <GameItemBaseWidget
          key={at}
          game={game}
          layoutType={group.layoutType}
          eager={isFirst && at < 3}
          testId={`mainScreenGameListGameItemBase${at}`}
        />
      ))}
      {!Brand.fromEnvironment().is("CRB", "TNL") && (
        <button type="button" class={css.seeAll} aria-label={`${title}: ${seeAllText(0)}`} onClick={seeAll}>
          ...
        </button>
      )}
    </LobbyRow>
  );
}

export function GameListSkeleton() {
  return (
    <div aria-hidden>
      <LobbyRow title={<Skeleton width={130} height={20} />} height={rowHeight()}>
        <TileSkeletons count={numberOfRowTilesInView()} />
      </LobbyRow>
    </div>
  );
}
