import { Brand } from "#/config";
import { instanceOf, type Json, parseJsonToMap, parseJsonToString } from "#/core";
import { AppLanguageModel } from "#/texts";
import { ComtradeDataProvider } from "../account/comtrade-data-provider";

export interface GameLaunchParams {
  readonly externalGameId: string;
  /** As they came. The sportsbook's launch has its login here, under "token" and "id". */
  readonly parameters: Json;
}

export interface GetGameUrlResponse {
  readonly location: string;
  readonly gameExternalId: string;
  readonly parameters: GameLaunchParams;
}

function readLaunch(json: Json): GetGameUrlResponse {
  const parameters = parseJsonToMap(json, "parameters");
  const externalGameId = parseJsonToString(parameters, "externalGameId", parseJsonToString(parameters, "gameId"));
  return {
    location: parseJsonToString(json, "location").trim(),
    gameExternalId: parseJsonToString(json, "gameExternalId"),
    parameters: { externalGameId, parameters },
  };
}

/** Launches casino games, the lottery and the sportsbook, which are all games to the platform. */
export class CtGameRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** A failure is thrown, and the caller tells it. */
  getGameUrl(extGameId: string, realPlay: boolean) {
    const game = { extGameId, portalId: Brand.fromEnvironment().portalId };
    const language = AppLanguageModel.instance.appLocale.peek().languageTag;
    const [path, body] = realPlay
      ? ["/prod-game/player/game", { ...game, realPlay, isNative: true, language, properties: {} }]
      : ["/prod-game/game", { ...game, isNative: true, properties: {} }];
    return this.handleCall(async () => readLaunch(await this.api.send("post", path, { body, isRepeatable: true })));
  }
}
