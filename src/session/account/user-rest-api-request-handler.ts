import { settings } from "#/config";
import { BaseRestApiRequestHandler, type HttpRequestMethod, instanceOf, type RequestOptions } from "#/core";

export const bearer = (token: string): Record<string, string> => (token ? { Authorization: `bearer ${token}` } : {});

/** Host and headers of the player-account platform. Subclasses send the one token that `instance` holds. */
export class UserRestApiRequestHandler extends BaseRestApiRequestHandler {
  static get instance() {
    return instanceOf(this);
  }

  readonly basePath = "/api/portal/v1";
  /** Written by `UserModel` alone. */
  token = "";

  get host() {
    return settings.comtradeHost;
  }

  get authorizationHeaders() {
    return { ...bearer(UserRestApiRequestHandler.instance.token), "X-API-Key": settings.comtradeApiKey };
  }

  override get headers() {
    return { ...this.baseHeaders, ...this.authorizationHeaders };
  }

  /** `sendRequest` for a path below `basePath`. */
  send(method: HttpRequestMethod, path: string, options?: RequestOptions) {
    return this.sendRequest(method, this.basePath + path, options);
  }
}
