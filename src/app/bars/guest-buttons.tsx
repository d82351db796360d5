import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { classes, CustomElevationButton, OutlinedButton } from "#/ui";
import css from "./bars.module.css";

interface Props {
  testIds: [login: string, register: string];
  /** On Marleth's red bar the login button is white. */
  isOnBar?: boolean;
  onChoose: (route: "loginRoute" | "registerRoute") => unknown;
}

/** A guest's two ways in. */
export function GuestButtons({ testIds: [loginId, registerId], isOnBar, onChoose }: Props) {
  const { cageCode } = Brand.fromEnvironment();
  const isMarleth = cageCode === "MRL";
  const size = isMarleth && isOnBar ? "small" : "medium";
  const LoginButton = isMarleth ? CustomElevationButton : OutlinedButton;
  return (
    <>
      <LoginButton
        size={size}
        class={classes("tap", isMarleth ? isOnBar && css.white : css.outlined)}
        testId={loginId}
        onPressed={() => onChoose("loginRoute")}
      >
        {LumoraLocale.current.loginScreenSignInButtonText(cageCode)}
      </LoginButton>
      <CustomElevationButton
        size={size}
        class={classes("tap", isMarleth && css.gold)}
        testId={registerId}
        onPressed={() => onChoose("registerRoute")}
      >
        {LumoraLocale.current.loginScreenRegisterButtonText(cageCode)}
      </CustomElevationButton>
    </>
  );
}
