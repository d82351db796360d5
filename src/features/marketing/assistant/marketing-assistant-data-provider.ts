import { settings } from "#/config";
import { BaseRestApiDataProvider, BaseRestApiRequestHandler, type HttpRequestMethod, instanceOf } from "#/core";
import { IncompleteRegistrationData, UnsubscribeDataHolder } from "./records";

class MarketingAssistantRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.marketingAssistantHost;
  }
}

/** The back end of the marketing campaigns. Its calls are silent, never fail, and their answers mean nothing to us. */
export class MarketingAssistantDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new MarketingAssistantRestApiRequestHandler();

  sendData(data: IncompleteRegistrationData) {
    return this.#tell("post", "incomplete-registration", IncompleteRegistrationData.toJson(data));
  }

  confirmRegistration(username: string, email: string) {
    return this.#tell("patch", "incomplete-registration", { username, email });
  }

  unsubscribe(holder: UnsubscribeDataHolder) {
    return this.#tell("post", "unsubscribe", UnsubscribeDataHolder.toJson(holder));
  }

  async #tell(method: HttpRequestMethod, topic: string, body: object) {
    const request = () => this.#api.sendRequest(method, `/backend/api/v1/marketing-assistant/${topic}`, { body });
    await this.handleCall(request, { ignoreErrors: true });
  }
}
