import { NavigatorService, openRoute, openRouteNamed } from "#/navigation";
import { openExternally } from "#/platform";
import { UserModel } from "#/session";
import { CenteredSpinner } from "#/ui";
import { DeepLink, type LinkTarget } from "./deep-link";
import { targetOf } from "./link-rules";

/** Brings the app to where a link leads, through the login if need be. The link's action runs once. */
export async function followLink(url: URL) {
  const navigator = NavigatorService.instance;
  const link = new DeepLink(url);
  const target = url.protocol.startsWith("http") ? targetOf(link) : undefined;
  if (!target && link.isForeign) openExternally(url.href);
  const { screen, selectedPage = "casino", requiresLogin, canOpen, onOpen }: LinkTarget = target ?? {};

  if (requiresLogin || canOpen) await settleLogin();
  if (requiresLogin && !UserModel.instance.isLoggedIn.peek()) {
    if (!(await openRoute("loginRoute", { popOnLogin: true }))) return;
  }

  const isAllowed = (canOpen?.() ?? true) && (!screen || navigator.screens[screen.name] !== undefined);
  if (!isAllowed || !screen) navigator.showHome({ selectedPage });
  if (!isAllowed) return;
  await onOpen?.();
  if (screen) void openRouteNamed(screen.name, screen.args);
}

/** Waits for the automatic login, behind a spinner. */
async function settleLogin() {
  if (UserModel.instance.isLoggedIn.peek()) return;
  const waiting = NavigatorService.instance.show({ kind: "page", View: CenteredSpinner, leavesAtOnce: true });
  await UserModel.instance.autoLogin();
  waiting.close();
}
