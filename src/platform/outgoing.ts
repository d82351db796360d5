import { Subject } from "rxjs";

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

/** The addresses that a pop-up blocker has held back: only a fresh tap opens them. */
export const blockedAddresses = new Subject<URL>();

/** Hands an address to the browser or to another app. Every outgoing address passes here; false means refused. */
export function openExternally(address: string) {
  const url = parseAddress(address);
  if (!url) return false;
  if (url.protocol.startsWith("http")) openTab(url);
  else window.open(url.href, "_self", "noopener,noreferrer");
  return true;
}

function openTab(url: URL) {
  if (window.event?.type === "click") return void window.open(url.href, "_blank", "noopener,noreferrer");
  // After a wait or a frame's message the browser may refuse in silence, and with "noopener" it would not tell.
  const tab = window.open(url.href, "_blank");
  if (tab) tab.opener = null;
  else blockedAddresses.next(url);
}
