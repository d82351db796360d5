/*
 * Asks the live betting platform for its client rules and turns a live ticket into a shop code and
 * back. Requests go through one handler inside handleCall, and the answers are read by record
 * readers. The configuration call swallows its errors, while both code calls let them reach the
 * caller.
 */
import { settings } from "#/config";
import { BaseRestApiDataProvider, instanceOf, parseJsonToString } from "#/core";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { CheckLiveTicketResponse } from "./placement/check-live-ticket-response";
import { ClientConfigurationResponse } from "./rules/client-configuration";
import { one } from "./wire/record-of";
import { LiveApiHandler } from "./wire/request-handlers";

/**
 * Built anew for each request, so that a change of language shows in the next one; a constant
 * would keep the first locale.
 */
const liveQuery = () => ({
  locale: AuthenticationDataProvider.instance.currentISO6391Locale,
  cpvUuid: settings.liveApiCpv,
  channel: "mobile",
});

export class LiveApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #handler = new LiveApiHandler();

  /** A configuration without rules on any failure. */
  async getClientConfiguration() {
    const ask = async () => {
      const path = "clientConfiguration.php/configuration";
      const answer = await this.#handler.sendRequest("get", path, { queryParams: liveQuery() });
      return one(ClientConfigurationResponse)(answer, "config");
    };
    // An ignored error leaves no value, and the empty object then yields a configuration that
    // callers can read without a null check.
    return (await this.handleCall(ask, { ignoreErrors: true })) ?? ClientConfigurationResponse.fromJson({});
  }

  /** The code under which a live ticket can be paid in a shop; "" when the answer has none. Throws. */
  getTicketCode(body: object) {
    return this.handleCall(async () => {
      // Only the channel goes along here, unlike the other two calls, which also send the locale
      // and cpvUuid.
      const options = { body, queryParams: { channel: "mobile" } };
      return parseJsonToString(
        await this.#handler.sendRequest("post", "ticketCode.php/live/ticketCode", options),
        "code",
      );
    });
  }

  /** Throws. */
  checkTicketCode(webCode: string) {
    return this.handleCall(async () => {
      const queryParams = { webCode, ...liveQuery() };
      const answer = await this.#handler.sendRequest("get", "ticketCode.php/live/getTicketCode", { queryParams });
      return CheckLiveTicketResponse.fromJson(answer);
    });
  }
}
