import { signal } from "@preact/signals";
import { isRefusal } from "#/core";
import { NavigatorService, openRoute } from "#/navigation";
import { StorageService } from "#/platform";
import { UserModel, withPlatformReason } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, CustomDialog, DialogBuilder, DialogManager } from "#/ui";

/** Or else the platform's refusal. */
type Outcome = "activated" | "unknown" | { readonly failure: unknown };

function ActivationDialog({ outcome }: { outcome: Outcome | undefined }) {
  const texts = LumoraLocale.current;
  if (outcome === undefined) {
    return (
      <DialogBuilder hideCloseButton canPopWithBack={false}>
        <CenteredSpinner />
      </DialogBuilder>
    );
  }
  if (outcome === "unknown") {
    return (
      <CustomDialog
        type="custom"
        testId="activateUserInDoubtDialogButtonKey"
        title={texts.activationInDoubtTitle}
        message={texts.activationInDoubt}
        animation="29_cactus_warning"
        continueButtonText={texts.loginScreenAppBarTitleText}
      />
    );
  }
  return outcome === "activated" ? (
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
      message={withPlatformReason(outcome.failure, texts.activationFailed)}
      animation="15_megaphone"
    />
  );
}

/** A link works once. If an answer is lost, the next refusal may only say that the account is active already. */
async function activate(mayBeActive = false): Promise<Outcome> {
  try {
    await UserModel.instance.activateUser();
    return "activated";
  } catch (failure) {
    if (mayBeActive) return "unknown";
    if (!isRefusal(failure)) return activate(true);
    return { failure };
  }
}

/** Of the last account that was activated on this device. */
const usedCodeKey = "used_activation_code";

/** Follows the link of the activation mail: whoever is logged in makes way for the new player. */
export async function activateUser(activationCode: string) {
  const [user, navigator, storage] = [UserModel.instance, NavigatorService.instance, StorageService.instance];
  const isPlayerHere = await user.autoLogin();
  // Players come back by the mail's link, which has done its work.
  if (activationCode && activationCode === storage.getString(usedCodeKey))
    return void (isPlayerHere || openRoute("loginRoute"));
  if (isPlayerHere) void user.logout();
  if (!activationCode) return;

  const outcome = signal<Outcome | undefined>(undefined);
  const closed = DialogManager.show<boolean>(LumoraLocale.current.activationDialogLabel, () => (
    <ActivationDialog outcome={outcome.value} />
  ));
  user.activationCode = activationCode;
  outcome.value = await activate();
  user.activationCode = "";
  if (outcome.peek() === "activated") storage.save(usedCodeKey, activationCode);

  const isConfirmed = await closed;
  navigator.isDrawerOpen.value = false;
  navigator.showHome({ selectedPage: "casino" });
  if (outcome.value === "unknown" && isConfirmed) void openRoute("loginRoute");
}
