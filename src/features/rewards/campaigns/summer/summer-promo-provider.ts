/*
 * Asks the gamification host for the ranking and turns the JSON into entries. The provider hands
 * its request handler, brand and group to the participant base class and adds the ranking request.
 * The listed rows and the player's own entry go through the same parser, so both follow the same
 * rules.
 */
import { settings } from "#/config";
import {
  BaseRestApiRequestHandler,
  type Json,
  type PaginationData,
  parseJsonToInt,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { AppLanguageModel } from "#/texts";
import { ParticipantDataProvider } from "../participation/participant-data-provider";

export interface UserEntry {
  readonly username: string;
  readonly rank: number;
  readonly points: number;
  readonly prize: string;
}

export const UserEntry = {
  initial: { username: "", rank: -1, points: -1, prize: "" } as UserEntry,
  fromJson(json: Json): UserEntry {
    const points = parseJsonToInt(json, "points");
    // The prize is read for positive points alone: with 0 points it is "", whatever the server
    // sent.
    const prize = points > 0 ? parseJsonToString(json, "prize") : "";
    return { username: parseJsonToString(json, "username"), rank: parseJsonToInt(json, "rank"), points, prize };
  },
  // One changed field is enough: rank -1 with 0 points already counts as loaded.
  isNotInitial: ({ rank, points }: UserEntry) => rank !== -1 || points !== -1,
};

const readLeaderboard = (json: Json) => ({
  ranking: parseJsonToRecords(json.ranking, "data", UserEntry.fromJson),
  user: UserEntry.fromJson(parseJsonToMap(json, "user")),
});

class SummerPromoHttpHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.gamificationHost;
  }

  /**
   * Spread after the base headers, so the app's language wins over a language set there.
   */
  override get headers() {
    return { ...this.baseHeaders, "accept-language": AppLanguageModel.instance.appLocale.peek().name };
  }
}

export class SummerPromoProvider extends ParticipantDataProvider {
  protected readonly api = new SummerPromoHttpHandler();
  protected readonly brand = "5";
  protected readonly groupId = "1";

  getPromoLeaderboard(username: string, { offset, count }: PaginationData) {
    // The list's paging is renamed for the server: offset 40 with count 20 becomes skip 40 and
    // take 20.
    const query = { username, brand: this.brand, take: count, skip: offset };
    return this.read("/points/sport-promo", query, readLeaderboard);
  }
}
