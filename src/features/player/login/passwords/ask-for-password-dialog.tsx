import { useSignal } from "@preact/signals";
import { Brand } from "#/config";
import { useLayer } from "#/navigation";
import { StoredLogin, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CustomElevationButton, nonEmptyValidator, OutlinedButton, showCustomDialog } from "#/ui";
import { CheckedField, Form } from "../form-parts";
import css from "../login.module.css";
import { knownPasswordFilter } from "./password-filters";

function PasswordForm() {
  const { close } = useLayer<boolean>();
  const password = useSignal("");
  const texts = LumoraLocale.current;

  async function check() {
    const stored = await StoredLogin.credentials();
    if (stored.password && password.peek() === stored.password) close(true);
    else buildSnackBar(texts.biometricSettingsInvalidPasswordSnackBar, "error");
  }

  return (
    <Form class={css.inDialog} onSubmit={check}>
      <p class={css.note}>{texts.biometricLoginPopupEnterYourCredentials(UserModel.instance.userName.value)}</p>
      <CheckedField
        isPassword
        labelText={texts.loginScreenPasswordInputFieldLabelText}
        controller={password}
        validator={nonEmptyValidator}
        inputFormatters={knownPasswordFilter()}
        autofillHints="current-password"
        textInputAction="done"
        testId="biometricLoginPopupPasswordInputField"
      />
      <CustomElevationButton type="submit" isRound>
        {texts.loginScreenSignInButtonText(Brand.fromEnvironment().cageCode)}
      </CustomElevationButton>
      <OutlinedButton isRound onPressed={() => close(false)}>
        {texts.notificationDeleteAllPopupCancel}
      </OutlinedButton>
    </Form>
  );
}

/** True when the player has typed the password that the device has stored. */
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
