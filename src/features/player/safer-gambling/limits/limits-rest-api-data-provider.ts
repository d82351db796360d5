import { encodedPath, instanceOf, parseJsonToRecords } from "#/core";
import { ComtradeDataProvider, ExpiryAwareRequestHandler } from "#/session";
import { PlayerLimit } from "./player-limit";

/** Silent; every failure is thrown. */
export class LimitsRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  protected override get api() {
    return ExpiryAwareRequestHandler.instance;
  }

  getLimits() {
    return this.handleCall(async () =>
      parseJsonToRecords(await this.api.send("get", "/player/limits"), "items", PlayerLimit.fromJson),
    );
  }

  async addLimit(limit: PlayerLimit) {
    const body = PlayerLimit.toJsonNewLimit(limit);
    await this.handleCall(() => this.api.send("post", "/player/limit", { body, isRepeatable: true }));
  }

  async deleteLimit(id: number) {
    await this.handleCall(() => this.api.send("delete", encodedPath`/player/limit/${id}`, { isRepeatable: true }));
  }
}
