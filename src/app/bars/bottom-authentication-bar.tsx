import { useEffect, useState } from "preact/hooks";
import { RemoteConfig } from "#/config";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { classes } from "#/ui";
import css from "./bars.module.css";
import { GuestButtons } from "./guest-buttons";

/** Comes late, so that a player whose automatic login is under way never sees it. */
export function BottomAuthenticationBar() {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), RemoteConfig.instance.useTurnstile ? 5000 : 2000);
    return () => clearTimeout(timer);
  }, []);

  if (UserModel.instance.visitor.value !== "guest") return null;
  return (
    <div class={classes(css.loginBar, BRAND === "MRL" && css.slim)} inert={!isDue} aria-hidden={!isDue}>
      <div class={css.loginButtons}>
        <GuestButtons
          isOnBar
          testIds={["mainScreenTabBarUnauthorizedAuthenticateButton", "mainScreenTabBarUnauthorizedRegisterButton"]}
          onChoose={(route) => openRoute(route)}
        />
      </div>
    </div>
  );
}
