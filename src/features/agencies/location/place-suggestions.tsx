import { classes, SvgIcon } from "#/ui";
import type { AutocompletePrediction } from "./directions-data-provider";
import { LocationAutocompleteModel } from "./location-autocomplete-model";
import css from "./place-suggestions.module.css";

interface Props {
  onChosen: (place: AutocompletePrediction) => unknown;
  /** May limit the height. */
  class?: string;
}

/** The predictions of `LocationAutocompleteModel`, if it has any. */
export function PlaceSuggestions({ onChosen, class: name }: Props) {
  const places = LocationAutocompleteModel.instance.predictions.value;
  if (places.length === 0) return null;
  return (
    <ul class={classes(css.places, name)} data-testid="placeSuggestions">
      {places.map((place) => (
        <li key={place.placeId}>
          <button type="button" onClick={() => onChosen(place)}>
            <SvgIcon name="ui/map_marker" size={18} />
            <span class="cut">{place.description}</span>
          </button>
        </li>
      ))}
    </ul>
  );
}
