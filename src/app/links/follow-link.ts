import { NavigatorService, openRoute, openRouteNamed } from "#/navigation";
import { log, openExternally } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner } from "#/ui";
import { closeDrawer } from "../drawer/close-drawer";
import { DeepLink, isGuest, type LinkTarget } from "./deep-link";
import { targetOf } from "./link-rules";

/** Brings the app to where a link leads, through the login if need be. The link's action runs once. */
export async function followLink(url: URL) {
  const link = new DeepLink(url);
  const target = url.protocol.startsWith("http") ? targetOf(link) : undefined;
  if (!target && link.isForeign) openExternally(url.href);
  closeDrawer();
  try {
    await goTo(target?.lookUp ? await behindSpinner(target.lookUp()) : (target ?? {}));
  } catch (error) {
    log.warn("A link could not be followed", error);
    buildSnackBar(LumoraLocale.current.urlLauncherCouldNotOpenText, "error");
  }
}

async function goTo({ screen, selectedPage = "casino", requiresLogin, canOpen, onOpen }: LinkTarget) {
  const navigator = NavigatorService.instance;
  if ((requiresLogin || canOpen) && isGuest()) await behindSpinner(UserModel.instance.autoLogin());
  if (requiresLogin && isGuest() && !(await openRoute("loginRoute", { popOnLogin: true }))) return;

  const isAllowed = (canOpen?.() ?? true) && (!screen || navigator.screens[screen.name] !== undefined);
  if (!isAllowed || !screen) navigator.showHome({ selectedPage });
  if (!isAllowed) return;
  await onOpen?.();
  if (screen) void openRouteNamed(screen.name, screen.args);
}

/** An answer that is at hand shows no spinner. */
async function behindSpinner<T>(work: Promise<T>) {
  let waiting: { close: () => void } | undefined;
  const timer = setTimeout(() => {
    waiting = NavigatorService.instance.show({ kind: "page", View: CenteredSpinner, leavesAtOnce: true });
  });
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    waiting?.close();
  }
}
