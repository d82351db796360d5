import { useSignal } from "@preact/signals";
import { NavigatorService, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, LumoraAppBar, showCustomDialog } from "#/ui";
import { BiometricModel } from "../biometrics/biometric-model";
import { Form } from "../form-parts";
import css from "../login.module.css";
import { isAcceptable, NewPasswordField } from "./new-password-field";
import { tellPasswordInDoubt } from "./tell-password-in-doubt";

const tellItIsReset = () =>
  showCustomDialog("resetPasswordSuccessButtonKey", LumoraLocale.current.changePasswordSuccessMessage, "success");

async function reset(password: string) {
  const isReset = await UserModel.instance.resetPassword(password);
  if (isReset === false) return;
  BiometricModel.instance.resetBiometricData(["login"]);
  // However the dialog is closed: the link is used up, so this screen has nothing left to offer.
  await (isReset ? tellItIsReset() : tellPasswordInDoubt());
  NavigatorService.instance.popUntil();
  void openRoute("loginRoute");
}

/** What the link in the reset mail opens. */
export default function ForgotPasswordScreen() {
  const password = useSignal("");
  const texts = LumoraLocale.current;
  return (
    <LumoraAppBar screenName="forgotPasswordScreen" title={texts.resetPasswordScreenTitle}>
      <Form class={css.filling} onSubmit={() => reset(password.peek())} isWaiting={UserModel.instance.isBusy.value}>
        <h2 class={css.heading}>{texts.resetPasswordScreenTitle}</h2>
        <p class={css.note}>{texts.resetPasswordScreenMessage}</p>
        <NewPasswordField password={password} />
        <CustomElevationButton type="submit" class={css.atBottom} isEnabled={isAcceptable(password.value)}>
          {texts.resetPasswordScreenTitle}
        </CustomElevationButton>
      </Form>
    </LumoraAppBar>
  );
}
