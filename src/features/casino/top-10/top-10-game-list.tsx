import { byBrand } from "#/config";
import { isPhone } from "#/platform";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import type { GameItem } from "../catalogue/game-item";
import { launchSelectedGame } from "../launch/launch-selected-game";
import { useLaunch } from "../tiles/game-item-base-widget";
import { GameItemImage } from "../tiles/game-item-image";
import { top10PictureSize } from "../tiles/tile-sizes";
import { Top10Row } from "./top-10-row";
import css from "./top-10.module.css";
import { useTopList } from "./use-top-list";

/** The room that a rank's number has beside the picture. */
function rankRoom(rank: number) {
  const phone = byBrand({ PLV: { 1: 44, 10: 110, other: 66 }, other: { 1: 50, 10: 120, other: 66 } });
  const rooms = isPhone() ? phone : { 1: 70, 10: 140, other: 90 };
  return rooms[rank === 1 || rank === 10 ? rank : "other"];
}

function Top10GameWidget({ game, rank }: { game: GameItem; rank: number }) {
  const [isLaunching, launch] = useLaunch();
  return (
    <button
      type="button"
      class={css.ranked}
      style={{ paddingLeft: `${rankRoom(rank)}px` }}
      aria-label={`${rank}. ${game.gameName}`}
      aria-busy={isLaunching}
      data-game={game.externalGameId}
      onClick={() => void launch(() => launchSelectedGame(game))}
    >
      <svg class={css.rank} style={{ fontSize: isPhone() ? "150px" : "200px" }} aria-hidden>
        <text x={byBrand({ PLV: -10, other: rank === 10 ? 0 : 8 })} y="50%" dy="0.35em">
          {rank}
        </text>
      </svg>
      <GameItemImage game={game} />
    </button>
  );
}

/** The most played games of the day. */
export function Top10GameList() {
  const items = useTopList(() => GameCmsRestApiDataProvider.instance.getTop10GameItems("top10"));
  const size = top10PictureSize();
  return (
    <Top10Row
      layout="top10"
      items={items}
      itemWidth={size.width + rankRoom(2)}
      height={size.height}
      tileSize={size}
      itemBuilder={({ game }, at) => <Top10GameWidget key={at} game={game} rank={at + 1} />}
    />
  );
}
