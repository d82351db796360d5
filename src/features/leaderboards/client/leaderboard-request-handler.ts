import { Brand, settings } from "#/config";
import { decodeJson, parseJsonToMap, parseJsonToRecords, parseJsonToString } from "#/core";
import { callService, log } from "#/platform";
import { type ConfigParameters, LeaderboardItem, PrizeItem, RankingItemAPI } from "./records";

/** Only the status 200 counts. Any other, and any failure, reads as an empty answer. */
async function read(address: string, query: Record<string, string>, headers: Record<string, string>) {
  const url = new URL(address);
  url.search = new URLSearchParams(query).toString();
  try {
    const response = await callService(url.href, { headers, signal: AbortSignal.timeout(60_000) });
    return response.status === 200 ? decodeJson(await response.text()) : {};
  } catch (error) {
    log.warn("A leaderboard request failed", error);
    return {};
  }
}

export class LeaderboardRequestHandler {
  readonly #config: ConfigParameters;

  constructor(config: ConfigParameters) {
    this.#config = config;
  }

  async fetchLeaderboards() {
    const { externalGameId, username } = this.#config;
    const brand = String(Brand.fromEnvironment().id);
    const answer = await this.#read("", { take: "0", skip: "0", order: "ASC", externalGameId, brand, username });
    return parseJsonToRecords(answer, "data", LeaderboardItem.fromJson).sort(LeaderboardItem.compare);
  }

  async fetchRankingByLeaderboardId(id: number) {
    const answer = await this.#read(`/${id}/ranking`, { username: this.#config.username });
    return parseJsonToRecords(answer, "data", RankingItemAPI.fromJson);
  }

  async fetchPrizeByLeaderboardId(id: number) {
    return parseJsonToRecords(await this.#read(`/${id}/prizeDistribution`), "data", PrizeItem.fromJson);
  }

  /** HTML, from the content platform. */
  async fetchLeaderboardRule(page: string) {
    const { languageCode } = this.#config;
    const answer = await read(
      `https://${settings.plexeonHost}/api/v1/static-pages/single`,
      { page, brand: Brand.fromEnvironment().cageCode },
      { "Content-Type": "application/json", "Accept-Language": languageCode, "X-API-Key": settings.plexeonApiKey },
    );
    return parseJsonToString(parseJsonToMap(answer, "content"), languageCode);
  }

  #read(path: string, query = {}) {
    const headers = { "Accept-Language": this.#config.languageCode };
    return read(`https://${settings.leaderboardsHost}/api/v1/leaderboard${path}`, query, headers);
  }
}
