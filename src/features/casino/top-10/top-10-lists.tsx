import { LumoraLocale } from "#/texts";
import { classes, SvgIcon, ThemeModel } from "#/ui";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { GameItemBaseWidget } from "../tiles/game-item-base-widget";
import { orientationAwareWidth, rowTileSize } from "../tiles/tile-sizes";
import { getTimeAgo } from "./time-ago";
import { Top10GameList } from "./top-10-game-list";
import type { Top10UserItem, TopListLayout } from "./top-10-items";
import { Top10Row } from "./top-10-row";
import css from "./top-10.module.css";
import { useTopList } from "./use-top-list";

function Top10HotColdGameList({ layout }: { layout: TopListLayout }) {
  const items = useTopList(() => GameCmsRestApiDataProvider.instance.getTop10GameItems(layout));
  const isHot = layout.endsWith("Hot");
  const { width, height } = rowTileSize();
  return (
    <Top10Row
      layout={layout}
      items={items}
      itemWidth={width}
      height={height + 47}
      itemBuilder={({ game, rtpValue }, at) => (
        <div key={at} class={classes(css.rated, isHot && css.hot, game.label.title !== "" && css.labelled)}>
          <GameItemBaseWidget game={game} layoutType={layout} />
          <SvgIcon name={isHot ? "icons/hotRTP" : "icons/coldRTP"} size={40} class={css.heat} />
          <p>RTP: {rtpValue}%</p>
        </div>
      )}
    />
  );
}

function Top10UserTypeInformationWidget({ item, showMultiplier }: { item: Top10UserItem; showMultiplier: boolean }) {
  const texts = LumoraLocale.current;
  return (
    <div class={css.facts}>
      <p class={css.time}>
        <SvgIcon name="ui/clock_outline" size={16} />
        {getTimeAgo(item.time)}
      </p>
      <p class={classes(css.player, "cut")}>{item.playerName}</p>
      <p class={css.gameName}>{item.game.gameName}</p>
      {showMultiplier && item.winMultiplier > 0 && (
        <p class={css.multiplier}>
          {texts.top10GamesMultiplier}
          <b>{item.winMultiplier.toFixed(0)}x</b>
        </p>
      )}
      <p class={css.win}>
        {item.winValue.toFixed(2)} {texts.currency}
      </p>
    </div>
  );
}

function Top10WinnerGameList({ layout }: { layout: TopListLayout }) {
  const load = () => GameCmsRestApiDataProvider.instance.getTop10UserItems(layout);
  const items = useTopList(load, ThemeModel.instance.isDarkMode.value);
  const width = 0.8 * orientationAwareWidth();
  return (
    <Top10Row
      layout={layout}
      items={items}
      itemWidth={width}
      height={rowTileSize().height + 16}
      itemBuilder={(item, at) => (
        <div key={at} class={css.winner} style={{ minWidth: `${width}px` }}>
          <GameItemBaseWidget game={item.game} layoutType={layout} />
          <Top10UserTypeInformationWidget item={item} showMultiplier={layout === "winnersMultiplier"} />
        </div>
      )}
    />
  );
}

/** The lists that a lobby group of one of these layouts stands for. */
export default function Top10Lists({ layout }: { layout: "top10" | "hourlyHot" | "hourlyCold" | "winners" }) {
  if (layout === "top10") return <Top10GameList />;
  const List = layout === "winners" ? Top10WinnerGameList : Top10HotColdGameList;
  const second = ({ hourlyHot: "dailyHot", hourlyCold: "dailyCold", winners: "winnersMultiplier" } as const)[layout];
  return (
    <>
      <List layout={layout} />
      <List layout={second} />
    </>
  );
}
