/*
 * Puts the wheel's screen together and ties it to the shared WheelOfFortuneModel. useVisit resets
 * the model, loads the player and hands both player and dialogs to the model; until that has
 * settled only a spinner is drawn. WheelPage then reads the model's signals and draws the status,
 * the wheel, the player's block or a button to try again. That button, a login from the wheel and
 * the end of a session go through the same restart.
 */
import { useLayoutEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { useSubscription } from "#/core";
import { PlexeonSystemNotificationWidget } from "#/features/content";
import { NavigatorService, openRoute, type RouteArgs, type ScreenProps } from "#/navigation";
import { lockOrientation, log, setDeviceOrientations } from "#/platform";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";
import { BrandLogo, CenteredSpinner, classes, LumoraAppBar } from "#/ui";
import { CustomButton } from "../look/custom-button";
import { WheelAnimation } from "../look/wheel-animation";
import { emptyIfMissing, picturesOf } from "../look/wheel-pictures";
import { wheelLocale, wheelTexts } from "../look/wheel-texts";
import { themeClass, themeOf } from "../look/wheel-theme";
import { goToMainScreen } from "../results/leave-wheel";
import { wheelDialogs } from "../results/wheel-dialogs";
import { spinLaterPressed } from "../service/day-flags";
import { WheelPlayer } from "../service/wheel-player";
import { titleStatusText } from "../spin/title-status-text";
import { WheelOfFortune } from "../spin/wheel-of-fortune";
import { WheelOfFortuneModel } from "../spin/wheel-of-fortune-model";
import { SpinChanceProgressBar } from "./spin-chance-progress-bar";
import { SpinHistoryList } from "./spin-history-list";
import css from "./wheel-screen.module.css";

/**
 * Peeks rather than reads, so that asking during a cleanup subscribes nothing to the list of open
 * routes.
 */
const isWheelOpen = () => NavigatorService.instance.open.peek().some(({ name }) => name === "luckyWheelRoute");

/** Starts the model for this screen, and again at each `restart`. */
function useVisit({ openDepositWhenNoChance = false, isAfterDeposit }: RouteArgs<"luckyWheelRoute">) {
  const model = WheelOfFortuneModel.instance;
  const [attempt, setAttempt] = useState(0);
  // The last attempt that has settled. As -1 equals no attempt, the first render already counts as
  // loading; after a restart attempt is 1 while this is still 0, which brings the spinner back
  // without a flag to reset.
  const [started, setStarted] = useState(-1);

  useLayoutEffect(() => {
    // Must come before the load, or what an earlier visit or attempt left in the shared model
    // would mix with the new data.
    model.cleanWheelData();
    // The route's wishes hold for the first attempt only. Without this, a retry or a login would
    // send the player to the deposit again, or treat him as just back from one.
    const isFirst = attempt === 0;
    const config = {
      dialogs: wheelDialogs,
      openDepositWhenNoChance: openDepositWhenNoChance && isFirst,
      isAfterDeposit: isAfterDeposit && isFirst,
    };
    // The catch stands before the last step, so a failed load ends the spinner too and the page
    // can offer another try. If attempt 0 settles while attempt 1 is running, started becomes 0,
    // still differs from 1, and the spinner stays.
    void model
      .duringVisit(WheelPlayer.load())
      .then((player) => model.initLuckyWheel({ ...player, ...config }))
      .catch(log.warn)
      .then(() => setStarted(attempt));
  }, [model, attempt, openDepositWhenNoChance, isAfterDeposit]);

  // Depends on the model alone, so a restart neither releases the orientation nor runs this
  // cleanup; only leaving the screen does.
  useLayoutEffect(() => {
    lockOrientation("portrait-primary");
    return () => {
      // After a deposit, the next wheel screen has taken over by now.
      if (isWheelOpen()) return;
      // The model is shared between wheel screens, so clearing it while another one is open would
      // take away the data that one is showing.
      model.cleanWheelData();
      setDeviceOrientations();
    };
  }, [model]);

  return { isLoading: started !== attempt, restart: () => setAttempt((last) => last + 1) };
}

function PlayerBlock({ close }: { close: () => void }) {
  const model = WheelOfFortuneModel.instance;
  // For this one brand the block shrinks to the history: neither the button to spin later nor the
  // progress bar is rendered.
  const sellsChances = !Brand.fromEnvironment().is("TNL");
  function spinLater() {
    // Stored before the screen closes, so the choice is remembered for the rest of the day.
    spinLaterPressed.set();
    close();
  }
  return (
    <>
      {sellsChances && !model.wasSpinLaterPressed.value && (
        <CustomButton
          look="quiet"
          label={wheelTexts().luckyWheelSpinLaterButtonText.toUpperCase()}
          onPressed={spinLater}
        />
      )}
      {sellsChances && <SpinChanceProgressBar details={model.spinDetails.value} />}
      <SpinHistoryList spins={model.spinHistory.value} />
    </>
  );
}

function WheelPage({ restart, close }: { restart: () => void; close: () => void }) {
  const model = WheelOfFortuneModel.instance;
  const design = model.currentDesign.value;
  const { screenBackground, logo } = picturesOf(design);
  // A pending registration may leave the prizes empty without anything having failed, so it gets
  // its own status text and no button to try again.
  const isPending = model.hasReason("pendingRegistration");
  // The request for the wheel gives an empty list on failure as well, so a missing wheel is shown
  // as an unknown error with a way to retry.
  const hasWheel = model.prizes.value.length > 0;

  // The visitor is looked at only after the login route has returned. A player who has logged in
  // needs a new load, as the model still holds a guest; one who gave up keeps the page as it is.
  async function openLogin() {
    await openRoute("loginRoute", { popOnLogin: true });
    if (UserModel.instance.visitor.peek() === "player") restart();
  }

  return (
    <div
      class={classes(themeClass, css.stage)}
      {...themeOf(design)}
      style={{ backgroundImage: `url("${screenBackground}")` }}
    >
      <div class={css.page} lang={wheelLocale().name}>
        <img src={logo} alt="" class={css.logo} {...emptyIfMissing} />
        <output class={css.status} data-testid="luckyWheelStatus">
          {hasWheel || isPending ? titleStatusText(model) : wheelTexts().luckyWheelEligibilityReasonUnknownError}
        </output>
        {hasWheel && <WheelOfFortune openLogin={openLogin} />}
        {hasWheel && model.isLoggedIn.value && model.enableSpin && <PlayerBlock close={close} />}
        {!hasWheel && !isPending && <CustomButton label={UtilsLocale.current.tryAgain} onPressed={restart} />}
      </div>
      {design === "halloween" && <WheelAnimation kind="ghosts" />}
      <div class={css.notice}>
        <PlexeonSystemNotificationWidget page="wheel" />
      </div>
    </div>
  );
}

export default function WheelOfFortuneScreen({ close, ...args }: ScreenProps<"luckyWheelRoute">) {
  const { isLoading, restart } = useVisit(args);
  // The player loaded for this visit no longer holds once the session is over, so the whole load
  // runs again.
  useSubscription(UserModel.instance.sessionEnded, restart);
  const logo = Brand.fromEnvironment().is("MRL", "PLV") && (
    <button type="button" class={classes("tap", css.brand)} onClick={goToMainScreen}>
      <BrandLogo on="bar" />
    </button>
  );
  return (
    <LumoraAppBar screenName="luckyWheel" title={wheelTexts().luckyWheelTitleText} titlePrefix={logo}>
      {isLoading ? <CenteredSpinner /> : <WheelPage restart={restart} close={close} />}
    </LumoraAppBar>
  );
}
