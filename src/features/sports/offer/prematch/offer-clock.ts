import { instanceOf } from "#/core";

/** Smaller differences between two clocks change nothing. */
const tolerance = 60_000;

/** The time of the offer's service, which tells what has started: a phone may be an hour off. */
export class OfferClock {
  static get instance() {
    return instanceOf(this);
  }

  /** By how much it is ahead of the phone's clock. */
  ahead = 0;

  get now() {
    return Date.now() + this.ahead;
  }

  /** Takes the date of an answer that has just come, to a question from `askedAt` by the phone's clock. */
  hear(date: string, askedAt: number) {
    const time = Date.parse(date);
    // A phone may have slept between the two: any time from then till now is right.
    const ahead = time - Math.min(Math.max(time, askedAt), Date.now());
    if (Math.abs(ahead - this.ahead) > tolerance) this.ahead = ahead;
  }
}
