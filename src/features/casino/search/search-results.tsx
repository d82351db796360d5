import { useRef } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { SearchOptionsWidget } from "../filters/search-options-widget";
import { NoGames, useFoundGames } from "../games/no-games";
import { GamesGrid, GamesGridSkeleton } from "../tiles/games-grid";
import { GameSearchModel } from "./game-search-model";
import type { SearchScreenModel } from "./search-screen-model";
import css from "./search.module.css";

function SearchResultGrid({ model }: { model: SearchScreenModel }) {
  const [texts, { listing }] = [LumoraLocale.current, model];
  const games = listing.searchResults.value;
  useFoundGames(games.length > 0 && !model.isSearching.value ? listing.totalHits.value : 0);
  if (model.isQueryEmpty.value) return <GamesGrid games={GameSearchModel.instance.searchCategoryGames.value} />;
  if (games.length === 0 && model.isSearching.value) return <GamesGridSkeleton />;
  if (games.length === 0) {
    const isFailed = listing.isFailed.value;
    return <NoGames message={texts.searchScreenNoResult} isFailed={isFailed} onRetry={() => model.searchAgain()} />;
  }

  return (
    <>
      <h2 class={css.heading} data-testid="searchScreenResultsTitleText">
        {texts.searchScreenResultsTitleText}
      </h2>
      <GamesGrid
        games={games}
        testIdOf={({ externalGameId }) => `searchScreenGameListGameItemBase${externalGameId}`}
        more={listing.hasMore.value && { placeholders: 2, listing }}
      />
    </>
  );
}

/** What the search shows while its field does not have the focus. */
export function SearchResults({ model }: { model: SearchScreenModel }) {
  const scroller = useRef<HTMLDivElement>(null!);
  function showOthers() {
    scroller.current.scrollTo(0, 0);
    void model.onOptionsChanged();
  }
  return (
    <div class={css.results} data-testid="searchScreenSearchOptionsListView">
      <SearchOptionsWidget onOptionsChanged={showOthers} />
      <div ref={scroller} class={css.scroller}>
        <SearchResultGrid model={model} />
      </div>
    </div>
  );
}
