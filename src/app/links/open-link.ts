import { parseAddress, reportError } from "#/platform";

/** Opens a deep link, the path of a route or a foreign address. On a cold start the bare "/" asks for nothing. */
export function openLink(link: string, { isColdStart = false } = {}) {
  const url = parseAddress(link, location.origin);
  if (!url || (isColdStart && url.pathname === "/")) return;
  import("./follow-link").then(({ followLink }) => followLink(url)).catch(reportError);
}
