import { useRef, useState } from "preact/hooks";
import { Brand, settings } from "#/config";
import { NavigatorService, type ScreenProps, useWhenOnTop } from "#/navigation";
import { parseAddress, PlatformWebView } from "#/platform";
import { CenteredSpinner, LumoraAppBar } from "#/ui";
import { pageCallOf } from "../page-call";
import { RulesModel } from "../rules/rules-model";
import css from "./pages.module.css";

function framedAddress(url: string) {
  const { webUrl, framedWebUrl } = settings;
  return url.startsWith(`${webUrl}/`) ? framedWebUrl + url.slice(webUrl.length) : url;
}

/** A page of the brand's site. It lies on another origin, so it is asked to clean itself. */
export default function SimpleWebViewScreen({ url, close }: ScreenProps<"simpleWebViewRoute">) {
  const page = useRef<{ postMessage: (data: unknown) => void }>(null);
  const [isLoading, setLoading] = useState(true);
  const whenOnTop = useWhenOnTop();
  const { displayName } = Brand.fromEnvironment();
  const address = framedAddress(url);
  const reportsRules = /regulamente|rules/.test(url);

  function clean() {
    page.current?.postMessage({ isNative: true, remove: ["CybotCookiebotDialog", "smartBanner"], reportsRules });
  }
  function onLoad() {
    setLoading(false);
    clean();
    // The cookie dialog comes late.
    setTimeout(clean, 1000);
  }
  function hear(message: unknown, origin: string) {
    const { handler, argument } = pageCallOf(message);
    if (handler === "getRuleName" && reportsRules && origin === parseAddress(address)?.origin)
      void RulesModel.instance.openFileNamed(argument);
  }
  function returnToApp({ href }: URL, { isInner }: { isInner: boolean }) {
    if (isInner) return;
    whenOnTop(() => {
      close();
      NavigatorService.instance.openLink(href);
    });
  }

  return (
    <LumoraAppBar screenName="WebViewScreen" title={displayName}>
      <PlatformWebView
        kind="site"
        url={address}
        title={displayName}
        class={css.frame}
        controller={page}
        onLoad={onLoad}
        onMessage={hear}
        onReturn={returnToApp}
      />
      {isLoading && (
        <div class={css.waiting}>
          <CenteredSpinner />
        </div>
      )}
    </LumoraAppBar>
  );
}
