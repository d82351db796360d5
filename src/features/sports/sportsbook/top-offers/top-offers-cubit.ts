import { signal } from "@preact/signals";
import { instanceOf, untilAnswered } from "#/core";
import { daysFromNow, DistributionApiDataProvider, type TopOffer, TopOfferResponse } from "#/features/sports/offer";

/** The tournaments that the platform promotes for the coming day. They are had once in a run. */
export class TopOffersCubit {
  static get instance() {
    return instanceOf(this);
  }

  /** Undefined until the first answer or failure. After a failure it is empty until an answer comes. */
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
    await untilAnswered(async () => {
      const answer = await DistributionApiDataProvider.instance.getTopOffers(daysFromNow(0), daysFromNow(1));
      this.response.value = answer ?? TopOfferResponse.initial;
      return answer;
    });
  }
}
