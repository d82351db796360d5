export { openSearchModalBottomSheet } from "./search/open-search";

export const loadSlidersStart = () => import("./sliders/start-sliders");
export const loadSportsbookMainScreen = () => import("./root/sportsbook-main-screen");
