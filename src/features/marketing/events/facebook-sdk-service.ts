import { settings } from "#/config";
import { instanceOf } from "#/core";
import { callService, log } from "#/platform";

const platform = "android";

function logEvent(event: Record<string, string | number>) {
  if (!settings.facebookEventsUrl) return;
  callService(settings.facebookEventsUrl, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(event),
    keepalive: true,
  }).catch((error: unknown) => log.warn("An app event was not delivered", error));
}

/** App events for Facebook. They go to the operator's relay, so that no foreign script runs beside the session. */
export class FacebookSDKService {
  static get instance() {
    return instanceOf(this);
  }

  logFirstLaunch() {
    logEvent({ eventName: "FirstLaunch", platform });
  }

  logRegister(playerId: string, username: string) {
    logEvent({ eventName: "UserRegister", playerId, username, platform });
  }

  logDeposit(username: string, depositAmount: number) {
    logEvent({ eventName: "Deposit", platform, username, depositAmount });
  }
}
