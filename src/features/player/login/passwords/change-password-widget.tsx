import { useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, passwordValidator, showCustomDialog, SvgIcon } from "#/ui";
import { BiometricModel } from "../biometrics/biometric-model";
import { CheckedField, Form } from "../form-parts";
import css from "../login.module.css";
import { isAcceptable, NewPasswordField } from "./new-password-field";
import { tellPasswordInDoubt } from "./tell-password-in-doubt";

async function tellItIsChanged() {
  const texts = LumoraLocale.current;
  BiometricModel.instance.resetBiometricData(["login"]);
  await showCustomDialog("changePasswordSuccessButtonKey", texts.changePasswordSuccessMessage, "success", {
    title: texts.changePasswordSuccessDialogTitle,
    animation: "20_self_exclusion_success",
  });
  await BiometricModel.instance.offerBiometricLoginSave();
}

async function change(current: string, next: string) {
  const texts = LumoraLocale.current;
  if (current === next)
    return void showCustomDialog("samePasswordButtonKey", texts.samePasswordMessage, "error", {
      title: texts.samePasswordTitle,
    });
  const isChanged = await UserModel.instance.changePassword(current, next);
  if (isChanged !== false) void (isChanged ? tellItIsChanged() : tellPasswordInDoubt());
}

/** The first tab of the settings. */
export default function ChangePasswordWidget() {
  const [current, next, isSending] = [useSignal(""), useSignal(""), useSignal(false)];
  const texts = LumoraLocale.current;

  const onPasswordSubmitted = () =>
    runAlone(isSending, async () => {
      await change(current.peek(), next.peek());
      current.value = next.value = "";
    });

  return (
    <Form onSubmit={onPasswordSubmitted}>
      <h2 class={css.heading}>
        <SvgIcon name="icons/change_password" size={32} />
        {texts.privacySettingsScreenChangePassword}
      </h2>
      {/* Tells a password manager whose password changes. */}
      <input hidden readOnly autocomplete="username" value={UserModel.instance.userName.value} />
      <CheckedField
        isPassword
        labelText={texts.changePasswordCurrentPassword}
        controller={current}
        validator={passwordValidator}
        autofillHints="current-password"
      />
      <NewPasswordField password={next} />
      <CustomElevationButton
        type="submit"
        isEnabled={current.value !== "" && isAcceptable(next.value)}
        isBusy={isSending.value}
      >
        {texts.changePasswordScreenTitle}
      </CustomElevationButton>
    </Form>
  );
}
