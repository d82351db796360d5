import { Brand, settings } from "#/config";
import { BaseApiSocketHandler, isJson } from "#/core";
import { type ConfigParameters, RankingWS } from "./records";

/** Pushes the rows around the player, for every leaderboard of one game under its own event name. */
export class RankingSocket extends BaseApiSocketHandler {
  readonly #config: ConfigParameters;

  constructor(config: ConfigParameters) {
    super();
    this.#config = config;
  }

  get host() {
    return `wss://${settings.leaderboardsHost}`;
  }

  protected get protocol() {
    return settings.leaderboardsSocketProtocol;
  }

  protected override get query() {
    const { username, externalGameId } = this.#config;
    return { username, externalGameId, brand: String(Brand.fromEnvironment().id) };
  }

  rowsOf(channelName: string) {
    return this.listenToEvent(channelName, ({ list }) => {
      if (!Array.isArray(list)) throw new TypeError("The ranking is not a list");
      return list.map((row) => (isJson(row) ? RankingWS.fromJson(row) : RankingWS.initial));
    });
  }
}
