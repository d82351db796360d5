import { succeeds } from "#/core";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { currentLogin, showPlatformError, UserModel } from "#/session";

/** Returns to the home page, by default to the brand's first page. */
export const goHome = (selectedPage = MainScreenPage.first) => NavigatorService.instance.showHome({ selectedPage });

interface LockOptions {
  homePage?: MainScreenPage;
  /** From the moment of the decision, for a caller that has waited since. */
  isSamePlayer?: () => boolean;
}

/**
 * Sends a time-out, a self-exclusion or a closing, and only once the platform has taken it logs the player out.
 * The player hears of every failure by a dialog.
 */
export async function lockAccount(
  send: () => Promise<void>,
  { homePage, isSamePlayer = UserModel.instance.watchPlayer() }: LockOptions = {},
) {
  const user = UserModel.instance;
  // An expired session is refused without a dialog and renewed in silence. The player's decision stands.
  for (let tries = 0; tries < 2; tries++) {
    if (!(await user.autoLogin()) || !isSamePlayer()) break;
    const login = currentLogin();
    if (await succeeds(send())) {
      if (!isSamePlayer()) return;
      void user.logout();
      return goHome(homePage);
    }
    if (login === currentLogin()) return;
  }
  void showPlatformError("");
}
