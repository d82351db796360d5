import { useLayoutEffect, useState } from "preact/hooks";
import { type ScreenProps, useWhenOnTop } from "#/navigation";
import { PlatformWebView } from "#/platform";
import { LumoraLocale } from "#/texts";
import { NoDataPlaceholder, Spinner } from "#/ui";
import { PlayGameAppBar } from "./play-game-app-bar";
import { PlayGameModel } from "./play-game-model";
import css from "./play-game-screen.module.css";

export default function PlayGameScreen(props: ScreenProps<"playGameScreenRoute">) {
  const leave = () => props.close();
  const whenOnTop = useWhenOnTop();
  const hasEnded = () => whenOnTop(leave);
  const [model] = useState(() => new PlayGameModel(props, hasEnded));
  useLayoutEffect(() => {
    void model.open();
    return () => model.dispose();
  }, [model]);
  const state = model.screenState.value;

  return (
    <div class={css.screen} data-theme="dark" data-testid="playGameScreenScaffold">
      <PlayGameAppBar game={props.game} isFromSearch={props.isFromSearch} onLeave={leave} />
      <div class={css.body}>
        {state.phase === "readyToLaunch" ? (
          <PlatformWebView
            kind="game"
            url={state.gameLaunchUrl}
            title={props.game.gameName}
            testId="gameFrame"
            onMessage={(data) => model.hear(data)}
            onReturn={hasEnded}
          />
        ) : state.phase === "error" ? (
          <NoDataPlaceholder message={state.errorMessage} animation="35_identity_validation_error" />
        ) : (
          <div class={css.waiting}>
            <Spinner size={60} class={css.ring} />
            {state.phase === "downloadState" && <span class={css.ring}>99%</span>}
            <p>{LumoraLocale.current.playGameScreenPleaseWaitText}</p>
          </div>
        )}
      </div>
    </div>
  );
}
