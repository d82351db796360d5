import { signal } from "@preact/signals";
import { succeeds } from "#/core";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, CustomDialog, DialogBuilder, DialogManager } from "#/ui";

function ActivationDialog({ isActivated }: { isActivated: boolean | undefined }) {
  const texts = LumoraLocale.current;
  if (isActivated === undefined) {
    return (
      <DialogBuilder hideCloseButton canPopWithBack={false}>
        <CenteredSpinner />
      </DialogBuilder>
    );
  }
  return isActivated ? (
    <CustomDialog
      type="success"
      testId="activateUserSuccessDialogButtonKey"
      message={texts.activationSuccessfulLoggedIn}
    />
  ) : (
    <CustomDialog
      type="error"
      testId="activateUserFailedDialogButtonKey"
      title={texts.activationFailedTitle}
      message={texts.activationFailed}
      animation="15_megaphone"
    />
  );
}

/** Follows the link of the activation mail: whoever is logged in makes way for the new player. */
export async function activateUser(activationCode: string) {
  const [user, navigator] = [UserModel.instance, NavigatorService.instance];
  if (await user.autoLogin()) void user.logout();
  if (!activationCode) return;

  const isActivated = signal<boolean | undefined>(undefined);
  const closed = DialogManager.show(LumoraLocale.current.activationDialogLabel, () => (
    <ActivationDialog isActivated={isActivated.value} />
  ));
  user.activationCode = activationCode;
  isActivated.value = await succeeds(user.activateUser());
  user.activationCode = "";

  await closed;
  navigator.isDrawerOpen.value = false;
  navigator.showHome({ selectedPage: "casino" });
}
