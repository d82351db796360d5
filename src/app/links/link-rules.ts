import { routeAt, type RouteName, RoutePath } from "#/navigation";
import { accountLinks } from "./account-links";
import type { DeepLink } from "./deep-link";
import { isGuest, type LinkTarget } from "./link-target";
import { informationLinks } from "./information-links";
import { isSummerPromoOpen, isVipOpen, productLinks } from "./product-links";

/** What holds for a screen's link holds for its address. */
const conditions: Partial<Record<RouteName, () => boolean>> = {
  loginRoute: isGuest,
  registerRoute: isGuest,
  reopenAccountAppRoute: isGuest,
  vipRoute: isVipOpen,
  pelvoraSummerPromoRoute: isSummerPromoOpen,
};

/** These have no address, as a reload would lose what they were opened with. A link opens them without it. */
const opensWithoutRecords: RouteName[] = ["documentUploadRoute", "reopenAccountAppRoute"];

/** The address of a named route. One that this build lacks, or that needs its records, leads home. */
function routeLinks({ url }: DeepLink): LinkTarget | undefined {
  if (!url.pathname.endsWith("AppRoute")) return undefined;
  const name = opensWithoutRecords.find((each) => RoutePath[each].path === url.pathname);
  const screen = name ? { name } : routeAt(url);
  return screen ? { screen, requiresLogin: RoutePath[screen.name].needsPlayer, canOpen: conditions[screen.name] } : {};
}

/** The first rule that knows the link says where it leads. */
export const targetOf = (link: DeepLink) =>
  routeLinks(link) ?? accountLinks(link) ?? informationLinks(link) ?? productLinks(link);
