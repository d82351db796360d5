const allowedSchemes = new Set(["https:", "http:", "mailto:", "tel:", "market:"]);

/** The address, if it is well-formed and of a kind that cannot run script in our page. */
export function parseAddress(address: string, base?: string) {
  try {
    const url = new URL(address.trim(), base);
    return allowedSchemes.has(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/** Hands an address to the browser or to another app. Every outgoing address passes here; false means refused. */
export function openExternally(address: string) {
  const url = parseAddress(address);
  if (url) window.open(url.href, url.protocol.startsWith("http") ? "_blank" : "_self", "noopener,noreferrer");
  return url !== undefined;
}
