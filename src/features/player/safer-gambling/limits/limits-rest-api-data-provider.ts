import { encodedPath, instanceOf, parseJsonToRecords } from "#/core";
import { ComtradeDataProvider, ExpiryAwareRequestHandler } from "#/session";
import { PlayerLimit } from "./player-limit";

const reported = { callExceptionHandler: true };

/** Every failure shows the platform's error dialog. That of a change is then thrown. */
export class LimitsRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  protected override get api() {
    return ExpiryAwareRequestHandler.instance;
  }

  async getLimits() {
    const ask = async () =>
      parseJsonToRecords(await this.api.send("get", "/player/limits"), "items", PlayerLimit.fromJson);
    return (await this.handleCall(ask, { ...reported, ignoreErrors: true })) ?? [];
  }

  async addLimit(limit: PlayerLimit) {
    const body = PlayerLimit.toJsonNewLimit(limit);
    await this.handleCall(() => this.api.send("post", "/player/limit", { body }), reported);
  }

  async deleteLimit(id: number) {
    await this.handleCall(() => this.api.send("delete", encodedPath`/player/limit/${id}`), reported);
  }
}
