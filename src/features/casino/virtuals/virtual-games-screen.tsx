/*
 * Shows the virtual games as tabs under an app bar, with the chosen game in a web view below them.
 * The screen holds the bar and the balance banner and decides by brand between a placeholder and
 * the tabs. The tabs read the shared model's signals while rendering, so a finished load or a
 * change of language redraws them. The choice is kept as an external id, not as a position, so it
 * survives a reload that reorders the list.
 */
import { useLayoutEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { PlexeonSystemNotificationWidget } from "#/features/content";
import { BalanceField, showLowBudgetAlert, useBalanceBanner } from "#/features/wallet";
import { type ScreenProps, useBack } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { CenteredSpinner, ErrorState, IconButton, LumoraAppBar, NoDataPlaceholder, Tabs } from "#/ui";
import { NSoftWebViewGameWidget } from "./nsoft-web-view-game-widget";
import { VirtualGamesModel } from "./virtual-games-model";
import css from "./virtual-games-screen.module.css";

declare global {
  interface RouteArguments {
    /** The external id of the game whose tab opens first. */
    virtualsRoute: { selectedGameId?: string };
  }
}

export default function VirtualGamesScreen({ selectedGameId, close }: ScreenProps<"virtualsRoute">) {
  const banner = useBalanceBanner();
  useBack(banner.close);
  // This reloads the balance too.
  useLayoutEffect(() => () => void showLowBudgetAlert(), []);
  const [texts, brand] = [LumoraLocale.current, Brand.fromEnvironment()];
  const isGuest = UserModel.instance.visitor.value === "guest";

  return (
    <LumoraAppBar
      screenName="virtualGamesScreen"
      title={texts.virtualGamesScreen}
      centerTitle={false}
      backgroundColor={brand.is("CRB") ? "var(--card)" : undefined}
      titleColor={brand.is("CRB") ? "var(--text)" : undefined}
      actions={
        <>
          {!isGuest && <BalanceField isBannerOpen={banner.isOpen} showDepositButton={false} onTap={banner.toggle} />}
          <IconButton
            icon="ui/close"
            label={UtilsLocale.current.close}
            testId="virtualsScreenAppBarCloseButton"
            onPressed={() => close()}
          />
        </>
      }
    >
      {banner.layer}
      {brand.is("TNL") ? (
        <NoDataPlaceholder message={texts.virtualGamesNotAvailableText} />
      ) : (
        <GameTabs firstId={selectedGameId} />
      )}
    </LumoraAppBar>
  );
}

function GameTabs({ firstId }: { firstId: string | undefined }) {
  const model = VirtualGamesModel.instance;
  // The route's id only seeds the state; a later change of the prop does not move the selection.
  const [chosenId, choose] = useState(firstId);
  const games = model.virtualGames.value;
  // An id that is absent or not in the list falls back to the first game. An empty list gives
  // undefined, which the two checks below deal with.
  const game = games.find(({ externalGameId }) => externalGameId === chosenId) ?? games[0];

  // The spinner is only for a load with nothing to show yet; a reload behind existing games leaves
  // the tabs in place.
  if (!game && model.isBusy.value) return <CenteredSpinner />;
  if (!game) {
    const message = LumoraLocale.current.virtualGamesNotAvailableText;
    return <ErrorState message={message} onRetry={() => model.getVirtualGames()} />;
  }
  // The key remounts the game view when another tab is chosen, while a reload that brings the same
  // id keeps it.
  return (
    <>
      <PlexeonSystemNotificationWidget page="virtual" />
      <Tabs
        class={css.tabs}
        labels={games.map(({ gameName }) => gameName)}
        selectedIndex={games.indexOf(game)}
        onSelected={(at) => choose(games[at]?.externalGameId)}
      />
      <div class={css.game} role="tabpanel" aria-label={game.gameName}>
        {UserModel.instance.mayPlay.value ? (
          <NSoftWebViewGameWidget key={game.externalGameId} game={game} />
        ) : (
          <CenteredSpinner />
        )}
      </div>
    </>
  );
}
