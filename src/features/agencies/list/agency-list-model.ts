import { signal } from "@preact/signals";
import type { Brand } from "#/config";
import { instanceOf, latestWins, toSearchable } from "#/core";
import type { Agency } from "./agency";
import { AgencyRestApiDataProvider } from "./agency-rest-api-data-provider";

/** The agencies that were last asked for, for the map. */
export class AgencyListModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Without distances. */
  readonly agencies = signal<readonly Agency[]>([]);
  readonly #newest = latestWins();

  /** Also answers its own list, which counts for its caller even if a newer load has overtaken it. */
  async getAgencyListForWithdrawal(brands: readonly Brand[]) {
    const load = AgencyRestApiDataProvider.instance.getAgencies(brands);
    await this.#newest(load, (agencies) => (this.agencies.value = agencies));
    return load;
  }
}

/** Matches of the city come first, then those of the county, then those of the address. */
export function filterAgencies(agencies: readonly Agency[], text: string) {
  const wanted = toSearchable(text);
  const holds = (name: string) => toSearchable(name).includes(wanted);
  const tests: ((agency: Agency) => boolean)[] = [
    ({ city }) => holds(city),
    ({ state }) => toSearchable(state) === wanted,
    ({ state }) => holds(state),
    ({ address }) => holds(address),
  ];
  return [...new Set(tests.flatMap((matches) => agencies.filter(matches)))];
}
