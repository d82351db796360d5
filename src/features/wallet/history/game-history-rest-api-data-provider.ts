import { demandRecords, type Json } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { BetHistoryItem, GameHistoryItem, HistoryRequestData } from "./game-history";

/** A failure shows no dialog and is thrown, so that it does not pass for an empty history. */
export class GameHistoryRestApiDataProvider extends ComtradeDataProvider {
  getGameHistory(request: HistoryRequestData) {
    return this.#getPage(request, "gameHistoryList", GameHistoryItem.fromJson);
  }

  getBetHistory(request: HistoryRequestData) {
    return this.#getPage(request, "betHistoryList", BetHistoryItem.fromJson);
  }

  #getPage<Item>(request: HistoryRequestData, key: string, fromJson: (json: Json) => Item) {
    const queryParams = HistoryRequestData.toQueryParamJson(request);
    return this.handleCall(async () =>
      demandRecords(await this.api.send("get", "/prod-game/game-bet-history-extended", { queryParams }), key, fromJson),
    );
  }
}
