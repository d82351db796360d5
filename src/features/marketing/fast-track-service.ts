import { Brand, settings } from "#/config";
import { BaseRestApiRequestHandler, instanceOf } from "#/core";
import { log, StorageService } from "#/platform";

class FastTrackRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.fastTrackHost;
  }

  override get headers() {
    return { ...this.baseHeaders, "x-api-key": settings.fastTrackApiKey };
  }
}

/** Ties this device's push token to a player at the CRM. Silent; without a player or a token nothing is sent. */
export class FastTrackService {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new FastTrackRestApiRequestHandler();

  /** The token is asked for only while push messages are switched on. */
  async subscribeToFastTrackPushNotification(playerId: string, getToken: () => Promise<string | undefined>) {
    if (StorageService.instance.getBoolean("push_notification_status"))
      await this.#send("link", playerId, await getToken());
  }

  /** `token` is the one that was linked: read it before deleting it. */
  unsubscribeFromFastTrackPushNotification(playerId: string, token: string | undefined) {
    return this.#send("unlink", playerId, token);
  }

  async #send(action: "link" | "unlink", playerId: string, token: string | undefined) {
    if (!playerId || !token) return;
    const body = {
      user_id: playerId,
      origin: Brand.fromEnvironment().webUrl,
      tokens: [{ token, channel: "android", provider: "firebase" }],
      timestamp: new Date().toISOString(),
    };
    await this.#api
      .sendRequest("post", `/integration-api/api/v1/integration/user/device/${action}`, { body })
      .catch(() => log.warn(`The CRM did not ${action} the device`));
  }
}
