import { type Closable, type Content, NavigatorService, openRoute, useLayerTextId } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { CustomDialog, CustomElevationButton, DialogManager, OutlinedButton, showCustomDialog } from "#/ui";
import { ExclusionType } from "../records/exclusion-type";
import css from "./error-dialog.module.css";
import { NativeApiErrorMessages, PlayerStatus } from "./native-api-error-messages";

interface Choice {
  label: string;
  testId?: string;
  /** Runs once the dialog has closed. */
  run?: () => unknown;
}

interface Frame extends Pick<Content, "pinned"> {
  animation?: string;
  canPopWithBack?: boolean;
  hideCloseButton?: boolean;
}

interface ErrorDialogOptions extends Frame {
  /** The message is a code of the player-account platform. */
  isNativeError?: boolean;
  ctErrorStatusId?: number;
  onButtonClick?: () => unknown;
}

function show(message: string, { pinned, ...frame }: Frame, main: Choice, refusal?: Choice) {
  const View = ({ close }: Closable<boolean>) => {
    const textId = useLayerTextId();
    const button = (Button: typeof OutlinedButton, { label, testId = "apiErrorDialogButton", run }: Choice) => (
      <Button
        isRound
        testId={testId}
        onPressed={() => {
          close(Button !== OutlinedButton);
          run?.();
        }}
      >
        {label}
      </Button>
    );
    const content = (
      <div class={css.content}>
        <p id={textId} data-testid="errorDialogMessageText">
          {message}
        </p>
        {button(CustomElevationButton, main)}
        {refusal && button(OutlinedButton, refusal)}
      </div>
    );
    const bare = { showTitle: false, showMessage: false, showContinueButton: false };
    return <CustomDialog {...frame} {...bare} type="error" testId="" message="" customContent={content} />;
  };
  return DialogManager.show(LumoraLocale.current.errorDialogTitleText, View, { pinned });
}

function replaceScreenWithLogin() {
  NavigatorService.instance.popUntil(({ kind }) => kind === "page");
  NavigatorService.instance.pop();
  void openRoute("loginRoute");
}

/** A locked account is offered the form that reopens it, in place of "OK". */
function mainChoice(statusId: number | undefined, run?: () => unknown): Choice {
  const texts = LumoraLocale.current;
  const reopen = (label: string, exclusionType: ExclusionType) => ({
    label,
    testId: "apiErrorDialogButtonStatus5",
    run() {
      run?.();
      void openRoute("reopenAccountAppRoute", { exclusionType });
    },
  });
  if (statusId === PlayerStatus.selfExcluded)
    return reopen(texts.selfExclusionReopenAccountFormButtonText, ExclusionType.autoExclusion);
  if (statusId === PlayerStatus.closedByCompany || statusId === PlayerStatus.closedByPlayer)
    return reopen(texts.reopenAccountFormButtonText, ExclusionType.closedAccount);
  return { label: texts.errorDialogButtonText, run };
}

/** One message and one button. Ends when the dialog has closed. */
export async function showErrorDialog(message: string, options: ErrorDialogOptions = {}) {
  const { isNativeError, ctErrorStatusId, onButtonClick, ...frame } = options;
  const text = isNativeError ? NativeApiErrorMessages.getMessageForErrorCode(message, ctErrorStatusId) : message;
  const run = message === "ChangePasswordTokenNotFound" ? replaceScreenWithLogin : onButtonClick;
  await show(text, frame, mainChoice(ctErrorStatusId, run));
}

/** The error dialog for a code and an account status of the player-account platform. */
export const showPlatformError = (errorCode: string, ctErrorStatusId?: number) =>
  showErrorDialog(errorCode, { isNativeError: true, ctErrorStatusId });

/** Asks whether to try again; false only when the player says no. */
export async function showErrorRetryDialog(message: string, onRetry?: () => unknown, buttonText = "") {
  const { retryDialogYes, retryDialogNo } = LumoraLocale.current;
  const frame = { animation: "29_cactus_warning", hideCloseButton: true };
  const retry = { label: buttonText || retryDialogYes, run: onRetry };
  return (await show(message, frame, retry, { label: retryDialogNo })) !== false;
}

export const showExclusionDialog = (reason: string) =>
  showCustomDialog("excludedUserDialogButtonKey", reason, "error", { showTitle: false });
