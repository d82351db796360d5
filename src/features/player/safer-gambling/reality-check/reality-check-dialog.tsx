import type { ReadonlySignal } from "@preact/signals";
import { useLayoutEffect } from "preact/hooks";
import { type Closable, NavigatorService, openRoute, useLayerTextId } from "#/navigation";
import { leaveFullScreen } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { AnimatedPicture, CustomElevationButton, DialogBuilder, OutlinedButton } from "#/ui";
import css from "./reality-check-dialog.module.css";

function RealityCheckDialog({ hours, close }: Closable & { hours: ReadonlySignal<number> }) {
  const texts = LumoraLocale.current;
  const textId = useLayerTextId();
  // A stream that fills the screen would hide the reminder.
  useLayoutEffect(leaveFullScreen, []);

  function showHistory() {
    close();
    void openRoute("transactionHistoryInfoRoute");
  }
  function endPlay() {
    close();
    NavigatorService.instance.popUntil();
    void UserModel.instance.logout();
  }

  return (
    <DialogBuilder hideCloseButton class={css.dialog} testId="realityCheckDialog">
      <AnimatedPicture name="15_megaphone" size={80} class={css.picture} />
      <h2>{texts.realityCheckDialogTitle}</h2>
      <p id={textId}>{texts.realityCheckDialogDescription(hours.value * 60)}</p>
      <p>{texts.realityCheckDialogFooterText}</p>
      <div class={css.buttons}>
        <CustomElevationButton isRound testId="realityCheckDialogContinueButton" onPressed={() => close()}>
          {texts.realityCheckDialogContinueButtonText}
        </CustomElevationButton>
        <OutlinedButton isRound testId="realityCheckDialogTransactionHistoryButton" onPressed={showHistory}>
          {texts.realityCheckDialogTransactionHistoryButtonText}
        </OutlinedButton>
        <OutlinedButton isRound testId="realityCheckDialogCancelButton" onPressed={endPlay}>
          {texts.realityCheckDialogCancelButtonText}
        </OutlinedButton>
      </div>
    </DialogBuilder>
  );
}

/** Its code comes with the clock's, so that a lost network cannot keep it from showing. */
export const showRealityCheckDialog = (hours: ReadonlySignal<number>) =>
  NavigatorService.instance.show({
    kind: "dialog",
    name: "realityCheckDialog",
    label: LumoraLocale.current.realityCheckDialogTitle,
    closesOnBack: false,
    // Only the player answers it: not a payment's outcome or a link that leads home.
    pinned: "question",
    View: ({ close }) => <RealityCheckDialog hours={hours} close={close} />,
  });
