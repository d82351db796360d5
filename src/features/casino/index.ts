export { GameGroupType } from "./catalogue/game-group";
export type { GameItem } from "./catalogue/game-item";
export type { DeeplinkCategoryOptions, GamesScreenArguments } from "./games/games-screen-arguments";
export type { PlayGameScreenArguments } from "./launch/play-game-screen-arguments";
