import { BaseRestApiDataProvider, type BaseRestApiRequestHandler, type Json, parseJsonToBool } from "#/core";

type Query = Record<string, string | number>;

/** One campaign of the gamification service. No failure here shows a dialog or ends the session. */
export abstract class ParticipantDataProvider extends BaseRestApiDataProvider {
  protected abstract readonly api: BaseRestApiRequestHandler;
  protected abstract readonly brand: string;
  protected abstract readonly groupId: string;

  /** The only call that passes its failure on. */
  subscribeUser(playerId: string) {
    const body = { playerId, brand: this.brand, groupId: this.groupId };
    return this.handleCall(() => this.api.sendRequest("post", "/api/v1/client/participant/subscribe", { body }));
  }

  isUserSubscribed(playerId: string) {
    const query = { playerId, brand: this.brand, groupId: this.groupId };
    return this.read("/participant", query, (json) => parseJsonToBool(json, "isSubscribed"), false);
  }

  protected async read<T>(path: string, queryParams: Query, fromJson: (json: Json) => T, initial: T) {
    const ask = async () => fromJson(await this.api.sendRequest("get", `/api/v1/client${path}`, { queryParams }));
    return (await this.handleCall(ask, { ignoreErrors: true })) ?? initial;
  }
}
