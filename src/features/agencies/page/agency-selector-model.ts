import { batch, signal } from "@preact/signals";
import { latestWins } from "#/core";
import type { Agency } from "../list/agency";
import { AgencyListModel } from "../list/agency-list-model";
import { AgencySearch } from "../location/agency-search";
import type { AutocompletePrediction } from "../location/directions-data-provider";
import { getAgenciesByDistanceFromCurrentLocation } from "../location/nearby-agencies";

/** One finder: its search text, and the agencies that the player's last question gave. */
export class AgencySelectorModel {
  readonly #list = AgencyListModel.instance;
  readonly #search: AgencySearch = new AgencySearch((text) => this.#show(Promise.resolve(this.#search.find(text))));
  readonly #newest = latestWins();

  readonly searchText = this.#search.text;
  readonly shownAgencies = signal<readonly Agency[]>([]);
  readonly isLoading = signal(false);
  /** Counts the answers: each starts at its first card. */
  readonly answers = signal(0);

  constructor(agencies: readonly Agency[]) {
    this.shownAgencies.value = agencies;
  }

  async chooseSuggestion(place: AutocompletePrediction) {
    const near = this.#search.findNear(place, this.#list.agencies.peek());
    // The distances are from the place, and the player would read them as from where they stand.
    await this.#show(near.then((found) => found.map((each) => ({ ...each, distance: -1 }))));
  }

  async locateNearbyAgencies(): Promise<void> {
    this.#search.write("");
    const near = getAgenciesByDistanceFromCurrentLocation(() => this.locateNearbyAgencies());
    await this.#show(near.then((found) => (found.length > 0 ? found : this.#list.agencies.peek())));
  }

  dispose() {
    this.#search.dispose();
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
