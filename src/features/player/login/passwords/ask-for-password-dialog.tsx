import { useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { Brand } from "#/config";
import { useLayer } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CustomElevationButton, nonEmptyValidator, OutlinedButton, showCustomDialog } from "#/ui";
import { CheckedField, Form } from "../form-parts";
import css from "../login.module.css";
import { checkPassword } from "./check-password";

function PasswordForm() {
  const { close } = useLayer<boolean>();
  const [password, isChecking] = [useSignal(""), useSignal(false)];
  const texts = LumoraLocale.current;

  async function check() {
    const isRight = await runAlone(isChecking, () => checkPassword(password.peek()));
    if (isRight) close(true);
    else if (isRight === false) buildSnackBar(texts.biometricSettingsInvalidPasswordSnackBar, "error");
  }

  return (
    <Form class={css.inDialog} onSubmit={check}>
      <p class={css.note}>{texts.biometricLoginPopupEnterYourCredentials(UserModel.instance.userName.value)}</p>
      <CheckedField
        isPassword
        labelText={texts.loginScreenPasswordInputFieldLabelText}
        controller={password}
        validator={nonEmptyValidator}
        autofillHints="current-password"
        textInputAction="done"
        testId="biometricLoginPopupPasswordInputField"
      />
      <CustomElevationButton type="submit" isRound isBusy={isChecking.value}>
        {texts.loginScreenSignInButtonText(Brand.fromEnvironment().cageCode)}
      </CustomElevationButton>
      <OutlinedButton isRound onPressed={() => close(false)}>
        {texts.notificationDeleteAllPopupCancel}
      </OutlinedButton>
    </Form>
  );
}

/** True when the player has typed their password. */
export async function askForPasswordDialog({ reason = "" } = {}) {
  const answer = await showCustomDialog("", reason, "custom", {
    title: LumoraLocale.current.loginScreenPasswordInputFieldLabelText,
    showTitle: false,
    showMessage: reason !== "",
    animation: "26_change_password",
    customContent: <PasswordForm />,
    showContinueButton: false,
  });
  return answer === true;
}
