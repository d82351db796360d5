import { loadAgencyJackpotCard } from "#/features/casino";
import { loadView } from "#/navigation";
import { reportError } from "#/platform";

export { Agency } from "./list/agency";
export { AgencyListModel } from "./list/agency-list-model";
export { brandsForAgencyList } from "./list/brands-for-agency-list";
export { AgencySearch } from "./location/agency-search";
export type { AutocompletePrediction } from "./location/directions-data-provider";
export { getAgenciesByDistanceFromCurrentLocation } from "./location/nearby-agencies";
export { PlaceSuggestions } from "./location/place-suggestions";
export { AgencyMapModel } from "./map/agency-map-model";

export const loadAgenciesMapScreen = () => import("./map/agencies-map-screen");
export const loadAgencyMap = () => import("./map/agency-map");
/** With the jackpot's card, which would otherwise push down what lies beneath it. */
export async function loadAgencyScreen() {
  const card = loadView(loadAgencyJackpotCard).catch(reportError);
  const [screen] = await Promise.all([import("./page/agency-screen"), card]);
  return screen;
}
