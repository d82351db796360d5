import { batch, signal } from "@preact/signals";
import { latestWins } from "#/core";
import type { Agency } from "../list/agency";
import { AgencyListModel } from "../list/agency-list-model";
import type { AutocompletePrediction } from "../location/directions-data-provider";
import { LocationAutocompleteModel } from "../location/location-autocomplete-model";
import { getAgenciesByDistanceFromCurrentLocation } from "../location/nearby-agencies";

const typingPause = 500;
const mostNearPlace = 8;

/** One finder: its search text, and the agencies that the player's last question gave. */
export class AgencySelectorModel {
  readonly #list = AgencyListModel.instance;
  readonly #places = LocationAutocompleteModel.instance;
  readonly #newest = latestWins();

  readonly searchText = signal("");
  readonly shownAgencies = signal<readonly Agency[]>([]);
  readonly isLoading = signal(false);
  /** Counts the answers: each starts at its first card. */
  readonly answers = signal(0);

  /** The text that the shown agencies already answer. */
  #settledText = "";
  #pause: ReturnType<typeof setTimeout> | undefined;
  readonly #stopListening = this.searchText.subscribe((text) => {
    clearTimeout(this.#pause);
    if (text !== this.#settledText) this.#pause = setTimeout(() => void this.#search(text), typingPause);
  });

  constructor(agencies: readonly Agency[]) {
    this.shownAgencies.value = agencies;
  }

  async chooseSuggestion({ placeId, description }: AutocompletePrediction) {
    this.#write(description);
    const near = this.#places.getSelectedLocationDetails(placeId, this.#list.agencies.peek());
    // The distances are from the place, and the player would read them as from where they stand.
    await this.#show(near.then((found) => found.slice(0, mostNearPlace).map((each) => ({ ...each, distance: -1 }))));
  }

  async locateNearbyAgencies(): Promise<void> {
    this.#write("");
    const near = getAgenciesByDistanceFromCurrentLocation(() => this.locateNearbyAgencies());
    await this.#show(near.then((found) => (found.length > 0 ? found : this.#list.agencies.peek())));
  }

  dispose() {
    this.#stopListening();
    clearTimeout(this.#pause);
    void this.#places.getAutocompleteResults("");
  }

  async #search(text: string) {
    this.#settledText = text;
    void this.#places.getAutocompleteResults(text);
    await this.#show(Promise.resolve(this.#list.filterAgencies(text)));
  }

  /** Fills the field without starting a search. */
  #write(text: string) {
    clearTimeout(this.#pause);
    this.#settledText = text;
    this.searchText.value = text;
    void this.#places.getAutocompleteResults("");
  }

  #show(answer: Promise<readonly Agency[]>) {
    this.isLoading.value = true;
    return this.#newest(answer, (agencies) =>
      batch(() => {
        this.shownAgencies.value = agencies;
        this.isLoading.value = false;
        this.answers.value++;
      }),
    );
  }
}
