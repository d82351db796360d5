import { DownloadFailed, NavigatorService } from "#/navigation";
import { parseAddress, reportError } from "#/platform";

/** Opens a deep link, the path of a route or a foreign address. On a cold start the bare "/" asks for nothing. */
export function openLink(link: string, { isColdStart = false } = {}) {
  const url = parseAddress(link, location.origin);
  if (!url || (isColdStart && url.pathname === "/")) return;
  void import("./follow-link").then(
    ({ followLink }) => followLink(url),
    (error: unknown) => {
      reportError(error);
      // The link stands in the address bar, so the next try starts with it.
      const address = url.origin === location.origin ? url.href : undefined;
      NavigatorService.instance.show({ kind: "page", View: DownloadFailed, address });
    },
  );
}
