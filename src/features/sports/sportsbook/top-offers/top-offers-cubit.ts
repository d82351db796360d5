import { signal } from "@preact/signals";
import { instanceOf } from "#/core";
import { DistributionApiDataProvider, type TopOffer, type TopOfferResponse } from "#/features/sports/offer";

const offerWindow = 86_400_000;

/** The tournaments that the platform promotes for the coming day. They are asked for once in a run. */
export class TopOffersCubit {
  static get instance() {
    return instanceOf(this);
  }

  /** Undefined until the answer has come; empty when the call failed. */
  readonly response = signal<TopOfferResponse | undefined>(undefined);
  #hasAsked = false;

  /** By the sport's name, in the order of each sport's first offer; within a sport by position. */
  get groupedBySport() {
    const sports = new Map<string, TopOffer[]>();
    for (const offer of this.response.value?.topOffers ?? []) {
      const offers = [...(sports.get(offer.sportName) ?? []), offer];
      sports.set(
        offer.sportName,
        offers.sort((a, b) => a.position - b.position),
      );
    }
    return sports;
  }

  async fetchTopOffers() {
    if (this.#hasAsked) return;
    this.#hasAsked = true;
    const now = new Date();
    this.response.value = await DistributionApiDataProvider.instance.getTopOffers(now, new Date(+now + offerWindow));
  }
}
