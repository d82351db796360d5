import type { AppLocale } from "#/texts";
import type { GameGroupType } from "../catalogue/game-group";

/** A category that a link names. */
export interface DeeplinkCategoryOptions {
  /** The link's last segment: the category's name in the style of an address. */
  category: string;
  language: AppLocale;
  groupType: GameGroupType;
}

export interface GamesScreenArguments {
  title?: string;
  /** The id of a category or, without `isCategory`, of a lobby group. */
  categoryId?: string;
  isCategory?: boolean;
  /** The name of the provider whose games are listed. */
  providers?: string;
  isFavorites?: boolean;
  deeplinkCategoryOptions?: DeeplinkCategoryOptions;
}

declare global {
  interface RouteArguments {
    gamesScreenRoute: GamesScreenArguments;
  }
}
