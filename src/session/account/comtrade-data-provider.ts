import { BaseRestApiDataProvider, type Json, UnauthorizedException } from "#/core";
import { ComtradeRestApiExceptionHandler, isSessionExpiryCode } from "../errors/comtrade-rest-api-exception-handler";
import { UserRestApiRequestHandler } from "./user-rest-api-request-handler";

/** Base of the player-account platform's data providers: `callExceptionHandler` shows its error dialog. */
export abstract class ComtradeDataProvider extends BaseRestApiDataProvider {
  protected get api(): UserRestApiRequestHandler {
    return UserRestApiRequestHandler.instance;
  }

  protected override get exceptionHandler() {
    return ComtradeRestApiExceptionHandler.instance;
  }
}

/** For calls that show no dialog, such as polls, and must notice an expired session whatever its HTTP status. */
export class ExpiryAwareRequestHandler extends UserRestApiRequestHandler {
  protected override customErrorResponseHandler(errorMap: Json) {
    if (Object.values(errorMap).some(isSessionExpiryCode)) throw new UnauthorizedException(errorMap);
  }
}
