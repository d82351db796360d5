import type { Json } from "../json/decode";

/** An answer with a failure status. Its message names the status only: the rest may hold a player's data. */
export class RestApiException extends Error {
  readonly errorMap: Json;

  constructor(errorMap: Json) {
    super(`The service answered ${Number(errorMap.statusCode)}`);
    this.errorMap = errorMap;
  }
}

export class UnauthorizedException extends RestApiException {}
export class RestApiClientException extends RestApiException {}
export class RestApiServerException extends RestApiException {}
/** In practice a redirect: none is followed. */
export class UnknownRestApiException extends RestApiException {}

/** No answer in time. The service may have carried the request out all the same. */
export class TimeoutException extends Error {}

/** The connection failed. A `TypeError`, as the browser's own is, but one that can be told from a reader's. */
export class ConnectionException extends TypeError {}

export function exceptionFor(status: number, errorMap: Json) {
  if (status === 401) return new UnauthorizedException(errorMap);
  if (status >= 400 && status < 500) return new RestApiClientException(errorMap);
  if (status >= 500 && status < 600) return new RestApiServerException(errorMap);
  return new UnknownRestApiException(errorMap);
}
