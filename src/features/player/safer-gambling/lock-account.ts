import { byBrand } from "#/config";
import { type MainScreenPage, NavigatorService } from "#/navigation";
import { currentLogin, showPlatformError, UserModel } from "#/session";

/** Returns to the home page, by default to the brand's first page. */
export const goHome = (selectedPage = byBrand<MainScreenPage>({ PLV: "sport", other: "casino" })) =>
  NavigatorService.instance.showHome({ selectedPage });

const isTaken = (call: Promise<void>) =>
  call.then(
    () => true,
    () => false,
  );

/**
 * Sends a time-out, a self-exclusion or a closing, and only once the platform has taken it logs the player out.
 * The player hears of every failure by a dialog.
 */
export async function lockAccount(send: () => Promise<void>, homePage?: MainScreenPage) {
  const user = UserModel.instance;
  const [login, userName] = [currentLogin(), user.userName.peek()];
  if (!(await isTaken(send()))) {
    // An expired session is refused without a dialog and renewed in silence. The player's decision stands.
    if (login === currentLogin() || !(await user.autoLogin()) || user.userName.peek() !== userName) return;
    const renewed = currentLogin();
    if (!(await isTaken(send()))) return void (renewed === currentLogin() || showPlatformError(""));
  }
  void user.logout();
  goHome(homePage);
}
