import { useEffect, useState } from "preact/hooks";
import { useLoad } from "#/core";
import { AnalyticsService } from "#/features/marketing";
import { useLayer } from "#/navigation";
import { keepScreenAwake, setDeviceOrientations } from "#/platform";
import { UserModel } from "#/session";
import { CenteredSpinner, ErrorState } from "#/ui";
import type { GameItem } from "../catalogue/game-item";
import { getGameUrl, launchFailureText } from "../launch/game-launch";
import { ProductFrame } from "../products/product-frame";

/** One virtual game: a demo for a guest, and launched anew when the player changes or the game has lost it. */
export function NSoftWebViewGameWidget({ game: { externalGameId, gameName } }: { game: GameItem }) {
  const { close } = useLayer();
  const isDemo = UserModel.instance.visitor.value === "guest";
  const [relaunches, setRelaunches] = useState(0);
  const [state, reload] = useLoad(() => getGameUrl(externalGameId, { isDemo }), `${isDemo} ${relaunches}`);

  useEffect(() => {
    setDeviceOrientations();
    return keepScreenAwake();
  }, []);
  useEffect(() => {
    if (state.status === "ready") AnalyticsService.instance.logGameStart(externalGameId);
  }, [state.status, externalGameId]);

  if (state.status === "loading") return <CenteredSpinner />;
  if (state.status === "failed") return <ErrorState message={launchFailureText(state.error)} onRetry={reload} />;
  return (
    <ProductFrame
      launchUrl={state.value}
      title={gameName}
      onLeave={() => close()}
      onRelaunch={() => setRelaunches(relaunches + 1)}
      isRelaunched={relaunches > 0}
    />
  );
}
