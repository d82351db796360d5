export { openSearchModalBottomSheet } from "./search/open-search";

export const loadSportsbookMainScreen = () => import("./root/sportsbook-main-screen");
