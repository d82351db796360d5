import { useRef, useState } from "preact/hooks";
import { Brand, settings } from "#/config";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService, openRoute, useIsOnTop, useWhenOnTop } from "#/navigation";
import { PlatformWebView } from "#/platform";
import { UserModel } from "#/session";
import { AppLanguageModel } from "#/texts";
import { greeting, inLanguage, readProductMessage } from "./product-messages";

interface Props {
  launchUrl: string;
  title: string;
  /** The product has sent the player back to the app. */
  onLeave: () => unknown;
  /** The product has lost the login that the app still has. */
  onRelaunch: () => unknown;
  /** It has been launched anew for that reason. */
  isRelaunched: boolean;
}

/** A product that asks for a login again this soon, and untouched, would be launched for ever. */
const relaunchPause = 10_000;

/** Corbello's products link to its wheel, and to two festivals that have no screen and so lead home. */
function campaignAt(path: string) {
  if (!Brand.fromEnvironment().is("CRB")) return undefined;
  if (path.includes("/roata")) return () => void openRoute("luckyWheelRoute");
  return /\/(bet|spin)festival/.test(path) ? () => NavigatorService.instance.showHome() : undefined;
}

/** A product of the sportsbook platform: a virtual game or the lottery. Unless it is in front, it opens and closes nothing. */
export function ProductFrame({ launchUrl, title, onLeave, onRelaunch, isRelaunched }: Props) {
  const controller = useRef<{ postMessage: (data: unknown, receiver?: "*") => void }>(null);
  // A frame's navigation cannot be cancelled: the product is loaded anew instead.
  const [loads, setLoads] = useState(0);
  const [launchedAt] = useState(() => Date.now());
  const hasAsked = useRef(false);
  const isOnTop = useIsOnTop();
  const whenOnTop = useWhenOnTop();

  function askForLogin() {
    if (UserModel.instance.visitor.peek() === "guest") {
      const isOpen = NavigatorService.instance.top.peek()?.name === "loginRoute";
      if (isOnTop && !isOpen) void openRoute("loginRoute", { popOnLogin: true });
      return;
    }
    const isTouched = document.activeElement instanceof HTMLIFrameElement;
    if (hasAsked.current || (isRelaunched && !isTouched && Date.now() - launchedAt < relaunchPause)) return;
    hasAsked.current = true;
    onRelaunch();
  }

  function hear(data: unknown, origin: string) {
    if (origin !== new URL(launchUrl).origin && !settings.productOrigins.includes(origin)) return;
    const text = readProductMessage(data);
    if (isOnTop) campaignAt(text)?.();
    if (text.includes("ticketResolved")) void BalanceModel.instance.getUserBalance();
    if (text.includes("loginRequired")) askForLogin();
  }

  function onReturn({ pathname }: URL, { isInner }: { isInner: boolean }) {
    const campaign = campaignAt(pathname.slice(pathname.lastIndexOf("/")).toLowerCase());
    if (isInner && !campaign && !pathname.endsWith("/close")) return;
    if (campaign && isOnTop) campaign();
    whenOnTop(campaign ? () => setLoads((count) => count + 1) : onLeave);
  }

  return (
    <PlatformWebView
      kind="product"
      key={loads}
      url={inLanguage(launchUrl, AppLanguageModel.instance.appLocale.value.name)}
      title={title}
      testId="productFrame"
      controller={controller}
      // It holds no secret, and the launch address may have forwarded.
      onLoad={() => controller.current?.postMessage(greeting, "*")}
      onMessage={hear}
      onReturn={onReturn}
    />
  );
}
