import { AskedAhead } from "#/core";
import { AppLanguageModel } from "#/texts";
import { PlexeonRestApiRequestHandler } from "../client/plexeon-rest-api-request-handler";
import { PlexeonSliderFilterData } from "./plexeon-slider-filter-data";

const nameOf = ({ type }: PlexeonSliderFilterData) =>
  `sliders ${type} ${AppLanguageModel.instance.appLocale.peek().name}`;

export function requestSliders(filter: PlexeonSliderFilterData) {
  const queryParams = PlexeonSliderFilterData.toMap(filter);
  return (
    AskedAhead.instance.take(nameOf(filter)) ??
    PlexeonRestApiRequestHandler.instance.sendRequest("get", "/api/v1/sliders", { queryParams })
  );
}

/** Those of every type, as the sportsbook asks for them. */
export const askAheadForSliders = () => AskedAhead.instance.keep(nameOf({}), requestSliders({}));
