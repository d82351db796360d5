import { isRefusal } from "#/core";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { showPlatformError, showPlatformFailure, UserModel } from "#/session";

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
  if (!isSamePlayer()) return void showPlatformError("");
  let isLost = false;
  try {
    await send().catch((failure: unknown) => {
      if (isRefusal(failure) || !isSamePlayer()) throw failure;
      // It may have been carried out. Then the platform refuses the session, and the end of the login says why.
      isLost = true;
      return send();
    });
  } catch (failure) {
    if (isSamePlayer()) void showPlatformFailure(failure);
    else if (!isLost) void showPlatformError("");
    return;
  }
  if (!isSamePlayer()) return;
  void UserModel.instance.logout();
  goHome(homePage);
}
