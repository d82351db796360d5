import { type Signal, useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { Brand } from "#/config";
import { ZendeskRestApiDataProvider } from "#/features/help";
import { askForPasswordDialog, BiometricModel } from "#/features/player/login";
import { NavigatorService, openRoute } from "#/navigation";
import { UserModel, UserRestApiDataProvider } from "#/session";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, LumoraAppBar, showCustomDialog, TextButton } from "#/ui";
import { lockAccount } from "../lock-account";
import { Information, Page } from "../page";

async function askForCall() {
  const user = UserModel.instance;
  const isSamePlayer = user.watchPlayer();
  await user.whenKnown();
  const [email, name] = [user.profile.peek().eMail, user.userName.peek()];
  return isSamePlayer() && email !== "" && ZendeskRestApiDataProvider.instance.createTicket({ email, name });
}

async function isPlayerConfirmed() {
  const biometrics = BiometricModel.instance;
  if (!biometrics.biometricAutoExclusionState || (await biometrics.confirmUserBiometrics()) === "ok") return true;
  return askForPasswordDialog({ reason: LumoraLocale.current.biometricSettingsInvalidPasswordSnackBar });
}

/** The dialog stays open unless the account has been closed. */
function ContinueButton({ isClosing }: { isClosing: Signal<boolean> }) {
  const closeAccount = () =>
    runAlone(isClosing, async () => {
      if (await isPlayerConfirmed())
        await lockAccount(() => UserRestApiDataProvider.instance.closeAccount(), { homePage: "casino" });
    });
  return (
    <TextButton isBusy={isClosing.value} onPressed={closeAccount}>
      {LumoraLocale.current.closeAccountScreenDialogCloseAccountButtonText}
    </TextButton>
  );
}

function askToClose(isClosing: Signal<boolean>) {
  const texts = LumoraLocale.current;
  return showCustomDialog("notCloseAccountButton", texts.closeAccountScreenDialogPermanentHelperText, "confirmation", {
    title: texts.closeAccountScreenDialogTitleText,
    animation: "15_megaphone",
    continueButtonText: texts.closeAccountScreenDialogCancelButtonText,
    onContinue: () => NavigatorService.instance.showHome(),
    customButton: <ContinueButton isClosing={isClosing} />,
    hideCancelButtonSelfExclusion: true,
  });
}

export default function CloseAccountScreen() {
  const isClosing = useSignal(false);
  const texts = LumoraLocale.current;
  return (
    <LumoraAppBar screenName="closeAccountScreenIdKey" title={texts.responsibleGamingTabCloseAccountText}>
      <Page>
        <Information text={texts.closeAccountScreenInformationText(Brand.fromEnvironment().displayName)} />
        <Information icon="ui/headset" text={texts.closeAccountScreenContactClientSupportText} />
        <CustomElevationButton
          size="medium"
          testId="AssistanceButton"
          onPressed={() => openRoute("assistantScreen", { request: askForCall() })}
        >
          {texts.closeAccountScreenContactClientSupportButtonText}
        </CustomElevationButton>
        <TextButton isBusy={isClosing.value} onPressed={() => askToClose(isClosing)}>
          {texts.closeAccountScreenCloseAccountButtonText}
        </TextButton>
      </Page>
    </LumoraAppBar>
  );
}
