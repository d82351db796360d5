import { useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { OutlinedButton, showCustomDialog } from "#/ui";

function LaterButton() {
  const { close } = useLayer();
  return (
    <OutlinedButton isRound onPressed={close}>
      {LumoraLocale.current.offerBiometricLoginLaterText}
    </OutlinedButton>
  );
}

/** True for yes, false for no, nothing for later. */
export function askToUseBiometricLogin() {
  const texts = LumoraLocale.current;
  return showCustomDialog("offerBiometricLoginButtonKey", texts.offerBiometricLoginQuestion, "confirmation", {
    title: texts.loginScreenSetUpBiometricAuthPopupTitle,
    animation: "26_change_password",
    hideCloseButton: true,
    continueButtonText: texts.offerBiometricLoginConfirmText,
    cancelButtonText: texts.offerBiometricLoginDeclineText,
    customButton: <LaterButton />,
  });
}

/** A page cannot open the system's settings, so it says where they are. True when the player went along. */
export async function askToSetUpBiometrics(animation: string) {
  const texts = LumoraLocale.current;
  const look = { title: texts.loginScreenSetUpBiometricAuthPopupTitle, animation };
  const question = texts.loginScreenSetUpBiometricAuthPopupMessage;
  return (
    (await showCustomDialog("setUpBiometricsButtonKey", question, "confirmation", look)) &&
    showCustomDialog("biometricsSetUpButtonKey", texts.biometricSetUpDirections, "custom", look)
  );
}
