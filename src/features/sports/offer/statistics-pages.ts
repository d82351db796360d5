import { settings } from "#/config";
import { AuthenticationDataProvider } from "./login/authentication-data-provider";

/** The address of our page for the live match tracker (src/tracker.ts), for the present language and session. */
export function liveMatchStatsURL() {
  const { currentISO6391Locale, authInfo } = AuthenticationDataProvider.instance;
  const query = new URLSearchParams({
    gateway: "true",
    companyName: "corbello",
    linkId: settings.companyUuid,
    integrationType: "gravityGateway",
    platform: "dozoz",
    application: "web",
    companyId: "131",
    auth: "b2b",
    lang: currentISO6391Locale,
    logout: String(authInfo.uuid !== ""),
  });
  return `${settings.trackerOrigin || location.origin}/tracker.html?${query.toString()}`;
}
