/*
 * Two lists drive the lobby. Categories and game groups are each loaded through useCatalogue for
 * the current language, starting from what lobbyList already has at hand. Pull-to-refresh and the
 * retry button share one refresh, which asks for both lists again and bumps a counter that makes
 * the self-loading parts start afresh.
 */
import { useState } from "preact/hooks";
import { SliderListWidget } from "#/features/content";
import { AppLanguageModel } from "#/texts";
import { PullToRefresh } from "#/ui";
import { GameGroupType } from "../catalogue/game-group";
import { useCatalogue } from "../catalogue/use-catalogue";
import { GameCategoryItemListWidget } from "./game-category-item-list-widget";
import { GameListWidget } from "./game-list-widget";
import { lobbyList } from "./lobby-list";
import css from "./lobby.module.css";

/** The lobby of the casino or of the live casino. It scrolls by itself; only the casino's has jackpots. */
export function CasinoScreen({ groupType }: { groupType: GameGroupType }) {
  const language = AppLanguageModel.instance.appLocale.value.name;
  const isCasino = groupType === GameGroupType.casino;
  const [allCategories, allGroups] = [lobbyList("categories", groupType), lobbyList("groups", groupType)];
  const [categories, reloadCategories] = useCatalogue(allCategories.load, language, allCategories.atHand);
  const [groups, reloadGroups, isFailed] = useCatalogue(allGroups.load, language, allGroups.atHand);
  const [refreshes, setRefreshes] = useState(0);
  const [isRetrying, setRetrying] = useState(false);

  async function refresh() {
    // The counter is the slider's key and part of the edition, so one step remounts the slider and
    // changes the edition given to the rows.
    setRefreshes(refreshes + 1);
    // Only an empty lobby goes back to skeletons while it reloads; rows that are already drawn
    // stay in place during a refresh.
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
          isFailed={isFailed}
          hasJackpots={isCasino}
          edition={`${language} ${refreshes}`}
          onRetry={refresh}
        />
      </PullToRefresh>
    </div>
  );
}
