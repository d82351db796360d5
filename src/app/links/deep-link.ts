import { Brand } from "#/config";
import type { MainScreenPage, RouteArgs, RouteName } from "#/navigation";
import { UserModel } from "#/session";

/** A link into the app, taken apart. Every path exists in Romanian and in English. */
export class DeepLink {
  /** Without empty segments and without the language markers: "en" anywhere, "ro" in front. */
  readonly segments: string[];
  readonly isEnglish: boolean;

  constructor(readonly url: URL) {
    const all = url.pathname.split("/").filter(Boolean).map(decoded);
    this.segments = all.filter((segment, at) => segment !== "en" && (at > 0 || segment !== "ro"));
    this.isEnglish = all.includes("en");
  }

  get last() {
    return this.segments.at(-1) ?? "";
  }

  startsWith(...names: string[]) {
    return names.includes(this.segments[0] ?? "");
  }

  endsWith(...names: string[]) {
    return names.includes(this.last);
  }

  query(key: string) {
    return this.url.searchParams.get(key) ?? undefined;
  }

  get isForeign() {
    return !Brand.fromEnvironment().owns(this.url);
  }
}

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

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

export const isGuest = () => !UserModel.instance.isLoggedIn.peek();
