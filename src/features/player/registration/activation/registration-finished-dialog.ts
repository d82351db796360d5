import { fromEvent, merge, takeUntil, timer } from "rxjs";
import { openExternally } from "#/platform";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

export function registrationFinishedDialog() {
  const texts = LumoraLocale.current;
  const message = texts.registerScreenRegistrationDialogBodyText;
  return showCustomDialog("successfulRegistrationDialogButtonKey", message, "success", {
    title: texts.registerScreenRegistrationDialogText,
    animation: "06_register_success",
    hideCloseButton: true,
    continueButtonText: texts.registerScreenEmailVerificationText,
    onContinue: openMailApp,
  });
}

/** False when the player would rather log in. */
export function registrationInDoubtDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("registrationInDoubtDialogButtonKey", texts.registerScreenInDoubtText, "confirmation", {
    title: texts.registerScreenInDoubtTitle,
    animation: "29_cactus_warning",
    continueButtonText: texts.registerScreenEmailVerificationText,
    onContinue: openMailApp,
    cancelButtonText: texts.loginScreenAppBarTitleText,
  });
}

/** A browser does not tell whether it found a mail app: if the page is still in front a little later, it found none. */
function openMailApp() {
  const leftThePage = merge(fromEvent(window, "blur"), fromEvent(document, "visibilitychange"));
  timer(3000)
    .pipe(takeUntil(leftThePage))
    .subscribe(() => void showNoMailAppsDialog());
  openExternally("mailto:");
}

function showNoMailAppsDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("noMailAppsDialogButtonKey", texts.registerScreenOpenMailAppErrorDialogText, "error", {
    title: texts.registerScreenOpenMailAppErrorDialogTitle,
    continueButtonText: texts.registerScreenOpenMailAppErrorDialogButton,
  });
}
