export { GameGroupType } from "./catalogue/game-group";
export { launchLinkedGame, openLinkedGame } from "./launch/launch-linked-game";
export { CasinoScreen } from "./lobby/casino-screen";
export { askAheadForLobby } from "./lobby/lobby-list";
export { VirtualGamesModel } from "./virtuals/virtual-games-model";

/**
 * The loaders import dynamically, so a module is fetched when its function is first called, and
 * later calls share it. Importing one of these modules statically from code that loads at the
 * start would undo that. The paths stay literal so that a bundler can find them.
 */
export const loadAgencyJackpotCard = () => import("./jackpots/agency-jackpot-card");
export const loadCasinoStart = () => import("./start-casino");
export const loadGamesFilterScreen = () => import("./filters/games-filter-screen");
export const loadGamesScreen = () => import("./games/games-screen");
export const loadJackpotsPage = () => import("./games/jackpots-page");
export const loadSearchScreen = () => import("./search/search-screen");
export const loadLotteryPage = () => import("./lottery/web-view-lotto-widget");
export const loadPlayGameScreen = () => import("./play/play-game-screen");
export const loadVirtualGamesScreen = () => import("./virtuals/virtual-games-screen");
