import { settings } from "#/config";
import { BaseRestApiDataProvider, BaseRestApiRequestHandler, encodedPath } from "#/core";
import { SportTicket } from "./sport-ticket";

class TicketDetailsRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.ticketDetailsHost;
  }

  override get headers() {
    return {
      ...this.baseHeaders,
      "X-Rovo-SCD-Company-Id": settings.ticketDetailsCompanyId,
      "X-Rovo-SCD-Locale": "ro_RO",
    };
  }
}

export class TicketDetailsRestApiDataProvider extends BaseRestApiDataProvider {
  readonly #api = new TicketDetailsRestApiRequestHandler();

  /** Nothing for a ticket that cannot be had or is of another product. */
  getSportTicket(id: string) {
    return this.handleCall(
      async () => SportTicket.fromJson(await this.#api.sendRequest("get", encodedPath`/v1/web/tickets/${id}`)),
      { ignoreErrors: true },
    );
  }
}
