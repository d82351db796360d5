// The page's first script: small, so that the first requests travel while the app's own script downloads and starts.
import { FirstRequests, isStyled } from "#/app";
import { instanceOf, untilAnswered } from "#/core";
import { mayBeReturn } from "#/platform";

/**
 * On a first visit the app's script or its style sheet may be lost on the way, and a browser asks for it again only after
 * a reload. That is made once: if it does not help, the splash offers another.
 */
async function restartIfIncomplete() {
  const [visit] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  if ((FirstRequests.instance.areTaken && isStyled()) || visit?.type !== "navigate") return;
  // Without a connection the browser would put its own error page in place of the splash.
  await untilAnswered(async () => (await fetch("/")).ok || undefined, undefined, { first: 1000, longest: 10_000 });
  location.reload();
}

if (!mayBeReturn()) {
  instanceOf(FirstRequests);
  // Waits for every file that the page names. While one develops, the page may be the gallery's.
  if (!import.meta.env.DEV) addEventListener("load", () => void restartIfIncomplete());
}
