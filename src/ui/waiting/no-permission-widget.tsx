import { useRef } from "preact/hooks";
import { useSubscription } from "#/core";
import { useLayer } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { CustomElevationButton, OutlinedButton } from "../buttons/buttons";
import { AnimatedPicture } from "../pictures/animated-picture";
import { buildSnackBar, withdrawSnackBar } from "../snack-bars/snack-bar";
import css from "./placeholders.module.css";

interface Props {
  message: string;
  onPermissionGranted: () => unknown;
  /** For a dialog, which it closes once the permission is granted. */
  popOnGranted?: boolean;
}

/** The browser asks the player, unless it has been told to refuse for good. */
const mayLocate = () =>
  new Promise<boolean>((answer) => {
    navigator.geolocation.getCurrentPosition(
      () => answer(true),
      (error) => answer(error.code !== error.PERMISSION_DENIED),
      { maximumAge: Infinity, timeout: 1000 },
    );
  });

/** Stands in a page or dialog while the location permission is missing. */
export function NoPermissionWidget({ message, onPermissionGranted, popOnGranted }: Props) {
  const { close } = useLayer<boolean>();
  const awaitsReturn = useRef(false);

  async function proceedIfGranted() {
    if (!(await mayLocate())) return false;
    withdrawSnackBar(UtilsLocale.current.allowLocationInSettings);
    if (popOnGranted) close();
    onPermissionGranted();
    return true;
  }
  async function ask() {
    awaitsReturn.current = !(await proceedIfGranted());
    // A page cannot open the browser's settings: it can only say where they are.
    if (awaitsReturn.current) buildSnackBar(UtilsLocale.current.allowLocationInSettings, "warning");
  }
  useSubscription(appLifecycleSubject, (state) => {
    if (state !== "resumed" || !awaitsReturn.current) return;
    awaitsReturn.current = false;
    void proceedIfGranted();
  });

  const texts = LumoraLocale.current;
  return (
    <div class={popOnGranted ? `${css.placeholder} ${css.inDialog}` : css.placeholder}>
      <AnimatedPicture name="assets/animations/35_identity_validation_error.json" size={80} />
      <p class={css.message} data-testid="NoPermissionMessageText">
        {message}
      </p>
      <CustomElevationButton isRound={popOnGranted} testId="NoPermissionButtonKey" onPressed={ask}>
        <span data-testid="customDialogElevationButtonText">{texts.noPermissionSettingsButton}</span>
      </CustomElevationButton>
      <OutlinedButton isRound={popOnGranted} testId="NoPermissionCancelButtonKey" onPressed={() => close(false)}>
        <span data-testid="customDialogElevationCancelButtonText">{texts.noPermissionCancelButtonText}</span>
      </OutlinedButton>
    </div>
  );
}
