import { loadView, NavigatorService, type RouteName } from "#/navigation";
import { StoredLogin } from "#/session";
import { DeepLink } from "../links/deep-link";
import { targetOf } from "../links/link-rules";

/** Downloads the screen that an address names, and the login if the way leads through it. Never fails. */
export function downloadLinkedScreen(url: URL) {
  const { screen, requiresLogin } = targetOf(new DeepLink(url)) ?? {};
  const names: (RouteName | undefined)[] = [screen?.name];
  if (requiresLogin && !StoredLogin.wasLoggedIn()) names.unshift("loginRoute");
  const loaders = names.flatMap((name) => (name && NavigatorService.instance.screens[name]) ?? []);
  return Promise.allSettled(loaders.map((load) => loadView<unknown>(load)));
}
