/*
 * The lottery product is launched a moment after its page is shown and kept while the player
 * visits other pages. The wanted launch is named by a key, and the product is drawn only while the
 * launched key equals it. Whatever changes the key therefore swaps the product for a spinner in
 * that same render, and the effect then sets up the next launch.
 */
import { useEffect, useRef, useState } from "preact/hooks";
import { filter, skip } from "rxjs";
import { useLoad, useSubscription } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject, keepScreenAwake, setDeviceOrientations } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, LoadedView } from "#/ui";
import { getGameUrl, launchFailureText } from "../launch/game-launch";
import { ProductFrame } from "../products/product-frame";
import css from "./lottery.module.css";

/**
 * Milliseconds to wait before the first launch and before one that follows a restart.
 */
const pauses = { start: 2000, resume: 1000 };
/**
 * The first state each subscription receives is skipped, so only later changes to "resumed" count
 * as a return.
 */
const returnsToApp = appLifecycleSubject.pipe(
  skip(1),
  filter((state) => state === "resumed"),
);

/** The lottery page. A login, a logout or a return to the app drops the product; it is launched again once it is seen. */
export default function WebViewLottoWidget() {
  const isShown = NavigatorService.instance.currentPage.value === "lottery";
  const visitor = UserModel.instance.visitor.value;
  const [restarts, setRestarts] = useState(0);
  // A login turns "guest 0" into another key, and a restart makes it "guest 1"; either one
  // outdates the launched key.
  const wanted = `${visitor} ${restarts}`;
  const [launched, setLaunched] = useState<string>();
  const pause = useRef(pauses.start);

  function restart() {
    // Only a pause already used up, and so 0, is replaced. A restart before the first launch keeps
    // the longer start pause.
    pause.current ||= pauses.resume;
    setRestarts((count) => count + 1);
  }
  useSubscription(returnsToApp, restart);

  // Leaving the page or a newer key cancels the waiting timer through the cleanup. A hidden page
  // clears the outdated launch but starts no timer until it is shown. A product that is still
  // wanted is left alone, so coming back to the page does not launch it again.
  useEffect(() => {
    if (launched === wanted) return undefined;
    setLaunched(undefined);
    if (!isShown) return undefined;
    const timer = setTimeout(() => {
      pause.current = 0;
      setLaunched(wanted);
    }, pause.current);
    return () => clearTimeout(timer);
  }, [isShown, launched, wanted]);

  // This follows visibility and not mounting, because the widget can stay mounted while hidden. On
  // leaving, the screen may sleep again and the balance is fetched, as play may have changed it.
  useEffect(() => {
    if (!isShown) return undefined;
    setDeviceOrientations();
    const letScreenSleep = keepScreenAwake();
    return () => {
      letScreenSleep();
      void BalanceModel.instance.getUserBalance();
    };
  }, [isShown]);

  return (
    <div class={css.page} data-testid="lottery_widget_key">
      {launched === wanted && UserModel.instance.mayPlay.value ? (
        <Lottery isDemo={visitor === "guest"} isRestarted={restarts > 0} onRestart={restart} />
      ) : (
        <CenteredSpinner />
      )}
    </div>
  );
}

/**
 * Each launch mounts this anew and so asks for a fresh address. The visitor is part of the key, so
 * isDemo does not change during one mount.
 */
function Lottery({ isDemo, isRestarted, onRestart }: { isDemo: boolean; isRestarted: boolean; onRestart: () => void }) {
  const [state, reload] = useLoad(() => getGameUrl("lottery", { isDemo }));
  return (
    <LoadedView
      state={state}
      onRetry={reload}
      errorMessage={state.status === "failed" ? launchFailureText(state.error) : undefined}
    >
      {(url) => (
        <ProductFrame
          launchUrl={url}
          title={LumoraLocale.current.bottomNavbarLotteryText}
          onLeave={onRestart}
          onRelaunch={onRestart}
          isRelaunched={isRestarted}
        />
      )}
    </LoadedView>
  );
}
