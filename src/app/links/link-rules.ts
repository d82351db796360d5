import { routeAt, routeNamed, RoutePath } from "#/navigation";
import { accountLinks } from "./account-links";
import { type DeepLink, isGuest, type LinkTarget } from "./deep-link";
import { informationLinks } from "./information-links";
import { productLinks } from "./product-links";

/** The address of a named route. One that this build lacks, or that needs its records, leads home. */
function routeLinks({ url }: DeepLink): LinkTarget | undefined {
  if (!url.pathname.endsWith("AppRoute")) return undefined;
  const screen = routeAt(url);
  const name = routeNamed(url.pathname);
  if (name === "loginRoute" || name === "registerRoute") return { screen, canOpen: isGuest };
  return screen ? { screen, requiresLogin: RoutePath[screen.name].needsPlayer } : {};
}

/** The first rule that knows the link says where it leads. */
export const targetOf = (link: DeepLink) =>
  routeLinks(link) ?? accountLinks(link) ?? informationLinks(link) ?? productLinks(link);
