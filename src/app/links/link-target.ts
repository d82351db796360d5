import type { MainScreenPage, RouteArgs, RouteName } from "#/navigation";
import { UserModel } from "#/session";

/** Where a link leads. */
export interface LinkTarget {
  /** For a link that names a record of a service: finds out where it leads, in place of all the rest. */
  lookUp?: () => Promise<LinkTarget>;
  /** Opened over whatever is shown. Without one the link ends on the home page. */
  screen?: { name: RouteName; args?: object };
  /** The main page on which the link ends if it opens no screen; the casino by default. */
  selectedPage?: MainScreenPage;
  requiresLogin?: boolean;
  /** Asked once the login is settled. False leads to the home page instead. */
  canOpen?: () => boolean;
  /** Runs once: before the screen opens, or after the home page has come forward. */
  onOpen?: () => unknown;
}

export const toScreen = <Name extends RouteName>(
  name: Name,
  args?: RouteArgs<Name>,
  more?: LinkTarget,
): LinkTarget => ({ screen: { name, args }, ...more });

export const isGuest = () => UserModel.instance.visitor.peek() === "guest";
