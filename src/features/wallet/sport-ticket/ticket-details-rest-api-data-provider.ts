import { settings } from "#/config";
import { BaseRestApiDataProvider, BaseRestApiRequestHandler, encodedPath, isRefusal } from "#/core";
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

  /** Nothing for a ticket that the service refuses or that is of another product. Any other failure is thrown. */
  async getSportTicket(id: string) {
    const ask = () => this.#api.sendRequest("get", encodedPath`/v1/web/tickets/${id}`);
    try {
      return await this.handleCall(async () => SportTicket.fromJson(await ask()));
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      throw failure;
    }
  }
}
