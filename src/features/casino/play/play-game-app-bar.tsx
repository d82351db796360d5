/*
 * The bar above a running game offers a way back and, beside it, what suits the visit: a switch to
 * real money in a demo, or leaderboard, favourite and deposit buttons otherwise. The bar holds no
 * state of its own; the player's details and favourites are read from shared models at each
 * render.
 */
import { loadLeaderboardButton } from "#/features/leaderboards";
import { lazyView, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { AppLanguageModel, LumoraLocale, UtilsLocale } from "#/texts";
import { IconButton, OutlinedButton, SvgIcon, usePageName } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { FavouriteModel } from "../favourites/favourite-model";
import { launchSelectedGame } from "../launch/launch-selected-game";
import css from "./play-game-screen.module.css";

/**
 * Loaded apart from the bar, which can be drawn before this button's code has come.
 */
const LeaderboardButton = lazyView(loadLeaderboardButton, { quiet: true });

interface Props {
  game: GameItem;
  isDemo: boolean;
  /**
   * Not shown in the bar; it is only handed on when the game is launched for money.
   */
  isFromSearch: boolean;
  /**
   * Called by the back button and also before a demo is exchanged for the real game.
   */
  onLeave: () => void;
}

export function PlayGameAppBar({ game, isDemo, isFromSearch, onLeave }: Props) {
  usePageName(game.gameName);
  // The demo is left before the same game is launched, so the new launch begins after this visit
  // has been told to close. The launch is not awaited.
  function playForMoney() {
    onLeave();
    void launchSelectedGame(game, { isFromSearch });
  }

  return (
    <header class={css.bar} data-testid="playGameScreenAppBar">
      <IconButton
        icon="ui/back"
        size={20}
        label={UtilsLocale.current.back}
        testId="playGameScreenAppBarBackButton"
        onPressed={onLeave}
      />
      <h1 class="hidden-text">{game.gameName}</h1>
      {isDemo ? (
        <OutlinedButton
          size="small"
          class={css.realMoney}
          testId="gameItemPlayWithRealMoneyGameButton"
          onPressed={playForMoney}
        >
          {LumoraLocale.current.playGameScreenPlayWithRealMoneyButtonText.toUpperCase()}
        </OutlinedButton>
      ) : (
        <PlayerActions gameId={game.externalGameId} />
      )}
    </header>
  );
}

/**
 * Drawn only outside a demo. The same external id serves the leaderboard and the favourites.
 */
function PlayerActions({ gameId }: { gameId: string }) {
  const [user, favourites] = [UserModel.instance, FavouriteModel.instance];
  // One value decides the pressed state, the icon and what a tap asks for. The tap passes the
  // wanted state and not a toggle, so two taps before the next render ask for the same thing.
  const isFavourite = favourites.isGameFavorite(gameId);
  return (
    <>
      <div class={css.title}>
        {!user.isBonusAbuser.value && (
          <LeaderboardButton
            username={user.userName.value}
            externalGameId={gameId}
            languageCode={AppLanguageModel.instance.appLocale.value.name}
          />
        )}
      </div>
      <button
        type="button"
        class={css.star}
        aria-label={UtilsLocale.current.favorite}
        aria-pressed={isFavourite}
        onClick={() => void favourites.setFavourite(gameId, !isFavourite)}
      >
        <SvgIcon name={isFavourite ? "icons/favorites_star_selected" : "icons/favorites_star"} size={24} />
      </button>
      <button
        type="button"
        class={css.deposit}
        data-testid="playGameScreenAppBarPlusIconButton"
        onClick={() => void openRoute("quickDepositRoute")}
      >
        {LumoraLocale.current.playGameScreenDepositText}
        <span class={css.plus}>
          <SvgIcon name="plus" size={20} />
        </span>
      </button>
    </>
  );
}
