import { computed, signal } from "@preact/signals";
import { instanceOf, parseJsonToInt, parseJsonToString } from "#/core";
import { type Box, openBox } from "#/platform";
import { UserModel } from "#/session";
import type { GameItem } from "../catalogue/game-item";

/** A game that was started from the search. */
export interface GameSearchHistory {
  readonly externalGameId: string;
  readonly gameName: string;
  readonly providerName: string;
  readonly thumbnailUrl: string;
}

export const GameSearchHistory = {
  fromGame: ({ externalGameId, gameName, provider, imageUrl }: GameItem): GameSearchHistory => ({
    externalGameId,
    gameName,
    providerName: provider.name,
    thumbnailUrl: imageUrl,
  }),

  fromRecord: ([externalGameId, record]: [string, unknown]): GameSearchHistory => ({
    externalGameId,
    gameName: parseJsonToString(record, "gameName"),
    providerName: parseJsonToString(record, "providerName"),
    thumbnailUrl: parseJsonToString(record, "thumbnailUrl"),
  }),
};

const highestFirst = (box: Box | undefined, field: "searchCount" | "timestamp") =>
  (box?.entries() ?? []).sort(([, a], [, b]) => parseJsonToInt(b, field) - parseJsonToInt(a, field));

/** What was searched for on this device, by whichever player. Nothing expires. */
export class SearchHistoryStore {
  static get instance() {
    return instanceOf(this);
  }

  readonly #opened = Promise.all([openBox("gameSearchHistoryBox"), openBox("keywordSearchHistoryBox")]);
  /** A new object after each change. */
  readonly #boxes = signal<{ games?: Box; keywords?: Box }>({});

  /** The most often started first. */
  readonly gameSearchHistory = computed(() =>
    highestFirst(this.#boxes.value.games, "searchCount")
      .map(GameSearchHistory.fromRecord)
      .filter(({ gameName }) => gameName),
  );
  /** The newest first. */
  readonly keywordSearchHistory = computed(() =>
    highestFirst(this.#boxes.value.keywords, "timestamp").map(([keyword]) => keyword),
  );

  initialise() {
    return this.#change(() => []);
  }

  addGameSearchHistory(entry: GameSearchHistory) {
    return this.#change((games) => [this.#count(games, entry.externalGameId, entry)]);
  }

  addKeywordSearchHistory(keyword: string) {
    return this.#change((_, keywords) => [this.#count(keywords, keyword, { keyword })]);
  }

  deleteHistoryItem(key: string) {
    return this.#change((...boxes) => boxes.map((box) => box.delete(key)));
  }

  #count(box: Box, key: string, fields: object) {
    const searchCount = parseJsonToInt(box.get(key), "searchCount", 0) + 1;
    return box.put(key, { ...fields, userId: UserModel.instance.playerId.peek(), timestamp: Date.now(), searchCount });
  }

  async #change(write: (games: Box, keywords: Box) => Promise<unknown>[]) {
    const [games, keywords] = await this.#opened;
    const written = write(games, keywords);
    this.#boxes.value = { games, keywords };
    await Promise.all(written);
  }
}
