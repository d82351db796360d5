import { filter, firstValueFrom } from "rxjs";
import { DownloadFailed, NavigatorService, openRoute, openRouteNamed, type RouteName, RoutePath } from "#/navigation";
import { log, openExternally, reportError } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { closeDrawer } from "../drawer/close-drawer";
import { behindSpinner } from "./behind-spinner";
import { DeepLink } from "./deep-link";
import { isGuest, type LinkTarget } from "./link-target";
import { targetOf } from "./link-rules";

/** Brings the app to where a link leads, through the login if need be. The link's action runs once. */
export async function followLink(url: URL) {
  const link = new DeepLink(url);
  const target = url.protocol.startsWith("http") ? targetOf(link) : undefined;
  if (!target && link.isForeign) openExternally(url.href);
  closeDrawer();
  const isStillWanted = NavigatorService.instance.watchTap({ anywhere: true });
  try {
    const found = target?.lookUp ? await behindSpinner(target.lookUp()) : (target ?? {});
    if (isStillWanted()) await goTo(url, found, isStillWanted);
  } catch (error) {
    log.warn("A link could not be followed", error);
    buildSnackBar(LumoraLocale.current.urlLauncherCouldNotOpenText, "error");
  }
}

async function goTo(url: URL, target: LinkTarget, isStillWanted: () => boolean) {
  const { screen, selectedPage = "casino", requiresLogin, canOpen, onOpen } = target;
  const navigator = NavigatorService.instance;
  if ((requiresLogin || canOpen) && UserModel.instance.visitor.peek() !== "player")
    await behindSpinner(UserModel.instance.autoLogin());
  if (!isStillWanted()) return;
  if (requiresLogin && isGuest() && !(await openRoute("loginRoute", { popOnLogin: true }))) return;

  const isAllowed = (canOpen?.() ?? true) && (!screen || navigator.screens[screen.name] !== undefined);
  if (!isAllowed || !screen) navigator.showHome({ selectedPage });
  if (!isAllowed || (screen && RoutePath[screen.name].unlisted && !(await hasCode(screen.name, url)))) return;
  if (!isStillWanted()) return;
  if (onOpen) await whenUncovered();
  await onOpen?.();
  if (screen) void openRouteNamed(screen.name, screen.args);
}

/** Nobody would see what a link does beneath a notice, such as that of a maintenance. */
async function whenUncovered() {
  const { changes$, open } = NavigatorService.instance;
  const isCovered = () => open.peek().some(({ pinned }) => pinned);
  if (isCovered()) await firstValueFrom(changes$.pipe(filter(() => !isCovered())));
}

/** Another try restarts the app. A screen without an address would be lost by that, so the link stands in for one. */
async function hasCode(name: RouteName, link: URL) {
  const navigator = NavigatorService.instance;
  try {
    await behindSpinner<unknown>(navigator.screens[name]!());
    return true;
  } catch (error) {
    reportError(error);
    navigator.show({ kind: "page", View: DownloadFailed, address: link.pathname + link.search });
    return false;
  }
}
