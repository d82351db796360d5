import { useSignal } from "@preact/signals";
import { useLayoutEffect, useRef } from "preact/hooks";
import { Brand, byBrand, RemoteConfig } from "#/config";
import { delay, useSubscription } from "#/core";
import { NavigatorService, openRoute, type RouteName, type ScreenProps } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  BrandLogo,
  buildSnackBar,
  CustomElevationButton,
  LumoraAppBar,
  nonEmptyValidator,
  OutlinedButton,
  TextButton,
} from "#/ui";
import { BiometricModel } from "../biometrics/biometric-model";
import { CheckedField, Form } from "../form-parts";
import css from "../login.module.css";
import { showPasswordDialog } from "../passwords/forgot-password-dialog";

type Props = ScreenProps<"loginRoute">;

function goOn({ close, popOnLogin, routeName, arguments: args }: Props) {
  close(true);
  if (popOnLogin) return;
  if (routeName) void openRoute<RouteName>(routeName, args);
  // The main page is not selected anew: that would count as a second tap, and close the match that is open on it.
  else NavigatorService.instance.showHome();
}

export default function LoginScreen(props: Props) {
  const [username, password, isRunning] = [useSignal(""), useSignal(""), useSignal(false)];
  const isLeft = useRef(false);
  const [texts, user] = [LumoraLocale.current, UserModel.instance];
  const isLoading = isRunning.value && RemoteConfig.instance.useTurnstile;

  async function logIn(wait = 0) {
    if (isRunning.peek()) return;
    // Keyboards put a blank after a suggestion.
    const name = username.peek().trim();
    if (!name || !password.peek()) return buildSnackBar(texts.snackBarMissingUsernameOrPassErrorText, "error");
    isRunning.value = true;
    if (wait) await delay(wait);
    // A refusal has shown its dialog.
    await user.login(name, password.peek()).catch(() => undefined);
    isRunning.value = user.visitor.peek() === "player";
  }

  function leave() {
    isLeft.current = true;
    props.close();
  }

  // Also after an automatic login that was still under way when this screen opened.
  useSubscription(user.authenticationSubject, () => {
    if (isLeft.current || user.visitor.peek() !== "player") return;
    isLeft.current = true;
    goOn(props);
  });

  const logInByBiometrics = useRef(async () => {
    const stored = user.visitor.peek() === "player" ? undefined : await BiometricModel.instance.doBiometricAuth();
    if (!stored || isLeft.current || isRunning.peek()) return;
    [username.value, password.value] = [stored.username, stored.password];
    await logIn(500);
  });
  useLayoutEffect(() => {
    void logInByBiometrics.current();
    return () => void (isLeft.current = true);
  }, []);

  return (
    <LumoraAppBar
      screenName="loginScreen"
      title={texts.loginScreenAppBarTitleText}
      hideBackButton
      onWillPop={() => !isLoading && leave()}
      onClose={leave}
    >
      <Form onSubmit={logIn} isWaiting={isLoading || user.isBusy.value}>
        <BrandLogo class={css.logo} height={byBrand({ TNL: 24, MRL: 40, other: 48 })} />
        <CheckedField
          labelText={texts.loginScreenUsernameInputFieldLabelText}
          controller={username}
          keyboardType="email"
          validator={nonEmptyValidator}
          autofillHints="username"
          testId="loginScreenUsernameInputField"
        />
        <CheckedField
          labelText={texts.loginScreenPasswordInputFieldLabelText}
          controller={password}
          isPassword
          validator={nonEmptyValidator}
          autofillHints="current-password"
          textInputAction="done"
          testId="loginScreenPasswordInputField"
        />
        <CustomElevationButton
          type="submit"
          isEnabled={username.value !== "" && password.value !== ""}
          testId="loginScreenSignInButton"
        >
          {texts.loginScreenSignInButtonText(Brand.fromEnvironment().cageCode)}
        </CustomElevationButton>
        <OtherWays leave={leave} />
      </Form>
    </LumoraAppBar>
  );
}

function OtherWays({ leave }: { leave: () => void }) {
  const [texts, brand] = [LumoraLocale.current, Brand.fromEnvironment()];
  const linkClass = byBrand({ MRL: css.boldLink, OMBT: css.boldLink, PLV: "", other: css.plainLink });
  const register = {
    children: texts.loginScreenRegisterButtonText(brand.cageCode),
    testId: "loginScreenRegisterButton",
    onPressed() {
      leave();
      void openRoute("registerRoute");
    },
  };
  return (
    <>
      {brand.is("CRB", "TNL") && <OutlinedButton {...register} />}
      <div class={css.links}>
        <TextButton class={linkClass} testId="loginScreenForgotPasswordButton" onPressed={showPasswordDialog}>
          {texts.loginScreenForgotPasswordButtonText}
        </TextButton>
        {brand.is("MRL", "PLV", "OMBT") && (
          <p>
            {texts.loginScreenDontHaveAccountYetButtonText}
            <TextButton {...register} class={linkClass} />
          </p>
        )}
      </div>
    </>
  );
}
