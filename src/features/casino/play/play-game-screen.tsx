import { useLayoutEffect, useState } from "preact/hooks";
import { type ScreenProps, useWhenOnTop } from "#/navigation";
import { PlatformWebView } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { NoDataPlaceholder, Spinner, useAnnouncement } from "#/ui";
import type { PlayGameScreenArguments } from "../launch/play-game-screen-arguments";
import { PlayGameAppBar } from "./play-game-app-bar";
import { PlayGameModel } from "./play-game-model";
import css from "./play-game-screen.module.css";

export default function PlayGameScreen({ close, ...visit }: ScreenProps<"playGameScreenRoute">) {
  const whenOnTop = useWhenOnTop();
  return (
    <div class={css.screen} data-theme="dark" data-testid="playGameScreenScaffold">
      <PlayGameAppBar {...visit} onLeave={() => close()} />
      <div class={css.body}>
        {UserModel.instance.mayPlay.value ? <Game visit={visit} onEnd={() => whenOnTop(() => close())} /> : <Waiting />}
      </div>
    </div>
  );
}

function Game({ visit, onEnd }: { visit: PlayGameScreenArguments; onEnd: () => void }) {
  const [model] = useState(() => new PlayGameModel(visit, onEnd));
  useLayoutEffect(() => {
    void model.open();
    return () => model.dispose();
  }, [model]);
  const state = model.screenState.value;
  useAnnouncement(state.phase === "error" ? state.errorMessage : "");

  if (state.phase === "readyToLaunch")
    return (
      <PlatformWebView
        kind="game"
        url={state.gameLaunchUrl}
        title={visit.game.gameName}
        testId="gameFrame"
        onMessage={(data) => model.hear(data)}
        onReturn={onEnd}
      />
    );
  if (state.phase === "error")
    return <NoDataPlaceholder message={state.errorMessage} animation="35_identity_validation_error" />;
  return <Waiting progress={state.phase === "downloadState" ? "99%" : undefined} />;
}

const Waiting = ({ progress }: { progress?: string }) => (
  <div class={css.waiting}>
    <Spinner size={60} class={css.ring} />
    {progress && <span class={css.ring}>{progress}</span>}
    <p>{LumoraLocale.current.playGameScreenPleaseWaitText}</p>
  </div>
);
