import { useRef, useState } from "preact/hooks";
import { Brand, settings } from "#/config";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService, openRoute } from "#/navigation";
import { PlatformWebView } from "#/platform";
import { AppLanguageModel } from "#/texts";
import { greeting, inLanguage, readProductMessage } from "./product-messages";

interface Props {
  launchUrl: string;
  title: string;
  /** The product has sent the player back to the app. */
  onLeave: () => unknown;
}

/** Corbello's products link to its wheel, and to two festivals that have no screen and so lead home. */
function followCampaignLink(path: string) {
  if (!Brand.fromEnvironment().is("CRB")) return false;
  if (path.includes("/roata")) void openRoute("luckyWheelRoute");
  else if (/\/(bet|spin)festival/.test(path)) NavigatorService.instance.showHome();
  else return false;
  return true;
}

function askForLogin() {
  const navigator = NavigatorService.instance;
  if (navigator.top.peek()?.name === "loginRoute") return;
  navigator.popUntil(({ kind }) => kind === "page");
  void openRoute("loginRoute", { popOnLogin: true });
}

/** A product of the sportsbook platform: a virtual game or the lottery. */
export function ProductFrame({ launchUrl, title, onLeave }: Props) {
  const controller = useRef<{ postMessage: (data: unknown) => void }>(null);
  // A frame's navigation cannot be cancelled: the product is loaded anew instead.
  const [loads, setLoads] = useState(0);

  function hear(data: unknown, origin: string) {
    if (origin !== new URL(launchUrl).origin && !settings.productOrigins.includes(origin)) return;
    const text = readProductMessage(data);
    followCampaignLink(text);
    if (text.includes("ticketResolved")) void BalanceModel.instance.getUserBalance();
    if (text.includes("loginRequired")) askForLogin();
  }

  function onReturn({ pathname }: URL) {
    if (followCampaignLink(pathname.slice(pathname.lastIndexOf("/")).toLowerCase())) setLoads(loads + 1);
    else onLeave();
  }

  return (
    <PlatformWebView
      kind="product"
      key={loads}
      url={inLanguage(launchUrl, AppLanguageModel.instance.appLocale.value.name)}
      title={title}
      testId="productFrame"
      controller={controller}
      onLoad={() => controller.current?.postMessage(greeting)}
      onMessage={hear}
      onReturn={onReturn}
    />
  );
}
