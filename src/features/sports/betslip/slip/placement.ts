import { Subscription, timer } from "rxjs";
import { DetailedException, isRefusal } from "#/core";
import { TicketApiDataProvider } from "#/features/sports/tickets";

export const verdictWait = 10_000;

export type Outcome = "accepted" | "rejected" | "cancelled" | "notCreated" | "pending";

/** What the platform says of a ticket. */
export interface Verdict {
  readonly outcome: Outcome;
  readonly serial: string;
  /** Puts it into the result panel. */
  show(): void;
}

interface Steps {
  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  check(requestUuid: string): Promise<Verdict | undefined>;
  /** The platform has taken the request, and gives it an id of its own. */
  onTaken(ticketUuid: string): void;
  onChecked(verdict: Verdict): void;
  /** Certainly not booked. */
  onNotCreated(failure?: unknown): void;
  /** Booked or not: nobody could tell. */
  onUnknown(): void;
}

/** An error with a code of its own is the platform's answer. A code that repeats the status comes with any breakdown. */
export function isAnswer(failure: unknown) {
  const { code, statusCode } = failure instanceof DetailedException ? failure.errorMap : {};
  return Number(statusCode) === 500 && Boolean(code) && Number(code) !== 500;
}

/** One press of the place button. Once it has ended, nothing that it asked for is heard any more. */
export class Placement {
  readonly requestUuid: string;
  /** The ticket was sent before the press, which has only asked for it. */
  isOfEarlier = false;
  readonly #waiting = new Subscription();
  /** The id that the platform gave in its answer to the post. */
  #ticketUuid = "";

  constructor(requestUuid: string) {
    this.requestUuid = requestUuid;
  }

  get isWaiting() {
    return !this.#waiting.closed;
  }

  isMeantBy(requestUuid: string) {
    return requestUuid !== "" && [this.requestUuid, this.#ticketUuid].includes(requestUuid);
  }

  end() {
    this.#waiting.unsubscribe();
  }

  whenOverdue(work: () => void) {
    this.#waiting.add(timer(verdictWait).subscribe(work));
  }

  /** Posts the ticket, once, and checks it by its request id if no verdict ends the placement in time. */
  async post(body: object, steps: Steps) {
    try {
      this.#ticketUuid = (await TicketApiDataProvider.instance.createTicket(body, this.requestUuid)).ticketUuid;
      if (!this.#ticketUuid) return this.#conclude(() => steps.onNotCreated());
      steps.onTaken(this.#ticketUuid);
    } catch (failure) {
      if (isRefusal(failure)) return this.#conclude(() => steps.onNotCreated(failure));
      if (isAnswer(failure)) return this.#check(steps, failure);
    }
    this.whenOverdue(() => void this.#check(steps));
  }

  /** For a ticket that was posted before, and whose end nobody could tell. */
  checkAgain(ticketUuid: string, steps: Steps) {
    this.isOfEarlier = true;
    this.#ticketUuid = ticketUuid;
    return this.#check(steps);
  }

  #check(steps: Steps, failure?: unknown) {
    // A post that the platform has acknowledged may still be booked, even if the check does not know it yet.
    const onMissing = () => (this.#ticketUuid ? steps.onUnknown() : steps.onNotCreated(failure));
    return steps.check(this.#ticketUuid || this.requestUuid).then(
      (verdict) => this.#conclude(() => (verdict ? steps.onChecked(verdict) : onMissing())),
      () => this.#conclude(steps.onUnknown),
    );
  }

  #conclude(step: () => void) {
    if (!this.isWaiting) return;
    step();
    this.end();
  }
}
