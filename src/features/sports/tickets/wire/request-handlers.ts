import { settings } from "#/config";
import { BaseRestApiRequestHandler, type Json } from "#/core";
import { AuthenticationCubit, AuthenticationDataProvider } from "#/features/sports/offer";

/** The sportsbook gateway: prematch history, ticket codes, re-offers. */
export class TicketApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.prematchTicketTicketHistoryApi;
  }

  override get headers() {
    return { ...this.baseHeaders, companyUuid: settings.companyUuid };
  }
}

/** A service that takes the sportsbook's access token. A refused call is not repeated: the next one has a new token. */
abstract class PunterRequestHandler extends BaseRestApiRequestHandler {
  protected override customErrorResponseHandler({ statusCode }: Json) {
    if (statusCode === 401) AuthenticationCubit.instance.renewSession();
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

  /** Added to a placement and to its check. The product is named alike for live tickets. */
  get placementHeaders() {
    return {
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
