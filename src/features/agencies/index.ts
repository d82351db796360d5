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
export const loadAgencyScreen = () => import("./page/agency-screen");
