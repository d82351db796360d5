import { settings } from "#/config";
import { BaseRestApiRequestHandler, type HttpRequestMethod, type RequestOptions, UnauthorizedException } from "#/core";
import { AuthenticationCubit, AuthenticationDataProvider } from "#/features/sports/offer";
import { UserModel } from "#/session";

/** The sportsbook gateway: prematch history, ticket codes, re-offers. */
export class TicketApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.prematchTicketTicketHistoryApi;
  }

  override get headers() {
    return { ...this.baseHeaders, companyUuid: settings.companyUuid };
  }
}

/** A service that takes the sportsbook's access token. */
abstract class PunterRequestHandler extends BaseRestApiRequestHandler {
  /**
   * A call that is refused for its session has done nothing. So it is sent once more with the next token, unless its player
   * has left meanwhile. After any other failure it may have been carried out.
   */
  override async sendRequest(method: HttpRequestMethod, path: string, options?: RequestOptions) {
    const [session, isSamePlayer] = [AuthenticationDataProvider.instance, UserModel.instance.watchPlayer()];
    const { authInfo } = session;
    try {
      return await super.sendRequest(method, path, options);
    } catch (failure) {
      if (!(failure instanceof UnauthorizedException)) throw failure;
      // Another call may have had it renewed meanwhile.
      if (session.authInfo === authInfo) await AuthenticationCubit.instance.renewSession();
      const isRenewed = session.authInfo !== authInfo && session.authInfo.uuid === authInfo.uuid;
      if (!isRenewed || !isSamePlayer()) throw failure;
      return super.sendRequest(method, path, options);
    }
  }
}

/** The platform that books tickets of both products. */
export class LiveTicketApiHandler extends PunterRequestHandler {
  get host() {
    return settings.dozozPlatformRestApiHost;
  }

  override get headers() {
    const { authInfo, currentISO6391Locale } = AuthenticationDataProvider.instance;
    return {
      ...this.baseHeaders,
      authorization: authInfo.accessToken,
      "Zovid-Locale": currentISO6391Locale,
      "HTTP-X-NAB-DP": "Web",
      "HTTP-X-DOZOZ-CLUB-UUID": settings.companyUuid,
    };
  }
}

/** For a placement and its check. The product is named alike for live tickets. */
export class PlacementApiHandler extends LiveTicketApiHandler {
  override get headers() {
    return {
      ...super.headers,
      "DOZOZ-TP-TOKEN": `${AuthenticationDataProvider.instance.platformToken}@native`,
      "Http-X-Nab-Productname": "SportsbookSM",
    };
  }
}

export class LiveApiHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.clientConfigurationApiHost;
  }
}

export class LiveCashoutApiRequestHandler extends PunterRequestHandler {
  get host() {
    return settings.liveCashoutApiHost;
  }

  override get headers() {
    return { ...this.baseHeaders, Authorization: AuthenticationDataProvider.instance.authInfo.accessToken };
  }
}

export class BetBuilderPrematchApiDataHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.customBetRestApiHost;
  }

  override get headers() {
    return { ...this.baseHeaders, companyUuid: settings.companyUuid };
  }
}

/** Prepared and retail tickets. */
export class VexaroSportsbookRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.vexaroSportsbookRestApiHost;
  }

  override get headers() {
    return { ...this.baseHeaders, "x-api-key": settings.vexaroSportsbookXApiKey };
  }
}
