import { parseAddress } from "#/platform";
import { followLink } from "./follow-link";

/** Opens a deep link, the path of a route or a foreign address. */
export async function openLink(link: string) {
  const url = parseAddress(link, location.origin);
  if (url) await followLink(url);
}
