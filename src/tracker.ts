// The script of /tracker.html, which shows the statistics provider's live tracker for the match in its address.
import { settings } from "./config/settings";

const loaderName = "SIR";

function showTracker(matchId: string, language: string) {
  // The loader learns the global's name from its own tag, and finds there its options and the calls made before it.
  const calls: unknown[] = [];
  const queue = Object.assign((...call: unknown[]) => calls.push(call), { q: calls, l: Date.now(), o: { language } });
  Object.assign(window, { [loaderName]: queue });

  const widget = Object.assign(document.createElement("div"), { id: "sr-widget" });
  Object.assign(widget.dataset, { srWidget: "match.lmtPlus", srMatchId: matchId });
  const loader = document.createElement("script");
  loader.src = `${settings.statisticsWidgetOrigin}/${settings.sportRadarClientId}/widgetloader`;
  loader.setAttribute("n", loaderName);
  document.documentElement.lang = language;
  document.body.append(widget, loader);
}

// On the app's origin the provider's script could read the session. The frame and the server each take that origin
// away; where neither has, as in a tab of its own behind a careless server, the page stays empty.
if (window.origin === "null" || window.origin === settings.trackerOrigin) {
  const query = new URLSearchParams(location.search);
  showTracker(query.get("matchId") ?? "", query.get("lang") === "en" ? "en" : "ro");
}
