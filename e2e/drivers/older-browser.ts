import type { Page } from "@playwright/test";

/** What came to Safari after 16.4, or never, and a page of today might reach for. */
const newerFunctions = `
  URL.canParse URL.parse Response.json AbortSignal.any Promise.withResolvers Promise.try Object.groupBy Map.groupBy
  RegExp.escape Math.sumPrecise Error.captureStackTrace Error.isError Uint8Array.fromBase64 Uint8Array.fromHex
  Uint8Array#toBase64,toHex ArrayBuffer#transfer,transferToFixedLength Response#bytes Blob#bytes
  Map#getOrInsert,getOrInsertComputed WeakMap#getOrInsert,getOrInsertComputed
  Set#union,intersection,difference,symmetricDifference,isSubsetOf,isSupersetOf,isDisjointFrom
  Iterator#map,filter,take,drop,flatMap,reduce,toArray,forEach,some,every,find
  Element#checkVisibility,moveBefore HTMLElement#showPopover,hidePopover Document#startViewTransition
  Navigator#vibrate,connection,userAgentData ScreenOrientation#lock
  Iterator Float16Array requestIdleCallback scheduler navigation onscrollend BarcodeDetector ImageDecoder Notification`;

const newerStyles =
  /content-visibility|contain-intrinsic|starting-style|allow-discrete|field-sizing|base-select|scrollbar-width|overflow-anchor|overflow-clip-margin|text-wrap/g;

function takeAway(names: string) {
  const scope = globalThis as unknown as Record<string, Record<string, object> | undefined>;
  for (const name of names.trim().split(/\s+/)) {
    const [owner = "", members] = name.split(/[.#]/);
    const holder = name.includes("#") ? scope[owner]?.prototype : scope[owner];
    if (!members) delete scope[owner];
    else for (const member of members.split(",")) Reflect.deleteProperty(holder ?? {}, member);
  }
  if (!scope.CSS) return;
  addEventListener("scrollend", (event) => event.stopImmediatePropagation(), { capture: true });
  const supports = CSS.supports as (...question: string[]) => boolean;
  CSS.supports = (...question: string[]) => !/content-visibility/.test(question.join()) && supports(...question);
}

/** Makes the browser know as little as Safari 16.4: in the page, in its workers and in the style sheets. */
export async function playOlderBrowser(page: Page) {
  const script = `(${String(takeAway)})(${JSON.stringify(newerFunctions)});`;
  await page.addInitScript(script);
  // A worker whose script did not come from the server counts as a stranger to it.
  await page.context().grantPermissions(["local-network-access"]);
  await page.route(/\/assets\/(.*\.css|.*worker.*\.m?js)$/, async (route) => {
    const response = await route.fetch();
    const text = await response.text();
    const body = response.url().endsWith(".css") ? text.replaceAll(newerStyles, "unknown-$&") : script + text;
    await route.fulfill({ response, body });
  });
}
