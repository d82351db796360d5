import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { LumoraLocale } from "#/texts";
import { buildSnackBar } from "../snack-bars/snack-bar";

/** Opens a page of the brand's own site inside the app, anything else outside it. */
export function openURL(address: string) {
  const { webUrl } = Brand.fromEnvironment();
  const url = parseAddress(address, address.startsWith("/") ? webUrl : undefined);
  if (!url) buildSnackBar(`${LumoraLocale.current.urlLauncherCouldNotOpenText} ${address}`, "error");
  else if (url.origin !== new URL(webUrl).origin) openExternally(url.href);
  else void openRoute("simpleWebViewRoute", { url: url.href });
}
