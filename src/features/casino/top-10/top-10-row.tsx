import type { ComponentChildren } from "preact";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, IconButton, Skeleton } from "#/ui";
import { LobbyRow } from "../lobby/lobby-row";
import type { TileSize } from "../tiles/tile-sizes";
import type { TopListLayout } from "./top-10-items";

function textsOf(layout: TopListLayout): string[] {
  const texts = LumoraLocale.current;
  return {
    top10: [texts.top10GamesCategoryWinningsGamesPlayer],
    hourlyHot: [texts.top10GamesCategoryHot1HLabel, texts.top10GamesTooltipHot1H],
    dailyHot: [texts.top10GamesCategoryHot1DLabel, texts.top10GamesTooltipHot1D],
    hourlyCold: [texts.top10GamesCategoryCold1HLabel, texts.top10GamesTooltipCold1H],
    dailyCold: [texts.top10GamesCategoryCold1DLabel, texts.top10GamesTooltipCold1D],
    winners: [texts.top10GamesCategoryWinningsDailyLabel],
    winnersMultiplier: [texts.top10GamesCategoryWinningsMultiplierLabel],
  }[layout];
}

interface Props<Item> {
  layout: TopListLayout;
  /** Undefined while they load. */
  items: readonly Item[] | undefined;
  itemBuilder: (item: Item, index: number) => ComponentChildren;
  itemWidth: number;
  height: number;
  tileSize?: TileSize;
}

/** One ranked list; an empty one hides with its title. */
export function Top10Row<Item>({ layout, items, itemBuilder, itemWidth, ...sizes }: Props<Item>) {
  if (items?.length === 0) return null;
  const [title = "", tooltip] = textsOf(layout);
  const action = tooltip && (
    <IconButton
      icon="ui/info"
      size={20}
      label={LumoraLocale.current.top10GamesTooltipLabel(title)}
      onPressed={() => buildSnackBar(tooltip, "success")}
    />
  );
  return (
    <LobbyRow title={title} action={action} {...sizes}>
      {items?.map(itemBuilder) ??
        Array.from({ length: 10 }, (_, at) => <Skeleton key={at} width={itemWidth} radius={10} />)}
    </LobbyRow>
  );
}
