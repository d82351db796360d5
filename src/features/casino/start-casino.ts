import { FavouriteModel } from "./favourites/favourite-model";
import { SearchOptionState } from "./filters/search-option-state";
import { HomeLotteryModel } from "./lottery/home-lottery-model";
import { VirtualGamesModel } from "./virtuals/virtual-games-model";

/** The favourites follow the login from now on, and the filters' choices the language. The menu needs the virtual games. */
export default function startCasino() {
  const lotteries = BRAND === "CRB" && HomeLotteryModel.instance;
  return [FavouriteModel.instance, SearchOptionState.instance, VirtualGamesModel.instance, lotteries];
}
