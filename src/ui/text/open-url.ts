import { Brand } from "#/config";
import { type Content, NavigatorService, route } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { LumoraLocale } from "#/texts";
import { buildSnackBar } from "../snack-bars/snack-bar";

/** Opens a page of the brand's own site inside the app, and gives its handle; anything else opens outside. */
export function openURL(address: string, { pinned }: Pick<Content, "pinned"> = {}) {
  const { webUrl } = Brand.fromEnvironment();
  const url = parseAddress(address, address.startsWith("/") ? webUrl : undefined);
  if (!url) buildSnackBar(`${LumoraLocale.current.urlLauncherCouldNotOpenText} ${address}`, "error");
  else if (url.origin !== new URL(webUrl).origin) openExternally(url.href);
  else return NavigatorService.instance.show({ ...route("simpleWebViewRoute", { url: url.href }), pinned });
  return undefined;
}
