import type { GameItem } from "../catalogue/game-item";

export interface PlayGameScreenArguments {
  game: GameItem;
  /** Without money and without a session. */
  isDemo: boolean;
  /** Passed on when the player changes from the demo to real play. */
  isFromSearch: boolean;
}

declare global {
  interface RouteArguments {
    playGameScreenRoute: PlayGameScreenArguments;
  }
}
