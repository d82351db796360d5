/*
 * Draws a list of games from the signals of a GamesScreenModel: a header with title, count and
 * filter buttons, the chips, and a scrolling body that shows a skeleton, an error, an empty
 * message or the grid. Whoever mounts it creates the model and may start loads of its own; from
 * here come reloads after a retry, a removed chip or a change of the shared filters.
 */
import type { Ref } from "preact";
import { useEffect } from "preact/hooks";
import { Brand } from "#/config";
import { useIsOnTop } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { classes, ErrorState, IconButton, NoDataPlaceholder } from "#/ui";
import { FavouriteModel } from "../favourites/favourite-model";
import { FilterChips } from "../filters/filter-chips";
import { SearchOptionState, SelectedOptionsData } from "../filters/search-option-state";
import { GamesGrid, GamesGridSkeleton } from "../tiles/games-grid";
import { calculateNumberOfColumnForGames } from "../tiles/tile-sizes";
import css from "./games-content.module.css";
import type { GamesScreenModel } from "./games-screen-model";
import { NoGames, useFoundGames } from "./no-games";

function Header({ model }: { model: GamesScreenModel }) {
  const texts = LumoraLocale.current;
  // Follows the shared selection at once, while model.isNarrowed changes only when a load has
  // ended.
  const isNarrowed = SelectedOptionsData.narrows(SearchOptionState.instance.selectedOptions.value);
  const [total, isPill] = [model.total.value, Brand.fromEnvironment().is("TNL")];
  // A count of 0 announces nothing, so the number is spoken only once filtered games have arrived,
  // not while the old total still stands.
  useFoundGames(model.isNarrowed.value && !model.isLoading.value ? model.listing.totalHits.value : 0);
  return (
    <div class={css.header}>
      <h2 class={css.title}>{model.gamesTitle.value}</h2>
      {total > 0 && <span class={classes(isPill && css.pill)}>{isPill ? total : `(${total})`}</span>}
      <div class={css.actions}>
        {isNarrowed && (
          <button type="button" class={css.allGames} onClick={() => void model.showAllGames()}>
            {texts.gamesScreenAllGamesButtonText}
          </button>
        )}
        {model.canFilter && (
          <IconButton
            icon="icons/filter"
            size={17}
            label={texts.gamesFilterScreenAppBarTitleText}
            class={classes(css.filter, isNarrowed && css.active)}
            testId="mainScreenAppBarPlusIcon"
            onPressed={() => model.openFilter()}
          />
        )}
      </div>
    </div>
  );
}

/**
 * The order of the checks matters: an empty list means nothing until loading is over, and
 * favourites have waiting and error states of their own that must come before the empty message.
 */
function Body({ model }: { model: GamesScreenModel }) {
  const [texts, games, { listing, isFavorites }] = [LumoraLocale.current, model.games.value, model];
  const favourites = FavouriteModel.instance;
  if (model.isLoading.value) return <GamesGridSkeleton />;
  if (isFavorites && favourites.isMissing.value) return <ErrorState onRetry={() => favourites.getFavorites()} />;
  // For a guest there is nothing to wait for, so the check falls through to the empty message
  // instead of leaving the skeleton up.
  if (isFavorites && !favourites.isKnown.value && UserModel.instance.visitor.value !== "guest")
    return <GamesGridSkeleton />;
  if (isFavorites && model.total.value === 0)
    return <NoDataPlaceholder message={texts.favoritesGamesNoFavoritesText} />;

  // Favourites get here when ids are known but no loaded game matches them, for example after a
  // failed load.
  if (games.length === 0) {
    const message = isFavorites ? texts.favoritesGamesNoFavoritesText : texts.gamesScreenFilterNoSearchResults;
    return <NoGames message={message} isFailed={listing.isFailed.value} onRetry={() => model.getGames()} />;
  }

  // The placeholders fill up the last row: 20 games in 6 columns leave 2 over, so 4 are added, and
  // 18 games get a whole row of 6.
  const columns = calculateNumberOfColumnForGames();
  return (
    <GamesGrid
      games={games}
      testIdOf={({ gameId }) => `mainScreenGameListGameItemBase${gameId}`}
      more={listing.hasMore.value && { placeholders: columns - (games.length % columns), listing }}
    />
  );
}

interface Props {
  model: GamesScreenModel;
  hasTiledGround?: boolean;
  scrollerRef?: Ref<HTMLDivElement>;
}

/** The title, the filters and the grid of one list of games. */
export function GamesContent({ model, hasTiledGround, scrollerRef }: Props) {
  const isOnTop = useIsOnTop();
  // Runs again whenever the screen comes back on top. followFilters compares the selection by
  // identity with that of the last load, so an unchanged one costs no request.
  useEffect(() => void (isOnTop && model.followFilters()), [model, isOnTop]);

  // The scroller's key is isLoading, so a load that shows the skeleton ends in a new element
  // scrolled to the top, while a quiet reload of a finished list keeps the element and its
  // position.
  return (
    <div class={classes(css.content, hasTiledGround && css.tiled)}>
      <Header model={model} />
      <FilterChips testId="searchScreenSearchOptionsWidget2" onRemoved={() => model.getGames()} />
      <div key={model.isLoading.value} ref={scrollerRef} class={css.scroller}>
        <Body model={model} />
      </div>
    </div>
  );
}
