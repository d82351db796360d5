/*
 * Fetches what a player has played lately from the gamification host and reduces it to a sorted
 * list of game ids. fetchRecentGames checks the session first, and only then does the provider
 * send the request through its handler and parse the answer.
 */
import { Brand, settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  orNone,
  parseJsonToDateTime,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { UserModel } from "#/session";

class GamificationRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.gamificationHost;
  }
}

class GamificationRestApiDataProvider extends BaseRestApiDataProvider {
  readonly #api = new GamificationRestApiRequestHandler();

  getRecentlyPlayedGames(playerId: string) {
    const queryParams = { playerId, brandId: Brand.fromEnvironment().id, limit: 12 };
    return this.handleCall(async () => {
      const answer = this.#api.sendRequest("get", "/api/v1/client/games/recently-played", { queryParams });
      // This gameId is matched against the catalogue's externalGameId later, not against its
      // gameId. Times become numbers so that they can be subtracted when sorting.
      return parseJsonToRecords(await orNone(answer, {}), "items", (item) => ({
        gameId: parseJsonToString(item, "gameId"),
        latestTime: parseJsonToDateTime(item, "latestTime").getTime(),
      }));
    });
  }
}

/** The external ids of the games that the player has played last, the newest first. Throws. */
export async function fetchRecentGames() {
  const user = UserModel.instance;
  if (!(await user.whenKnown())) return [];
  const playerId = user.playerId.peek();
  // Throwing makes the listing report a failed load instead of an empty one.
  if (!playerId) throw new Error("The player is not known");
  const items = await new GamificationRestApiDataProvider().getRecentlyPlayedGames(playerId);
  return items.sort((a, b) => b.latestTime - a.latestTime).map(({ gameId }) => gameId);
}
