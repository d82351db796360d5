import { Brand } from "#/config";
import {
  type Json,
  parseJsonToBool,
  parseJsonToColor,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";

interface GameImage {
  readonly type: "background" | "thumbnail" | "undefined";
  readonly url: string;
}

const GameImage = {
  fromJson(json: Json): GameImage {
    const type = parseJsonToString(json, "type").toLowerCase();
    return {
      type: type === "background" || type === "thumbnail" ? type : "undefined",
      url: parseJsonToString(json, "url"),
    };
  },
};

/** The badge on a tile. Without a `title` there is none. */
export interface GameLabel {
  readonly title: string;
  readonly titleEn: string;
  readonly titleRo: string;
  readonly backgroundColor: string;
  readonly imageUrl: string;
  readonly displayText: boolean;
}

const GameLabel = {
  fromJson: (json: Json): GameLabel => ({
    title: parseJsonToString(json, "title"),
    titleEn: parseJsonToString(json, "title_en"),
    titleRo: parseJsonToString(json, "title_ro"),
    backgroundColor: parseJsonToColor(json, "background_color"),
    imageUrl: parseJsonToString(json, "image_url"),
    displayText: parseJsonToBool(json, "display_text"),
  }),
};

export interface GameProviderItem {
  readonly id: string;
  readonly name: string;
  readonly imageUrl: string;
}

export const GameProviderItem = {
  fromJson: (json: Json): GameProviderItem => ({
    id: parseJsonToString(json, "id"),
    name: parseJsonToString(json, "name"),
    imageUrl: parseJsonToString(json, "image_url"),
  }),
};

export interface GameItem {
  readonly id: string;
  readonly gameId: string;
  readonly slug: string;
  /** What the player-account platform and the device's stores know the game by. */
  readonly externalGameId: string;
  readonly gameName: string;
  readonly displayName: string;
  /** The picture of a tile; empty when the game has none. */
  readonly imageUrl: string;
  readonly provider: GameProviderItem;
  readonly label: GameLabel;
}

/** The brand's content network scales its own pictures when the address asks for it. */
export function resizedPicture(url: string, options: string) {
  const { webDomain } = Brand.fromEnvironment();
  return url.includes("/cdn-cgi/image") ? url : url.replace(webDomain, `${webDomain}/cdn-cgi/image/${options}`);
}

export const GameItem = {
  fromJson(json: Json): GameItem {
    const thumbnail = parseJsonToRecords(json, "images", GameImage.fromJson).find(({ type }) => type === "thumbnail");
    return {
      id: parseJsonToString(json, "id"),
      gameId: parseJsonToString(json, "game_id"),
      slug: parseJsonToString(json, "slug"),
      externalGameId: parseJsonToString(json, "external_game_id"),
      gameName: parseJsonToString(json, "game_name"),
      displayName: parseJsonToString(json, "display_name"),
      imageUrl: resizedPicture(thumbnail?.url ?? "", "width=180,quality=100"),
      provider: GameProviderItem.fromJson(parseJsonToMap(json, "provider")),
      label: GameLabel.fromJson(parseJsonToMap(json, "label")),
    };
  },

  /** The game of an entry that holds it under "game". */
  fromEntry: (entry: Json): GameItem => GameItem.fromJson(parseJsonToMap(entry, "game")),
};
