import { FavouriteModel } from "./favourites/favourite-model";
import { SearchOptionState } from "./filters/search-option-state";

/** The favourites follow the login from now on, and the filters' choices the language. */
export default function startCasino() {
  return [FavouriteModel.instance, SearchOptionState.instance];
}
