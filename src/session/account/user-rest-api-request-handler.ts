import { settings } from "#/config";
import {
  BaseRestApiRequestHandler,
  ConnectionException,
  type HttpRequestMethod,
  instanceOf,
  type RequestOptions,
  RestApiException,
} from "#/core";
import {
  ComtradeRestApiExceptionHandler,
  isSessionExpiry,
  LoginEndedException,
} from "../errors/comtrade-rest-api-exception-handler";

export const bearer = (token: string): Record<string, string> => (token ? { Authorization: `bearer ${token}` } : {});

export interface PlatformRequestOptions extends RequestOptions {
  /** Sent once more when it was refused for a session that has since been renewed. By default only a GET is. */
  isRepeatable?: boolean;
}

/** What a call needs of the session to see a renewal through. */
interface Renewing {
  readonly isRenewing: boolean;
  watchPlayer(): () => boolean;
  autoLogin(): Promise<boolean>;
}

/** Each renewal loads everything anew, so a call that the platform refuses whatever the token would renew for ever. */
const renewalPause = 60_000;

const noSession = "The session could not be renewed for now";

/** Without the platform's code, which would start another renewal. */
const plainRefusal = ({ errorMap: { url } }: RestApiException) => new RestApiException({ statusCode: 401, url });

/** Host and headers of the player-account platform. Subclasses send the one token that `instance` holds. */
export class UserRestApiRequestHandler extends BaseRestApiRequestHandler {
  static get instance() {
    return instanceOf(this);
  }

  readonly basePath = "/api/portal/v1";
  /** Written by `PlayerSession` alone. */
  token = "";
  session?: Renewing;
  /** When each call last started a renewal, unless it has been answered since. */
  readonly #renewedFor = new Map<string, number>();

  get host() {
    return settings.comtradeHost;
  }

  get authorizationHeaders() {
    return { ...bearer(UserRestApiRequestHandler.instance.token), "X-API-Key": settings.comtradeApiKey };
  }

  override get headers() {
    return { ...this.baseHeaders, ...this.authorizationHeaders };
  }

  /**
   * During a renewal a call waits, and then leaves once. A call that meets an expired session waits too. Then a load
   * is made again, and anything else fails like any refusal, so that the player is told. No caller has to know of
   * renewals.
   */
  override async sendRequest(method: HttpRequestMethod, path: string, options: PlatformRequestOptions = {}) {
    const [shared, call] = [UserRestApiRequestHandler.instance, `${method} ${path}`];
    const { session } = shared;
    // The calls that a renewal consists of would wait for themselves.
    if (!session || !shared.token || options.headers?.Authorization || path.includes("/player/login"))
      return super.sendRequest(method, path, options);
    const send = async () => {
      const answer = await super.sendRequest(method, path, options);
      shared.#renewedFor.delete(call);
      return answer;
    };
    const isSamePlayer = session.watchPlayer();
    if (session.isRenewing && !((await session.autoLogin()) && isSamePlayer()))
      throw isSamePlayer() ? new ConnectionException(noSession) : new LoginEndedException({ statusCode: 401 });
    const { token } = shared;
    try {
      return await send();
    } catch (failure) {
      if (!isSessionExpiry(failure)) throw failure;
      if (!isSamePlayer()) throw new LoginEndedException(failure.errorMap);
      if (token === shared.token) shared.#renewFor(call, failure);
      if (!(await session.autoLogin()) || !isSamePlayer())
        throw isSamePlayer() ? new ConnectionException(noSession) : new LoginEndedException(failure.errorMap);
      if (!(options.isRepeatable ?? method === "get")) throw plainRefusal(failure);
      return send().catch((again: unknown) => {
        throw isSessionExpiry(again) && isSamePlayer() ? plainRefusal(again) : again;
      });
    }
  }

  /** `sendRequest` for a path below `basePath`. */
  send(method: HttpRequestMethod, path: string, options?: PlatformRequestOptions) {
    return this.sendRequest(method, this.basePath + path, options);
  }

  #renewFor(call: string, failure: RestApiException) {
    if (performance.now() < (this.#renewedFor.get(call) ?? -Infinity) + renewalPause) return;
    this.#renewedFor.set(call, performance.now());
    ComtradeRestApiExceptionHandler.instance.handleException(failure.errorMap, failure);
  }
}
