import { useState } from "preact/hooks";
import { SliderListWidget } from "#/features/content";
import { AppLanguageModel } from "#/texts";
import { PullToRefresh } from "#/ui";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { GameGroupType } from "../catalogue/game-group";
import { useCatalogue } from "../catalogue/use-catalogue";
import { FirstLobby } from "./first-lobby";
import { GameCategoryItemListWidget } from "./game-category-item-list-widget";
import { GameListWidget } from "./game-list-widget";
import css from "./lobby.module.css";

/** The lobby of the casino or of the live casino. It scrolls by itself; only the casino's has jackpots. */
export function CasinoScreen({ groupType }: { groupType: GameGroupType }) {
  const catalogue = GameCmsRestApiDataProvider.instance;
  const language = AppLanguageModel.instance.appLocale.value.name;
  const isCasino = groupType === GameGroupType.casino;
  const first = FirstLobby.instance.isFor(groupType) ? FirstLobby.instance : undefined;
  const [categories, reloadCategories] = useCatalogue(
    () => first?.take("categories") ?? catalogue.getGameCategories(groupType),
    language,
    () => first?.takeIfThere("categories"),
  );
  const [groups, reloadGroups] = useCatalogue(
    () => first?.take("groups") ?? catalogue.getGameGroups(groupType),
    language,
    () => first?.takeIfThere("groups"),
  );
  const [refreshes, setRefreshes] = useState(0);
  const [isRetrying, setRetrying] = useState(false);

  async function refresh() {
    setRefreshes(refreshes + 1);
    setRetrying(groups?.length === 0);
    await Promise.all([reloadCategories(), reloadGroups()]);
    setRetrying(false);
  }

  return (
    <div class={css.lobby} aria-busy={!groups} data-testid={isCasino ? "casinoScreen" : "liveCasinoScreen"}>
      <PullToRefresh class={css.content} onRefresh={refresh}>
        <SliderListWidget key={refreshes} page={isCasino ? "casino" : "casinoLive"} />
        <GameCategoryItemListWidget categories={categories} />
        <GameListWidget
          groups={isRetrying ? undefined : groups}
          hasJackpots={isCasino}
          edition={`${language} ${refreshes}`}
          onRetry={refresh}
        />
      </PullToRefresh>
    </div>
  );
}
