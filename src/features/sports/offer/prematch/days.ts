import { OfferClock } from "./offer-clock";

/** How far ahead the prematch offer reaches. */
export const offerDays = 60;

export const daysFromNow = (days: number) => new Date(OfferClock.instance.now + days * 86_400_000);
