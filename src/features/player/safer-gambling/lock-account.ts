import { succeeds } from "#/core";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { showPlatformError, UserModel } from "#/session";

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
  if (!isSamePlayer()) return void showPlatformError("");
  const isLocked = await succeeds(send());
  if (isLocked && isSamePlayer()) {
    void user.logout();
    goHome(homePage);
  } else if (!isLocked && !isSamePlayer()) void showPlatformError("");
}
