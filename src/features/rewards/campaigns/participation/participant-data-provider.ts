import {
  BaseRestApiDataProvider,
  type BaseRestApiRequestHandler,
  type Json,
  orNone,
  parseJsonToBool,
  succeeds,
} from "#/core";

type Query = Record<string, string | number>;

/** One campaign of the gamification service. A failure is silent and gives `undefined`. */
export abstract class ParticipantDataProvider extends BaseRestApiDataProvider {
  protected abstract readonly api: BaseRestApiRequestHandler;
  protected abstract readonly brand: string;
  protected abstract readonly groupId: string;

  /** Answers whether the player, "" for one who is not known yet, takes part now. After a failure, which may be a lost answer, the service tells. */
  async subscribeUser(playerId: string) {
    if (!playerId) return false;
    const body = { playerId, brand: this.brand, groupId: this.groupId };
    const call = this.handleCall(() => this.api.sendRequest("post", "/api/v1/client/participant/subscribe", { body }));
    return (await succeeds(call)) || (await this.isUserSubscribed(playerId)) === true;
  }

  async isUserSubscribed(playerId: string) {
    if (!playerId) return undefined;
    const query = { playerId, brand: this.brand, groupId: this.groupId };
    return this.read("/participant", query, (json) => parseJsonToBool(json, "isSubscribed"));
  }

  /** The service may not have met the player, or the draw may have no winners: `none` stands in for its answer. */
  protected read<T>(path: string, queryParams: Query, fromJson: (json: Json) => T, none: Json = {}) {
    const send = () => this.api.sendRequest("get", `/api/v1/client${path}`, { queryParams });
    const ask = async () => fromJson(await orNone(send(), none));
    return this.handleCall(ask, { ignoreErrors: true });
  }
}
