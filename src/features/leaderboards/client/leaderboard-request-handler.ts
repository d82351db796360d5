import { Brand, settings } from "#/config";
import { askTwice, decodeJson, parseJsonToMap, parseJsonToRecords, parseJsonToString } from "#/core";
import { callService, log } from "#/platform";
import { type ConfigParameters, LeaderboardItem, PrizeItem, RankingItemAPI } from "./records";

const isForLater = (status: number) => status >= 500 || [408, 425, 429].includes(status);

/** Only the status 200 brings something. Undefined when the service could not answer: it may know more than nothing. */
async function read<T>(
  address: string,
  query: Record<string, string>,
  headers: Record<string, string>,
  parse: (answer: unknown) => T,
) {
  const url = new URL(address);
  url.search = new URLSearchParams(query).toString();
  try {
    const signal = AbortSignal.timeout(60_000);
    const response = await askTwice(() => callService(url.href, { headers, signal }), signal);
    if (isForLater(response.status)) return undefined;
    return parse(response.status === 200 ? decodeJson(await response.text()) : {});
  } catch (error) {
    log.warn("A leaderboard request failed", error);
    return undefined;
  }
}

export class LeaderboardRequestHandler {
  readonly #config: ConfigParameters;

  constructor(config: ConfigParameters) {
    this.#config = config;
  }

  fetchLeaderboards() {
    const { externalGameId, username } = this.#config;
    const brand = String(Brand.fromEnvironment().id);
    return this.#read("", { take: "0", skip: "0", order: "ASC", externalGameId, brand, username }, (answer) =>
      parseJsonToRecords(answer, "data", LeaderboardItem.fromJson).sort(LeaderboardItem.compare),
    );
  }

  fetchRankingByLeaderboardId(id: number) {
    return this.#read(`/${id}/ranking`, { username: this.#config.username }, (answer) =>
      parseJsonToRecords(answer, "data", RankingItemAPI.fromJson),
    );
  }

  fetchPrizeByLeaderboardId(id: number) {
    return this.#read(`/${id}/prizeDistribution`, {}, (answer) =>
      parseJsonToRecords(answer, "data", PrizeItem.fromJson),
    );
  }

  /** HTML, from the content platform. */
  fetchLeaderboardRule(page: string) {
    const { languageCode } = this.#config;
    return read(
      `https://${settings.plexeonHost}/api/v1/static-pages/single`,
      { page, brand: Brand.fromEnvironment().cageCode },
      { "Content-Type": "application/json", "Accept-Language": languageCode, "X-API-Key": settings.plexeonApiKey },
      (answer) => parseJsonToString(parseJsonToMap(answer, "content"), languageCode),
    );
  }

  #read<T>(path: string, query: Record<string, string>, parse: (answer: unknown) => T) {
    const headers = { "Accept-Language": this.#config.languageCode };
    return read(`https://${settings.leaderboardsHost}/api/v1/leaderboard${path}`, query, headers, parse);
  }
}
